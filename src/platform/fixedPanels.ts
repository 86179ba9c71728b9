/**
 * In a browser, a field that takes the focus while its panel still rises scrolls what holds the panel. Nobody could scroll
 * that back.
 */
export function fixPanels() {
  const onScroll = ({ target }: Event) => {
    if (!(target instanceof Element) || target.scrollTop === 0) return;
    if (getComputedStyle(target).overflowY === 'hidden') target.scrollTop = 0;
  };
  document.addEventListener('scroll', onScroll, true);
}
