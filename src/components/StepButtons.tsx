import { NavigationService } from '../navigation/NavigationService';
import { Button } from './Button';
import { CancelButton } from './CancelButton';
import { Colors } from './Colors';

interface StepButtonsProps {
  label?: string;
  onProceed: () => void;
  /** The next step is on its way. */
  isBusy?: boolean;
}

/** The foot of a form in the middle of a flow. */
export function StepButtons({ label = 'Proceed', onProceed, isBusy }: StepButtonsProps) {
  return (
    <>
      <Button label={label} isLoad={isBusy} color={Colors.white} onPress={onProceed} />
      <CancelButton label="Back" onPress={NavigationService.goBack} />
    </>
  );
}
