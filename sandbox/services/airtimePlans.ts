/**
 * Prices come as texts and in no order, codes as texts, numbers or with a blank, and some rows are wrong or say only a
 * part, as from the suppliers' own lists.
 */

const regularLoad = (telcoName: string, telcoCode: string | number, ...amounts: string[]) =>
  amounts.map((amount) => ({
    plancode: telcoName + amount,
    telcoCode,
    telcoName,
    amount,
  }));

export const regularLoads = [
  ...regularLoad('PLDT', 'PL', '500', '100', '300'),
  ...regularLoad('GLOBE', 'GL', '100', '20', '5', '50', '300', '1000', '150'),
  ...regularLoad('SMART', 'SM', '300', '1000', '15', '30', '100', '60', '500'),
  ...regularLoad('SUN', 'SU', '150', '25', '50', '100'),
  ...regularLoad('DITO', 7, '109', '39', '199'),
  { plancode: 'SMART200', telcoCode: 'GL', telcoName: 'GLOBE', amount: '200' },
];

const specialLoad = (
  TELCO: string,
  telcoCode: string | number,
  plancode: string | number,
  amount: number,
  description: string,
  inclusion?: string,
) => ({ TELCO, telcoCode, plancode, amount, description, inclusion });

export const specialLoads = [
  specialLoad('GLOBE', 'GL', 'GOSURF50', 50, 'GoSurf 50', '<p><b>1 GB</b> for all sites, 3 days</p>'),
  specialLoad('GLOBE', 'GL', 'GOUNLI30', 30, 'Unlimited calls to all networks 30', '<p>2 days</p>'),
  specialLoad('SMART', 'SM', 'GIGA99', 99, 'Giga Video 99', '<ul><li>2 GB every day for videos</li></ul>'),
  specialLoad(
    'SMART',
    'SM',
    'ALLNET499',
    499,
    'All-Net Surf with unlimited texts and 100 minutes of calls to all networks, for a month',
    '<p>24 GB of data, <i>unlimited</i> texts to all networks and 100 minutes of calls. Valid for 30 days.</p>',
  ),
  specialLoad('SMART', 'SM', 'TEXT10', 10, 'Unlimited Texts 10'),
  specialLoad('DITO', 7, 99_001, 99, 'Level-Up 99', '<p>7 GB, <b>unlimited</b> texts, 30 days</p>'),
];

const prepaidCard = (category: string, plancode: string, amount: string, productname: string) => ({
  'CATEGORY DESC': category,
  plancode,
  amount,
  productname,
  description: `Worth PHP ${amount}. The code comes by text message.`,
});

export const prepaidCards = [
  prepaidCard('OTHERS', 'TOLL500 ', '500', 'Toll Pass 500'),
  prepaidCard('GAME CARD', 'BAYANI100', '100', 'Bayani Quest 100 Gems'),
  prepaidCard('GAME CARD', 'BAYANI1000', '1000', 'Bayani Quest 1,100 Gems'),
  prepaidCard('GAME CARD', 'JEEPNEY50', '50', 'Jeepney Rush 50 Coins'),
  prepaidCard('CALL CARD', 'TAWAG300', '300', 'Tawag Abroad 300'),
  prepaidCard('SATELLITE TV', 'LANGIT300', '300', 'Langit TV 300'),
];

const voucher = (productcode: string, amount: number, productname: string, description: string) => ({
  productcode,
  amount,
  productname,
  description,
});

export const etisalatVouchers = [
  voucher('ETL-25', 25, 'Recharge 25', 'AED 25 of credit, valid for 30 days'),
  voucher('ETL-50', 50, 'Recharge 50', 'AED 50 of credit, valid for 30 days'),
  voucher('ETL-100', 100, 'Recharge 100', 'AED 100 of credit, valid for 90 days'),
  voucher('ETL-D110', 110, 'Data 6 GB', '6 GB of data, valid for 28 days'),
  voucher('ETL-1500', 1500, 'Recharge 1,500', 'AED 1,500 of credit, valid for a year'),
].map((plan, index) => ({
  ...plan,
  item_code: 4001 + index,
  telcoid: 4,
  batch: '2026-A ',
  note: '',
  ends: null,
}));

const brandVoucher = (
  brand_id: number,
  id: number,
  unit_price: string,
  productname: string,
  description: string,
) => ({ brand_id, id, unit_price, productname, description, plancode: `V${id}` });

export const uaeVouchers = {
  T: [
    { id: 11, name: 'Falaj Mobile' },
    { id: 12, name: 'Souk Games' },
  ],
  P: [
    brandVoucher(11, 1101, '20.00', 'Falaj 20', 'Falaj Mobile credit of AED 20'),
    brandVoucher(11, 1102, '55.50', 'Falaj 55', 'Falaj Mobile credit of AED 55'),
    brandVoucher(12, 1201, '37.00', 'Souk Games 10', 'Souk Games card of USD 10'),
    brandVoucher(12, 1202, '183.50', 'Souk Games 50', 'Souk Games card of USD 50'),
  ],
};

/** The dealer's riyals are just enough for the second of these, and a hundredth short for the third. */
export const qatarVouchers = {
  T: [{ id: 21, name: 'Dukhan Tel', telco: 'DKT' }],
  P: [
    brandVoucher(21, 2101, '10.00', 'Dukhan 10', 'Dukhan Tel credit of QAR 10'),
    brandVoucher(21, 2102, '980.25', 'Dukhan 980', 'Dukhan Tel credit for a year'),
    brandVoucher(21, 2103, '980.26', 'Dukhan 980 Plus', 'Dukhan Tel credit for a year, with data'),
  ],
};

export const singaporeVouchers = {
  T: [
    { telcoid: '31', telconame: 'Merlion Mobile' },
    { telcoid: '32', telconame: 'Straits Tel' },
  ],
  P: [
    { ...voucher('MM-10', 10, 'Merlion 10', 'SGD 10 of credit'), telcoid: '31' },
    { ...voucher('MM-28', 28, 'Merlion 28', '100 GB of data for 28 days'), telcoid: '31' },
    { ...voucher('ST-15', 15, 'Straits 15', 'SGD 15 of credit'), telcoid: '32' },
  ],
};

export const hongKongVouchers = [
  voucher('HK-50', 50, 'Victoria Card 50', 'HKD 50 of credit'),
  voucher('HK-98', 98, 'Victoria Card 98', 'HKD 98 of credit with calls to Manila'),
].map((plan) => ({ ...plan, currency: 'HKD' }));

export const unpricedVouchers = [null, 'x', undefined, 'HKD 98.00', 0, '-5.00'].map((amount) => ({
  productcode: 'HK-0',
  productname: 'Victoria Card',
  currency: 'HKD',
  amount,
}));

export const topUpCountries = [
  { CountryName: 'Bahrain', Prefix: '973', CountryIso: 'BH' },
  { CountryName: 'India', Prefix: '91', CountryIso: 'IN' },
  { CountryName: 'Indonesia', Prefix: '62', CountryIso: 'ID' },
  { CountryName: 'Nepal', Prefix: '977', CountryIso: 'NP' },
  { CountryName: 'Philippines', Prefix: '63', CountryIso: 'PH' },
  { CountryName: 'United Arab Emirates', Prefix: '971', CountryIso: 'AE' },
];

/** `color` is that of the operator's logo. */
export const topUpOperators = [
  { ProviderCode: 'SMPH', CountryIso: 'PH', Name: 'Smart (SunCellular) Philippines', color: '#1a8f3c' },
  { ProviderCode: 'GLPH', CountryIso: 'PH', Name: 'BS_Globe Philippines', color: '#2455c3' },
  { ProviderCode: 'FJAE', CountryIso: 'AE', Name: 'Falaj Mobile', color: '#b0552f' },
  { ProviderCode: 'GGIN', CountryIso: 'IN', Name: 'Ganga Telecom', color: '#e8871e' },
  { ProviderCode: 'HMNP', CountryIso: 'NP', Name: 'Himal Mobile', color: '#9c2f4b' },
];

type Money = readonly [value: number, currency: string];

const topUpPlan = (
  ProviderCode: string,
  SkuCode: string,
  [SendValue, SendCurrencyIso]: Money,
  [ReceiveValue, ReceiveCurrencyIso]: Money,
  DefaultDisplayText: string,
  ...Benefits: string[]
) => ({
  ProviderCode,
  SkuCode,
  name: topUpOperators.find((operator) => operator.ProviderCode === ProviderCode)?.Name,
  DefaultDisplayText,
  Benefits,
  Maximum: { SendValue, SendCurrencyIso, ReceiveValue, ReceiveCurrencyIso },
});

export const topUpPlans = [
  topUpPlan('SMPH', 'SMPH150', [12, 'AED'], [150, 'PHP'], 'Smart Load 150', 'Mobile', 'Minutes'),
  topUpPlan('SMPH', 'SMPH300', [23.5, 'AED'], [300, 'PHP'], 'Smart Load 300', 'Mobile', 'Minutes'),
  topUpPlan('SMPH', 'SMPHD99', [8, 'AED'], [99, 'PHP'], 'Giga Video 99', 'Mobile', 'Data'),
  topUpPlan('SMPH', 'SMPHB499', [38, 'AED'], [499, 'PHP'], 'All-Net 499', 'Mobile', 'Minutes', 'Data'),
  topUpPlan('SMPH', 'SMPHTV', [30, 'AED'], [399, 'PHP'], 'Langit TV 399', 'TV'),
  topUpPlan('GLPH', 'GLPH100', [2.5, 'SGD'], [100, 'PHP'], 'Globe Load 100', 'Mobile', 'Minutes'),
  topUpPlan('GLPH', 'GLPHD50', [1.3, 'SGD'], [50, 'PHP'], 'GoSurf 50', 'Mobile', 'Data'),
  topUpPlan('FJAE', 'FJAE25', [26, 'AED'], [25, 'AED'], 'Falaj 25', 'Mobile', 'Minutes'),
  topUpPlan('GGIN', 'GGIN199', [10, 'AED'], [199, 'INR'], 'Ganga 199', 'Mobile', 'Minutes', 'Data'),
  topUpPlan('HMNP', 'HMNP500', [15.5, 'AED'], [500, 'NPR'], 'Himal 500', 'Mobile', 'Minutes'),
];
