/** A browser asks at the moment of use. */
export async function askForPermissions() {}
