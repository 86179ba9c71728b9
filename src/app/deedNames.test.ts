import { existsSync, readdirSync } from 'node:fs';

import { blankClient, type NewClient } from '../flows/clients/clientRequests';
import type { IdOwner, NewId } from '../flows/clients/idRequests';
import { blankCustomer, type AllInfo } from '../flows/flights/allInfo';
import { blankPassenger } from '../flows/flights/passengers';
import { blankAccount } from '../flows/registration/freeAccount';
import { dealerRegistration, registration } from '../flows/registration/registration';
import { requests as accountsetting } from '../modules/accountsetting/requests';
import { requests as billspayment } from '../modules/billspayment/requests';
import { requests as cashin } from '../modules/cashin/requests';
import { requests as domestic } from '../modules/domestic/requests';
import { requests as hotel } from '../modules/hotel/requests';
import { entered, insuredBy, type Insured } from '../modules/insurance/order';
import { requests as insurance } from '../modules/insurance/requests';
import { requests as international } from '../modules/international/requests';
import { details } from '../modules/kyc/application';
import type { Purchase } from '../modules/loading/plans';
import { requests as kyc } from '../modules/kyc/requests';
import { requests as loading } from '../modules/loading/requests';
import { requests as login } from '../modules/login/requests';
import { requests as network } from '../modules/network/requests';
import { requests as register } from '../modules/register/requests';
import * as tarvo from '../modules/remittance/components/tarvo/accountFields';
import { requests as remittance } from '../modules/remittance/requests';
import type { FundOrder } from '../modules/sendmoney/records/forex';
import type { ChargesQuote } from '../modules/sendmoney/records/transfers';
import { requests as sendmoney } from '../modules/sendmoney/requests';
import { blankCebuanaClient } from '../modules/sendmoney/requests/cebuana';
import { isLike, keyOf, nameOf, type DeedName } from '../store/deedName';
import * as session from '../store/session';

jest.mock('../platform/storage');
// Nothing is sent.
jest.mock('../platform/network', () => ({ isOffline: async () => true }));

const features = {
  ...{ accountsetting, billspayment, cashin, domestic, hotel, insurance, international, kyc, loading, login },
  ...{ network, register, remittance, sendmoney },
};

interface Orders<Args> {
  order: Args;
  /** the same to a member, although the server or the calendar has changed it, or it was typed otherwise */
  same: Args[];
  /** somebody else's, or another sum */
  others: Args[];
}

type DeedsOf<Table> = {
  [Name in keyof Table as Table[Name] extends { deed: unknown } ? Name : never]: Table[Name] extends {
    deed: (...args: infer Args) => DeedName;
  }
    ? Orders<Args>
    : never;
};

const [day, otherDay] = [new Date('1990-03-05'), new Date('1985-12-24')];

const fund: Orders<[FundOrder, string]> = {
  order: [{ d_regcode: 'VLM2', amount: '10' }, 'a'],
  same: [[{ d_regcode: 'vlm2', amount: '10.00' }, 'b']],
  others: [
    [{ d_regcode: 'VLM3', amount: '10' }, 'a'],
    [{ d_regcode: 'VLM2', amount: '1' }, 'a'],
  ],
};

const quote: ChargesQuote = {
  service: 'GCASH',
  ...{ first_field: '0917', second_field: '0918', amount: 100, charge: 5, total: 105 },
};
const dearerQuote = { ...quote, charge: 9, total: 109 };
const payMaya: ChargesQuote = { ...quote, service: 'PAYMAYA' };

const ana = { fullname: 'ANA CRUZ', bdate: '1990-03-05', loyaltycardno: '1' };
const ben = { fullname: 'BEN REYES', bdate: '1985-12-24', loyaltycardno: '2' };
const namesake = { ...ana, bdate: '1999-01-01' };
const send = { sender: ana, beneficiary: ben, amount: '100', charge: 5, commission: 1, total: 105 };
const dearerSend = { ...send, amount: '100.00', charge: 9, commission: 0, total: 109 };
const otherSends = [
  { ...send, amount: '1000' },
  { ...send, sender: namesake },
  { ...send, beneficiary: namesake },
];

const newClient = { ...blankClient, firstname: 'Ana', lastname: 'Cruz', birthday: day };
const clientOrders: Orders<[NewClient]> = {
  order: [newClient],
  same: [[{ ...newClient, firstname: 'ANA', address: 'Manila', transpass: 'b' }]],
  others: [[{ ...newClient, firstname: 'Bea' }], [{ ...newClient, birthday: otherDay }]],
};

const owner = { fname: 'ANA', lname: 'CRUZ' };
const type = { id: 1, description: 'PASSPORT', idtype: undefined };
const newId = { type, number: 'P-1', expiry: day, picture: 'a.png' };
const idOrders: Orders<[IdOwner, NewId]> = {
  order: [owner, newId],
  same: [
    [owner, { ...newId, number: 'p1', picture: 'b.png' }],
    [owner, { ...newId, type: { ...type, description: 'Passport' } }],
  ],
  others: [
    [{ ...owner, fname: 'BEA' }, newId],
    [owner, { ...newId, number: 'P-2' }],
    [owner, { ...newId, type: { ...type, id: 2 } }],
  ],
};

const registeredId = { id: 1, description: 'PASSPORT', number: 'P1', expiry: '', country: '' };
const bank = { BANK_ID: 1, BANK_DESCRIPTION: 'BANK', group: '' };
const credit = { ...send, bank, accountno: '123-4', transno: 1 };
const information = {
  ...{ city: '', province: '', postalCode: '', occupation: '', positionLevel: '', employer: '' },
  ...{ relationshipToBeneficiary: '', sourceOfFund: '', country: '', nationality: '' },
};
const western = { senderId: { id: 1 }, information, country: '', countrycode: '', transactionReason: '' };

const cebuanaClient = { ...blankCebuanaClient, fname: 'ANA', lname: 'CRUZ', birthdate: day };
const otherCebuanaClient = { ...cebuanaClient, birthdate: otherDay };
const cebuana = {
  sender: { C_ID: 1, C_FN: 'ANA' },
  beneficiary: { B_ID: 2, B_FN: 'BEN' },
  currency: { CUR_ID: 6, CUR_DESC: 'PESO' },
  ...{ amount: '50', charge: 50, total: 100 },
};
const mayaClient = { firstName: 'ANA', lastName: 'CRUZ' };
const mayaClients: Orders<[typeof mayaClient]> = {
  order: [mayaClient],
  same: [[{ ...mayaClient, firstName: 'Ana' }]],
  others: [[{ ...mayaClient, firstName: 'BEA' }]],
};
const maya = {
  sender: { customerId: 1, firstName: 'ANA', mobileNumber: '', occupation: '' },
  beneficiary: { beneficiaryId: 2, firstName: 'BEN', lastName: '' },
  idTypeSelected: registeredId,
  ...{ smartmoneynumber: '5577', amount: '100', charge: 5 },
};
const forex = { clientregcode: 'VLM2', sourcetype: 'Cash', currency: 'AED', amount: '1', rate: 15 };
const quoted = { ...forex, sysfee: 1, charge: 1 };
const transfer = { trackingNo: 1, regcode: 'VLM2', username: 'BEN', amount: 100, charge: 5, total: 105 };

const sends: DeedsOf<typeof sendmoney> = {
  SgdFundRequest: fund,
  AedFundRequest: fund,
  QatarFundRequest: fund,
  HkdFundRequest: fund,
  MyrFundRequest: fund,
  TarvoCashInSubmitTransaction: {
    order: [{ objectId: 'T1', total: 100 }, 'a'],
    same: [[{ objectId: 'T1', total: 105 }, 'b']],
    others: [[{ objectId: 'T2', total: 100 }, 'a']],
  },
  ForexVudevTransaction: {
    order: [quoted, 'AED 3.00', 'a'],
    same: [[{ ...quoted, rate: 16, charge: 2 }, 'AED 4.00', 'b']],
    others: [
      [{ ...quoted, clientregcode: 'VLM3' }, 'AED 3.00', 'a'],
      [{ ...quoted, amount: '2' }, 'AED 3.00', 'a'],
      [{ ...quoted, currency: 'SGD' }, 'AED 3.00', 'a'],
    ],
  },
  VudevConversionSubmit: {
    order: [{ currency: 'AED', amount: '1' }, 'a'],
    same: [[{ currency: 'AED', amount: '1.0' }, 'b']],
    others: [
      [{ currency: 'SGD', amount: '1' }, 'a'],
      [{ currency: 'AED', amount: '2' }, 'a'],
    ],
  },
  sendmoney: {
    order: [transfer, 'a'],
    same: [[{ ...transfer, trackingNo: 2, charge: 9, total: 109 }, 'b']],
    others: [
      [{ ...transfer, regcode: 'VLM3' }, 'a'],
      [{ ...transfer, amount: 10 }, 'a'],
    ],
  },
  sendtogcash: {
    order: [quote, 'a'],
    same: [[{ ...dearerQuote, second_field: 'Ana' }, 'b']],
    others: [
      [{ ...quote, first_field: '0919' }, 'a'],
      [{ ...quote, amount: 10 }, 'a'],
    ],
  },
  sendtopaymaya: {
    order: [payMaya, 'a'],
    same: [[{ ...payMaya, ...{ charge: 9, total: 109, first_field: 'M2' } }, 'b']],
    others: [
      [{ ...payMaya, second_field: '0919' }, 'a'],
      [{ ...payMaya, amount: 10 }, 'a'],
    ],
  },
  converttoloadwallet: {
    order: [{ amount: '100' }, 'a', {}],
    same: [[{ amount: '100.00' }, 'b', { session: 's' }]],
    others: [[{ amount: '10' }, 'a', {}]],
  },
  addClient: clientOrders,
  addNewId: idOrders,
  sendConfirmCTB: {
    order: [credit, 'a'],
    same: [[{ ...credit, ...dearerSend, transno: 2, accountno: '1234' }, 'b']],
    others: [
      ...otherSends.map((other): [typeof credit, string] => [{ ...credit, ...other }, 'a']),
      [{ ...credit, accountno: '1235' }, 'a'],
      [{ ...credit, bank: { ...bank, BANK_ID: 2 } }, 'a'],
    ],
  },
  sendVudevPadalaConfirm: {
    order: [send, 'a'],
    same: [[dearerSend, 'b']],
    others: otherSends.map((other) => [other, 'a']),
  },
  WesternUnionAddClient: clientOrders,
  WesternUnionSubmitId: idOrders,
  WesternUnionSendConfirm: {
    order: [{ ...send, ...western }, 'a'],
    same: [[{ ...dearerSend, ...western }, 'b']],
    others: otherSends.map((other) => [{ ...other, ...western }, 'a']),
  },
  AddSenderCebuana: {
    order: [cebuanaClient],
    same: [[{ ...cebuanaClient, mobile: '0917', transpass: 'b' }]],
    others: [[otherCebuanaClient]],
  },
  AddBeneficiaryCebuana: {
    order: [cebuanaClient, { C_ID: 1 }],
    same: [[{ ...cebuanaClient, transpass: 'b' }, { C_ID: 1 }]],
    others: [
      [cebuanaClient, { C_ID: 2 }],
      [otherCebuanaClient, { C_ID: 1 }],
    ],
  },
  SendCebuanaDomesticRemittance: {
    order: [cebuana, 'a'],
    same: [[{ ...cebuana, charge: 55, total: 105 }, 'b']],
    others: [
      [{ ...cebuana, amount: '100' }, 'a'],
      [{ ...cebuana, sender: { ...cebuana.sender, C_ID: 3 } }, 'a'],
      [{ ...cebuana, beneficiary: { ...cebuana.beneficiary, B_ID: 3 } }, 'a'],
    ],
  },
  CebuanaSendVerification: {
    order: ['1', { order: cebuana, message: '', trackno: 7 }],
    same: [['2', { order: cebuana, message: '', trackno: '7' }]],
    others: [['1', { order: cebuana, message: '', trackno: 8 }]],
  },
  CheckReferenceVerify: { order: ['7', '1'], same: [['7', '2']], others: [['8', '1']] },
  CebuanaCancelTransaction: {
    order: [{ refNo: 'C1' }, 1, 'a'],
    same: [[{ refNo: 'c1' }, 1, 'b']],
    others: [
      [{ refNo: 'C2' }, 1, 'a'],
      [{ refNo: 'C1' }, 2, 'a'],
    ],
  },
  velmoraToMayaAddClient: mayaClients,
  velmoraToMayaAddBeneficiary: mayaClients,
  velmoraToMayaSubmit: {
    order: [maya, 'a'],
    same: [[{ ...maya, charge: 9 }, 'b']],
    others: [
      [{ ...maya, amount: '10' }, 'a'],
      [{ ...maya, smartmoneynumber: '5588' }, 'a'],
      [{ ...maya, sender: { ...maya.sender, customerId: 3 } }, 'a'],
    ],
  },
  velmoraToMayaOTPSubmit: { order: [7, '1'], same: [['7', '2']], others: [[8, '1']] },
  VelmraToMayaSubmitId: idOrders,
};

const collection = {
  ...{ refno: 'W1', occupation: '', relationbene: '', empname: '', fundsrc: '', countrybirth: '' },
  ...{ nationality: '', country: '', countrycode: '', amount: '100' },
};
const collected = { sender: ana, beneficiary: ben, primaryId: registeredId, details: collection };
const padala = { TN: 'P1', Amount: 100 };
const tarvoClient = { ...tarvo.blankAccount, ...tarvo.blankFunds, fname: 'ANA', lname: 'CRUZ', bdate: day };

const payouts: DeedsOf<typeof remittance> = {
  WesternUnionAddClient: clientOrders,
  WesternUnionSubmitId: idOrders,
  WesternUnionCreatePayoutRequest: {
    order: [collected, 'a'],
    same: [[{ ...collected, secondaryId: registeredId }, 'b']],
    others: [[{ ...collected, details: { ...collection, refno: 'W2' } }, 'a']],
  },
  TarvoSubmitId: {
    order: [tarvoClient, 'a.png'],
    same: [[{ ...tarvoClient, address: 'Manila' }, 'b.png']],
    others: [
      [{ ...tarvoClient, fname: 'BEA' }, 'a.png'],
      [{ ...tarvoClient, bdate: otherDay }, 'a.png'],
    ],
  },
  TarvoSubmitTransaction: {
    order: [{ objectId: 'T1', total: 100 }, {}, 'a'],
    same: [[{ objectId: 'T1', total: 105 }, { email: 'a@b.ph' }, 'b']],
    others: [[{ objectId: 'T2', total: 100 }, {}, 'a']],
  },
  CreateCebuanaRemittancePayout: idOrders,
  SubmitCebuanaRemittancePayout: {
    order: [{ refNo: 'C1' }, registeredId, 'a'],
    same: [[{ refNo: 'C1' }, { ...registeredId, id: 2 }, 'b']],
    others: [[{ refNo: 'C2' }, registeredId, 'a']],
  },
  IRemitSubmitId: idOrders,
  IRemitSubmit: {
    order: [{ ReferenceID: 'I1', Amount: 100 }, registeredId, 'a'],
    same: [[{ ReferenceID: 'I1', Amount: '100.00' }, { ...registeredId, id: 2 }, 'b']],
    others: [[{ ReferenceID: 'I2', Amount: 100 }, registeredId, 'a']],
  },
  VelmoraPadalaSubmitId: idOrders,
  payoutVelmoraPadalaConfirm: {
    order: [padala, registeredId, 'a'],
    same: [[padala, { ...registeredId, id: 2 }, 'b']],
    others: [[{ ...padala, TN: 'P2' }, registeredId, 'a']],
  },
};

const purchase = <Tab extends object, Plan extends object>(
  cardType: Tab,
  loadType: Plan,
  reworded: Partial<Plan>,
  otherPlan: Partial<Plan>,
): Orders<[Purchase<Tab, Plan>, session.SessionRecord]> => {
  const order = { cardType, loadType, mobile: '09171234567', transpass: 'a', wallet: 1 };
  return {
    order: [order, {}],
    same: [
      [{ ...order, mobile: '+639171234567', transpass: 'b' }, { session: 's' }],
      [{ ...order, loadType: { ...loadType, ...reworded } }, {}],
    ],
    others: [
      [{ ...order, mobile: '09181234567' }, {}],
      [{ ...order, loadType: { ...loadType, ...otherPlan } }, {}],
    ],
  };
};
const tab = { category: 'SMART', count: 1 };
const telco = { plancode: 1, telcoCode: 1, amount: 50 };
const renamed = { productname: 'CARD 1' };
const voucher = { productname: 'CARD', productcode: 1, plancode: 1, id: 1 };
const plan = {
  ...{ SkuCode: 'A', name: '', DefaultDisplayText: 'AED 10', Benefits: [] },
  Maximum: { SendValue: 100, SendCurrencyIso: 'PHP', ReceiveValue: 10, ReceiveCurrencyIso: 'AED' },
};
const topUp = {
  ...{ flag: 'AE', countryName: 'UAE', provider: '971', number: '501234567', plancode: plan },
  ...{ operator: { Name: 'A', ProviderCode: 'A' }, active: { title: '', id: '' } },
};

const loads: DeedsOf<typeof loading> = {
  regular: purchase(tab, { ...telco, telcoName: 'SMART' }, { amount: 60 }, { telcoCode: 2 }),
  special: purchase(
    tab,
    { ...telco, TELCO: 'SMART', description: '', inclusion: '' },
    { description: 'A' },
    { plancode: 2 },
  ),
  prepaid: purchase(
    tab,
    { ...telco, 'CATEGORY DESC': 'A', productname: '', description: '' },
    { productname: 'A' },
    { plancode: 2 },
  ),
  Etisalat: purchase({}, voucher, renamed, { productcode: 2 }),
  UAE: purchase({}, voucher, renamed, { id: 2 }),
  QATAR: purchase({}, voucher, renamed, { id: 2 }),
  SGD: purchase({}, voucher, renamed, { productcode: 2 }),
  HKD: purchase({}, voucher, renamed, { productcode: 2 }),
  DingFinalTransaction: {
    order: [topUp, 'a'],
    same: [
      [topUp, 'b'],
      [{ ...topUp, plancode: { ...plan, DefaultDisplayText: '10 AED' } }, 'a'],
    ],
    others: [
      [{ ...topUp, number: '501234568' }, 'a'],
      [{ ...topUp, plancode: { ...plan, SkuCode: 'B' } }, 'a'],
    ],
  },
};

const leg = {
  ...{ CarrierID: '5J', FlightNumber: '553', Source: 'MNL', Destination: 'CEB', Class: 'A' },
  ...{ DepartureTimeStamp: '', ArrivalTimeStamp: '', Carrier: '', WarningText: '' },
};
const flight = (amount: number, births: string[], firstname = 'ANA', returndate = ''): [AllInfo, string] => [
  {
    param: {
      ...{ origin: 'MNL', destination: 'CEB', airline: '', leavedate: '2030-05-01', returndate },
      ...{ adult: 1, children: 0, infant: 0, totalPassenger: 1, selectedCabin: '', date_title: '1 May' },
    },
    search: { RQID: amount },
    selected: [{ ways: [[leg]], Pricing: { provider: 'via', BaseFareFee: amount, TotalFee: amount } }],
    passengerDetails: births.map((date) => {
      return { ...blankPassenger, pass: '', firstname, date, passportExp: '', visaExp: '' };
    }),
    OtherInfo: blankCustomer,
  },
  String(amount),
];
const flights: Orders<[AllInfo, string]> = {
  order: flight(100, ['05/03/1990', '07/08/1994']),
  same: [
    flight(120, ['05/03/1990', '07/08/1994'], 'ANNA', '2030-05-09'),
    flight(150, ['05/03/1990', '07/08/1994', '02/01/2030']),
    flight(50, ['07/08/1994']),
  ],
  others: [flight(100, ['24/12/1985'])],
};
const markup: Orders<[string, string]> = { order: ['5', 'a'], same: [['6', 'b']], others: [] };

const person = { ...insuredBy(entered.initial), firstname: 'ANA', date: '1990-03-05' };
const insured = <Terms extends object>(
  terms: Terms,
  sameTerms: Partial<Terms>,
  otherTerms: Partial<Terms>,
): Orders<[Insured & Terms, string]> => {
  const order = { ...person, ...terms };
  return {
    order: [order, 'a'],
    same: [[{ ...order, firstname: 'ANNA', ...sameTerms }, 'b']],
    others: [
      [{ ...order, date: '1985-12-24' }, 'a'],
      [{ ...order, ...otherTerms }, 'a'],
    ],
  };
};

const property = {
  ...{ id: 1, property_type: '', property_name: 'INN', property_location: '', property_landmark: '' },
  ...{ property_image: '', regcode_owner: 'VLM2', rooms: [] },
};
const room = { id: 1, room_name: 'LOFT', room_price: '100', room_quantity: '2', room_image: '' };
const roomDetails = { room_name: 'LOFT', room_quantity: '2', room_price: '100', isAvailable: true };
const search = {
  ...{ property_location: '', occupancy_count: 1, adult: 1, children: 0, totalDays: 1 },
  ...{ checkIn: new Date('2030-05-01'), checkOut: new Date('2030-05-02') },
};
const stay = { property, rooms: [room], search, special_instruction: '' };
const guest = { regcode: 'VLM1', name: 'ANA', email: '', mobile: '' };
const payable = { transaction_no: 'S1', price: 100, owner_regcode: 'VLM2', client_regcode: 'VLM1' };

const free = { ...blankAccount, username: 'ana' };
const accounts: Orders<[typeof free]> = {
  order: [free],
  same: [[{ ...free, username: ' Ana', password: 'b' }]],
  others: [[{ ...free, username: 'ben' }]],
};
const dealer = dealerRegistration(
  { ...registration.initial, username: 'ana', regcode: 'R1' },
  { birthdate: '' },
);

const biller = {
  ...{ billerCode: 1, billerName: 'SCHOOL', billerCategory: '', transFee: 10 },
};
const fields = [
  { fieldName: 'name' },
  { fieldName: 'term', fieldType: 'DropDown' },
  { fieldName: 'duedate', fieldType: 'date' },
  { fieldName: 'amount' },
];
const entries = { name: 'ANA', term: 1, term_ddname: 'FIRST', duedate: '01/31/2030', amount: '100' };
const bill = { biller, fields, entries };

const proof = { institution: 'BANK', amount: '100', refno: '12-3', datetime: '', transpass: 'a', slip: '' };
const change = { current: 'a', next: 'b', confirmation: 'b' };
const ownChange: Orders<[{ otpNumber: string }]> = {
  order: [{ otpNumber: '1' }],
  same: [[{ otpNumber: '2' }]],
  others: [],
};
const changed: Orders<[typeof change]> = {
  order: [change],
  same: [[{ ...change, next: 'c', confirmation: 'c' }]],
  others: [],
};
const mobile = { id: 1, inputCode: '1', cur_mobile: '0917', new_mobile: '0918', transpass: 'a' };
const income = { amount: '100', payout_type: 1 } as const;

const deeds: { [Feature in keyof typeof features]: DeedsOf<(typeof features)[Feature]> } = {
  sendmoney: sends,
  remittance: payouts,
  loading: loads,
  domestic: { ProceedFlight: flights, UpdateDomesticMarkup: markup },
  international: { ProceedFlight: flights, UpdateInternationalMarkup: markup },
  accountsetting: {
    verifyChangeEmail: {
      order: [{ code: '1', newEmail: 'a@b.ph' }],
      same: [[{ code: '2', newEmail: 'a@b.ph' }]],
      others: [],
    },
    changeTranspass: changed,
    forgotTranspass: { order: [], same: [], others: [] },
    changeLoginpass: changed,
    verifyChangeMobile: {
      order: [mobile],
      same: [[{ ...mobile, inputCode: '2' }]],
      others: [],
    },
  },
  billspayment: {
    billsTransact: {
      order: [bill, 110, 'a'],
      same: [
        [{ ...bill, entries: { ...entries, duedate: '02/28/2030' } }, 115, 'b'],
        [{ ...bill, biller: { ...biller, billerName: 'THE SCHOOL' } }, 110, 'a'],
      ],
      others: [
        [{ ...bill, biller: { ...biller, billerCode: 2 } }, 110, 'a'],
        [{ ...bill, entries: { ...entries, name: 'BEN' } }, 110, 'a'],
        [{ ...bill, entries: { ...entries, term_ddname: 'SECOND' } }, 110, 'a'],
        [{ ...bill, entries: { ...entries, amount: '10' } }, 110, 'a'],
      ],
    },
  },
  cashin: {
    FundRequestDP: {
      order: [{ txnid: 1, amount: '100.00', email: '' }, 'a'],
      same: [[{ txnid: 2, amount: '100.00', email: '' }, 'b']],
      others: [[{ txnid: 1, amount: '10.00', email: '' }, 'a']],
    },
    fundrequest: {
      order: [proof],
      same: [[{ ...proof, refno: '123', amount: '1000', datetime: '2030', transpass: 'b' }]],
      others: [[{ ...proof, refno: '124' }], [{ ...proof, institution: 'OTHER' }]],
    },
  },
  hotel: {
    BookSubmit: {
      order: [stay, guest, 'a'],
      same: [
        [{ ...stay, rooms: [{ ...room, room_price: '120' }], special_instruction: 'Late' }, guest, 'b'],
        [{ ...stay, rooms: [{ ...room, id: 2 }, room] }, guest, 'a'],
        [{ ...stay, property: { ...property, property_name: 'THE INN' } }, guest, 'a'],
      ],
      others: [
        [{ ...stay, property: { ...property, id: 2 } }, guest, 'a'],
        [{ ...stay, rooms: [{ ...room, id: 2 }] }, guest, 'a'],
        [{ ...stay, search: { ...search, checkOut: new Date('2030-05-03') } }, guest, 'a'],
      ],
    },
    CreateCreditCardPayment: {
      order: [payable, 1, () => [], false],
      same: [[{ ...payable, price: '100.00' }, 2, () => [], true]],
      others: [[{ ...payable, transaction_no: 'S2' }, 1, () => [], false]],
    },
    ChangeStatus: {
      order: [payable, 'P1'],
      same: [[{ ...payable, price: '100.00' }, 'P1']],
      others: [[{ ...payable, transaction_no: 'S2' }, 'P1']],
    },
    AddHotelProperty: {
      order: [property, undefined, ''],
      same: [[{ ...property, property_name: 'Inn' }, undefined, '']],
      others: [[{ ...property, property_name: 'BAR' }, undefined, '']],
    },
    EditHotelProperty: { order: [property, property, undefined], same: [], others: [] },
    AddPropertyRoom: {
      order: [1, roomDetails, ''],
      same: [[1, { ...roomDetails, room_name: 'Loft', room_price: '120' }, '']],
      others: [
        [2, roomDetails, ''],
        [1, { ...roomDetails, room_name: 'ATTIC' }, ''],
      ],
    },
    EditRoomHotel: { order: [room, roomDetails, undefined], same: [], others: [] },
  },
  insurance: {
    FPGSubmit: insured(
      { optionId: 1, coverage: 1, coverage_name: 'A', amount: 100 },
      { coverage_name: 'B', amount: 120 },
      { coverage: 2 },
    ),
    MalayanSubmit: insured({ optionId: '1' }, {}, { optionId: '2' }),
    MaxiCareSubmit: insured(
      { product_code: 1, product_name: 'A', plan_code: 1, amount: 100, service: '' },
      { product_name: 'B', amount: 120 },
      { plan_code: 2 },
    ),
  },
  kyc: {
    apply: {
      order: [
        details.initial,
        { birthProvinceCode: false, addressProvinceCode: false, addressCityCode: false },
        {},
        {},
      ],
      same: [],
      others: [],
    },
    updateProfile: ownChange,
    changePassword: ownChange,
  },
  login: {
    forgot: {
      order: [{ regcode: 'VLM1', username: 'ana', email_address: '' }],
      same: [[{ regcode: 'vlm1', username: 'ana', email_address: '' }]],
      others: [[{ regcode: 'VLM2', username: 'ana', email_address: '' }]],
    },
    DealerRegistrationSubmit: {
      order: [dealer],
      same: [[{ ...dealer, username: 'anna' }]],
      others: [[{ ...dealer, regcode: 'R2' }]],
    },
    RetailerRegistrationSubmit: accounts,
  },
  network: {
    NetworkIncomeConvert: {
      order: [income, 'a'],
      same: [[{ ...income, amount: '100.00' }, 'b']],
      others: [
        [{ ...income, amount: '10' }, 'a'],
        [{ ...income, payout_type: 3 }, 'a'],
      ],
    },
  },
  register: { register: accounts },
};

it('finds nothing by a number that no partner has told', () => {
  expect([null, '', 0, 'VP1'].map((releases) => keyOf({ service: 'Release', releases }).number)).toEqual([
    ...[undefined, undefined, undefined],
    'VP1',
  ]);
});

it('knows every feature that does something for good', () => {
  const found = readdirSync('src/modules').filter((feature) => {
    if (!existsSync(`src/modules/${feature}/requests.ts`)) return false;
    const { requests = {} } = jest.requireActual<{ requests?: object }>(`../modules/${feature}/requests`);
    return Object.values(requests).some(({ deed }) => deed);
  });
  expect(found.sort()).toEqual(Object.keys(features).sort());
});

const table: Record<string, Record<string, Orders<unknown[]>>> = deeds;
const rows = Object.entries(features).flatMap(([feature, requests]) =>
  Object.entries(requests).flatMap(([name, row]) => {
    const orders = table[feature]?.[name];
    return row.deed && orders ? [{ feature, name, row, deed: row.deed, orders }] : [];
  }),
);

it.each(rows)('calls $feature $name by whom it is for and how much alone', ({ deed, orders }) => {
  const name = (order: unknown[]) => nameOf(Reflect.apply(deed, undefined, order));
  const { order, same, others } = orders;
  expect(same.filter((each) => !isLike(name(each), name(order)))).toEqual([]);
  expect(new Set([order, ...others].map(name)).size).toBe(1 + others.length);
});

it.each(rows.filter(({ row }) => row.canRepeat || row.isFollowed || row.isAside))(
  'makes an exception of $feature $name, for which no wallet pays',
  ({ name, row, deed, orders }) => {
    const heldBefore = jest.spyOn(session, 'balanceIn');
    const ask: (dispatch: unknown) => { place: () => void } = Reflect.apply(row, undefined, orders.order);
    ask(jest.fn()).place();
    // Only of a wallet that pays does anybody have to know what it held.
    expect(heldBefore).not.toHaveBeenCalled();
    // They confirm or prove what was paid, or open the page where it will be.
    if (['ChangeStatus', 'CreateCreditCardPayment', 'FundRequestDP', 'fundrequest'].includes(name)) return;
    const { service }: DeedName = Reflect.apply(deed, undefined, orders.order);
    // What may be done twice is the same each time; the rest registers somebody or something.
    if (row.canRepeat) expect(orders.others).toEqual([]);
    else expect(service).toMatch(/^New /);
  },
);
