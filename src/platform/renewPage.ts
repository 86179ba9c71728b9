/** A phone has all of the app, and nothing to renew. */
export const renewPage = () => {};
