import { check } from '../../validators';
import { savedOf } from './bill';
import { fieldFilter, fieldRules, formFields, kinds, optionsOf } from './billerFields';

const account = { fieldName: 'accountno', fieldFormat: 'ACCOUNT NUMBER' };
const amount = { fieldName: 'amount', fieldFormat: 'AMOUNT' };

it.each([
  [account, undefined, 'This field is required'],
  [{ ...account, fieldType: 'DropDown' }, 0, 'This field is required'],
  [{ ...account, regex: '\\d{4}' }, 'A1234567', undefined],
  [{ ...account, regex: '^\\d{4}$' }, '12345', 'Invalid account number '],
  [{ ...account, regex: '^\\d{4}$', fieldPlaceholder: '1234' }, '12', 'Invalid account number (Ex. 1234)'],
  [{ ...account, regex: '(' }, '12', undefined],
  [{ ...account, fieldType: 'Numeric' }, 'CAN:0123456789', 'Invalid account number '],
  [{ ...amount, fieldPlaceholder: '150.00' }, '.', 'Invalid amount (Ex. 150.00)'],
  [amount, '.15', 'Invalid amount '],
  [amount, '0.5', undefined],
])('checks %j with the entry %j', (field, entry, message) => {
  const entries = entry === undefined ? {} : { [field.fieldName]: entry };
  expect(check(fieldRules([field], entries))).toEqual(message ? { [field.fieldName]: message } : {});
});

it.each([
  ['1', 'FIRST SEMESTER', undefined],
  [2, 'SECOND SEMESTER', undefined],
  // The biller has numbered them anew since this was saved.
  ['1', 'SECOND SEMESTER', 'This field is required'],
  ['3', 'SUMMER CLASSES', 'This field is required'],
])('takes the choice %j of %j while it is offered', (id, name, message) => {
  const fieldList = ['FIRST SEMESTER', 'SECOND SEMESTER'].map((term, index) => ({
    id: index + 1,
    name: term,
  }));
  const field = { fieldName: 'term', fieldType: 'DropDown', fieldList };
  expect(check(fieldRules([field], { term: id, term_ddname: name })).term).toBe(message);
});

it.each([
  [
    'a number without its groups',
    { ...account, fieldType: 'Numeric' },
    '5409 1234-5678.9012',
    '5409123456789012',
  ],
  [
    'a number without the dashes of a keyboard that knows better ones',
    account,
    '5409–1234‑5678',
    '540912345678',
  ],
  ["a phone's number as it is dialled at home", { fieldName: 'mobileno' }, '+63 917 555 0101', '09175550101'],
  ["a phone's number without brackets", { fieldName: 'mobileno' }, '(0917) 555-0142', '09175550142'],
  ['a decimal point', { fieldName: 'reading', fieldType: 'Numeric' }, '1250.50', '1250.50'],
  ['an amount', { ...amount, fieldType: 'Numeric' }, '1,250.50', '1250.50'],
  ['the signs that its biller wants', { ...account, regex: '^\\d{4}-\\d{5}$' }, '2026-01234', '2026-01234'],
  ['a text', { fieldName: 'accountname' }, 'ANA B. DELA CRUZ-REYES', 'ANA B. DELA CRUZ-REYES'],
])('keeps %s', (_, field, typed, kept) => {
  expect(fieldFilter(field)(typed)).toBe(kept);
});

it('offers the options that can be read', () => {
  const list = [{ id: 1, name: 'MONTHLY' }, { id: '2' }, null, { name: 'NONE' }, { id: '3', name: 12 }];
  const readable = [
    { id: 1, name: 'MONTHLY' },
    { id: '3', name: '12' },
  ];
  for (const fieldList of [list, JSON.stringify(list)]) {
    expect(optionsOf({ ...account, fieldList })).toEqual(readable);
  }
  for (const fieldList of ['[{', '{}', null]) expect(optionsOf({ ...account, fieldList })).toEqual([]);
});

it("keeps a biller's fields away from the member's own code and password", () => {
  const fields = ['accountno', 'regcode', 'transpass'].map((fieldName) => ({ fieldName }));
  expect(formFields(fields)).toEqual([{ fieldName: 'accountno' }]);
});

it('saves a due date, but nothing of a kind that belongs to the bill which is paid', () => {
  kinds.set('month', { input: 'choice', rule: () => undefined, saved: false });
  const fields = ['date', 'month'].map((kind) => ({ fieldName: kind, fieldType: kind }));
  const entries = { accountno: '123', date: '01/31/2030', month: 11, month_ddname: 'NOVEMBER' };
  const paid = {
    regcode: 'A',
    biller: { billerCode: 1, billerName: 'LUZ' },
    fields,
    entries,
    total: 5,
    createdAt: '',
  };
  expect(savedOf(paid).entries).toEqual({ ...entries, month: '', month_ddname: '' });
});
