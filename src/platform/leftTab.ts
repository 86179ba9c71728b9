/** A phone has its own lock: who opens the app there is the member who left it. */
export const isLeftTab = false;
