import { unreadableAnswer } from '../../../api/RequestError';
import { signature, type Signer } from '../../../api/signature';
import { uncheckedNamedAction } from '../../../api/transports';
import {
  foundByTarvo,
  tarvoPayment,
  type TarvoReference,
  type TarvoTransaction,
} from '../../../flows/clients/tarvo';
import { serverAction } from '../../../flows/payment/serverAction';
import { withDocument } from '../../../flows/payment/withDocument';
import { deviceId } from '../../../platform/device';
import { showAlert } from '../../../platform/alert';
import type { blankAccount, blankFunds } from '../components/tarvo/accountFields';
import { request } from '../../../store/request';
import { openReceipt } from '../openReceipt';
import { inProgress, loading, RESET_ERROR } from '../types';

/** A row of the search for whoever collects the cash. */
export interface TarvoAccountRow {
  id: number | string;
  firstname?: string;
  lastname?: string;
  birthdate?: string;
  number?: string;
}

export interface TarvoAccount {
  fname?: string;
  mname?: string;
  lname?: string;
  bdate?: string;
  /** "M" for male */
  gender?: string;
  address?: string;
  country?: string;
  email?: string;
  /** without the "0" in front */
  mobileno?: string;
  country_of_birth?: string;
  nationality?: string;
  relation_to_sender?: string;
}

type NewTarvoAccount = typeof blankAccount & typeof blankFunds;

export const tarvo = {
  TarvoCheckReference: serverAction({
    types: loading('TARVO_CHECK_REFERENCE'),
    slot: 'TarvoCheckReferenceResponse',
    resets: [RESET_ERROR],
    fields: (referenceID: string, { regcode }: Signer) => ({
      actionId: 'qrx_tarvo/check_ref_cashout',
      dev_id: deviceId(),
      referenceID,
      regcode,
    }),
    via: async (fields) => foundByTarvo(await uncheckedNamedAction<TarvoReference>()(fields)),
  }),

  TarvoSearchAccount: serverAction({
    types: loading('TARVO_SEARCH_ACCOUNT'),
    slot: 'TarvoSearchAccountResponse',
    resets: [RESET_ERROR],
    fields: (search: string, { regcode, session }: Signer) => ({
      actionId: 'qrx_tarvo/tarvo_id_details',
      dev_id: deviceId(),
      search,
      regcode,
      ...signature(session, regcode),
    }),
    via: uncheckedNamedAction<{ DATA?: TarvoAccountRow[] }>(),
  }),

  TarvoAccountDetails: request({
    types: loading('TARVO_ACCOUNT_DETAILS'),
    slot: 'TarvoAccountDetailsResponse',
    resets: [RESET_ERROR],
    fields: ({ id }: TarvoAccountRow, { regcode }: Signer) => ({
      actionId: 'qrx_tarvo/tarvo_account_details',
      dev_id: deviceId(),
      idID: id,
      regcode,
    }),
    via: uncheckedNamedAction<{ DATA?: TarvoAccount }>(),
    keep: ({ data }) => {
      if (!data.DATA) throw unreadableAnswer;
      return data.DATA;
    },
  }),

  TarvoSubmitId: serverAction({
    types: inProgress('TARVO_SUBMIT_ID'),
    slot: 'TarvoSubmitIdResponse',
    resets: [RESET_ERROR],
    fields: (account: NewTarvoAccount, picture: string, { regcode }: Signer) =>
      withDocument(
        {
          actionId: 'qrx_tarvo/upload_id',
          dev_id: deviceId(),
          regcode,
          fname: account.firstname,
          mname: account.middlename,
          lname: account.lastname,
          bdate: account.date,
          gender: account.gender,
          mobile: account.mobileno,
          email: account.email,
          address: account.address,
          country: account.country,
          countryBirth: account.countrybirth,
          nationality: account.nationality,
          relationship: account.relationship,
          sourceFund: account.sourceoffund,
          idType: account.idType?.id,
          idExpiration: account.expireDate,
          idNumber: account.idNumber,
          occupation: account.occupation,
          company: account.company,
          jobtitle: account.jobtitle,
          businessName: account.businessName,
          registrationDate: account.registrationDate ?? '',
          natureBusiness: account.natureBusiness,
          yearsInOperation: account.yearsInOperation,
          unemployed: account.unemployed,
          transtype: 'TARVO CASH OUT',
        },
        picture,
      ),
    via: uncheckedNamedAction<{ M?: string }>(),
    done: ({ data }) => showAlert('Information', data.M ?? ''),
    unclear: {
      message:
        'We could not confirm whether this account was registered. Please search for the name before you try again.',
    },
  }),

  TarvoSubmitTransaction: serverAction({
    types: loading('TARVO_SUBMIT_TRANSACTION'),
    slot: 'TarvoSubmitTransactionResponse',
    resets: [RESET_ERROR],
    fields: (transaction: TarvoTransaction, account: TarvoAccount, transpass: string, member: Signer) =>
      tarvoPayment('qrx_tarvo/process_tarvo_cashout', transaction, transpass, member, {
        client_email: account.email,
        client_mobile: `0${account.mobileno}`,
        client_fname: account.fname,
        client_mname: account.mname,
        client_lname: account.lname,
      }),
    via: uncheckedNamedAction<{ T?: string }>(),
    done: ({ data }, [transaction]) =>
      openReceipt({ screen: 'TarvoCashOutSuccess', params: { transaction, number: data.T } }),
  }),
};
