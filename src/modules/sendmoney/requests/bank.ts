import { clientRegistration } from '../../../flows/clients/clientRequests';
import { openReceipt } from '../openReceipt';
import { inProgress, RESET_ERROR } from '../types';
import { uploadRemittanceImage } from '../../../flows/payment/withDocument';
import { asBuilt, serverAction, type BuiltRequest } from '../../../flows/payment/serverAction';

/** The sends to registered clients: credit to a bank account, and the network's own padala. */
export const bank = {
  addClient: clientRegistration({
    types: inProgress('ADD_CLIENT'),
    slot: 'AddClientResponse',
    resets: [RESET_ERROR],
  }),

  getBank: serverAction({
    types: inProgress('GET_ACTIVE_BANK'),
    slot: 'getBankResponse',
    resets: [RESET_ERROR],
    fields: asBuilt,
  }),

  getIdTypes: serverAction({
    types: inProgress('GET_ID_TYPE'),
    slot: 'idTypes',
    resets: [RESET_ERROR],
    fields: asBuilt,
  }),

  fetchUserIds: serverAction({
    types: inProgress('FETCH_USER_ID'),
    slot: 'fetchIdReponse',
    resets: [RESET_ERROR],
    fields: asBuilt,
  }),

  addNewId: serverAction({
    types: inProgress('ADD_NEW_ID'),
    slot: 'addNewIdReponse',
    resets: [RESET_ERROR],
    fields: async (built: BuiltRequest, picture: string) => {
      const { filename } = await uploadRemittanceImage(picture);
      return { ...built, sftp_dir: `/v1-sftp/remittance/${filename}` };
    },
  }),

  sendCTB: serverAction({
    types: inProgress('SEND_CREDIT_TO_BANK'),
    slot: 'sendCTBResponse',
    resets: [RESET_ERROR],
    fields: asBuilt,
  }),

  sendConfirmCTB: serverAction({
    types: inProgress('SEND_CONFIRM_CTB'),
    slot: 'confirmCTB',
    resets: [RESET_ERROR],
    done: () => openReceipt({ screen: 'CTBSuccess' }),
    fields: asBuilt,
  }),

  sendVudevPadala: serverAction({
    types: inProgress('SEND_VUDEV_PADALA'),
    slot: 'SendVudevPadalaResponse',
    resets: [RESET_ERROR],
    fields: asBuilt,
  }),

  sendVudevPadalaConfirm: serverAction({
    types: inProgress('SEND_VUDEV_PADALA_CONFIRM'),
    slot: 'SendVudevPadalaConfirmResponse',
    resets: [RESET_ERROR],
    done: () => openReceipt({ screen: 'VudevPadalaSuccess' }),
    fields: asBuilt,
  }),
};
