import { StyleSheet } from 'react-native';

import { DialogCard } from '../../../../components/dialogs/DialogCard';
import { AnimatedInput } from '../../../../components/inputs/AnimatedInput';
import { StepButtons } from '../../../../components/StepButtons';
import { useForm } from '../../../../forms/useForm';
import { required } from '../../../../validators';

interface EmailModalProps {
  isBusy: boolean;
  onSubmit: (email: string) => void;
  onCancel: () => void;
}

/** Asks where to send a code. */
export function EmailModal({ isBusy, onSubmit, onCancel }: EmailModalProps) {
  const { values, field, passes } = useForm({ email: '' });
  const submit = () => passes({ email: required(values.email) }) && onSubmit(values.email);
  return (
    <DialogCard
      visible
      title="Please provide email address."
      onBack={onCancel}
      foot={<StepButtons label="Submit" isBusy={isBusy} onNext={submit} onCancel={onCancel} />}
    >
      <AnimatedInput
        {...field('email')}
        label="Email address"
        icon="email"
        keyboardType="email-address"
        autoCapitalize="none"
        style={styles.field}
      />
    </DialogCard>
  );
}

const styles = StyleSheet.create({ field: { width: '100%' } });
