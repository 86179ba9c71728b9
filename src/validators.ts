/** Filters, tests and change handlers for what is typed. A filter gives back what it leaves of the text. */
export const validators = {
  numberOnly: without(/[^0-9]/g),
  numberOnlyWithSpace: without(/[^0-9 ]/g),
  numberWithDot: without(/[^0-9.]/g),
  numberWithDots: without(/[^\d.]/),
  numberWithDash: without(/[^\d-]/),
  numberWithLetters: plainWithout(/[^0-9a-zA-Z]/g),
  numberWithLettersWithSpace: plainWithout(/[^0-9a-zA-Z ]/g),
  letterOnly: plainWithout(/[^a-zA-Z]/g),
  letterOnlyWithSpace: plainWithout(/[^a-zA-Z ]/g),
  letterOnlyWithSpaceNotFront: without(/^ +/g),
  /** A partner's names: letters and blanks, none in front. */
  name: (text: string) => validators.letterOnlyWithSpaceNotFront(validators.letterOnlyWithSpace(text)),
  phMobileNumber: without(/[^9 \d{10}]/g),
  only2decimals: (text: string) => text.replace(/^(-?)(\d*)((\.\d{0,2})?)(.*)$/g, '$1$2$3'),
  /** A member's code, whose letters are capitals however it was typed. */
  memberCode: (text: string) => validators.numberWithLetters(text).toUpperCase(),
  /** The digits of a Philippine number, which begins with 0 although it was pasted with "+63". */
  mobileNumber: (text: string) => validators.numberOnly(text).replace(/^63(?=\d{10}$)/, '0'),
  /** The ten digits of a Philippine mobile number, which begin with 9 however it is written. */
  mobileDigits: (text: string) => validators.numberOnly(text).replace(/^((00)?63(?=9)|0)/, ''),
  /** The digits of a number of the Emirates, which begins with 971 although it was written as it is dialled there. */
  emiratesNumber: (text: string) => validators.numberOnly(text).replace(/^(00971|0)(?=5)/, '971'),
  /** An amount of money: digits, at most one point, at most two decimals. That of "Php." is none of them. */
  amount: (text: string) =>
    validators.only2decimals(validators.numberWithDot(withPoint(text.replace(/(\p{L})\.(?=.*\d)/gu, '$1')))),

  only2Dash: passes(/^(-?)(\d*)((-\d{0,2})?)(-*)$/),
  // Only a separator starts a new word: with one way to read a text, no text takes long.
  emailChecker: passes(/^\w+([.-]\w+)*@\w+([.-]\w+)*\.\w{2,3}$/),
  /** The same, but for last labels of any length. */
  emailAddress: passes(/^\w+([.-]\w+)*@\w+([.-]\w+)*\.\w{2,}$/),
  passwordValidation: passes(/^(?=.*?[A-Z])(?=.*?[a-z])(?=.*?[0-9])(?=.*?[#?!@$%^&*-])(?=^.{8,}$)/),
  passportChecker: passes(/^[A-Z0-9].{8}$/),
  numberWith2Decimal: passes(/[0-9]+(\.[0-9]{0,2})/),
  specialCharTester: passes(/[ !@#$%^&*()_+\-=[\]{};':"\\|,.<>/?]/),

  setNumberOnly: (set: (text: string) => void) => (text: string) => set(validators.numberOnly(text)),
  setNumberWith2Dec: (set: (text: string) => void) => (text: string) => set(validators.amount(text)),
};

/** A broken rule is its message; a rule that holds is nothing. */
export type Rule = string | false | null | undefined;

/** The messages under a form's fields, by field. */
export type Messages<Field extends string> = { [field in Field]?: string };

/**
 * The messages of a form: for each field, the first of its rules that is broken.
 *
 *     check({ amount: [required(amount), Number(amount) > balance && 'Insufficient balance'] })
 *
 * `first` stops at the first field that fails, so that one message shows at a time.
 */
export function check<Field extends string>(
  rules: { [field in Field]?: Rule | Rule[] },
  which: 'all' | 'first' = 'all',
): Messages<Field> {
  const messages: Messages<Field> = {};
  for (const field in rules) {
    const rule: Rule | Rule[] = rules[field];
    const message = Array.isArray(rule) ? rule.find(Boolean) : rule;
    if (!message) continue;
    messages[field] = message;
    if (which === 'first') break;
  }
  return messages;
}

export const required = (value: unknown, message = 'This field is required.'): Rule => !value && message;

/** The rules of a field that takes `validators.amount`. A point in front may be that of "Php.", typed before the amount. */
export const amountRules = (amount: string): Rule[] => [
  required(amount),
  amount.startsWith('.') && 'Invalid. Please input a valid amount.',
];

/**
 * A text as servers read it: without the unseen signs that chats put around copied numbers, and with the digits of
 * Arabic, Persian and full-width keyboards as plain ones.
 */
export const plainText = (text: string) =>
  text.replace(/\p{Cf}/gu, '').replace(/[٠-٩۰-۹０-９]/g, (digit) => String(digit.charCodeAt(0) % 16));

/** Letters that are more than a plain one with a mark. */
const spelledOut: Record<string, string> = {
  ß: 'ss',
  Æ: 'AE',
  æ: 'ae',
  Œ: 'OE',
  œ: 'oe',
  Ø: 'OE',
  ø: 'oe',
  Ł: 'L',
  ł: 'l',
  Đ: 'D',
  đ: 'd',
  ı: 'i',
};

/**
 * Where the phone's decimal sign is a comma, its keyboard has no point, and the comma stands for it. Pasted amounts
 * may group their thousands, as "1,500.50" does on receipts: a typed sign never has three digits behind it.
 */
function withPoint(text: string) {
  const amount = text.replace(/[٫．]/, '.');
  if (!(1.5).toLocaleString().includes(',')) return amount;
  return amount.replace(/[.,](?=\d{3}[.,])|,(?=\d{3}$)/g, '').replace(',', '.');
}

function without(pattern: RegExp) {
  return (text: string) => text.replace(pattern, '');
}

/** Keeps a letter without its marks, as passports do: "MUÑOZ" becomes "MUNOZ". */
function plainWithout(pattern: RegExp) {
  return (text: string) =>
    text
      .normalize('NFD')
      .replace(/[^ -~]/g, (letter) => spelledOut[letter] ?? letter)
      .replace(pattern, '');
}

function passes(pattern: RegExp) {
  return (text: string) => pattern.test(text);
}
