import { Button } from '../../../components/Button';
import { CancelButton } from '../../../components/CancelButton';
import { Colors } from '../../../components/Colors';

interface StepFootProps {
  label?: string;
  isBusy?: boolean;
  onNext: () => void;
  onCancel: () => void;
}

export function StepFoot({ label = 'Next', isBusy, onNext, onCancel }: StepFootProps) {
  return (
    <>
      <Button label={label} isLoad={isBusy} color={Colors.white} onPress={onNext} />
      <CancelButton onPress={onCancel} />
    </>
  );
}
