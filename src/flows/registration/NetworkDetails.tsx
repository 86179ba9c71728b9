import { InputField } from '../../components/inputs/InputField';
import { useForm } from '../../forms/useForm';
import type { Answer } from '../../store/request';
import { useRequest } from '../../store/useRequest';
import { PlacementRadios } from './PlacementRadios';
import { registration, type Registration } from './registration';
import { networkRules } from './rules';
import { StepPage } from './StepPage';

interface NetworkDetailsProps {
  check: (typed: Registration) => Answer<unknown>;
  onNext: () => void;
}

/** Asks where in the network the new member will stand. */
export function NetworkDetails({ check, onNext }: NetworkDetailsProps) {
  const { values, field, passes } = useForm(registration);
  const checking = useRequest(check, { onReply: onNext });
  return (
    <StepPage
      title={['Input your\n', 'network', ' details']}
      isBusy={checking.isBusy}
      onContinue={() => passes(networkRules(values)) && checking.ask(values)}
    >
      <InputField {...field('directreferral')} label="Direct Referral RC" autoCapitalize="characters" />
      <InputField {...field('placement')} label="Placement" autoCapitalize="characters" />
      <PlacementRadios {...field('position')} />
    </StepPage>
  );
}
