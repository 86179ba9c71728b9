import { carried, id, rows, type Answered } from '../../api/answers';
import { asked } from '../../api/asked';
import { signedWithPair } from '../../api/signature';
import { namedAction } from '../../api/transports';
import type { OwnSlot } from '../../store/reducers';
import { request } from '../../store/request';

/** Both go back with what is sent. */
const country = { cname: id, iso_code: carried };
export const countryRows = { T_DATA: rows(country) };
export type CountryRows = { data: Answered<typeof countryRows> };

/** The countries that remittances know. They outlive the flows that ask for them. */
export const countries = <Slot extends string>(own: OwnSlot<Slot>) =>
  request({
    ...own,
    keepsLast: true,
    fields: () => ({ ...asked('qrx_vudev_service_nes/get_western_union_countries'), ...signedWithPair() }),
    via: namedAction(countryRows),
  });
