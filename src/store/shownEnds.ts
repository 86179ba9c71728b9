import { moment } from '../navigation/useIsReadable';
import { shownAlert } from '../platform/alert';
import { isBehind } from '../platform/isBehind';
import { Watched } from '../Watched';
import { isUntold, standingOf, type Deed } from './deed';
import { deeds } from './deeds';
import { onLogout } from './session';

/**
 * The ends that screens tell here. Who has seen them for a moment, and goes on, turns to another app or closes the tab, has
 * read them. Who is cut off has not: the next start tells them.
 */
class ShownEnds extends Watched {
  /** the tries and look-ups that know of them */
  list: readonly string[] = [];
  /** since when their member sees what the screen tells */
  private seenSince = Infinity;
  /** how many pages are in front: two, while one takes the other's place */
  private pages = 0;
  /** An alert was there before them. One that came later tells them. */
  private isCovered = false;

  /** A screen tells how it stands, or is about to. */
  show(deed: Deed) {
    this.isCovered = shownAlert() !== undefined;
    this.change([...this.list, ...idsOf(deed)]);
    this.look();
    // Another tab may be in front, which tells it, too.
    if (!this.isInSight()) deeds.leavePages([deed]);
  }

  /** The deeds of which nobody has told yet how they stand. */
  untold = () => deeds.list.filter((deed) => isUntold(deed) && !this.has(deed));

  private has = (deed: Deed) => idsOf(deed).some((id) => this.list.includes(id));

  /** What is in sight now counts from now on. A refusal has moved nothing, and needs no second telling. */
  look = () => {
    this.seenSince = this.isInSight() ? Date.now() : Infinity;
    if (this.isInSight()) this.read((deed) => standingOf(deed).is !== 'done');
  };

  /** Its member goes on to another page, or has closed an alert. */
  goOn = () => {
    if (shownAlert()) return;
    if (this.isSeen()) this.read();
    this.isCovered = false;
    this.look();
  };

  /** Its member turns to another app, or closes the tab. What no report shows may not be written down yet. */
  leaveApp = () => {
    if (this.isSeen()) this.read((deed) => !standingOf(deed).by?.reference);
    this.seenSince = Infinity;
  };

  /** A page has come to the front. The returned function takes it away. */
  openPage = () => {
    this.goOn();
    this.pages += 1;
    this.look();
    return () => {
      this.goOn();
      this.pages -= 1;
      this.look();
    };
  };

  /** The page that should tell them didn't come, or all screens are gone: notices do. */
  drop = () => {
    const dropped = deeds.list.filter(this.has);
    this.change([]);
    deeds.leavePages(dropped);
  };

  private isInSight = () => this.pages > 0 && !isBehind() && !this.isCovered;

  private isSeen = () => Date.now() - this.seenSince > moment;

  private read(isMeant = (_: Deed) => true) {
    const read = deeds.list.filter((deed) => this.has(deed) && isMeant(deed));
    if (read.length === 0) return;
    deeds.read(...read);
    this.change(this.list.filter((id) => !read.some((deed) => idsOf(deed).includes(id))));
  }

  private change(list: readonly string[]) {
    this.list = list;
    this.changed();
  }
}

const idsOf = ({ facts }: Deed) => facts.flatMap(({ is, of }) => (is === 'read' ? [] : of));

export const shownEnds = new ShownEnds();
onLogout(shownEnds.drop);
