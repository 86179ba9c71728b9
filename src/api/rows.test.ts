import { setSigner } from './signature';
import type { Dispatch } from '@reduxjs/toolkit';

import { ownerOf } from '../flows/clients/ownerOf';
import { blankCustomer } from '../flows/flights/allInfo';
import { blankAccount } from '../flows/registration/freeAccount';
import { requests as hotels } from '../modules/hotel/requests';
import { entered, insuredBy } from '../modules/insurance/order';
import { requests as insurance } from '../modules/insurance/requests';
import { requests as international } from '../modules/international/requests';
import { requests as kyc } from '../modules/kyc/requests';
import { requests as loading } from '../modules/loading/requests';
import { requests as login } from '../modules/login/requests';
import { requests as network } from '../modules/network/requests';
import { requests as register } from '../modules/register/requests';
import { requests as remittance } from '../modules/remittance/requests';
import { requests as sendmoney } from '../modules/sendmoney/requests';
import { deeds } from '../store/deeds';
import { Intent, type Running } from '../store/request';
import { isOutcomeUnknown } from '../store/unknownOutcome';

jest.mock('../platform/storage');
jest.useFakeTimers({ advanceTimers: true });

// Answers as real servers may write them, read by the app's own rows.

const dispatch = jest.fn();

beforeEach(() => {
  setSigner(member);
  deeds.list = [];
});
const member = { regcode: 'VLM1', session: 'token', mobile: '' };

const answer = (body: unknown) =>
  jest
    .spyOn(global, 'fetch')
    .mockImplementation(async () => new Response(typeof body === 'string' ? body : JSON.stringify(body)));

const begun = <Reply>(asked: Running<Reply> | Intent<Reply>) =>
  asked instanceof Intent ? asked.place() : asked;

const ask = async <Reply>(request: (dispatch: Dispatch) => Running<Reply> | Intent<Reply>) => {
  const outcome = await begun(request(dispatch));
  if (outcome?.reply === undefined) throw outcome?.error;
  return outcome.reply;
};

/** What the last request has sent, as it travelled. */
function sent(): unknown {
  const body = String(jest.mocked(fetch).mock.lastCall?.[1]?.body);
  return body.startsWith('{') ? JSON.parse(body) : Object.fromEntries(new URLSearchParams(body));
}

const passport = { id: 1, description: 'PASSPORT', number: 'P1', expiry: '', country: '' };
const code = { regcode: 'VLM1', mobileNumber: '9171234567' };
const insured = insuredBy(entered.initial);
const trip = {
  ...{ origin: 'MNL', destination: 'NRT', airline: '', leavedate: '2030-05-01', returndate: '' },
  ...{ adult: 1, children: 0, infant: 0, totalPassenger: 1, selectedCabin: 'Any', date_title: '' },
};

it.each<[what: string, came: object, send: () => Promise<unknown>, goesBack: object]>([
  [
    'the number of a code',
    { code: 200, data: { id: 4711 } },
    async () => {
      const { data } = await ask(sendmoney.SendOTP(code));
      await ask(sendmoney.ValidateOTP({ ...code, id: data.id, inputCode: '123456' }));
    },
    { id: 4711 },
  ],
  [
    'the record of the member',
    {
      data: {
        REGCODE: 7,
        SYSTEM_KEY_TOKEN: { token: 't', from: 9 },
        FIRSTNAME: ' ANA',
        EMAIL: null,
        FLAGS: [1],
      },
    },
    async () => {
      const record = await ask(login.login('ana', 'secret'));
      await ask(sendmoney.converttoloadwallet({ amount: '100' }, 'secret', record));
    },
    {
      'data[REGCODE]': '7',
      'data[SYSTEM_KEY_TOKEN][from]': '9',
      'data[FIRSTNAME]': ' ANA',
      'data[EMAIL]': '',
      'data[FLAGS][0]': '1',
    },
  ],
  [
    'a remittance',
    { TN: 4711, sender_id: 12, bene_id: '', Amount: 1500 },
    async () => {
      const { data } = await ask(remittance.searchReferenceNumber('P1', 'secret'));
      await ask(remittance.payoutVelmoraPadalaConfirm(data, passport, 'secret'));
    },
    { reference_no: '4711', sender_id: '12', bene_id: '' },
  ],
  [
    'what an owner leaves alone of a room',
    {
      data: [
        {
          id: 7,
          room_name: 'Loft ',
          room_price: 1500,
          room_quantity: '2 pax',
          service_fee: '',
          inclusion: [1],
        },
      ],
    },
    async () => {
      const { data } = await ask(hotels.FetchRoomsHotelOwner(3));
      for (const room of data) {
        const typed = {
          room_name: room.room_name,
          room_price: '1500',
          room_quantity: '2 pax',
          isAvailable: true,
        };
        await ask(hotels.EditRoomHotel(room, typed, undefined));
      }
    },
    { id: 7, room_name: 'Loft ', room_price: 1500, room_quantity: '2 pax', service_fee: '', inclusion: [1] },
  ],
  [
    'the check of a transfer',
    { trackingNo: 4711, regcode: ' VLM2', username: null, total: 15, limits: [1], charge: '' },
    async () => {
      const order = { ...member, receiverRegcode: 'VLM2', amount: 10, transPass: 'secret' };
      await ask(sendmoney.sendmoney(await ask(sendmoney.checkingRegcode(order)), 'secret'));
    },
    { trackingno: 4711, receiverRegcode: ' VLM2', username: null, limits: [1], charge: '' },
  ],
  [
    'what a register leaves empty of a client',
    { result: [{ fname: ' ANA', mname: '', lname: null, bdate: '1990-03-05 ' }] },
    async () => {
      const { data } = await ask(sendmoney.searchClient('ana'));
      for (const client of data.result) await ask(sendmoney.fetchUserIds(ownerOf(client)));
    },
    { fname: ' ANA', mname: '', lname: '', birthdate: '1990-03-05 ' },
  ],
  [
    'the search of a flight',
    {
      RQID: 'REQ ',
      scoot_cookie: ['a', 'b'],
      visaStatus: true,
      result: [
        [
          { onward: [{}] },
          { return: [] },
          { pricing: { BaseFareFee: 100, TaxFee: '', TotalFee: '100.00', identifier: [7] } },
        ],
      ],
    },
    async () => {
      const { data } = await ask(international.SearchFlight(trip));
      const booking = { param: trip, search: data, passengerDetails: [], OtherInfo: blankCustomer };
      for (const flight of data.result.onward) {
        await ask(international.ProceedFlight({ ...booking, selected: [flight] }, 'secret'));
      }
    },
    { requestid: 'REQ ', 'cookie[1]': 'b', visaStatus: 'true', 'identifier[0]': '7' },
  ],
  [
    'a policy',
    {
      T_DATA: [
        { option_id: 12, coverage_details: [{ coverage_name: 'Family', coverage: 'FAM ', amount: '80' }] },
      ],
    },
    async () => {
      const policies = await ask(insurance.FetchPolicyOptions());
      for (const {
        option_id: optionId,
        coverage_details: [coverage],
      } of policies) {
        if (coverage) await ask(insurance.FPGSubmit({ ...insured, ...coverage, optionId }, 'secret'));
      }
    },
    { optionId: '12', coverage: 'FAM ' },
  ],
])('sends %s back as it came', async (_, came, send, goesBack) => {
  answer(came);
  await send();
  expect(sent()).toMatchObject(goesBack);
});

const quote = {
  service: 'GCASH',
  first_field: '0917',
  second_field: 'ANA',
  amount: 100,
  charge: 0,
  total: 100,
} as const;

describe.each([
  ['a server action', () => sendmoney.sendtogcash(quote, 'secret'), 'unknown'],
  ['a REST request of whose answer nothing is read', () => kyc.updateProfile({ otpNumber: '1' }), 'yes'],
])('takes from %s', (_, send, empty) => {
  it.each([
    ['{"S":1}', 'yes'],
    ['{"S":2,"TN":0}', 'yes'],
    ['{"code":"201","message":"Created"}', 'yes'],
    ['{"M":"Done"}', 'yes'],
    ['{"S":"0","code":"401","M":"No","error":"No"}', 'No'],
    ['{"S":0,"M":["No"]}', 'No'],
    ['', empty],
    ['"Created"', empty],
    ['true', empty],
    ['{}', 'unknown'],
    ['[]', 'unknown'],
    ['null', 'unknown'],
    ['false', 'unknown'],
    ['<html>Log in to this network</html>', 'unknown'],
  ])('%j for "%s"', async (body, verdict) => {
    answer(body);
    const outcome = await begun<unknown>(send()(dispatch));
    const isUnknown = outcome?.error && isOutcomeUnknown(outcome.error);
    expect(isUnknown ? 'unknown' : (outcome?.error?.message ?? 'yes')).toBe(verdict);
  });
});

it.each(['false', 'null', '"Wrong code"', 'Wrong code', '{}', '{"message":"Wrong code"}'])(
  'opens no gate by %s',
  async (body) => {
    answer(body);
    const typed = { ...code, id: 1, inputCode: '1' };
    for (const gate of [sendmoney.TransactionValidation(code), sendmoney.ValidateOTP(typed)]) {
      expect((await gate(dispatch))?.reply).toBeUndefined();
    }
  },
);

const ben = { ...blankAccount, username: 'ben' };

it.each<[what: string, body: string, ask: () => Promise<unknown>, reply: object]>([
  [
    'kinds of IDs, of which some were taken out',
    '{"S":1,"T_DATA":{"1":{"id":1,"description":"PASSPORT"},"3":{"id":3,"description":"LICENCE"}}}',
    () => ask(sendmoney.FetchIdType()),
    { data: { T_DATA: [{ id: 1 }, { id: 3 }] } },
  ],
  ['who has never applied', '{"code":404,"message":"None"}', () => ask(kyc.kycdetails()), {}],
  ['who has never applied, without a word', '', () => ask(kyc.kycdetails()), {}],
  [
    'a voucher, beside what it does not read',
    '{"P":[{"id":1}],"T":"none","D":{"none":1}}',
    () => ask(loading.fetchInternationalPlancodes('etisalat', 'ETL', ['P'])),
    { data: { P: [{ id: 1 }] } },
  ],
  [
    'a health product, whose second record has no price',
    '{"D":[{"price":1499},{"name":"More"}]}',
    () => ask(insurance.FetchMaxiCareDetails(6)),
    [{ price: 1499 }, { name: 'More' }],
  ],
  [
    'the only client found, who stands where the list would',
    '{"S":1,"result":{"fname":"ANA"}}',
    () => ask(sendmoney.searchClient('ana')),
    { data: { result: [{ fname: 'ANA' }] } },
  ],
  [
    'lodgings, but of no reviews',
    '{"code":200,"data":{"views":3,"properties":{"count":1},"error":{"message":"Not yet"}}}',
    () => ask(hotels.FetchDashboard('VLM1')),
    { data: { views: 3, properties: { count: 1 }, error: { message: 'Not yet' } } },
  ],
  [
    'no lodgings, but that there are no reviews',
    '{"code":200,"data":{"views":3,"error":{"message":"Not yet"}}}',
    () => ask(hotels.FetchDashboard('VLM1')),
    { data: { views: 3, error: { message: 'Not yet' } } },
  ],
  ['a new member without a session', '{"data":{"REGCODE":"F1"}}', () => ask(register.register(ben)), {}],
  [
    'an income without a balance',
    '{"S":1,"availablebalance":""}',
    () => ask(network.FetchNetworkIncome()),
    {},
  ],
])('takes for a yes what is said of %s', async (_, body, send, reply) => {
  answer(body);
  expect(await send()).toMatchObject(reply);
});
