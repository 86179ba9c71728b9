const controls = ['tab', 'radio', 'checkbox', 'combobox', 'menuitem'];

/** In a browser the framework lets Space press buttons only. */
export function letSpacePress() {
  document.addEventListener('keydown', (event) => {
    const { key, target, repeat } = event;
    if (key !== ' ' || !(target instanceof HTMLElement) || target instanceof HTMLInputElement) return;
    if (!controls.includes(target.getAttribute('role') ?? '')) return;
    // Else the page would scroll.
    event.preventDefault();
    if (!repeat) target.click();
  });
}
