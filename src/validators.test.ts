import { amountRules, check, required, validators } from './validators';

test('an amount keeps its digits, one point and two decimals, typed or pasted', () => {
  const amounts = {
    '': '',
    '12.345': '12.34',
    '12a': '12',
    '1.2.3': '1.2',
    '.5': '.5',
    '1,000,000.50': '1000000.50',
    'PHP 2,000': '2000',
    'Php. 3,000.00': '3000.00',
    'a-5': '5',
  };
  for (const [typed, kept] of Object.entries(amounts)) expect(validators.amount(typed)).toBe(kept);
});

test('the point of "Php.", typed before an amount, makes no centavos of it', () => {
  let typed = '';
  for (const key of 'Php. 1,500') typed = validators.amount(typed + key);
  expect(check({ amount: amountRules(typed) })).toEqual({ amount: 'Invalid. Please input a valid amount.' });
  expect(check({ amount: amountRules('0.15') })).toEqual({});
});

test('where the decimal sign is a comma, it is the point of an amount', () => {
  jest.spyOn(Number.prototype, 'toLocaleString').mockReturnValue('1,5');
  const amounts = {
    '100,50': '100.50',
    '1500.5,': '1500.5',
    '1.500': '1.50',
    '1,500.50': '1500.50',
    '1.234.500,50': '1234500.50',
    '1,234,500': '1234500',
  };
  for (const [typed, kept] of Object.entries(amounts)) expect(validators.amount(typed)).toBe(kept);
});

test('numbers and names are kept as servers read them, however they are written', () => {
  for (const number of [
    '+63 917 123 4567',
    '0063 917 123 4567',
    '639171234567',
    '09171234567',
    '9171234567',
  ]) {
    expect(validators.mobileDigits(number)).toBe('9171234567');
  }
  for (const number of ['050 123 4567', '00971 50 123 4567', '+971 50 123 4567', '971501234567']) {
    expect(validators.emiratesNumber(number)).toBe('971501234567');
  }
  expect(validators.name('  NIÑA Weiß-Łucki 3')).toBe('NINA WeissLucki ');
});

describe('the e-mail test', () => {
  it('accepts the same addresses as its plain, slow form', () => {
    const plain = /^\w+([.-]?\w+)*@\w+([.-]?\w+)*(\.\w{2,3})+$/;
    const letters = ['a', '.', '-', '@'];
    let texts = ['a@a.aa', 'a_b.c-d@mail.com.ph', 'a+b@mail.com', 'a@mail.info'];
    let longest = [''];
    for (let length = 1; length <= 8; length++) {
      longest = longest.flatMap((text) => letters.map((letter) => text + letter));
      texts = texts.concat(longest);
    }
    expect(texts.filter(validators.emailChecker)).toEqual(texts.filter((text) => plain.test(text)));
  });

  it('answers at once for a long text that fails late', () => {
    const start = performance.now();
    expect(validators.emailChecker(`${'a'.repeat(50_000)}!`)).toBe(false);
    expect(validators.emailChecker(`a@${'a.aa'.repeat(20_000)}!`)).toBe(false);
    expect(performance.now() - start).toBeLessThan(500);
  });
});

test('a strong password has eight characters, one of each kind', () => {
  const strong = ['Money#26', 'aB3!aB3!'];
  const weak = ['', 'Mone#26', 'money#26', 'MONEY#26', 'Money##x', 'Money.26', 'Money_26'];
  expect([...strong, ...weak].filter(validators.passwordValidation)).toEqual(strong);
});

describe('check', () => {
  const form = (amount: string, password: string, which?: 'first') =>
    check(
      {
        amount: [required(amount), Number(amount) > 500 && 'Insufficient balance'],
        password: required(password),
      },
      which,
    );

  it('gives each field the first of its broken rules', () => {
    expect(form('', '')).toEqual({ amount: 'This field is required.', password: 'This field is required.' });
    expect(form('501', 'secret')).toEqual({ amount: 'Insufficient balance' });
    expect(form('500', 'secret')).toEqual({});
  });

  it('can stop at the first field that fails', () => {
    expect(form('', '', 'first')).toEqual({ amount: 'This field is required.' });
    expect(form('500', '', 'first')).toEqual({ password: 'This field is required.' });
  });
});
