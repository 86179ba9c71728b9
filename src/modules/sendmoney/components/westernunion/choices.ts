/** What Western Union lets a sender choose from. The texts are the partner's own. */
export const provinces = `
  METRO MANILA, ABRA, APAYAO, BENGUET, IFUGAO, KALINGA, MOUNTAIN PROVINCE, ILOCOS NORTE, ILOCOS SUR,
  LA UNION, PANGASINAN, BATANES, CAGAYAN, ISABELA, NUEVA VIZCAYA, QUIRINO, AURORA, BATAAN, BULACAN,
  NUEVA ECIJA, PAMPANGA, TARLAC, ZAMBALES, BATANGAS, CAVITE, LAGUNA, QUEZON, RIZAL, MARINDUQUE,
  OCCIDENTAL MINDORO, ORIENTAL MINDORO, PALAWAN, ROMBLON, ALBAY, CAMARINES NORTE, CAMARINES SUR,
  CATANDUANES, MASBATE, SORSOGON, AKLAN, ANTIQUE, CAPIZ, GUIMARAS, ILOILO, NEGROS OCCIDENTAL, BOHOL,
  CEBU, NEGROS ORIENTAL, SIQUIJOR, BILIRAN, EASTERN SAMAR, LEYTE, NORTHERN SAMAR, SAMAR,
  SOUTHERN LEYTE, ZAMBOANGA DEL NORTE, ZAMBOANGA DEL SUR, ZAMBOANGA SIBUGAY, BUKIDNON, CAMIGUIN,
  LANAO DEL NORTE, MISAMIS OCCIDENTAL, MISAMIS ORIENTAL, COMPOSTELA VALLEY, DAVAO DEL NORTE,
  DAVAO DEL SUR, DAVAO OCCIDENTAL, DAVAO ORIENTAL, COTABATO, SARANGANI, SOUTH COTABATO,
  SULTAN KUDARAT, AGUSAN DEL NORTE, AGUSAN DEL SUR, DINAGAT ISLANDS, SURIGAO DEL NORTE,
  SURIGAO DEL SUR, BASILAN, LANAO DEL SUR, MAGUINDANAO, SULU, TAWI-TAWI
`
  .trim()
  .split(/,\s+/);

export const occupations = [
  'Airline/Maritime Employee',
  'Art/Entertainment/Media/Sports',
  'Civil/Government Employee',
  'Domestic Helper',
  'Driver',
  'Teacher/Educator',
  'Hotel/Restaurant/Leisure',
  'IT and Tech Professional',
  'Laborer-Agriculture',
  'Laborer-Construction',
  'Laborer-Manufacturing',
  'Laborer- Oil/Gas/Mining',
  'Medical/Health Care',
  'Non-profit/Volunteer',
  'Cosmetic/Personal Care',
  'Law Enforcement/Military',
  'Office Professional',
  'Prof Svc Practitioner',
  'Religious/Church Servant',
  'Retail Sales',
  'Retired',
  'Sales/Insurance/Real Estate',
  'Science/Research Professional',
  'Security Guard',
  'Self-Employed',
  'Skilled Trade/Specialist',
  'Student',
  'Unemployed',
];

export const positionLevels = [
  'Entry Level',
  'Mid-Level/Supervisory/Management',
  'Senior Level/Executive',
  'Owner',
];

export const relationships = [
  'Family',
  'Friend',
  'Trade/Business Partner',
  'Employee/Employer',
  'Donor/Receiver of Charitable Funds',
  'Purchaser/Seller',
];

export const fundSources = [
  'Salary',
  'Savings',
  'Borrowed Funds/Loan',
  'Gift',
  'Pension/Governemnt/Welfare',
  'Inheritance',
  'Charitable Donations',
];

export const transactionReasons = [
  'Family Support/Living Expenses',
  'Saving/Investments',
  'Gift',
  'Goods and Services payment',
  'Travel expenses',
  'Education/School Fee',
  'Rent/Mortgage',
  'Emergency/Medical Aid',
  'Charity/Aid Payment',
  'Employee Payroll/Employee Expense',
  'Prize or Lottery Fees/Taxes',
];
