import { perWorld } from './World';

/** `transFee` is in pesos */
export const categories = {
  electric: { billerGroup: 'UTILITIES', transFee: 10, icon: 'lightning-fill', color: '#e8871e' },
  water: { billerGroup: 'UTILITIES', transFee: 10, icon: 'drop-fill', color: '#1b8fd1' },
  telecom: { billerGroup: 'COMMUNICATION', transFee: 5, icon: 'phone-fill', color: '#2a9d6f' },
  cable_tv_internet: { billerGroup: 'COMMUNICATION', transFee: 5, icon: 'television-fill', color: '#7a4fc4' },
  top_up: { billerGroup: 'TRAVEL', transFee: 0, icon: 'road-horizon-fill', color: '#47617f' },
  airline: { billerGroup: 'TRAVEL', transFee: 25, icon: 'airplane-tilt-fill', color: '#0f7fa8' },
  transportation: { billerGroup: 'TRAVEL', transFee: 0, icon: 'train-fill', color: '#3b6fb6' },
  banks: { billerGroup: 'FINANCE', transFee: 15, icon: 'bank-fill', color: '#0b5a46' },
  credit_cards: { billerGroup: 'FINANCE', transFee: 15, icon: 'credit-card-fill', color: '#9c2f4b' },
  payment_gateway: { billerGroup: 'FINANCE', transFee: 15, icon: 'globe-fill', color: '#35459c' },
  financial_services: { billerGroup: 'FINANCE', transFee: 15, icon: 'coins-fill', color: '#a8730b' },
  insurance: { billerGroup: 'FINANCE', transFee: 15, icon: 'shield-check-fill', color: '#287a3e' },
  real_estate: { billerGroup: 'HOME', transFee: 20, icon: 'house-fill', color: '#b0552f' },
  // Not every biller has a logo.
  memorial: { billerGroup: 'HOME', transFee: 20, icon: '', color: '' },
  government: { billerGroup: 'COMMUNITY', transFee: 8, icon: 'scales-fill', color: '#25406e' },
  schools: { billerGroup: 'COMMUNITY', transFee: 8, icon: 'graduation-cap-fill', color: '#8c3a2b' },
  charity: { billerGroup: 'COMMUNITY', transFee: 0, icon: 'heart-fill', color: '#d03c5b' },
  others: { billerGroup: 'COMMUNITY', transFee: 8, icon: 'receipt-fill', color: '#5c6773' },
};

const named: [billerName: string, billerDesc: string, billerCategory: keyof typeof categories][] = [
  ['LUZPOWER', 'LUZPOWER ELECTRIC COMPANY', 'electric'],
  ['NORTELEC', 'NORTE ELECTRIC COOPERATIVE', 'electric'],
  ['ISLAPOWER', 'ISLA VERDE POWER', 'electric'],
  ['BAYWATER', 'BAYSIDE WATER SERVICES', 'water'],
  ['INTERWATER', 'INTERISLAND WATER DISTRICT', 'water'],
  ['LAKBAYPOSTPAID', 'LAKBAY MOBILE POSTPAID', 'telecom'],
  ['TELEPINAS', 'TELEPINAS LANDLINE', 'telecom'],
  ['INTERLINK', 'INTERLINK FIBER', 'cable_tv_internet'],
  ['KABLE', 'KABLE VISION', 'cable_tv_internet'],
  ['TOLLPASS', 'TOLL PASS RELOAD', 'top_up'],
  ['AMIHANAIR', 'AMIHAN AIR', 'airline'],
  ['METRORAIL', 'METRO RAIL CARD', 'transportation'],
  ['BANCOMABUHAY', 'BANCO MABUHAY LOANS', 'banks'],
  ['MABUHAYCARD', 'MABUHAY CREDIT CARD', 'credit_cards'],
  ['PERLASCARD', 'PERLAS CREDIT CARD', 'credit_cards'],
  ['PESOGATE', 'PESOGATE PAYMENTS', 'payment_gateway'],
  ['PAGASALOANS', 'PAGASA MICROLOANS', 'financial_services'],
  ['SAMPAGUITALIFE', 'SAMPAGUITA LIFE INSURANCE', 'insurance'],
  ['BAHAYHOMES', 'BAHAY HOMES', 'real_estate'],
  ['GARDENPEACE', 'GARDEN OF PEACE MEMORIAL PARK', 'memorial'],
  ['HOUSINGFUND', 'MUNICIPAL HOUSING FUND', 'government'],
  ['RIZALIA', 'RIZALIA STATE UNIVERSITY', 'schools'],
  ['BAYANIHAN', 'BAYANIHAN RELIEF FUND', 'charity'],
  ['TORRESCONDO', 'TORRES CONDOMINIUM DUES', 'others'],
];

const listed = named.map(([billerName, billerDesc, billerCategory], index) => {
  const { billerGroup, transFee } = categories[billerCategory];
  const keys = { billerCode: 1001 + index, billerProvider: '', provider: 'VELMORA' };
  // Who charges nothing may leave it out.
  const fee = transFee === 0 ? {} : { transFee };
  return { ...keys, billerName, billerDesc, billerCategory, billerGroup, ...fee };
});

export const billers = perWorld(() => [...listed]);

interface Field {
  fieldName: string;
  fieldType: string;
  /** the label */
  fieldFormat: string;
  /** the most characters that it takes */
  fieldWidth: number;
  fieldList?: { id: string; name: string }[] | string;
  /** an example of what `regex` asks for */
  fieldPlaceholder?: string;
  regex?: string;
  /** how a date is written */
  format?: string;
}

const field = (fieldType: string, fieldName: string, fieldFormat: string, more?: Partial<Field>): Field => ({
  fieldName,
  fieldType,
  fieldFormat,
  fieldWidth: 40,
  ...more,
});
const options = (...names: string[]) => names.map((name, index) => ({ id: String(index + 1), name }));

const accountNumber = field('Numeric', 'accountno', 'ACCOUNT NUMBER', { fieldWidth: 16 });
const amount = field('Numeric', 'amount', 'AMOUNT', { fieldWidth: 10 });

/** What billers ask for beside what most do. */
const special: Partial<Record<keyof typeof categories, Field[]>> = {
  electric: [accountNumber, amount],
  water: [{ ...accountNumber, regex: '^\\d{8}$', fieldPlaceholder: '12345678' }, amount],
  telecom: [field('Numeric', 'mobileno', 'MOBILE NUMBER', { fieldWidth: 11, regex: '^09\\d{9}$' }), amount],
  payment_gateway: [],
  government: [
    accountNumber,
    // Some billers' lists come as text.
    field('DropDown', 'purpose', 'PURPOSE', {
      fieldList: JSON.stringify(options('MONTHLY AMORTIZATION', 'SHORT-TERM LOAN')),
    }),
    amount,
  ],
  schools: [
    field('Text', 'studentno', 'STUDENT NUMBER', {
      fieldWidth: 10,
      regex: '^\\d{4}-\\d{5}$',
      fieldPlaceholder: '2026-01234',
    }),
    field('DropDown', 'term', 'TERM', {
      fieldList: options('FIRST SEMESTER', 'SECOND SEMESTER', 'SUMMER CLASSES'),
    }),
    field('date', 'duedate', 'DUE DATE', { format: 'MM/DD/YYYY' }),
    field('Text', 'studentname', 'STUDENT NAME'),
    amount,
  ],
};

const usual = [accountNumber, field('Text', 'accountname', 'ACCOUNT NAME'), amount];

export const fieldsOf = ({ billerCategory }: (typeof listed)[number]) => special[billerCategory] ?? usual;
