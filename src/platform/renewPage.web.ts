/** Gets the newest release: the server may no longer have the scripts of the one that the page came with. */
export function renewPage() {
  // Offline, the page would be lost.
  if (navigator.onLine) location.reload();
}
