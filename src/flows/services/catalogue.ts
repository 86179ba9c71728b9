import type { PictureKey } from '../../components/ImgResource';
import type { Stacks } from '../../navigation/routes';

/** One service: what its tile shows, and the route that it opens, if it is offered already. */
export interface ServiceEntry<Name extends string = string, Screen extends string = string> {
  /** the tile's text, by which the access table knows the service */
  name: Name;
  category: string;
  icon: PictureKey;
  /** the stack that holds `screen`; without it, `screen` is a stack itself */
  navigator?: keyof Stacks;
  screen?: Screen;
}

export interface ServiceSection<Row = ServiceEntry> {
  title: string;
  /** one element: the rows of the section's grid */
  data: [Row[]];
}

type Row<Name, Screen> = [name: Name, icon: PictureKey, screen?: Screen];

export const DefaultService = [
  {
    title: 'Solvano',
    data: [
      [
        ...services('Travel and Tours', [
          ['Hotel', 'hotelblue'],
          ['Domestic', 'airplaneblue'],
          ['International', 'airplaneblue'],
          ['AirBNB', 'airbnbblue'],
          ['Package Tours', 'packageblue'],
        ]),
        ...services('Velmora Products & Services', [
          ['Network', 'network'],
          ['Members', 'members'],
        ]),
      ],
    ],
  },
] satisfies ServiceSection[];

export const Category = [
  ...services('Travel and Tours', [
    ['Domestic', 'airplaneblue'],
    ['International', 'airplaneblue'],
    ['AirBNB', 'hotelblue', 'AirBnbNavigator'],
    ['Package Tours', 'packageblue'],
    ['Hotel', 'hotel', 'HotelsNavigator'],
  ]),
  ...services('Tarvo', [['Rider Services', 'cab']]),
  ...services('VelmoraPay', [
    ['Send Money', 'send', 'SendMoneyNavigator'],
    ['Cash In', 'cashin', 'CashInNavigator'],
    ['Wallet', 'wallet'],
    ['Remittance', 'remittance', 'RemittanceNavigator'],
    ['Bills', 'bills', 'BillsPaymentNavigator'],
    ['Buy Load', 'mobile', 'BuyloadNavigator'],
    ['Portfolio', 'portfolio'],
  ]),
  ...services('Velmora Products & Services', [
    ['Marketplace', 'marketplace'],
    ['Franchise', 'franchise'],
    ['Velmora Shop', 'velmorashop'],
    ['Network', 'network', 'NetworkNavigator'],
    ['Members', 'members'],
  ]),
  ...services('Wellness and Personal Care', [['Insurance', 'insurance']]),
];

export const SendMoney = inStack('SendMoneyNavigator', [
  ...services('Send Money', [
    ['Convert to Load Fund', 'convert', 'ConvertToLoadWallet'],
    ['Credit to Bank', 'bank', 'CreditToBank'],
    ['Send to VelmoraPay', 'qrx', 'SendToVelmoraPay'],
    ['VelmoraPay to Maya', 'paymaya', 'VelmoraPayToMaya'],
    ['GCash', 'gcash', 'SendToGCash'],
    ['PayMaya', 'paymaya', 'SendToPayMaya'],
    ['VelmoraPay Padala', 'qrx', 'VelmoraPadala'],
    ['Western Union', 'western', 'WesternUnion'],
    ['Forex Rates', 'forex', 'ForexRates'],
    ['SGD Fund', 'send', 'SgdFund'],
    ['Qatar Fund', 'send', 'QatarFund'],
    ['HKD Fund', 'send', 'HkdFund'],
    ['MYR Fund', 'send', 'MyrFund'],
    ['Tarvo Cash-In', 'tarvo', 'TarvoCashIn'],
  ]),
  ...services('Vudev Conversion', [['Vudev Conversion', 'convert', 'VudevConversion']]),
]);

export const Buyload = inStack('BuyloadNavigator', [
  ...services('Local', [
    ['Regular Load', 'mobile', 'Regular'],
    ['Special', 'mobile', 'Special'],
    ['Prepaid', 'mobile', 'Prepaid'],
  ]),
  ...services('International', [
    ['Etisalat', 'international', 'Etisalat'],
    ['UAE', 'international', 'UAE'],
    ['QATAR', 'international', 'QATAR'],
    ['SGD', 'international', 'SGD'],
    ['HKD', 'international', 'HKD'],
    ['International/UAE', 'international', 'Ding'],
  ]),
]);

export const CashIn = inStack('CashInNavigator', [
  ...services('Cash In', [['Online Banking', 'banktransfer', 'BankTransfer']]),
  ...services('Dragonpay Top-Up', [['Dragonpay', 'banktransfer', 'BankTransfer']]),
]);

export const Remittance = inStack(
  'RemittanceNavigator',
  services('Remittance', [
    ['Velmora Padala', 'qrx', 'VelmoraPayPadalaPayout'],
    ['Tarvo Cash-Out', 'tarvo', 'TarvoCashOut'],
    ['Cebuana', 'cebuana', 'Cebuana'],
    ['IRemit', 'iremit', 'IRemit'],
  ]),
);

export const Network = inStack(
  'NetworkNavigator',
  services('Network', [
    ['My Points', 'mypoints', 'MyPoints'],
    ['MLM Income', 'mlmincome', 'MLMIncome'],
    ['Genealogy', 'mlmincome', 'Genealogy'],
    ['Quota Report', 'quotareport', 'QuotaReport'],
  ]),
);

export const Insurance = inStack(
  'InsuranceNavigator',
  services('Insurance', [
    ['Personal Accident', 'personal'],
    ['Prepaid Health', 'prepaid'],
  ]),
);

export const Members = inStack('MembersNavigator', services('Members', [['Chat', 'chat', 'Chat']]));

export const VelmoraShop = inStack(
  'VelmoraShopNavigator',
  services('Velmora Shop', [
    ['Buy Codes', 'buycodes', 'BuyCodes'],
    ['Account', 'account', 'Account'],
    ['MLM Product Selling', 'velmorashop', 'MLMShop'],
  ]),
);

export const Domestic = inStack(
  'DomesticNavigator',
  services('Domestic', [
    ['Search Flight', 'airplaneblue', 'SearchFlight'],
    ['Markup', 'airplaneblue', 'Markup'],
    ['Issue Ticket', 'airplaneblue', 'DomesticIssueTicket'],
  ]),
);

export const International = inStack(
  'InternationalNavigator',
  services('International', [
    ['Book Flight', 'airplaneblue', 'BookFlight'],
    ['Markup', 'airplaneblue', 'Markup'],
    ['Issue Ticket', 'airplaneblue', 'InternationalIssueTicket'],
  ]),
);

export const Hotels = inStack(
  'HotelsNavigator',
  services('Hotels', [
    ['Booking', 'hotelblue', 'Hotel'],
    ['Owner', 'hotelowner1', 'Hotel'],
    ['Chat', 'hotelchat1', 'Hotel'],
    ['History', 'hotelclock1', 'History'],
  ]),
);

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

function services<const Name extends string, Screen extends string = keyof Stacks>(
  category: string,
  rows: Row<Name, Screen>[],
): ServiceEntry<Name, Screen>[] {
  return rows.map(([name, icon, screen]) => ({ name, category, icon, ...(screen && { screen }) }));
}

function inStack<Name extends string, Stack extends keyof Stacks>(
  navigator: Stack,
  entries: ServiceEntry<Name, keyof Stacks[Stack] & string>[],
): ServiceEntry<Name>[] {
  return entries.map((entry) => ({ ...entry, navigator }));
}
