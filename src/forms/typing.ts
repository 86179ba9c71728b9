let typedAt = -Infinity;

export function noteTyping() {
  typedAt = performance.now();
}

/** Whoever sends something waits for what becomes of it. */
export function endTyping() {
  typedAt = -Infinity;
}

/** Whether its member is typing, with pauses: what opens by itself would swallow the rest. */
export const isTyping = () => performance.now() - typedAt < 3000;
