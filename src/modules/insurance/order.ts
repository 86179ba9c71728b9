import type { Carried, Id } from '../../api/answers';
import { fullName } from '../../api/fullName';
import { manila } from '../../manila';
import type { Amount } from '../../money';
import { draft } from '../../store/draft';

const blank = {
  firstname: '',
  middlename: '',
  lastname: '',
  occupation: '',
  mobileno: '',
  emailaddress: '',
  address: '',
  beneName: '',
  beneMiddle: '',
  beneLast: '',
};
type Persons = typeof blank;

/** Whom a policy covers, and who is paid by it. */
export interface Insured extends Persons {
  /** the birth date, as YYYY-MM-DD */
  date: string;
}

/** What is bought of FPG. */
export interface FederalTerms {
  optionId: Id;
  /** how the insurer names the coverage */
  coverage?: Carried;
  coverage_name: string;
  amount: Amount;
}

export interface MalayanTerms {
  optionId: string;
}

export interface HealthTerms {
  product_code: Carried;
  product_name: Carried;
  plan_code: Carried;
  amount: Amount;
  service: Carried;
}

/** What a pending page shows of a purchase. */
export interface Purchased {
  name: string;
  mobileno: string;
  amount?: Amount;
}

export const nameOf = ({ firstname, middlename, lastname }: Insured) =>
  fullName(firstname, middlename, lastname);

export const purchased = (order: Insured, amount?: Amount): Purchased => ({
  name: nameOf(order),
  mobileno: order.mobileno,
  amount,
});

export interface Entered extends Persons {
  date: Date | undefined;
}

export type Beneficiary = Pick<Entered, 'beneName' | 'beneMiddle' | 'beneLast'>;

/** What the steps of a purchase ask for. */
export const entered = draft<Entered>({ ...blank, date: undefined });

export const insuredBy = (values: Entered): Insured => ({
  ...values,
  date: manila(values.date).format('YYYY-MM-DD'),
});
