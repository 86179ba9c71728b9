import type { ImageSourcePropType } from 'react-native';

import { ImgResource, isPictureKey, type PictureKey } from './ImgResource';

export const CategoryIcon = iconTable<string>({
  Solvano: 'slvno',
  'Velmora Products & Services': 'slvnoblue',
  Marketplace: 'marketplace',
  Tarvo: 'cab',
  'Privacy Policy': 'privacy',
  Settings: 'settings',
  'Add Account': 'addaccount',
});

export const ServiceIcon = iconTable({
  'Cash In': 'cashin',
  'Send Money': 'send',
  Savings: 'saving',
  Wallet: 'wallet',
  Portfolio: 'portfolio',
  Remittance: 'remittance',
  'Buy Load': 'mobile',
  Shop: 'shop',
  Bills: 'bills',
  Rewards: 'reward',
  QR: 'scan',
  Insurance: 'insurance',
  Hotel: 'hotelblue',
  AirBNB: 'airbnbblue',
  Marketplace: 'marketplace',
  Franchise: 'franchise',
  'Velmora Shop': 'velmorashop',
  Network: 'network',
  Members: 'members',
  'Package Tours': 'packageblue',
  'Bank Transfer': 'bank',
  'Rider Services': 'cab',
  Ticketing: 'airplaneblue',
  Domestic: 'airplaneblue',
  International: 'airplaneblue',
  'All Services': 'allservice',
});

export const SendMoneyIcon = iconTable<string>(
  {
    'Send to VelmoraPay': 'qrx',
    'VelmoraPay Cashcard': 'qrx',
    'VelmoraPay Padala': 'qrx',
    'Convert to Load Fund': 'convert',
    'Vudev Conversion': 'convert',
    'SGD Load Fund': 'convert',
    'Credit to Bank': 'bank',
    'VUdev Conversion': 'ecashpay',
    Cebuana: 'cebuana',
    'Cebuana Send': 'cebuana',
    'Check Reference': 'cebuana',
    Amendment: 'cebuana',
    'Cebuana Refund': 'cebuana',
    Cancellation: 'cebuana',
    'Western Union': 'western',
    GCash: 'gcash',
    PayMaya: 'paymaya',
    'VelmoraPay to Maya': 'paymaya',
    'Forex Rates': 'forex',
    'Tarvo Cash-In': 'tarvo',
  },
  'send',
);

export const BuyLoadIcon = iconTable({
  Etisalat: 'international',
  QATAR: 'international',
  HKD: 'international',
  SGD: 'international',
  UAE: 'international',
  'Regular Load': 'mobile',
  Special: 'mobile',
  Prepaid: 'mobile',
  Ding: 'ding',
  'International/UAE': 'ding',
});

export const CashInIcon = iconTable<string>(
  {
    'Fund Transfer': 'remittance',
    'Load Wallet': 'cashin',
    Wallets: 'cashin',
    'VUdev Top Up': 'ecashpay',
    'Tarvo Cash In': 'cab',
    PayMongo: 'paymongo',
    'Metro Turf Top Up': 'metroturf',
    'Via Outlet': 'viaoutlet',
    'Online Banking': 'banktransfer',
    'Credit/Debit Card': 'creditcard',
    Dragonpay: 'dragonpay',
  },
  'remittance',
);

export const RemittanceIcon = iconTable({
  'Velmora Padala': 'qrx',
  'Tarvo Cash-Out': 'tarvo',
  IRemit: 'iremit',
  Transfast: 'transfast',
  MoneyGram: 'moneygram',
  GCash: 'gcash',
  Cebuana: 'cebuana',
  'Cebuana Reference': 'cebuana',
  'Proof of Disbursement': 'cebuana',
  'Western Union': 'western',
  'New York Bay': 'western',
  'CBE Estrada': 'estrada',
  'VUdev Pay Center': 'ecashpay',
  'Dalton Pawnshop': 'dalton',
  'Davaoeña Pawnshop': 'davao',
  'Dominion Pawnshop': 'dominion',
  'Exquisite Pawnshop': 'exquisite',
  'Velmora Hub': 'velmorahub',
  'Maria Garcia Pawnshop': 'mariagarcia',
  'Mindanao Credit Coop': 'mindanao',
  Quickloan: 'quickloan',
  'RD Pawnshop': 'rdpawnshop',
  'St. Patrick Pawnshop': 'stpatrick',
  'Tambunting Pawnshop': 'tambunting',
  'Jewel Pawnshop': 'pawnshop',
});

export const WalletIcon = iconTable({
  'AED Fund': 'wallet',
  'HKD Fund': 'wallet',
  SGD: 'wallet',
  'QATAR Fund': 'wallet',
  'MYR Fund': 'wallet',
  'Forex Velmora Pay Transfer': 'wallet',
});

export const PortfolioIcon = iconTable({
  Orvane: 'portfolio',
  Telisk: 'portfolio',
  Quindar: 'portfolio',
  Marovia: 'portfolio',
});

export const PayBillsIcon = iconTable<string>({
  electric: 'utilities',
  telecom: 'telecom',
  telecomm: 'telecom',
  water: 'water',
  airline: 'airline',
  'credit cards': 'creditcard',
  banks: 'creditcard',
  'payment gateway': 'creditcard',
  'e-cash top up': 'cashin',
  'top up': 'cashin',
  'financial services': 'cashin',
  'real estate': 'realstate',
  insurance: 'insurance2',
  charity: 'charity',
  memorial: 'memorial',
  government: 'government',
  schools: 'schools',
  transportation: 'transportation',
  'cable tv internet': 'internet',
  others: 'others',
});

export const MarketplaceIcon = iconTable({
  'Online Shop': 'marketplaceicon',
  'Product Selling': 'marketplaceicon',
  'Drop Shipping': 'marketplaceicon',
  Merchants: 'marketplaceicon',
  Services: 'marketplaceicon',
});

export const FranchiseIcon = iconTable({ 'Inventory Sys w/ POS': 'inventorysys', 'SMS Blasting': 'sms' });

export const NetworkIcon = iconTable({
  Genealogy: 'genealogy',
  'My Direct Referrals': 'directreferrals',
  'My Indirect Referrals': 'indirectreferrals',
  'My Points': 'mypoints',
  'Network Income': 'networkincome',
  'MLM Income': 'mlmincome',
  'Auto Quota': 'autoquota',
  'Quota Report': 'quotareport',
  Summary: 'summary',
  'Personal Sales': 'sales',
  'Weekly Income': 'sales',
  'MLM Points': 'points',
  'Payout History': 'points',
  Rebates: 'rebates',
  'Right Downlines': 'rebates',
  'Leadership Bonus': 'bonus',
  'Left Downlines': 'bonus',
});

export const VelmoraShopIcon = iconTable({
  'Buy Codes': 'buycodes',
  Account: 'account',
  Shop: 'velmorashop',
  'Transaction Reports': 'quotareport',
  'Inventory Reports': 'quotareport',
});

export const DomesticIcon = iconTable({
  'Search Flight': 'airplaneblue',
  Markup: 'airplaneblue',
  'Issue Ticket': 'airplaneblue',
});

export const InternationalIcon = iconTable({
  'Book Flight': 'airplaneblue',
  'Search Flight': 'airplaneblue',
  Markup: 'airplaneblue',
  'Issue Ticket': 'airplaneblue',
});

export const PackageToursIcon = iconTable({ 'Book Tours': 'packagetour', Markup: 'packagetour' });

export const RiderServicesIcon = iconTable({
  'Courier Service': 'courier',
  'Pabili Service': 'pabili',
  'Go Ride': 'goride',
});

export const BankIcon = iconTable<string>({ BDO: 'bdo', UCPB: 'ucpb', 'SECURITY BANK': 'secbank' });

export const OperatorIcon = iconTable<string>(
  {
    'Smart (SunCellular) Philippines': 'smart',
    'Smart Talk n Text Philippines': 'tnt',
    'BS_Globe Philippines': 'globe',
    'Cherry Mobile Philippines': 'cherry',
    'Touch Mobile Philippines': 'tm',
    'Cignal Philippines DTH': 'cignal',
  },
  'bills',
);

export const TabIcon = iconTable<string>({
  Home: 'navhome',
  HomeActive: 'navhomeActive',
  QR: 'navqr',
  QRActive: 'navqrActive',
  Reports: 'navreport',
  ReportsActive: 'navreportActive',
  Profile: 'navprofile',
  ProfileActive: 'navprofileActive',
});

export const accSetIcon = iconTable<string>({
  'Email Address': 'sms',
  'Mobile Number': 'mobile1',
  'Transaction Password': 'translock',
  'Login Password': 'key',
});

export const accSetBotIcon = iconTable<string>({
  'Email Address': 'sms2',
  'Mobile Number': 'mobile2',
  'Transaction Password': 'translock2',
  'Login Password': 'key2',
});

// No menu shows the next four yet.
export const MembersIcon = iconTable({ Forums: 'forums', Discussion: 'discussion', Chat: 'chat' });

export const InsuranceIcon = iconTable({
  'Personal Accident': 'personal',
  FPG: 'personal',
  Malayan: 'personal',
  'Compulsory  3rd Part Lia..': 'compulsory',
  'Prepaid Health': 'prepaidhealth',
});

export const HotelIcon = iconTable({ 'Book Rooms': 'hotel', Markup: 'hotel' });

export const remIcon = iconTable({ 'Send Money': 'remsendmoney', Payout: 'rempayout' });

/** The picture of a catalogue row, whose icon is a key of the app's own pictures or an address. */
export function AllService(icon?: string | null): ImageSourcePropType | undefined {
  if (!icon) return undefined;
  if (/^(http|file)/.test(icon)) return { uri: icon };
  return isPictureKey(icon) ? ImgResource.get(icon) : undefined;
}

/**
 * Finds a menu's pictures by the labels that its rows show. One that is asked for labels from outside takes any
 * `string`; others know all that they are asked for.
 */
function iconTable<Label extends string>(keysByLabel: Record<Label, PictureKey>, fallback?: PictureKey) {
  const keys = new Map<string, PictureKey>(Object.entries(keysByLabel));
  return (label: Label) => {
    const key = keys.get(label) ?? fallback;
    return key && ImgResource.get(key);
  };
}
