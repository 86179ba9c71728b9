/** A phone's reader can hold a control by itself. */
export const menuKey = (_open?: unknown) => ({});
