import { maybe, price, read, type Carried } from '../../../api/answers';
import { validators } from '../../../validators';
import type { Actions, Slots } from '../components/purchase/Product';
import { etisalatMobileVerification, mobileVerification } from '../mobileVerification';
import type { VoucherList, VoucherTab } from '../requests/vouchers';

/**
 * What the foreign vouchers have in common. `word` is the server's for the product's plans, and `tag` marks them
 * in the store. Where the server names no tabs, all plans lie under the one given here.
 */
export function voucher(word: string, tag: string, onlyTab?: VoucherTab, plans: 'P' | 'D' = 'P') {
  return {
    fetch: ({ fetchInternationalPlancodes }: Actions) =>
      fetchInternationalPlancodes(word, tag, onlyTab ? [plans] : ['T', plans]),
    list: ({ data }: VoucherList) => ({ tabs: onlyTab ? [onlyTab] : (data?.T ?? []), plans: data?.[plans] }),
    held: ({ InternationalResponse: held }: Slots) => (held.U === tag ? held : undefined),
    unchosen: 'Please select plancode',
    badge: 'BUY LOAD INTERNATIONAL',
  };
}

/** A price as the server lists it, if it is one. */
export const readPrice = (listed: Carried) => read(maybe(price), listed);

const message = 'Invalid mobile number';

export const anyNumber = { isInvalid: mobileVerification, message };

export const uaeNumber = {
  isInvalid: etisalatMobileVerification,
  message,
  filter: validators.emiratesNumber,
};
