/**
 * A page that is being closed hears its requests break off, and must not take that for their end: only one that
 * stays gets beyond this.
 */
export const pageStays = () => new Promise<void>((resolve) => setTimeout(resolve, 500));
