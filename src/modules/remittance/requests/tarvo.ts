import { id, maybe, rows, shown, text, trackingNumber, type Answered } from '../../../api/answers';
import { asked } from '../../../api/asked';
import { signature, signer } from '../../../api/signature';
import { namedAction } from '../../../api/transports';
import { findByTarvo, tarvoPayment, type TarvoTransaction } from '../../../flows/clients/tarvo';
import { withDocument } from '../../../flows/clients/withDocument';
import { showDate } from '../../../components/datepicker/dates';
import { holdAlert } from '../../../platform/alert';
import { deviceId } from '../../../platform/device';
import { request } from '../../../store/request';
import type { blankAccount, blankFunds } from '../components/tarvo/accountFields';
import { tarvoAccount, type TarvoAccount } from '../records';
import { to } from '../routes';
import { inProgress, loading, ownSlot } from '../types';

/** A row of the search for whoever collects the cash. */
export type TarvoAccountRow = Answered<typeof accountRow>;
const accountRow = {
  id,
  firstname: maybe(text),
  lastname: maybe(text),
  birthdate: maybe(text),
  number: maybe(text),
};

export const localNumber = ({ mobileno }: TarvoAccount) => shown(mobileno) && `0${shown(mobileno)}`;

type NewTarvoAccount = typeof blankAccount & typeof blankFunds;

export const tarvo = {
  TarvoCheckReference: request({
    ...ownSlot(loading('TARVO_CHECK_REFERENCE'), 'TarvoCheckReferenceResponse'),
    fields: (referenceID: string) => ({
      actionId: 'qrx_tarvo/check_ref_cashout',
      dev_id: deviceId(),
      referenceID,
      regcode: signer().regcode,
    }),
    via: findByTarvo,
  }),

  TarvoSearchAccount: request({
    ...ownSlot(loading('TARVO_SEARCH_ACCOUNT'), 'TarvoSearchAccountResponse'),
    fields: (search: string) => ({
      actionId: 'qrx_tarvo/tarvo_id_details',
      dev_id: deviceId(),
      search,
      regcode: signer().regcode,
      ...signature(signer().regcode),
    }),
    via: namedAction({ DATA: rows(accountRow) }),
  }),

  TarvoAccountDetails: request({
    ...ownSlot(loading('TARVO_ACCOUNT_DETAILS'), 'TarvoAccountDetailsResponse'),
    fields: ({ id }: TarvoAccountRow) => ({
      actionId: 'qrx_tarvo/tarvo_account_details',
      dev_id: deviceId(),
      idID: id,
      regcode: signer().regcode,
    }),
    via: namedAction({ DATA: tarvoAccount }),
    keep: ({ data }) => data.DATA,
  }),

  TarvoSubmitId: request({
    ...ownSlot(inProgress('TARVO_SUBMIT_ID'), 'TarvoSubmitIdResponse'),
    fields: ({ photo: _, ...entered }: NewTarvoAccount, picture: string) =>
      withDocument(
        {
          ...asked('qrx_tarvo/upload_id'),
          ...entered,
          idType: entered.idType?.id,
          registrationDate: entered.registrationDate ?? '',
          transtype: 'TARVO CASH OUT',
        },
        picture,
      ),
    via: namedAction({}),
    keep: ({ data }) => data.M ?? 'The account was registered.',
    done: (message) => holdAlert('Information', message),
    deed: ({ fname, lname, bdate }) => ({
      service: 'New Tarvo client',
      whom: `${fname} ${lname}`,
      key: [fname, lname, showDate(bdate)],
    }),
    isAside: true,
    unclear: {
      message:
        'We could not confirm whether this account was registered. Please search for the name before you try again.',
    },
  }),

  TarvoSubmitTransaction: request({
    ...ownSlot(loading('TARVO_SUBMIT_TRANSACTION'), 'TarvoSubmitTransactionResponse'),
    fields: (transaction: TarvoTransaction, client: TarvoAccount, transpass: string) =>
      tarvoPayment('qrx_tarvo/process_tarvo_cashout', transaction, transpass, {
        client_email: client.email,
        client_mobile: localNumber(client),
        client_fname: client.fname,
        client_mname: client.mname,
        client_lname: client.lname,
      }),
    via: namedAction({ T: trackingNumber }),
    deed: ({ objectId }) => ({ service: 'Tarvo Cash-Out', whom: `Reference Number ${shown(objectId)}` }),
    done: ({ data }, [transaction]) => to('TarvoCashOutSuccess', { transaction, number: data.T }),
  }),
};
