import { ReadOnlyField } from '../../../components/ReadOnlyField';
import { SheetScreen } from '../../../components/SheetScreen';
import { StepButtons } from '../../../components/StepButtons';
import { ClientsConfirmation } from '../../../flows/clients/ClientsConfirmation';
import { Receipt as StandardReceipt } from '../../../flows/payment/Receipt';
import { westernScreens } from '../../../flows/westernUnion/westernScreens';
import { pesos } from '../../../money';
import { NavigationService } from '../../../navigation/NavigationService';
import { useParams } from '../../../navigation/useParams';
import { withParams } from '../../../navigation/withParams';
import { useRequest } from '../../../store/useRequest';
import { validators } from '../../../validators';
import { PayoutDetails } from '../components/westernunion/PayoutDetails';
import { PayoutIds } from '../components/westernunion/PayoutIds';
import { payoutDetails, payoutIds } from '../components/westernunion/westernPayout';
import type { IdentifiedPayout } from '../records';
import { useActions } from '../requests';
import { navigate, type RemittanceRoutes, startAgain, to } from '../routes';

const { goBack } = NavigationService;

const closeFlow = () => startAgain('Remittance');

export const {
  SenderSearch,
  SenderForm,
  SenderSummary,
  BeneficiarySearch,
  BeneficiaryForm,
  BeneficiarySummary,
} = westernScreens<IdentifiedPayout>({
  heading: 'Western Union Payout',
  firstTab: 'Create Request',
  hasButton: true,
  filter: validators.name,
  middleName: 'Middle Name (Optional)',
  onCancel: closeFlow,
  drafts: { details: payoutDetails, order: payoutIds },
  open: {
    senderSearch: () => navigate('WesternUnionPayout', { title: 'Remittance' }),
    senderForm: () => navigate('WesternUnionPayoutSenderForm'),
    senderSummary: (shown) => navigate('WesternUnionPayoutSenderSummary', shown),
    beneficiarySearch: (shown) => navigate('WesternUnionPayoutBeneficiaryDetails', shown),
    beneficiaryForm: (shown) => navigate('WesternUnionPayoutBeneficiaryForm', shown),
    beneficiarySummary: (shown) => navigate('WesternUnionPayoutBeneficiarySummary', shown),
    next: (shown) => navigate('WesternUnionPayoutTransactionDetails', shown),
  },
  useRequests: () => {
    const actions = useActions();
    return {
      find: actions.WesternUnionSearchClient,
      register: actions.WesternUnionAddClient,
      fetchPending: actions.WesternUnionFetchPending,
      fetchCompleted: actions.WesternUnionFetchCompleteCancel,
      checkStatus: actions.WesternUnionCheckStatus,
    };
  },
});

export const Details = withParams(PayoutDetails, 'sender', 'beneficiary');
export const Identification = withParams(PayoutIds, 'payout');

export const Confirmation = withParams(PayoutConfirmation, 'payout');

function PayoutConfirmation({ payout }: RemittanceRoutes['WesternUnionPayoutFinalSummary']) {
  const filing = useRequest(useActions().WesternUnionCreatePayoutRequest);
  const { sender, beneficiary, details } = payout;
  return (
    <ClientsConfirmation
      sender={sender}
      beneficiary={beneficiary}
      onSender={() => navigate('WesternUnionPayoutSenderSummary', { sender, form: false })}
      onBeneficiary={() =>
        navigate('WesternUnionPayoutBeneficiarySummary', { beneficiary, beneficiaryForm: false })
      }
      rows={[
        ['Reference Number', details.refno],
        ['Relationship', details.relationbene],
        ['Partner', 'Western Union'],
        ['Currency', 'Philippine Peso'],
        ['Amount', pesos(details.amount)],
      ]}
      onMore={() => navigate('WesternUnionPayoutTransactionSummary', { details })}
      fees={[['Charge', pesos(0)]]}
      total={pesos(details.amount)}
      asksPassword
      request={filing}
      onConfirm={(password) => filing.ask(payout, password)}
      onCancel={closeFlow}
    />
  );
}

/** All that was entered of the transfer. */
export function DetailsSummary() {
  const { details } = useParams<RemittanceRoutes['WesternUnionPayoutTransactionSummary']>();
  return (
    <SheetScreen heading="Transaction Summary" foot={<StepButtons label="Continue" onNext={goBack} />}>
      <ReadOnlyField label="Reference Number" value={details?.refno} />
      <ReadOnlyField label="Occupation" value={details?.occupation} />
      <ReadOnlyField label="Relationship" value={details?.relationbene} />
      <ReadOnlyField label="Employer" value={details?.empname} />
      <ReadOnlyField label="Source of fund" value={details?.fundsrc} />
      <ReadOnlyField label="Country (birth)" value={details?.countrybirth} />
      <ReadOnlyField label="Nationality" value={details?.nationality} />
      <ReadOnlyField label="Country" value={details?.country} />
      <ReadOnlyField label="Amount" value={pesos(details?.amount)} />
    </SheetScreen>
  );
}

export function Receipt() {
  const { filed } = useParams<RemittanceRoutes['WesternUnionPayoutSuccess']>();
  return (
    <StandardReceipt
      badge="PAYOUT"
      headline="Transaction is pending for approval!"
      isPending
      rows={[
        ['Service/Partner', 'Western Union'],
        ['Sender', filed?.sender],
        ['Beneficiary', filed?.beneficiary],
        ['Currency', 'PHP - Philippine Peso'],
        ['Total Amount', pesos(filed?.amount)],
      ]}
      number={filed?.number}
      newTransaction={to('WesternUnionPayout')}
    />
  );
}
