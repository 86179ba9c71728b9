import { onLeavingForeground } from './leavingForeground';
import { tabStorage } from './tabStorage';

const key = 'velmora-last-open';
const patience = 5 * 60_000;

/** Browsers bring a closed tab back with all that it kept, even if somebody else sits there by then. */
export const isLeftTab = isLeft();

let isOver = false;

/** At each write, and now and then, for a browser that breaks off. */
export function noteOpen() {
  // What is left to a page that came back too late must not make its tab a fresh one.
  if (isOver) return;
  try {
    // A visitor of whom nothing is kept stays one.
    if (tabStorage?.length) tabStorage.setItem(key, String(Date.now()));
  } catch {
    // No room: the tab counts as left since the last time.
  }
}

setInterval(noteOpen, 60_000);
onLeavingForeground(noteOpen);

/** Back from another site, a browser shows the page as it was, without a start. Its member may have gone. */
window.addEventListener('pageshow', ({ persisted }) => {
  if (!persisted || !isLeft()) return;
  isOver = true;
  document.body.hidden = true;
  location.reload();
});

function isLeft() {
  return Date.now() - Number(tabStorage?.getItem(key) ?? Date.now()) > patience;
}
