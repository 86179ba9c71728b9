import { raiseAlert } from '../platform/alert';
import { standingOf, type Deed } from './deed';
import type { DeedKey } from './deedName';
import { deeds } from './deeds';
import { aboutOf, lookButton, wordsOn } from './deedWords';
import { logoutCount } from './session';

/**
 * Asks whether what can't be undone shall be done once more: nobody but the member knows. The question follows how the like
 * of it stands. Once there is nothing to ask, nothing is sent either: its member must have read that first.
 */
export const mayRepeat = (key: DeedKey) =>
  new Promise<boolean>((resolve) => {
    const logouts = logoutCount();
    let asked = '';
    let takeBack = () => {};
    const ask = () => {
      const earlier = deeds.earlier(key);
      if (!earlier || logouts !== logoutCount()) return answer(false);
      const standing = JSON.stringify(standingOf(earlier));
      if (standing === asked) return;
      takeBack();
      asked = standing;
      takeBack = askAbout(earlier, answer);
    };
    const stop = deeds.watch(ask);
    const answer = (isWanted: boolean) => {
      stop();
      takeBack();
      resolve(isWanted);
    };
    ask();
  });

function askAbout(earlier: Deed, answer: (isWanted: boolean) => void) {
  const { message, look } = wordsOn(earlier, true);
  return raiseAlert('Do it once more?', `${aboutOf(earlier)}\n\n${message}`, [
    ...lookButton(look, () => answer(false)),
    { text: 'No', onPress: () => answer(false) },
    { text: 'Yes, once more', onPress: () => answer(true) },
  ]);
}
