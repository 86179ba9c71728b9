/** How most boxes hold what is in them: in their middle, or side by side at one height. */
export const centred = { alignItems: 'center', justifyContent: 'center' } as const;
export const inRow = { flexDirection: 'row', alignItems: 'center' } as const;
