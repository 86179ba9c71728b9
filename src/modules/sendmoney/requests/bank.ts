import { namedAction } from '../../../api/transports';
import { NavigationService } from '../../../navigation/NavigationService';
import { showAlert } from '../../../platform/alert';
import { heldPassword } from '../../../flows/payment/heldPassword';
import { inProgress, RESET_ERROR } from '../types';
import { uploadRemittanceImage } from '../../../flows/payment/withDocument';
import { asBuilt, serverAction, showError, type BuiltRequest } from '../../../flows/payment/serverAction';

/** The sends to registered clients: credit to a bank account, and the network's own padala. */
export const bank = {
  /** Registers a sender (mode 1) or a beneficiary (mode 2), for the padala or, with `service`, for a bank. */
  addClient: serverAction({
    types: inProgress('ADD_CLIENT'),
    slot: 'AddClientResponse',
    resets: [RESET_ERROR],
    fields: (built: BuiltRequest, _mode: 1 | 2, _client: object, _sender?: object, _service?: string) =>
      built,
    via: namedAction<{ LC?: string }>(),
    then: ({ data }, _built, mode, newClient, sender, service) => {
      const client = { ...newClient, loyaltycardno: data.LC };
      if (mode === 1) {
        const params = { sender: client, form: true, service };
        NavigationService.navigate(service ? 'CreditToBankSenderSummary' : 'SenderSummary', params);
      } else {
        const params = { sender, beneficiary: client, beneficiaryForm: true };
        NavigationService.navigate(service ? 'SelectBeneficiary' : 'BeneficiaryDetails', params);
      }
    },
    afterFailure: showError,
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
    then: ({ data }) => data.M && showAlert('Congratulations', String(data.M)),
  }),

  sendCTB: serverAction({
    types: inProgress('SEND_CREDIT_TO_BANK'),
    slot: 'sendCTBResponse',
    resets: [RESET_ERROR],
    fields: firstStep,
    then: toConfirmation('TransactionSummary', 'bankInfo'),
  }),

  sendConfirmCTB: serverAction({
    types: inProgress('SEND_CONFIRM_CTB'),
    slot: 'confirmCTB',
    resets: [RESET_ERROR],
    movesMoney: true,
    fields: confirmation,
    then: toReceipt('CTBSuccess', 'bankInfo'),
    afterFailure: showError,
  }),

  sendVudevPadala: serverAction({
    types: inProgress('SEND_VUDEV_PADALA'),
    slot: 'SendVudevPadalaResponse',
    resets: [RESET_ERROR],
    fields: firstStep,
    then: toConfirmation('FinalSummary', 'idInfo'),
    afterFailure: showError,
  }),

  sendVudevPadalaConfirm: serverAction({
    types: inProgress('SEND_VUDEV_PADALA_CONFIRM'),
    slot: 'SendVudevPadalaConfirmResponse',
    resets: [RESET_ERROR],
    movesMoney: true,
    fields: confirmation,
    then: toReceipt('VudevPadalaSuccess', 'idInfo'),
    afterFailure: showError,
  }),
};

/** The step that asks for the password names the bank or the ID in `info`; both sends need it twice. */
type FirstStep = [amount: string, sender: object, beneficiary: object, info: { transpass: string }];
type Confirmation = [amount: string, sender: object, beneficiary: object, info: object];

function firstStep(built: BuiltRequest, ..._step: FirstStep) {
  return built;
}

function confirmation(built: BuiltRequest, ..._step: Confirmation) {
  return built;
}

function toConfirmation(screen: string, infoName: string) {
  return (
    _reply: object,
    _built: object,
    ...[amount1, sender, beneficiary, { transpass, ...info }]: FirstStep
  ) => {
    heldPassword.hold(transpass);
    NavigationService.navigate(screen, { amount1, sender, beneficiary, [infoName]: info });
  };
}

function toReceipt(screen: string, infoName: string) {
  return (_reply: object, _built: object, ...[amount, sender, beneficiary, info]: Confirmation) => {
    heldPassword.forget();
    NavigationService.navigate(screen, { amount, sender, beneficiary, [infoName]: info });
  };
}
