const controls: Record<string, string[]> = {
  ' ': ['tab', 'radio', 'checkbox', 'combobox', 'menuitem'],
  Enter: ['link'],
};

/** among the choices of a list */
const steps: Record<string, number> = { ArrowUp: -1, ArrowDown: 1 };

/** what the app itself took the keyboard to, and until when a key was meant for what had it before */
let taken: { control: Element; until: number } | undefined;

/** Takes the keyboard to a control, if that can have it. For so long, no key presses it. */
export function takeKeyboard(control: HTMLElement, time: number) {
  control.focus();
  taken = { control, until: performance.now() + time };
  return document.activeElement === control;
}

/** In a browser the framework lets Space press buttons only, and Enter no link that has no address. */
export function letKeysPress() {
  const onKeyDown = (event: KeyboardEvent) => {
    const { key, target, repeat } = event;
    if (!(target instanceof HTMLElement) || target instanceof HTMLTextAreaElement) return;
    if (steps[key] && target.role === 'radio') {
      const radios = Array.from(
        target.closest('[role=radiogroup]')?.querySelectorAll<HTMLElement>('[role=radio]') ?? [],
      );
      // Else the list would scroll away from under the keyboard.
      event.preventDefault();
      return radios[radios.indexOf(target) + steps[key]]?.focus();
    }
    const isText = target instanceof HTMLInputElement;
    if (key !== 'Enter' && (key !== ' ' || isText)) return;
    const isEarly = target === taken?.control && performance.now() < taken.until;
    // Held down, Enter would press whatever it brings up.
    if (isEarly || (repeat && key === 'Enter')) {
      event.preventDefault();
      event.stopPropagation();
      return;
    }
    if (isText || !controls[key]?.includes(target.getAttribute('role') ?? '')) return;
    // Else the page would scroll.
    event.preventDefault();
    if (!repeat) target.click();
  };
  // The framework keeps Enter to itself.
  document.addEventListener('keydown', onKeyDown, true);
}
