import {
  etisalatMobileVerification,
  mobileVerification,
  singaporeMobileVerification,
} from './mobileVerification';

it.each(['0917555010', '0917555010123', '0917 555 010', '+6391755501', '09175550101\n'])(
  'refuses the local number %j',
  (text) => expect(mobileVerification(text)).toBe(true),
);

it.each(['97150123456', '972501234567', '971-50-123-4567', '971 50 123 456', '971501234567890'])(
  'refuses the number %j of the Emirates',
  (text) => expect(etisalatMobileVerification(text)).toBe(true),
);

it.each(['91234567', '6391234567', '659123456', '+6591234567'])(
  'refuses the number %j for Singapore',
  (text) => expect(singaporeMobileVerification(text)).toBe(true),
);

it('accepts numbers as they are written', () => {
  expect(['09175550101', '639175550101'].some(mobileVerification)).toBe(false);
  expect(['6591234567', '09175550101'].some(singaporeMobileVerification)).toBe(false);
  expect(['971501234567', '971 50 123 4567'].some(etisalatMobileVerification)).toBe(false);
});
