import { manila } from '../manila';
import { NavigationService } from '../navigation/NavigationService';
import type { AlertButton } from '../platform/alert';
import { begunOf, isInReports, lastEndOf, standingOf, type Deed } from './deed';
import { linesOf, type DeedWords } from './deedName';
import { deeds } from './deeds';
import { acceptedWith } from './receiptWords';
import { isSaying, said, withServer, type Unclear } from './sayings';

/** A deed in words, line by line, with the time to the second: Reports name no recipient. */
export const inWords = ({ words, begun, doubt }: { words?: DeedWords; begun: number; doubt?: string }) =>
  [words && linesOf(words), manila(begun).format('MMM D, h:mm:ss A'), doubt].filter(Boolean).join('\n');

export const aboutOf = (deed: Deed) => inWords({ words: deed.words, begun: begunOf(deed) });

/** What its member reads of a deed: before the like of it is done, or else where no screen has told how it stands. */
export function wordsOn(deed: Deed, isQuestion = false): Unclear {
  const { facts, number } = deed;
  const { is, by } = standingOf(deed);
  // Another release had other words, with "#" for the number. A browser's next tab takes none that it doesn't know.
  if (number && ['unknown', 'waits'].includes(is) && !isSaying(by?.message)) {
    const message = by?.message?.replaceAll('#', number);
    return { message: message ?? `This may still wait, under the number ${number}.` };
  }
  const own = by?.message ? said(by.message, number) : undefined;
  switch (is) {
    case 'runs':
      return { message: 'This is still being done.' };
    case 'unknown': {
      const server = facts.find((fact) => fact.is === 'left' && fact.of === by?.of)?.message;
      const { message, look } = withServer(own ?? unread, server);
      return { message: [message, balanceBefore(deed)].filter(Boolean).join('\n\n'), look };
    }
    case 'waits':
    case 'off':
      return own ?? unread;
    case 'done':
      if (isQuestion) return said(facts.find((fact) => fact.next)?.next ?? 'You have done this already.');
      return {
        look: isInReports(deed) ? said(facts[0]?.message ?? '', number).look : undefined,
        ...(own ?? { message: acceptedWith({ ...by }) }),
      };
  }
}

const unread: Unclear = {
  message: 'Nobody has read how this ended. Please look into Reports before you do it again.',
};

/** What the wallet held says nothing once something else may have changed it. */
function balanceBefore(deed: Deed) {
  const begun = begunOf(deed);
  const hasEnded = (other: Deed) => standingOf(other).is !== 'runs' && lastEndOf(other) < begun;
  const isAlone = deeds.list.every((other) => other === deed || hasEnded(other));
  const isRecent = Math.abs(Date.now() - begun) < 10 * 60_000;
  return deed.words?.balance && isAlone && isRecent && `Before it, you had ${deed.words.balance}.`;
}

/** Leads to where the member can look, if they may go there. */
export const lookButton = (look: Unclear['look'], onPress: () => void): AlertButton[] =>
  look && NavigationService.canOpen(look.route)
    ? [
        {
          text: look.label,
          isBest: true,
          onPress() {
            onPress();
            // A new page over the flow: it shows what is newest, and Back leads to the flow again.
            NavigationService.openOver(...look.route);
          },
        },
      ]
    : [];
