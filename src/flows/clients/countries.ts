import { signedWithPair, type Signer } from '../../api/signature';
import { uncheckedNamedAction } from '../../api/transports';
import { deviceId } from '../../platform/device';
import type { RequestTypes } from '../../store/reducers';
import { serverAction } from '../payment/serverAction';

export interface Country {
  cname: string;
  iso_code?: string;
}

/** The countries that remittances know. They outlive the flows that ask for them. */
export const countries = <Slot extends string>(own: { types: RequestTypes; slot: Slot }) =>
  serverAction({
    ...own,
    fields: (member: Signer) => ({
      actionId: 'qrx_vudev_service_nes/get_western_union_countries',
      dev_id: deviceId(),
      regcode: member.regcode,
      ...signedWithPair(member),
    }),
    via: uncheckedNamedAction<{ T_DATA?: Country[] }>(),
  });
