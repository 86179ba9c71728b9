import { InputField } from '../../components/inputs/InputField';
import { useForm } from '../../forms/useForm';
import { registration } from './registration';

export function CodeFields({ pinLabel = 'Pin' }: { pinLabel?: string }) {
  const { field } = useForm(registration);
  return (
    <>
      <InputField {...field('registrationcode')} label="Registration Code" autoCapitalize="characters" />
      <InputField {...field('regpin')} label={pinLabel} autoCapitalize="none" hasPassword />
      <InputField {...field('trackingno')} label="AR/OR Tracking Number" autoCapitalize="characters" />
    </>
  );
}
