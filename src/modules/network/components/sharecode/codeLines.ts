/** A sample: the app doesn't read yet what the server tells of a member's codes. */
export const codeLines = [
  ['Tracking #', 'BS1231241212'],
  ['Regcode', 'BS1231241212'],
  ['Package Code', 'Merido'],
  ['Tag', '--'],
] as const;
