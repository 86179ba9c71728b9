import { ReadOnlyField } from '../../../../components/ReadOnlyField';
import { registration } from '../../../../flows/registration/registration';
import { useForm } from '../../../../forms/useForm';
import { WizardStep, type StepProps } from './WizardStep';

/** Shows where the new member will stand. */
export function NetworkDetails(step: StepProps) {
  const { directReferral, placement, position } = useForm(registration).values;
  return (
    <WizardStep {...step} title="Network Details">
      <ReadOnlyField label="Direct Referral RC" value={directReferral} />
      <ReadOnlyField label="Upline Regcode" value={placement} />
      <ReadOnlyField label="Placement" value={position === 'R' ? 'Right' : 'Left'} />
    </WizardStep>
  );
}
