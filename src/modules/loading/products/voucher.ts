import type { Signer } from '../../../api/signature';
import { validators } from '../../../validators';
import type { Actions, Slots } from '../components/purchase/Product';
import { etisalatMobileVerification, mobileVerification } from '../mobileVerification';
import type { VoucherTab } from '../requests/vouchers';

/**
 * What the foreign vouchers have in common. `word` is the server's for the product's plans, and `tag` marks them
 * in the store. Where the server names no tabs, all plans lie under the one given here.
 */
export function voucher(word: string, tag: string, onlyTab?: VoucherTab) {
  return {
    fetch: ({ fetchInternationalPlancodes }: Actions, signer: Signer) =>
      fetchInternationalPlancodes(signer, word, tag),
    list: ({ InternationalResponse: { U, data } }: Slots) =>
      data && U === tag
        ? { tabs: onlyTab ? [onlyTab] : data.T, plans: data.P.length > 0 ? data.P : data.D }
        : undefined,
    unchosen: 'Please select plancode',
    badge: 'BUY LOAD INTERNATIONAL',
  };
}

const message = 'Invalid mobile number';

export const anyNumber = { isInvalid: mobileVerification, message };

export const uaeNumber = {
  isInvalid: etisalatMobileVerification,
  message,
  maxLength: 15,
  filter: validators.numberOnlyWithSpace,
};
