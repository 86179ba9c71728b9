/** Tells of what nothing else has caught. The browser would print it with all its words. */
export function onUncaught(hear: (fault: unknown) => void) {
  window.addEventListener('error', (event) => {
    event.preventDefault();
    // The browser only says by it that it lays the page out once more.
    if (!event.message.startsWith('ResizeObserver loop')) hear(event.error);
  });
  window.addEventListener('unhandledrejection', (event) => {
    event.preventDefault();
    hear(event.reason);
  });
}
