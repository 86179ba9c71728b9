import { clientName } from './RemittanceClient';

it('names a client who has no middle name with one blank, whoever has joined the parts', () => {
  expect(clientName({ fullname: 'LIA  UY' })).toBe('LIA UY');
  expect(clientName({ fname: 'LIA', mname: '', lname: 'UY' })).toBe('LIA UY');
});
