import { Button } from '../../../../components/Button';
import { Colors } from '../../../../components/Colors';

interface ProceedButtonProps {
  label: string;
  isBusy?: boolean;
  onPress?: () => void;
}

/** Leads on to the next step of the verification. */
export function ProceedButton({ label, isBusy, onPress }: ProceedButtonProps) {
  return (
    <Button
      label={label}
      isLoad={isBusy}
      color={Colors.colorPrimary}
      style={{ backgroundColor: Colors.colorPrimary2 }}
      labelStyle={{ fontFamily: 'Poppins-Bold', fontSize: 20, color: Colors.colorPrimary }}
      onPress={onPress}
    />
  );
}
