import { fullName } from './fullName';

it('leaves out what a person has not given', () => {
  expect(fullName(null, 'DELA CRUZ')).toBe('DELA CRUZ');
  expect(fullName('ANA', '', 'DIZON')).toBe('ANA DIZON');
});
