interface Benefits {
  accident: number;
  burial: number;
  premium: number;
  /** a year, unless told otherwise */
  period?: string;
}

/** What the policies of Malayan pay and cost, by number. */
export const malayanPolicies: Record<string, Benefits> = {
  1: { accident: 100_000, burial: 10_000, premium: 80 },
  2: { accident: 60_000, burial: 6_000, premium: 55 },
  3: { accident: 40_000, burial: 4_000, premium: 45 },
  4: { accident: 100_000, burial: 10_000, premium: 50, period: '6(Months)' },
};

/** The same as a list for forms, none of which offers it yet. */
export const Malayan = Object.entries(malayanPolicies).map(([number, { accident, burial, premium }]) => ({
  name: `Policy #${number}`,
  policy: [
    { label: 'Accident Death, Dismemberment and/or Disablment', value: accident },
    { label: 'Burial Assistance (Due to Accident Death)', value: burial },
    { label: 'Premium', value: premium },
    { label: 'Period of Cover', value: number === '4' ? '60 (Months)' : '1 (Year)' },
  ],
}));
