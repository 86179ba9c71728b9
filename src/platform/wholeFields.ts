/**
 * In a browser, a touch on what is seen of a field leaves the rest of it under the edge, and its message, too. Once the
 * touch is over and the keyboard open, all of it comes into sight.
 */
export function showWholeFields() {
  document.addEventListener('focusin', ({ target }) => {
    if (!(target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement)) return;
    setTimeout(() => {
      if (document.activeElement === target) target.scrollIntoView({ block: 'nearest' });
    }, 300);
  });
}
