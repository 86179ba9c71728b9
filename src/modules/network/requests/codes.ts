import { signedWithPair, signer } from '../../../api/signature';
import { namedAction } from '../../../api/transports';
import { deviceId } from '../../../platform/device';
import { request } from '../../../store/request';
import { inProgress, RESET_ERROR } from '../types';

/** The same for everybody. */
const trackno = 'FQLPXDN48843204426489716';

/** Codes by which others register as retailers. */
export const codes = {
  FetchRetailCodes: request({
    types: inProgress('FETCH_RETAIL_CODES'),
    slot: 'RetailCodes',
    startsFresh: true,
    errorResets: [RESET_ERROR],
    fields: () => ({
      regcode: signer().regcode,
      session: signer().session,
      trackno,
      dev_id: deviceId(),
      actionId: 'qrx_buycodes/new_buycodes_regcode_listing',
      ...signedWithPair(),
    }),
    via: namedAction({}),
  }),

  ShareCodeViaEmail: request({
    types: inProgress('SHARE_RETAIL_CODE'),
    slot: 'ShareRetailCodes',
    startsFresh: true,
    resets: [RESET_ERROR],
    fields: (email: string) => ({
      session: signer().session,
      regcode: signer().regcode,
      email,
      trackno,
      dev_id: deviceId(),
      actionId: 'qrx_buycodes/share_retailer_regcode',
      ...signedWithPair(),
    }),
    via: namedAction({}),
  }),
};
