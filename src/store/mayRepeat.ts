import { NavigationService } from '../navigation/NavigationService';
import { dropHeldAlerts, raiseAlert } from '../platform/alert';
import { deeds, inWords, unclearWords, type Deed } from './deeds';
import { logoutCount, onLogout } from './session';

/**
 * Asks whether what can't be undone shall be done once more: nobody but the member knows. The question follows what becomes
 * of the like of it. Once that was refused, there is nothing to ask, and nothing is sent before its member has read it.
 */
export const mayRepeat = (name: string) =>
  new Promise<boolean>((resolve) => {
    let asked: Deed | undefined;
    let takeBack = () => {};
    const logouts = logoutCount();
    const ask = () => {
      if (logouts !== logoutCount()) return stop();
      const earlier = deeds.earlier(name);
      const isSame = earlier?.ended === asked?.ended && earlier?.isUnclear === asked?.isUnclear;
      if (asked && (earlier ? isSame : asked.ended)) return;
      takeBack();
      if (earlier) takeBack = askAbout(earlier, answer);
      else answer(false);
      asked = earlier;
    };
    const stop = deeds.watch(ask);
    const answer = (isWanted: boolean) => {
      stop();
      resolve(isWanted);
    };
    ask();
  });

function askAbout(earlier: Deed, answer: (isWanted: boolean) => void) {
  const { ended, isUnclear, next } = earlier;
  const { look } = isUnclear ? earlier : { ...next };
  const leave = ({ label, route }: NonNullable<typeof look>) => ({
    text: label,
    isBest: true,
    onPress() {
      answer(false);
      NavigationService.openOver(...route);
    },
  });
  const known = ended ? (next?.message ?? 'You have done this already.') : 'This is still being done.';
  const message = `${inWords(earlier)}\n\n${isUnclear ? unclearWords(earlier) : known}`;
  return raiseAlert('Do it once more?', message, [
    ...(look ? [leave(look)] : []),
    { text: 'No', onPress: () => answer(false) },
    { text: 'Yes, once more', onPress: () => answer(true) },
  ]);
}

onLogout(dropHeldAlerts);
