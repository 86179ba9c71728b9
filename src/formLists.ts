// What a member can choose of themselves in any form.

export const NatureOfWork = [
  'Student',
  'Unemployed',
  'Academics and Researchers',
  'Administrative',
  'Arts and Creatives',
  'Construction and Engineering',
  'Farming, Fishing, Forestry',
  'Fashion and Entertainment',
  'Food and Retail',
  'Finance and Accounting',
  'General Labor',
  'Government Employee',
  'Healthcare and Medical Services',
  'Hospitality and Tourism',
  'Human Resources',
  'IT and Technical Services',
  'Legal Practice',
  'Management and Consultancy',
  'Manufacturing and Production',
  'Media and Journalism',
  'Non-Profits, Charity and Social Work',
  'Online Business / Selling',
  'Overseas Filipino Worker',
  'Sales and Services',
  'Specialized Professionals',
  'Transportation and Logistics',
  'Utilities and Sanitation',
  'Others',
];

export const SourceOfFunds = ['Cash on Hand', 'Bank Account', 'E-Money', 'Salary', 'Business', 'Remittance'];

export const EmploymentTypes = ['Regular', 'Casual', 'Project', 'Seasonal', 'Fixed-Term', 'Probationary'];
