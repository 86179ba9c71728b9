/** Whether a start of the app may go on where the last one was left. */
export const isReturn = true;
