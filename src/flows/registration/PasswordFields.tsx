import { InputField } from '../../components/inputs/InputField';
import { useForm } from '../../forms/useForm';
import { registration } from './registration';

export function PasswordFields() {
  const { field } = useForm(registration);
  const look = { hasPassword: true, autoCapitalize: 'none' } as const;
  return (
    <>
      <InputField {...field('loginpass')} {...look} label="Login Password" />
      <InputField {...field('confloginpass')} {...look} label="Confirm Login Password" />
      <InputField {...field('transpass')} {...look} label="Transaction Password" />
      <InputField {...field('conftranspass')} {...look} label="Confirm Transaction Password" />
    </>
  );
}
