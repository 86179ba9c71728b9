import { check, picklist, pipe } from 'valibot';

import {
  carried,
  id,
  maybe,
  record,
  rows,
  shown,
  text,
  type Answered,
  type Carried,
} from '../../api/answers';
import { fullName } from '../../api/fullName';
import { asked } from '../../api/asked';
import { signedWithPair } from '../../api/signature';
import { namedAction } from '../../api/transports';
import { AppConfig } from '../../AppConfig';
import { showDate } from '../../components/datepicker/dates';
import { holdAlert } from '../../platform/alert';
import type { Unclear } from '../../store/sayings';
import type { OwnSlot } from '../../store/reducers';
import { request } from '../../store/request';
import { withDocument } from './withDocument';

const idType = {
  id,
  description: text,
  idtype: maybe(picklist(['PRIMARY', 'SECONDARY'])),
};

/** A kind of identity document, as the server lists it. */
export type IdType = Answered<typeof idType>;
export const idTypeRows = { T_DATA: rows(idType) };

const registeredId = {
  ...idType,
  /** It goes back, too. */
  description: pipe(
    carried,
    check((said) => shown(said) !== ''),
  ),
  number: carried,
  /** "VALID" when it may be used */
  is_expired: maybe(text),
  expiry: carried,
  /** where it was issued */
  country: carried,
};

/** An identity document that the server knows. */
export type RegisteredId = Answered<typeof registeredId>;
const registeredIdRows = { T_DATA: rows(registeredId) };

/** Whose documents they are, by the names that the partner tells. */
export interface IdOwner {
  fname?: Carried;
  lname?: Carried;
  mname?: Carried;
  /** "1990-03-05", or empty while nobody knows it */
  birthdate?: Carried;
}

/** A document as the member enters it. */
export interface NewId {
  type: IdType;
  number: string;
  expiry: Date;
  /** the address of its picture */
  picture: string;
}

export const idTypes = <Slot extends string>(own: OwnSlot<Slot>) =>
  request({
    ...own,
    fields: () => ({ ...asked('qrx_vudev_payout/fetch_remitpayout_id_types'), ...signedWithPair() }),
    via: namedAction(idTypeRows),
  });

export const registeredIds = <Slot extends string>(own: OwnSlot<Slot>) =>
  request({
    ...own,
    fields: ({ fname, lname, mname, birthdate }: IdOwner) => ({
      ...asked('qrx_vudev_payout/fetch_available_remitpayout_ids'),
      fname,
      lname,
      mname,
      birthdate,
      ...signedWithPair(),
    }),
    via: namedAction(registeredIdRows),
  });

interface Registration {
  /** names the service */
  transtype: string;
  /** Cebuana takes no login of the file server, and a plain day. */
  isPlain?: boolean;
  /** The flow goes on with the ID, so that an answer without its number is none. */
  isUsedAtOnce?: boolean;
  /** in place of the server's words */
  notice?: (id: NewId) => string;
}

const newId = record({ id });

export const idUnclear: Unclear = {
  message:
    'We could not confirm whether this ID was registered. Please refresh the list of IDs before you try again.',
};

export const idDeed = ({ fname, lname }: IdOwner, { type, number }: NewId) => ({
  service: 'New ID',
  whom: fullName(fname, lname),
  sum: type.description,
  what: ['New ID', type.id],
  key: [fname, lname, number],
});

export const idSubmitted = 'Your Identification Card is successfully submitted for verification';

export const idRegistration = <Slot extends string>(
  own: OwnSlot<Slot>,
  { transtype, isPlain, isUsedAtOnce, notice }: Registration,
) =>
  request({
    ...own,
    fields: ({ fname, lname, mname, birthdate }: IdOwner, id: NewId, trackno?: Carried) =>
      withDocument(
        {
          ...asked('qrx_vudev_payout/create_remitpayout_id3'),
          fname,
          lname,
          mname,
          birthdate,
          idtype: id.type.id,
          idnumber: id.number,
          expiry: isPlain ? showDate(id.expiry, 'YYYY-MM-DD') : id.expiry,
          ...(!isPlain && AppConfig.fileServer),
          trackno,
          transtype,
          ...signedWithPair(),
        },
        id.picture,
      ),
    via: namedAction({ T_DATA: isUsedAtOnce ? newId : maybe(newId) }),
    deed: (owner: IdOwner, id: NewId, _trackno?: Carried) => idDeed(owner, id),
    done: (_, [, id]) => holdAlert('Information', notice?.(id) ?? idSubmitted),
    isAside: true,
    unclear: idUnclear,
  });
