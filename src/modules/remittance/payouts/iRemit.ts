import { shown } from '../../../api/answers';
import { pesos } from '../../../money';
import { validators } from '../../../validators';
import { payoutScreens } from '../components/payout/payoutScreens';
import type { IRemittance } from '../records';
import { navigate, to } from '../routes';

/** What was sent from abroad through the partner iRemit. */
export const { LookUp, Summary, IdForm, Receipt } = payoutScreens<IRemittance>({
  partner: 'IRemit',
  heading: 'IRemit Padala',
  logo: 'iremit',
  entry: to('IRemit'),
  openSummary: (remittance) => navigate('IRemitSubmit', { remittance }),
  openIdForm: (remittance, birthdate) => navigate('IRemitUploadID', { remittance, birthdate }),

  requests: (actions) => ({
    lookUp: actions.IRemitCheckReference,
    fetchIds: actions.IRemitFetchApprovedIdType,
    registerId: actions.IRemitSubmitId,
    pay: actions.IRemitSubmit,
  }),

  filter: validators.numberOnly,
  facts: ({ ReferenceID, Address, Sender, Beneficiary, Amount }) => {
    const [lname, fname] = typeof Beneficiary === 'string' ? Beneficiary.split(',') : [];
    return {
      rows: [
        ['Reference Number', shown(ReferenceID)],
        ['Address', Address],
        ['Sender Name', Sender],
        ['Beneficiary Name', shown(Beneficiary)],
        ['Principal Amount', pesos(Amount)],
      ],
      charge: 'Php 0.00',
      total: Amount,
      sender: Sender,
      beneficiary: shown(Beneficiary),
      owner: { fname, lname, mname: '' },
      trackno: ReferenceID,
    };
  },
  idHeading: 'IRemit Upload ID',
  numberLabel: 'Reference No. ',
});
