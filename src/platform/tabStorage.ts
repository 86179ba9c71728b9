/** What a browser keeps for its tab. One that forbids it has none: the app then works for as long as its page is open. */
export const tabStorage = allowed();

function allowed(): Storage | undefined {
  try {
    return sessionStorage;
  } catch {
    return undefined;
  }
}
