import { moment } from '../navigation/useIsReadable';
import { shownAlert } from '../platform/alert';
import { isBehind } from '../platform/isBehind';
import { Watched } from '../Watched';
import { isInReports, isUntold, standingOf, type Deed } from './deed';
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
  /** An alert lies over them that doesn't tell them. */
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

  /** A screen tells one of them, and nobody can have read it yet. */
  isUnread = () => this.list.length > 0 && !this.isSeen();

  private has = (deed: Deed) => idsOf(deed).some((id) => this.list.includes(id));

  /** What is in sight now counts from now on. A refusal has moved nothing, and needs no second telling. */
  look = () => {
    this.seenSince = this.isInSight() ? Date.now() : Infinity;
    if (this.isInSight()) this.read((deed) => standingOf(deed).is !== 'done');
  };

  /** A notice of something else comes over them. */
  cover = () => {
    this.isCovered = true;
    this.look();
  };

  /** Whoever has closed an alert has read what it told, or sees from now on what lay beneath. */
  closeAlert = () => this.goOn(isInReports);

  /** Its member turns to another app, or closes the tab. */
  leaveApp = () => {
    if (this.isSeen()) this.read(isInReports);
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

  /** A page that should tell one of them didn't come, or all screens are gone: notices tell them all. */
  drop = () => {
    const dropped = deeds.list.filter(this.has);
    this.change([]);
    deeds.leavePages(dropped);
  };

  private goOn(isMeant?: (deed: Deed) => boolean) {
    if (shownAlert()) return;
    if (this.isSeen()) this.read(isMeant);
    this.isCovered = false;
    this.look();
  }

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
