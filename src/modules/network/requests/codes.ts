import { signedWithPair, type Signer } from '../../../api/signature';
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
    fields: ({ regcode, session }: Signer) => ({
      regcode,
      session,
      trackno,
      dev_id: deviceId(),
      actionId: 'qrx_buycodes/new_buycodes_regcode_listing',
      ...signedWithPair({ regcode, session }),
    }),
    via: namedAction({}),
  }),

  ShareCodeViaEmail: request({
    types: inProgress('SHARE_RETAIL_CODE'),
    slot: 'ShareRetailCodes',
    startsFresh: true,
    resets: [RESET_ERROR],
    fields: ({ regcode, session }: Signer, email: string) => ({
      session,
      regcode,
      email,
      trackno,
      dev_id: deviceId(),
      actionId: 'qrx_buycodes/share_retailer_regcode',
      ...signedWithPair({ regcode, session }),
    }),
    via: namedAction({}),
  }),
};
