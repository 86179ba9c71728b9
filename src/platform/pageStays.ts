/** A phone ends an app without a last word: whoever still runs, stays. */
export const pageStays = async () => {};
