interface Coverage {
  name: string;
  /** how a purchase names it */
  code: number;
  /** in centavos, as all prices here */
  price: number;
}

interface Policy {
  id: string;
  /** what each inclusion is worth, in pesos */
  amounts: string;
  coverages: Coverage[];
}

/** FPG's policies, as they are offered. */
export const federalPolicies: Policy[] = [
  {
    id: '12',
    amounts: '250000 - 250000 - 25000 - 20000',
    coverages: [
      { name: 'Family of four, 1 year', code: 41, price: 1450_00 },
      { name: 'Family of four, 6 months', code: 42, price: 800_00 },
    ],
  },
  {
    id: '1',
    amounts: '50000 - 50000 - 5000 - 5000',
    coverages: [
      { name: 'One person, 1 year', code: 11, price: 180_00 },
      { name: 'One person, 6 months', code: 12, price: 100_50 },
    ],
  },
  {
    id: '2',
    amounts: '100000 - 100000 - 10000 - 10000',
    coverages: [{ name: 'One person, 1 year', code: 21, price: 320_00 }],
  },
];

/** What a policy costs when it is paid once, twice or four times a year. Who pays once has a discount. */
export function federalRates({ amounts, coverages }: Policy) {
  const [yearly] = coverages;
  return [1, 0.55, 0.3].map((share, index) => {
    const price = coverages[index]?.price ?? Math.round((yearly?.price ?? 0) * share);
    const discount = index === 0 ? Math.round(price / 9) : undefined;
    return {
      coverage_id: index + 1,
      inclusion_name: 'Accidental Death - Disablement - Medical Expenses - Burial Assistance',
      amount: amounts,
      selling_price: (price + (discount ?? 0)) / 100,
      discount: discount && discount / 100,
      amount_due: price / 100,
    };
  });
}

export const malayanPolicies = [80_00, 55_00, 45_00, 50_00].map((price, index) => {
  return { id: String(index + 1), price };
});

/** MaxiCare's products, as they are offered. */
export const healthProducts = [
  healthProduct(4, 'MaxiCare Platinum', 2999_00, 'No limit on the number of visits'),
  healthProduct(1, 'MaxiCare Titanium', 1749_00, 'One visit each month'),
  healthProduct(5, 'Prima Silver', 999_00),
  healthProduct(6, 'Prima Gold', 1499_00),
  healthProduct(7, 'E-Ready Platinum', 1150_50),
  healthProduct(8, 'E-Ready Titanium', 850_00),
];

function healthProduct(value: number, name: string, price: number, benefits?: string) {
  return {
    value,
    name,
    price,
    details: {
      product_code: `MC-${value}`,
      name,
      id: value,
      price: price / 100,
      service: benefits ? 'PREPAID HEALTH' : null,
      highlights: lines('Valid for one year', 'For ages 15 to 60'),
      coverage: lines('Emergency care in accredited hospitals'),
      includes: lines('Consultations', 'Laboratory tests', 'Room and board'),
      inpatient_coverage: benefits ? lines('Up to PHP 100,000 for each stay') : null,
      excludes: lines('Cosmetic surgery'),
      additional_benefits: benefits ? lines(benefits) : null,
      exclusions_and_limitations: lines('Conditions that were known before the purchase'),
    },
  };
}

/** The service writes its line breaks and tabs as letters. */
function lines(...texts: string[]) {
  return texts.map((text) => `-\\t${text}`).join('\\n');
}
