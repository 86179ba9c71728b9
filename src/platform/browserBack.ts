const mostEntries = 20;

/** How many entries of the browser's history belong to the page before the current one. */
const entriesBefore = (): number => history.state?.entriesBefore ?? 0;

/**
 * Lets the page answer the browser's Back. Where it has no answer, Back leaves the page as it leaves any other.
 *
 * A page hears of Back only while its own entries last, and browsers skip those that it adds by itself. So each
 * click adds one, at the same address, and the first one more: Back has an answer on the first screen too.
 */
export function onBrowserBack(answer: () => boolean) {
  let place = entriesBefore();

  const addEntries = () => {
    if (place === mostEntries) return;
    do history.pushState({ entriesBefore: ++place }, '');
    while (place < 2);
  };
  document.addEventListener('click', addEntries, true);

  window.addEventListener('popstate', () => {
    const isBack = entriesBefore() < place;
    place = entriesBefore();
    if (isBack && !answer()) history.go(-place - 1);
  });
}
