import type { PictureKey } from '../../components/ImgResource';
import type { Mark } from '../../components/TileMark';
import type { Stacks } from '../../navigation/routes';

/** One service: all that its tile has, and the route that it opens, if it is offered already. */
export interface ServiceEntry<Name extends string = string, Screen extends string = string> {
  /** the tile's text */
  name: Name;
  category: string;
  icon: PictureKey;
  /** its picture in its menu, where a search shows another */
  menuIcon?: PictureKey;
  /** tells it from others with its picture */
  mark?: Mark;
  /** the member's flag that opens it, or `one|of|several`; `everyone` needs none */
  flag?: string;
  /** the stack that holds `screen`; without it, `screen` is a stack itself */
  navigator?: keyof Stacks;
  screen?: Screen;
}

export interface ServiceSection<Row = ServiceEntry> {
  title: string;
  /** one element: the rows of the section's grid */
  data: [Row[]];
}

type More<Screen extends string> = Omit<ServiceEntry<string, Screen>, 'name' | 'category' | 'icon'>;

export const Category = services({
  'Travel and Tours': [
    ['Domestic', 'airplaneblue', { mark: 'ph', flag: 'everyone' }],
    ['International', 'airplaneblue', { mark: 'public', flag: 'everyone' }],
    ['AirBNB', 'hotelblue', { menuIcon: 'airbnbblue', screen: 'AirBnbNavigator' }],
    ['Package Tours', 'packageblue'],
    ['Hotel', 'hotel', { menuIcon: 'hotelblue', screen: 'HotelsNavigator' }],
  ],
  Tarvo: [['Rider Services', 'cab']],
  VelmoraPay: [
    ['Send Money', 'send', { screen: 'SendMoneyNavigator' }],
    ['Cash In', 'cashin', { screen: 'CashInNavigator' }],
    ['Wallet', 'wallet'],
    ['Remittance', 'remittance', { screen: 'RemittanceNavigator' }],
    ['Bills', 'bills', { screen: 'BillsPaymentNavigator', flag: 'bills_payment' }],
    ['Buy Load', 'mobile', { screen: 'BuyloadNavigator' }],
    ['Portfolio', 'portfolio'],
  ],
  'Velmora Products & Services': [
    ['Marketplace', 'marketplace'],
    ['Franchise', 'franchise'],
    ['Velmora Shop', 'velmorashop'],
    ['Network', 'network', { screen: 'NetworkNavigator', flag: 'everyone' }],
    ['Members', 'members'],
  ],
  'Wellness and Personal Care': [['Insurance', 'insurance', { flag: 'everyone' }]],
});

/** What Home and the search begin with. From the search, none of it is offered yet. */
export const DefaultService = [
  {
    title: 'Solvano',
    data: [
      entriesOf('Hotel', 'Domestic', 'International', 'AirBNB', 'Package Tours', 'Network', 'Members').map(
        ({ screen: _, menuIcon, icon, ...entry }) => ({ ...entry, icon: menuIcon ?? icon }),
      ),
    ],
  },
] satisfies ServiceSection[];

export const SendMoney = inStack('SendMoneyNavigator', {
  'Send Money': [
    [
      'Convert to Load Fund',
      'convert',
      { mark: 'smartphone', screen: 'ConvertToLoadWallet', flag: 'vudev_convert_to_loadfund' },
    ],
    ['Credit to Bank', 'bank', { screen: 'CreditToBank', flag: 'credit_to_bank_send' }],
    ['Send to VelmoraPay', 'qrx', { mark: 'send', screen: 'SendToVelmoraPay', flag: 'vudev_to_vudev' }],
    [
      'VelmoraPay to Maya',
      'paymaya',
      { mark: 'arrow-forward', screen: 'VelmoraPayToMaya', flag: 'smartmoney_send' },
    ],
    ['GCash', 'gcash', { screen: 'SendToGCash', flag: 'gcash_send' }],
    ['PayMaya', 'paymaya', { screen: 'SendToPayMaya', flag: 'paymaya_send' }],
    ['VelmoraPay Padala', 'qrx', { mark: 'people', screen: 'VelmoraPadala', flag: 'vudev_padala_send' }],
    ['Western Union', 'western', { screen: 'WesternUnion', flag: 'western_union_send|western_union_payout' }],
    ['Forex Rates', 'forex', { screen: 'ForexRates', flag: 'forex_rate' }],
    ['SGD Fund', 'send', { mark: 'sg', screen: 'SgdFund', flag: 'sgd_fund' }],
    ['Qatar Fund', 'send', { mark: 'qa', screen: 'QatarFund', flag: 'qatar_fund' }],
    ['HKD Fund', 'send', { mark: 'hk', screen: 'HkdFund', flag: 'hkd_fund' }],
    ['MYR Fund', 'send', { mark: 'my', screen: 'MyrFund', flag: 'myr_fund' }],
    ['Tarvo Cash-In', 'tarvo', { screen: 'TarvoCashIn', flag: 'everyone' }],
  ],
  'Vudev Conversion': [
    ['Vudev Conversion', 'convert', { screen: 'VudevConversion', flag: 'vudev_conversion' }],
  ],
});

export const SendMoneyMenu = [
  ...SendMoney,
  // No search finds these.
  ...inStack('SendMoneyNavigator', {
    'Send Money': [
      ['Cebuana', 'cebuana', { screen: 'VudevToCebuana', flag: 'vudev_cebuana_send' }],
      [
        'Forex Velmora Transfer',
        'send',
        { mark: 'currency-exchange', screen: 'ForexVudev', flag: 'everyone' },
      ],
    ],
  }),
];

export const Buyload = inStack('BuyloadNavigator', {
  Local: [
    ['Regular Load', 'mobile', { screen: 'Regular', flag: 'regular_load' }],
    ['Special', 'mobile', { mark: 'star', screen: 'Special', flag: 'special_load' }],
    ['Prepaid', 'mobile', { mark: 'sim-card', screen: 'Prepaid', flag: 'prepaid_card' }],
  ],
  International: [
    ['Etisalat', 'international', { mark: 'sim-card', screen: 'Etisalat', flag: 'etisalat_load' }],
    ['UAE', 'international', { mark: 'ae', screen: 'UAE', flag: 'uae_load' }],
    ['QATAR', 'international', { mark: 'qa', screen: 'QATAR', flag: 'qar_load' }],
    ['SGD', 'international', { mark: 'sg', screen: 'SGD', flag: 'sgd_load' }],
    ['HKD', 'international', { mark: 'hk', screen: 'HKD', flag: 'hkd_load' }],
    ['International/UAE', 'international', { menuIcon: 'ding', screen: 'Ding', flag: 'everyone' }],
  ],
});

export const CashIn = inStack('CashInNavigator', {
  'Cash In': [['Online Banking', 'banktransfer', { screen: 'BankTransfer', flag: 'fund_request' }]],
  'Dragonpay Top-Up': [
    ['Dragonpay', 'banktransfer', { menuIcon: 'dragonpay', screen: 'BankTransfer', flag: 'everyone' }],
  ],
});

export const Remittance = inStack('RemittanceNavigator', {
  Remittance: [
    ['Velmora Padala', 'qrx', { screen: 'VelmoraPayPadalaPayout', flag: 'vudev_padala_payout' }],
    ['Tarvo Cash-Out', 'tarvo', { screen: 'TarvoCashOut', flag: 'everyone' }],
    ['Cebuana', 'cebuana', { screen: 'Cebuana', flag: 'cebuana_domestic_payout' }],
    ['IRemit', 'iremit', { screen: 'IRemit', flag: 'iremit_payout' }],
  ],
});

export const RemittanceMenu = [
  ...Remittance,
  // No search finds it.
  ...inStack('RemittanceNavigator', {
    Remittance: [
      ['Western Union', 'western', { screen: 'WesternUnionPayout', flag: 'western_union_payout' }],
    ],
  }),
];

export const Network = inStack('NetworkNavigator', {
  Network: [
    ['My Points', 'mypoints', { screen: 'MyPoints', flag: 'everyone' }],
    ['MLM Income', 'mlmincome', { screen: 'MLMIncome', flag: 'everyone' }],
    ['Genealogy', 'mlmincome', { mark: 'account-tree', screen: 'Genealogy', flag: 'genealogy' }],
    ['Quota Report', 'quotareport', { screen: 'QuotaReport', flag: 'everyone' }],
  ],
});

export const NetworkMenu = [
  ...Network,
  // No search finds these.
  ...inStack('NetworkNavigator', {
    Network: [
      ['Network Income', 'networkincome', { mark: 'hub', screen: 'NetworkIncome', flag: 'everyone' }],
      ['My Direct Referrals', 'directreferrals', { flag: 'everyone' }],
      ['My Indirect Referrals', 'indirectreferrals', { flag: 'everyone' }],
    ],
  }),
];

export const Insurance = inStack('InsuranceNavigator', {
  Insurance: [
    ['Personal Accident', 'personal', { flag: 'everyone' }],
    ['Prepaid Health', 'prepaid', { flag: 'everyone' }],
  ],
});

export const Members = inStack('MembersNavigator', {
  Members: [['Chat', 'chat', { screen: 'Chat', flag: 'everyone' }]],
});

export const VelmoraShop = inStack('VelmoraShopNavigator', {
  'Velmora Shop': [
    ['Buy Codes', 'buycodes', { screen: 'BuyCodes', flag: 'everyone' }],
    ['Account', 'account', { screen: 'Account', flag: 'everyone' }],
    ['MLM Product Selling', 'velmorashop', { screen: 'MLMShop', flag: 'everyone' }],
  ],
});

export const Domestic = inStack('DomesticNavigator', {
  Domestic: [
    ['Search Flight', 'airplaneblue', { mark: 'search', screen: 'SearchFlight', flag: 'everyone' }],
    ['Markup', 'airplaneblue', { mark: 'percent', screen: 'Markup', flag: 'everyone' }],
    [
      'Issue Ticket',
      'airplaneblue',
      { mark: 'confirmation-number', screen: 'DomesticIssueTicket', flag: 'everyone' },
    ],
  ],
});

export const International = inStack('InternationalNavigator', {
  International: [
    ['Book Flight', 'airplaneblue', { mark: 'search', screen: 'BookFlight', flag: 'everyone' }],
    ['Markup', 'airplaneblue', { mark: 'percent', screen: 'Markup', flag: 'everyone' }],
    [
      'Issue Ticket',
      'airplaneblue',
      { mark: 'confirmation-number', screen: 'InternationalIssueTicket', flag: 'everyone' },
    ],
  ],
});

export const Hotels = inStack('HotelsNavigator', {
  Hotels: [
    ['Booking', 'hotelblue', { screen: 'Hotel', flag: 'everyone' }],
    ['Owner', 'hotelowner1', { screen: 'Hotel', flag: 'everyone' }],
    ['Chat', 'hotelchat1', { screen: 'Hotel', flag: 'everyone' }],
    ['History', 'hotelclock1', { screen: 'History', flag: 'everyone' }],
  ],
});

/** Everything that a search over all services finds. */
export const ServiceCatalogue = [
  ...Category,
  ...SendMoney,
  ...Buyload,
  ...CashIn,
  ...Remittance,
  ...Network,
  ...Members,
  ...Domestic,
  ...International,
  ...Hotels,
];

/** Rows of `Category`, by their names. */
export function entriesOf<Name extends (typeof Category)[number]['name']>(...names: Name[]) {
  return names.flatMap((name) =>
    Category.filter((entry) => entry.name === name).map((entry) => ({ ...entry, name })),
  );
}

function services<const Name extends string, Screen extends string = keyof Stacks>(
  sections: Record<string, [name: Name, icon: PictureKey, more?: More<Screen>][]>,
): ServiceEntry<Name, Screen>[] {
  return Object.entries(sections).flatMap(([category, rows]) =>
    rows.map(([name, icon, more]) => ({ name, category, icon, ...more })),
  );
}

/** A feature's menu leaves out what is not for the member: each row says for whom it is. */
function inStack<Stack extends keyof Stacks, const Name extends string>(
  navigator: Stack,
  sections: Record<
    string,
    [name: Name, icon: PictureKey, more: More<keyof Stacks[Stack] & string> & { flag: string }][]
  >,
): ServiceEntry<Name>[] {
  return services(sections).map((entry) => ({ ...entry, navigator }));
}
