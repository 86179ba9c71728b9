import {
  Insurance,
  NetworkMenu,
  RemittanceMenu,
  SendMoneyMenu,
  ServiceCatalogue,
  VelmoraShop,
  type ServiceEntry,
} from './catalogue';

/** A member's feature flags. One is on unless it is missing, false, 0, an empty text or null. */
export type AccessFlags = Readonly<Record<string, unknown>>;

/** Whether the member may use a service. */
export const isOpen = ({ flag = 'everyone' }: Pick<ServiceEntry, 'flag'>, flags: AccessFlags) =>
  flag === 'everyone' || flag.split('|').some((name) => Boolean(flags[name]));

/** The same by a label alone. Among payouts, some stand for other services. One without a flag has no answer. */
export function AccessLevel(label: Label, flags: AccessFlags, category?: string): boolean | undefined {
  const isPayout = category === 'Remittance';
  const service = services.find(
    (each) => each.name === label && (each.category === 'Remittance') === isPayout,
  );
  return service?.flag ? isOpen(service, flags) : undefined;
}

type Label = (typeof services)[number]['name'];

const services = [
  ...ServiceCatalogue,
  ...SendMoneyMenu,
  ...RemittanceMenu,
  ...NetworkMenu,
  ...Insurance,
  ...VelmoraShop,
  // No tile asks for these yet.
  ...withFlag('aed_fund', 'AED Fund'),
  ...withFlag('fund_request', 'Wallets', 'Credit/Debit Card'),
  ...withFlag('everyone', 'Auto Quota', 'Shop', 'Transaction Reports', 'Inventory Reports'),
];

function withFlag<Name extends string>(flag: string, ...names: Name[]) {
  return names.map((name) => ({ name, flag, category: '' }));
}
