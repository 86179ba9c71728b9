/** The service exists on phones only. */
export async function initialiseSocialSignIn() {}
