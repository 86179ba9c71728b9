import { shown } from '../../../api/answers';
import { pesos } from '../../../money';
import { validators } from '../../../validators';
import { payoutScreens } from '../components/payout/payoutScreens';
import type { Padala } from '../records';
import { navigate, to } from '../routes';

/** What was sent through the network's own padala. */
export const { LookUp, Summary, IdForm, Receipt } = payoutScreens<Padala>({
  partner: 'Velmora Padala',
  heading: 'VelmoraPay Padala',
  logo: 'qrx',
  entry: to('VelmoraPayPadalaPayout'),
  openSummary: (remittance) => navigate('VelmoraPayPadalaSummary', { remittance }),
  openIdForm: (remittance, birthdate) => navigate('VelmoraPayPadalaUploadID', { remittance, birthdate }),

  requests: (actions) => ({
    lookUp: actions.searchReferenceNumber,
    fetchIds: actions.payoutVelmoraPadalaFetchApprovedIdType,
    registerId: actions.VelmoraPadalaSubmitId,
    pay: actions.payoutVelmoraPadalaConfirm,
  }),

  filter: validators.numberWithLetters,
  tellsPlainly: true,
  facts: (remittance) => ({
    rows: [
      ['Reference Number', shown(remittance.TN)],
      ['Sender Name', remittance.sender],
      ['Beneficiary Name', remittance.bene_name],
      ['Principal Amount', pesos(remittance.principal_amount)],
    ],
    charge: `Php ${remittance.payout_charge ?? ''}`,
    total: remittance.Amount,
    sender: remittance.sender,
    beneficiary: remittance.bene_name,
    owner: { fname: remittance.bene_fname, lname: remittance.bene_lname, mname: remittance.bene_mname },
  }),
  idHeading: 'Velmora Padala Upload ID',
  numberLabel: 'Transaction No. ',
});
