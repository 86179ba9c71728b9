import { amount, fee, id, rows, shown } from '../../../api/answers';
import { signedWithPair, signedWithPassword, signer } from '../../../api/signature';
import { namedAction } from '../../../api/transports';
import { uploadPicture } from '../../../api/upload';
import { clientRegistration } from '../../../flows/clients/clientRequests';
import {
  idDeed,
  idSubmitted,
  idTypeRows,
  idUnclear,
  type IdOwner,
  type NewId,
} from '../../../flows/clients/idRequests';
import type { RemittanceClient } from '../../../flows/clients/RemittanceClient';
import { documentFolder } from '../../../flows/clients/withDocument';
import { addMoney, centavos } from '../../../money';
import { holdAlert } from '../../../platform/alert';
import { deviceId, ipAddress } from '../../../platform/device';
import { receiptWords } from '../../../store/receiptWords';
import { request } from '../../../store/request';
import type { CreditOrder, PricedCredit } from '../components/clientsend/bankOrder';
import { activeBank, senderBankId, type SenderIdentity } from '../records/bank';
import type { SentForClient } from '../records/clientOrder';
import { to } from '../routes';
import { inProgress, ownSlot } from '../types';
import { fixedAddress, sendName, sentFor } from './clientOrder';

/** Where a credit goes, as its summary and its receipt name it. */
export const accountOf = ({ bank, accountno }: CreditOrder) =>
  `${shown(bank.BANK_DESCRIPTION)}\nAccount Number ${accountno}`;

const service = 'qrx_vudev_service';

/** Credit to a client's bank account. */
export const bank = {
  addClient: clientRegistration(ownSlot(inProgress('ADD_CLIENT'), 'AddClientResponse')),

  getBank: request({
    ...ownSlot(inProgress('GET_ACTIVE_BANK'), 'getBankResponse'),
    fields: () => ({
      actionId: `${service}/get_active_bank`,
      regcode: signer().regcode,
      dev_id: deviceId(),
    }),
    via: namedAction({ B_DATA: rows(activeBank) }),
  }),

  getIdTypes: request({
    ...ownSlot(inProgress('GET_ID_TYPE'), 'idTypes'),
    fields: () => ({
      actionId: `${service}/fetch_secbank_id_types`,
      regcode: signer().regcode,
      dev_id: deviceId(),
    }),
    via: namedAction(idTypeRows),
  }),

  fetchUserIds: request({
    ...ownSlot(inProgress('FETCH_USER_ID'), 'fetchIdReponse'),
    fields: ({ fname, lname, mname, birthdate }: IdOwner) => ({
      actionId: `${service}/fetch_available_ids`,
      regcode: signer().regcode,
      dev_id: deviceId(),
      fname,
      lname,
      mname,
      birthdate,
      ...signedWithPair(),
    }),
    via: namedAction({ T_DATA: rows(senderBankId) }),
  }),

  addNewId: request({
    ...ownSlot(inProgress('ADD_NEW_ID'), 'addNewIdReponse'),
    fields: async ({ fname, lname, mname, birthdate }: IdOwner, id: NewId) => {
      const { filename } = await uploadPicture(documentFolder, id.picture, ['filename']);
      return {
        actionId: `${service}/create_remitpayout_id3`,
        regcode: signer().regcode,
        fname,
        lname,
        mname,
        birthdate,
        idnumber: id.number,
        idtype: id.type.id,
        expiry: id.expiry,
        transtype: 'BANK',
        dev_id: deviceId(),
        ip: fixedAddress,
        ...signedWithPair(),
        sftp_dir: `/v1-sftp/remittance/${filename}`,
      };
    },
    via: namedAction({}),
    deed: idDeed,
    done: ({ data }) => holdAlert('Congratulations', data.M ?? idSubmitted),
    isAside: true,
    unclear: idUnclear,
  }),

  /** Asks what a credit will cost. */
  sendCTB: request({
    ...ownSlot(inProgress('SEND_CREDIT_TO_BANK'), 'sendCTBResponse'),
    fields: async (
      { bank, identity, accountno, amount: credited, beneficiary }: CreditOrder,
      transpass: string,
    ) => ({
      actionId: `${service}/${identity ? 'remittance_send_sec_bank' : 'remittance_send_credit_bank'}`,
      dev_id: deviceId(),
      amount: credited,
      transpass,
      bank_id: bank.BANK_ID,
      bank_type: bank.BANK_DESCRIPTION,
      regcode: signer().regcode,
      accountno,
      ip: await ipAddress(),
      bene_name: beneficiary.fullname,
      ...signedWithPassword(transpass),
    }),
    // The charge is the price; who earns no commission may hear of none.
    via: namedAction({ TN: id, C: amount, I: fee }),
    keep: ({ data }, _sent, order): PricedCredit => {
      const { TN: transno, C: charge, I: commission } = data;
      const total = addMoney(charge, order.amount, -centavos(commission) / 100);
      return { ...order, charge, commission, total, transno };
    },
  }),

  sendConfirmCTB: request({
    ...ownSlot(inProgress('SEND_CONFIRM_CTB'), 'confirmCTB'),
    fields: (credit: PricedCredit, transpass: string) => {
      const { sender, beneficiary, bank, identity, transno, amount, accountno, ...told } = credit;
      const { charge: _, commission: __, total: ___, ...others } = told;
      return {
        dev_id: deviceId(),
        ip_address: fixedAddress,
        actionId: `${service}/${identity ? 'remittance_send_sec_bank_confirm' : 'remittance_send_credit_bank_confirm_new'}`,
        regcode: signer().regcode,
        transno,
        bene_id: beneficiary.loyaltycardno,
        sender_id: sender.loyaltycardno,
        bank_id: bank.BANK_ID,
        bene_name: beneficiary.fullname,
        amount,
        accountno,
        // Whatever else is asked needs a name here.
        ...(others satisfies Record<string, never>),
        transpass,
        ...signedWithPassword(transpass),
        ...(identity && identityFields(sender, beneficiary, identity)),
      };
    },
    via: namedAction({}),
    keep: (_reply, _sent, credit): SentForClient => ({
      ...sentFor(credit, shown(credit.transno)),
      account: accountOf(credit),
    }),
    deed(credit) {
      const { whom, key, ...name } = sendName('Credit to Bank', credit);
      const { bank, accountno } = credit;
      return {
        ...name,
        whom: `${whom}, ${shown(bank.BANK_DESCRIPTION)} ${accountno}`,
        key: [...key, bank.BANK_ID, accountno],
      };
    },
    done: (sent) => to('CTBSuccess', { sent }),
    unseen: ({ number }) => receiptWords({ TN: number }),
  }),
};

const identityFields = (
  sender: RemittanceClient,
  beneficiary: RemittanceClient,
  { id, country, birthplace, nationality, work, sourceOfFund, ...others }: SenderIdentity,
) => ({
  senderfname: sender.fname,
  sendermname: sender.mname ?? '',
  senderlname: sender.lname,
  senderBirthdate: sender.bdate,
  sender_address: sender.address,
  senderContactDetails: sender.mobileno,
  sender_birthplace: birthplace,
  sender_nationality: nationality,
  sender_work: work,
  SourceofFund: sourceOfFund,
  benefname: beneficiary.fname,
  benemname: beneficiary.mname ?? '',
  benelname: beneficiary.lname,
  beneBirthdate: beneficiary.bdate,
  id1: id.number,
  id2: '',
  idtype1: id.secbank_code,
  idtype2: '',
  idCategory: id.idtype,
  country,
  // Whatever else is asked needs a name here.
  ...(others satisfies Record<string, never>),
});
