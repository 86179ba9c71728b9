/** A browser asks at the moment of use. */
export async function askForPermissions() {}

/** No page opens a browser's settings. */
export const openSettings = undefined;
