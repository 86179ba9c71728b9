import { setSigner } from '../../api/signature';
import { configureStore } from '@reduxjs/toolkit';
import { waitFor } from '@testing-library/react-native';
import { md5 } from 'js-md5';

import { alerts, answerAlert } from '../../platform/alert';
import { deeds } from '../../store/deeds';
import { shownEnds } from '../../store/shownEnds';
import { wordsOn } from '../../store/deedWords';
import { LOGOUT } from '../../store/reducers';
import { Intent } from '../../store/request';
import { createStore as createApp } from '../../app/store';
import { LOGIN_COMPLETE } from '../login/types';
import { sendmoney } from './reducer';
import { requests } from './requests';

jest.mock('../../platform/storage');

const sender = { regcode: 'VLM1', session: 'f00d', mobile: '0918' };
const quote = {
  service: 'GCASH',
  first_field: '0917',
  second_field: 'ANA',
  amount: 0.1,
  charge: 0.2,
  total: 0.3,
} as const;

beforeEach(() => {
  setSigner(sender);
  deeds.list = [];
});

const createStore = () => configureStore({ reducer: { sendmoney } });

/** Answers the next request with this body, and gives what was sent, field by field. */
function answer(body: object, status = 200) {
  const fetched = jest
    .spyOn(global, 'fetch')
    .mockResolvedValue(new Response(JSON.stringify(body), { status }));
  return () => [...new URLSearchParams(String(fetched.mock.lastCall?.[1]?.body))];
}

it('signs a payment with its password, and keeps neither', async () => {
  const { dispatch, getState } = createStore();
  const sent = answer({ S: 1, TN: 'T1' });
  await dispatch(requests.sendtogcash(quote, 'secret')).place();
  const fields = sent();
  expect(fields.map(([name]) => name).slice(-8)).toEqual([
    'actionId',
    'service',
    'first_field',
    'second_field',
    'amount',
    'total',
    'transpass',
    'f00d',
  ]);
  expect(fields.at(-1)?.[1]).toBe(md5('VLM1f00d' + md5('secret')));
  const { gcash, recentgcash } = getState().sendmoney;
  expect(recentgcash).toEqual([{ regcode: 'VLM1', first_field: '0917', second_field: 'ANA' }]);
  expect(JSON.stringify(gcash)).not.toMatch(/secret|f00d/);
});

it('adds the charge to the amount in centavos', async () => {
  const { dispatch, getState } = createStore();
  answer({ S: 1, R: { charge: '0.2' } });
  const order = { ...quote, ...sender, mobile: '0918', nextScreen: 'Next' };
  await dispatch(requests.rates(order));
  expect(getState().sendmoney.rates.data).toEqual({ ...quote, charge: '0.2', code: 200 });
});

it('takes a check without a tracking number for a failure', async () => {
  const { dispatch, getState } = createStore();
  answer({ message: 'Success', regcode: 'VLM2', total: 10 });
  await dispatch(
    requests.checkingRegcode({ ...sender, receiverRegcode: 'VLM2', amount: 10, transPass: 'secret' }),
  );
  expect(getState().sendmoney.validateRegcode).toMatchObject({
    data: {},
    error: { message: expect.any(String) },
  });
});

it('sends back all that the check of a transfer told', async () => {
  const { dispatch } = createStore();
  answer({ trackingNo: 'T1', regcode: 'VLM2', charge: 5, total: 15, reference: 'R1' });
  const order = { ...sender, receiverRegcode: 'VLM2', amount: 10, transPass: 'secret' };
  const check = (await dispatch(requests.checkingRegcode(order)))?.reply;
  const fetched = jest.spyOn(global, 'fetch').mockResolvedValue(new Response('{"balanceAfterSender":9}'));
  if (check) await dispatch(requests.sendmoney(check, 'secret')).place();
  expect(JSON.parse(String(fetched.mock.lastCall?.[1]?.body))).toMatchObject({
    reference: 'R1',
    trackingno: 'T1',
    regcode: 'VLM1',
    receiverRegcode: 'VLM2',
    amount: 'PHP 10.00',
  });
});

it('remembers each receiver once, the last one first', async () => {
  const { dispatch, getState } = createStore();
  for (const [amount, regcode] of ['A', 'B', 'A'].entries()) {
    answer({ balanceAfterSender: 9 });
    await dispatch(
      requests.sendmoney({ regcode, trackingNo: 'T', amount, charge: 0, total: 1 }, 'secret'),
    ).place();
  }
  expect(getState().sendmoney.recentSend.map(({ receiverRegcode }) => receiverRegcode)).toEqual(['A', 'B']);
});

const client = { fullname: 'ANA CRUZ', loyaltycardno: 'LC1' };
const order = { sender: client, beneficiary: client, amount: '1', charge: 0, commission: 0, total: 1 };
const cebuana = { ...order, sender: {}, beneficiary: {}, currency: { CUR_ID: 6, CUR_DESC: 'PESO' } };
const bank = { BANK_ID: 1, BANK_DESCRIPTION: 'BANK', group: '' };
const western = { ...order, senderId: { id: 1 }, countrycode: 'PH', country: '', transactionReason: '' };
const information = {
  ...{ city: '', province: '', postalCode: '', occupation: '', positionLevel: '', employer: '' },
  ...{ relationshipToBeneficiary: '', sourceOfFund: '', country: '', nationality: '' },
};
const forex = { clientregcode: 'VLM2', sourcetype: 'Cash', currency: 'AED', amount: '1', rate: 1 };

it.each([
  ['ConvertToLoadWalletSuccess', () => requests.converttoloadwallet({ amount: '1' }, 'secret', {})],
  ['CTBSuccess', () => requests.sendConfirmCTB({ ...order, bank, accountno: '', transno: 1 }, '')],
  ['VudevPadalaSuccess', () => requests.sendVudevPadalaConfirm(order, 'secret')],
  ['CebuanaEmailVerification', () => requests.SendCebuanaDomesticRemittance(cebuana, 'secret')],
  ['CebuanaSuccess', () => requests.CebuanaSendVerification('1', { order: cebuana, message: '' })],
  ['WesternUnionPending', () => requests.WesternUnionSendConfirm({ ...western, information }, 'secret')],
  ['MyrFundSuccess', () => requests.MyrFundRequest({ d_regcode: 'VLM2', amount: '1' }, 'secret')],
  ['TarvoCashInSuccess', () => requests.TarvoCashInSubmitTransaction({}, 'secret')],
  [
    'ForexVudevSuccess',
    () => requests.ForexVudevTransaction({ ...forex, sysfee: 0, charge: 0 }, '1', 'secret'),
  ],
  ['VudevConversion', () => requests.VudevConversionSubmit({ currency: 'SGD', amount: '1' }, '')],
])('leads to %s though the yes has no number', async (screen, send) => {
  answer({ S: 2 });
  const { dispatch } = createStore();
  const outcome = await send()(dispatch).place();
  expect(outcome?.done?.()).toEqual(['SendMoneyNavigator', expect.objectContaining({ screen })]);
});

const maya = {
  sender: { customerId: 1, mobileNumber: '', occupation: '' },
  beneficiary: { beneficiaryId: 2, firstName: '', lastName: '' },
  idTypeSelected: { id: 3, description: '' },
  ...{ smartmoneynumber: '5577', amount: '1', charge: 0 },
};

it.each([
  [
    'a held remittance',
    { S: 2, TN: 4711 },
    () => requests.SendCebuanaDomesticRemittance(cebuana, 'secret'),
    /Keep the transaction number 4711/,
  ],
  [
    'a declined transfer',
    { data: { smartpaymayaLog: { status: 'DECLINED' } } },
    () => requests.velmoraToMayaSubmit(maya, 'secret'),
    /^DECLINED/,
  ],
])('calls %s not done to a member who signed out meanwhile', async (_, body, send, told) => {
  const { dispatch } = createApp();
  dispatch({ type: LOGIN_COMPLETE, data: { REGCODE: 'VLM1' } });
  jest.spyOn(global, 'fetch').mockImplementation(async () => {
    dispatch({ type: LOGOUT });
    return new Response(JSON.stringify(body));
  });
  await send()(dispatch).place();
  expect(shownEnds.untold().map((deed) => wordsOn(deed).message)).toEqual([expect.stringMatching(told)]);
});

it.each([
  [
    'Maya',
    () => requests.velmoraToMayaSubmit(maya, 'secret'),
    () => requests.velmoraToMayaOTPSubmit('VP7', '123456'),
    (isHeld: boolean) => ({
      data: { smartpaymayaLog: { status: isHeld ? 'OTP' : 'APPROVED', trackingNumber: 'VP7' } },
    }),
    'Check Status',
  ],
  [
    'Cebuana',
    () => requests.SendCebuanaDomesticRemittance(cebuana, 'secret'),
    () => requests.CheckReferenceVerify('VP7', '123456'),
    (isHeld: boolean) => ({ S: isHeld ? 2 : 1, TN: 'VP7' }),
    'Check Reference',
  ],
])(
  'says of a send to %s that it waits for its code, until it is released',
  async (_, send, release, body, way) => {
    const { dispatch } = createStore();
    const asked = async () => {
      const again = send()(dispatch).place();
      await waitFor(() => expect(alerts.waiting).toHaveLength(1));
      const [question] = alerts.waiting;
      answerAlert(question?.buttons.find(({ text }) => text === 'No'));
      await again;
      return [question?.message, question?.buttons.find(({ text }) => text !== 'No')?.text];
    };
    answer(body(true));
    await send()(dispatch).place();
    expect(await asked()).toEqual([expect.stringMatching(/waits for its code.*VP7/), way]);
    answer(body(false));
    await release()(dispatch).place();
    expect(await asked()).toEqual([expect.stringContaining('done this already'), 'Yes, once more']);
  },
);

const partners = (answer: object) => ({ code: 200, message: 'Success', data: answer });
const submit = () => requests.velmoraToMayaSubmit(maya, 'secret');
const unhold = () => requests.velmoraToMayaOTPSubmit('VP7', '123456');
const look = () => requests.velmoraToMayaSearchClient({ trackno: 'VP7' });

it.each([
  ['a yes', submit, { data: { smartpaymayaLog: { status: 'APPROVED', remarks: 'Sent' } } }, 'Sent'],
  ['a no', submit, { code: 400, message: 'Invalid account', data: null }, 'Invalid account'],
  [
    'a transfer that was declined',
    submit,
    { data: { smartpaymayaLog: { status: 'DECLINED' } } },
    'DECLINED.',
  ],
  [
    'a status that nobody knows',
    submit,
    { data: { smartpaymayaLog: { status: 'PENDING' } } },
    /could not confirm.*PENDING/s,
  ],
  [
    'a number that its remarks name',
    submit,
    {
      data: { smartpaymayaLog: { status: 'PENDING', trackingNumber: 'VP7', remarks: 'VP7 is under review' } },
    },
    /The server said: VP7 is under review$/,
  ],
  ['a no to a code', unhold, { code: 400, message: 'Invalid account', data: null }, 'Invalid account'],
  ['nothing', submit, {}, /could not confirm/],
  ['nothing of a code', unhold, { data: { smartpaymayaLog: null } }, /could not confirm/],
  ['a fault of its own', submit, { code: 500, message: 'Busy' }, /could not confirm.*Busy/s],
  ['an unknown number', look, { message: 'Unknown number', data: null }, 'Unknown number'],
  ['no transfer', look, { data: {} }, /^No transaction was found/],
  [
    'a transfer, but not how it stands',
    look,
    { data: { smartpaymayaLog: { remarks: '?' } } },
    /no readable answer/,
  ],
])('tells what Maya said within the yes of the network: %s', async (_, ask, said, told) => {
  answer(partners(said));
  const asked = ask()(createStore().dispatch);
  const outcome = await (asked instanceof Intent ? asked.place() : asked);
  const { error, reply } = outcome ?? {};
  expect(error?.message ?? (reply && 'remarks' in reply && reply.remarks)).toEqual(
    typeof told === 'string' ? told : expect.stringMatching(told),
  );
});
