const controls: Record<string, string[]> = {
  ' ': ['tab', 'radio', 'checkbox', 'combobox', 'menuitem'],
  Enter: ['link'],
};

/** In a browser the framework lets Space press buttons only, and Enter no link that has no address. */
export function letKeysPress() {
  const onKeyDown = (event: KeyboardEvent) => {
    const { key, target, repeat } = event;
    if (!(target instanceof HTMLElement) || target instanceof HTMLInputElement) return;
    if (!controls[key]?.includes(target.getAttribute('role') ?? '')) return;
    // Else the page would scroll.
    event.preventDefault();
    if (!repeat) target.click();
  };
  // The framework keeps Enter to itself.
  document.addEventListener('keydown', onKeyDown, true);
}
