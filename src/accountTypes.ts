/** The account types' names, by a member's `USERLEVEL`. */
export const accountTypes: Record<string, string | undefined> = {
  1: 'TAVIN DEALER',
  2: 'SUB DEALER',
  3: 'FREE ACCOUNT',
  4: 'VISA RETAILER',
  5: 'RETAILER',
  6: 'MERIDO DEALER',
  7: 'HUB/ZARO/CORPO',
  13: 'WITH LOANS',
  14: 'TANGIBLE DEALER(TAVIN)',
  15: 'TANGIBLE MERIDO',
  16: 'VELMORA PAYMENT CENTER',
};
