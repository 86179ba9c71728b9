/** A member's feature flags. One is on unless it is missing, false, 0, an empty text or null. */
export type AccessFlags = Readonly<Record<string, unknown>>;

/** The labels of which a table here knows who may use the service. */
export type AccessLabel = keyof typeof services | keyof typeof payouts;

/**
 * Whether the member may use the service of this label. A label that its table lacks has no answer: a menu
 * leaves it out, while a grid that shows everything does not hold it back.
 */
export function AccessLevel(label: string, flags: AccessFlags, category?: string): boolean | undefined {
  const table: Record<string, string> = category === 'Remittance' ? payouts : services;
  const anyOf = Object.hasOwn(table, label) && table[label];
  if (!anyOf) return undefined;
  return anyOf === 'everyone' || anyOf.split('|').some((flag) => Boolean(flags[flag]));
}

/** Labels with the flag, or one of the flags, that opens them. */
export const services = {
  'Regular Load': 'regular_load',
  Special: 'special_load',
  Prepaid: 'prepaid_card',
  Etisalat: 'etisalat_load',
  UAE: 'uae_load',
  QATAR: 'qar_load',
  SGD: 'sgd_load',
  HKD: 'hkd_load',
  'Convert to Load Fund': 'vudev_convert_to_loadfund',
  'Credit to Bank': 'credit_to_bank_send',
  'Send to VelmoraPay': 'vudev_to_vudev',
  'VelmoraPay to Maya': 'smartmoney_send',
  GCash: 'gcash_send',
  PayMaya: 'paymaya_send',
  'VelmoraPay Padala': 'vudev_padala_send',
  Cebuana: 'vudev_cebuana_send',
  'Western Union': 'western_union_send|western_union_payout',
  'Forex Rates': 'forex_rate',
  'SGD Fund': 'sgd_fund',
  'Qatar Fund': 'qatar_fund',
  'HKD Fund': 'hkd_fund',
  'AED Fund': 'aed_fund',
  'MYR Fund': 'myr_fund',
  'Vudev Conversion': 'vudev_conversion',
  Bills: 'bills_payment',
  'Online Banking': 'fund_request',
  Wallets: 'fund_request',
  'Credit/Debit Card': 'fund_request',
  Genealogy: 'genealogy',
  ...forEveryone('International/UAE', 'Tarvo Cash-In', 'Forex Velmora Transfer', 'Dragonpay'),
  ...forEveryone('Network', 'My Direct Referrals', 'My Indirect Referrals', 'My Points', 'Network Income'),
  ...forEveryone('MLM Income', 'Auto Quota', 'Quota Report', 'Chat'),
  ...forEveryone('Insurance', 'Personal Accident', 'Prepaid Health'),
  ...forEveryone('Domestic', 'International', 'Search Flight', 'Book Flight', 'Markup', 'Issue Ticket'),
  ...forEveryone('Booking', 'Owner', 'History', 'Buy Codes', 'Account', 'MLM Product Selling', 'Shop'),
  ...forEveryone('Transaction Reports', 'Inventory Reports'),
};

/** The same for the menu of payouts, where some labels stand for other services. */
export const payouts = {
  'Velmora Padala': 'vudev_padala_payout',
  Cebuana: 'cebuana_domestic_payout',
  'Western Union': 'western_union_payout',
  IRemit: 'iremit_payout',
  ...forEveryone('Tarvo Cash-Out'),
};

function forEveryone<Label extends string>(...labels: Label[]): Record<Label, string>;
function forEveryone(...labels: string[]): Record<string, string> {
  return Object.fromEntries(labels.map((label) => [label, 'everyone']));
}
