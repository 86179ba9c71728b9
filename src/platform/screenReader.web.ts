/** Browsers tell such a text by its role. */
export const announce = () => {};

export const readableAfter = 0;

/** What keeps the keyboard while the page around it changes, unless it lies on a screen that is covered by now. */
const kept = ':is(input, textarea, [role=tab], [aria-modal=true] *):not([aria-hidden=true] *, [inert] *)';

let drawn: ResizeObserver | undefined;

/** Has the reader, and the keyboard, go on from the heading of what has come. The tab is named by it. */
export function readFrom(name: string, heading: HTMLElement | null) {
  document.title = name ? `${name} | Solvano` : 'Solvano';
  drawn?.disconnect();
  if (!heading) return;
  // One from far below is drawn only when the last screen has slid away.
  drawn = new ResizeObserver(() => {
    drawn?.disconnect();
    // A press that loses the keyboard midway is lost itself.
    if (document.activeElement?.matches(kept) || document.body.matches(':active')) return;
    heading.tabIndex = -1;
    heading.style.outline = 'none';
    heading.focus({ preventScroll: true });
  });
  drawn.observe(heading);
}
