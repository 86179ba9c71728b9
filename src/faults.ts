/**
 * Hears of every fault of the app itself, and tells the console. A reporter can be put here too: what it is given holds
 * nothing that a member has typed.
 */
export function hearOf(fault: unknown) {
  console.error(withoutWords(fault));
}

/**
 * A fault's message may quote what was typed, so only its kind and the places in the code are left, on the fault itself:
 * frameworks print it, too. Developers get it whole.
 */
export function withoutWords(fault: unknown) {
  if (__DEV__) return fault;
  if (!(fault instanceof Error))
    return `Thrown without an error: ${typeof fault}, code ${Object(fault).code}`;
  const places = fault.stack?.split('\n').filter((line) => place.test(line)) ?? [];
  Reflect.set(fault, 'message', '');
  Reflect.set(fault, 'stack', [fault.name, ...places].join('\n'));
  return fault;
}

/** As the engines write it: "    at send (app.js:1:23)" or "send@app.js:1:23". */
const place = /^(\s+at |\S*@).*:\d+:\d+\)?$/;
