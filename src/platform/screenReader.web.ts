/** Browsers tell such a text by its role. */
export const announce = () => {};

export const readableAfter = 0;

/** What keeps the keyboard while the page around it changes, unless it lies on a screen that is covered by now. */
const kept = ':is(input, textarea, [role=tab], [aria-modal=true] *):not([aria-hidden=true] *, [inert] *)';

let drawn: ResizeObserver | undefined;
let last: HTMLElement | null = null;

/** Has the reader, and the keyboard, go on from the heading of what has come. The tab is named by it. */
export function readFrom(name: string, heading: HTMLElement | null) {
  document.title = name ? `${name} | Solvano` : 'Solvano';
  drawn?.disconnect();
  last = heading;
  if (!heading) return;
  const before = document.activeElement;
  // One from far below is drawn only when the last screen has slid away.
  drawn = new ResizeObserver(() => {
    drawn?.disconnect();
    requestAnimationFrame(() => take(60));
  });
  drawn.observe(heading);

  function take(frames: number) {
    const { activeElement: now, body } = document;
    // Whoever has gone on already stays there. A press that loses the keyboard midway is lost itself.
    const hasGoneOn = now !== before && now !== body;
    if (!heading || heading !== last || hasGoneOn || now?.matches(kept) || body.matches(':active')) return;
    goTo(heading);
    // What is still hidden, such as the menu, takes no focus yet: on a slow machine that lasts for some frames.
    if (document.activeElement !== heading && frames > 0) requestAnimationFrame(() => take(frames - 1));
  }
}

/** Has them go on from there again, once what closes has left them nowhere: what had the focus before may be covered. */
export function readOn() {
  setTimeout(() => {
    if (last && document.activeElement === document.body) goTo(last);
  });
}

function goTo(heading: HTMLElement) {
  heading.tabIndex = -1;
  heading.style.outline = 'none';
  heading.focus({ preventScroll: true });
}
