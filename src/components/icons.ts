/*
 * Turns the labels of menus, and the icons of catalogue rows, into pictures from the registry.
 * Each table is made by `iconTable` as the module loads, and what it exports is a function from a
 * label to a picture. The tables hold only keys; the picture itself is fetched at each call.
 * `iconTable` is a function declaration, so the constants above it can already call it.
 */
import type { ImageSourcePropType } from 'react-native';

import { ImgResource, isPictureKey, type PictureKey } from './ImgResource';

/**
 * With `<string>` any label may be asked for, and one that is not listed gives undefined.
 */
export const CategoryIcon = iconTable<string>({
  Solvano: 'slvno',
  'Velmora Products & Services': 'slvnoblue',
  Marketplace: 'marketplace',
  Tarvo: 'cab',
  'Privacy Policy': 'privacy',
  Settings: 'settings',
  'Add Account': 'addaccount',
});

/**
 * Without `<string>` the accepted labels are those listed here, so a misspelt one in a caller
 * fails to compile.
 */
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

/**
 * Labels are matched letter by letter, capitals included: "water" finds its picture and "Water"
 * finds none. Several spellings or services may lead to one key, as "telecom" and "telecomm" do.
 */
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

export const PackageToursIcon = iconTable({ 'Book Tours': 'packagetour', Markup: 'packagetour' });

export const RiderServicesIcon = iconTable({
  'Courier Service': 'courier',
  'Pabili Service': 'pabili',
  'Go Ride': 'goride',
});

export const BankIcon = iconTable<string>({ BDO: 'bdo', UCPB: 'ucpb', 'SECURITY BANK': 'secbank' });

/**
 * The second argument is the picture for operators that are not listed, so this lookup gives
 * "bills" where other tables give undefined.
 */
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

/**
 * A tab in use is looked up by its name with "Active" added, so a new tab needs both entries.
 */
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

/**
 * Has the same four labels as `accSetIcon` but other pictures; a label added to one table is not
 * found in the other.
 */
export const accSetBotIcon = iconTable<string>({
  'Email Address': 'sms2',
  'Mobile Number': 'mobile2',
  'Transaction Password': 'translock2',
  'Login Password': 'key2',
});

// No menu shows the next two yet.
export const HotelIcon = iconTable({ 'Book Rooms': 'hotel', Markup: 'hotel' });

export const remIcon = iconTable({ 'Send Money': 'remsendmoney', Payout: 'rempayout' });

/** The picture of a catalogue row, whose icon is a key of the app's own pictures or an address. */
export function AllService(icon?: string | null): ImageSourcePropType | undefined {
  // Null, undefined and the empty text all mean that the row has no picture.
  if (!icon) return undefined;
  // This comes before the key lookup, so whatever starts with "http" or "file" in small letters is
  // taken for an address, even if a key should start that way.
  if (/^(http|file)/.test(icon)) return { uri: icon };
  return isPictureKey(icon) ? ImgResource.get(icon) : undefined;
}

/**
 * Finds a menu's pictures by the labels that its rows show. One that is asked for labels from outside takes any
 * `string`; others know all that they are asked for.
 */
export function iconTable<Label extends string>(
  keysByLabel: Record<Label, PictureKey>,
  fallback?: PictureKey,
) {
  // A Map finds only what was put in, whereas a plain object would also answer to inherited names
  // such as "toString".
  const keys = new Map<string, PictureKey>(Object.entries(keysByLabel));
  return (label: Label) => {
    // The fallback steps in only for a label that has no entry.
    const key = keys.get(label) ?? fallback;
    return key && ImgResource.get(key);
  };
}
