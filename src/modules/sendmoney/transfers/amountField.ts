/** The field in which most transfers take their amount. */
export const amountField = {
  label: 'Amount',
  icon: 'amount',
  keyboardType: 'decimal-pad',
} as const;
