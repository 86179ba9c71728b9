import { iconTable } from '../../components/icons';
import type { PictureKey } from '../../components/ImgResource';
import {
  Buyload,
  CashIn,
  Category,
  Domestic,
  Insurance,
  International,
  Members,
  NetworkMenu,
  RemittanceMenu,
  SendMoneyMenu,
  VelmoraShop,
  type ServiceEntry,
} from './catalogue';

export const ServiceIcon = iconTable({
  ...iconsOf(Category),
  Savings: 'saving',
  Shop: 'shop',
  Rewards: 'reward',
  QR: 'scan',
  'Bank Transfer': 'bank',
  Ticketing: 'airplaneblue',
  'All Services': 'allservice',
});

export const SendMoneyIcon = iconTable(
  {
    ...iconsOf(SendMoneyMenu),
    'VelmoraPay Cashcard': 'qrx',
    'SGD Load Fund': 'convert',
    'VUdev Conversion': 'ecashpay',
    'Cebuana Send': 'cebuana',
    'Check Reference': 'cebuana',
    Amendment: 'cebuana',
    'Cebuana Refund': 'cebuana',
    Cancellation: 'cebuana',
  },
  'send',
);

export const BuyLoadIcon = iconTable({ ...iconsOf(Buyload), Ding: 'ding' });

export const CashInIcon = iconTable(
  {
    ...iconsOf(CashIn),
    'Fund Transfer': 'remittance',
    'Load Wallet': 'cashin',
    Wallets: 'cashin',
    'VUdev Top Up': 'ecashpay',
    'Tarvo Cash In': 'cab',
    PayMongo: 'paymongo',
    'Metro Turf Top Up': 'metroturf',
    'Via Outlet': 'viaoutlet',
    'Credit/Debit Card': 'creditcard',
  },
  'remittance',
);

export const RemittanceIcon = iconTable({
  ...iconsOf(RemittanceMenu),
  Transfast: 'transfast',
  MoneyGram: 'moneygram',
  GCash: 'gcash',
  'Cebuana Reference': 'cebuana',
  'Proof of Disbursement': 'cebuana',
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

export const NetworkIcon = iconTable({
  ...iconsOf(NetworkMenu),
  Genealogy: 'genealogy',
  'Auto Quota': 'autoquota',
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
  ...iconsOf(VelmoraShop),
  Shop: 'velmorashop',
  'Transaction Reports': 'quotareport',
  'Inventory Reports': 'quotareport',
});

export const DomesticIcon = iconTable(iconsOf(Domestic));

export const InternationalIcon = iconTable({ ...iconsOf(International), 'Search Flight': 'airplaneblue' });

// No menu asks the next two yet.
export const MembersIcon = iconTable({ ...iconsOf(Members), Forums: 'forums', Discussion: 'discussion' });

export const InsuranceIcon = iconTable({
  ...iconsOf(Insurance),
  FPG: 'personal',
  Malayan: 'personal',
  'Compulsory  3rd Part Lia..': 'compulsory',
});

/** The pictures of a menu's rows, by their names. */
function iconsOf<Name extends string>(menu: readonly ServiceEntry<Name>[]): Record<Name, PictureKey>;
function iconsOf(menu: readonly ServiceEntry[]) {
  return Object.fromEntries(menu.map(({ name, icon, menuIcon = icon }) => [name, menuIcon]));
}
