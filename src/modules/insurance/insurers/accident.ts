import { fullName } from '../../../api/fullName';
import type { Actions } from '../Insurer';
import { nameOf, type Insured } from '../order';

/** What the policies against accidents have in common. */
export const accident = {
  ask: ({ FetchPolicyOptions }: Actions) => FetchPolicyOptions(),
  unchosen: 'Please select Policy number.',
  link: 'View more details',
  kind: 'Personal Accident Insurance',
};

/** What their summary says of the people. */
export const personsOf = (order: Insured) =>
  [
    [
      'Assured Details Summary',
      [
        ['Full Name', nameOf(order)],
        ['Birthdate', order.date],
        ['Occupation', order.occupation],
        ['Contact #', order.mobileno],
        ['Email Address', order.emailaddress],
      ],
    ],
    [
      'Beneficiary Details Summary',
      [['Full Name', fullName(order.beneName, order.beneMiddle, order.beneLast)]],
    ],
  ] as const;
