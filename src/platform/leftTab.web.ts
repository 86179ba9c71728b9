import { onLeavingForeground } from './leavingForeground';
import { tabStorage } from './tabStorage';

const key = 'velmora-last-open';
const patience = 5 * 60_000;

const lastOpen = Number(tabStorage?.getItem(key) ?? Date.now());

/** Browsers bring a closed tab back with all that it kept, even if somebody else sits there by then. */
export const isLeftTab = Date.now() - lastOpen > patience;

// Also now and then, for a browser that breaks off.
setInterval(note, 60_000);
onLeavingForeground(note);

function note() {
  try {
    // A visitor of whom nothing is kept stays one.
    if (tabStorage?.length) tabStorage.setItem(key, String(Date.now()));
  } catch {
    // No room: the tab counts as left since the last time.
  }
}
