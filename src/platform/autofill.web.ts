/** A browser may belong to many: it is asked to keep nothing. */
export const autofill = { username: 'off', password: 'off', code: 'off' } as const;
