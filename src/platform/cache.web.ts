/** A browser keeps in memory what is chosen and sent. */
export async function emptyCache() {}
