import { NavigationService } from '../navigation/NavigationService';
import { dropHeldAlerts, holdAlert } from '../platform/alert';
import { timed, type Deed } from './deeds';
import { onLogout } from './session';

/** Asks whether what can't be undone shall be done once more: nobody but the member knows. */
export const mayRepeat = (earlier: Deed) =>
  new Promise<boolean>((answer) => {
    const { ended, isUnclear, message, look } = earlier;
    const words = timed(earlier);
    const leave = ({ label, route }: NonNullable<typeof look>) => ({
      text: label,
      onPress() {
        answer(false);
        NavigationService.openOver(...route);
      },
    });
    const known = ended ? `You have done this already: ${words}.` : `This is still being done: ${words}.`;
    holdAlert('Do it once more?', isUnclear ? `${words}\n\n${message}` : known, [
      { text: 'No', onPress: () => answer(false) },
      ...(look && isUnclear ? [leave(look)] : []),
      { text: 'Yes, once more', onPress: () => answer(true) },
    ]);
  });

onLogout(dropHeldAlerts);
