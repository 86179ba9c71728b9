/** What a phone offers to fill in by itself, from saved passwords or from a message that has just come. */
export const autofill = {
  username: 'username',
  password: 'current-password',
  code: 'one-time-code',
} as const;
