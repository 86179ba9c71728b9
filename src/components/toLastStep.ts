import { NavigationService } from '../navigation/NavigationService';

/** The quiet way out of `StepButtons` that leads to the screen below, where all that was entered still stands. */
export const toLastStep = { onCancel: NavigationService.goBack, cancelLabel: 'Back' };
