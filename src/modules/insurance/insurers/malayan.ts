import { insurerScreens } from '../components/insurerScreens';
import type { Offer } from '../Insurer';
import { malayanPolicies } from '../malayanPolicies';
import { navigate } from '../routes';
import { accident, personsOf } from './accident';

const offers = Object.keys(malayanPolicies).map((id): Offer => {
  return { id, label: `Policy # ${id}`, picture: 'malayanicon' };
});

export const { Offers, Summary, Pending } = insurerScreens({
  ...accident,
  isKnown: true,
  offers: () => offers,
  openDetails: (details) => navigate('MalayanDetails', { details }),
  terms: ({ id }) => (id === undefined ? undefined : { optionId: String(id) }),
  middleNames: 'required',
  openSummary: (params) => navigate('MalayanSummary', { params }),

  name: 'Malayan',
  summary: (order) => [['Policy Option Summary', [['Policy Number', order.optionId]]], ...personsOf(order)],
  buy: ({ MalayanSubmit }, ...purchase) => MalayanSubmit(...purchase),
  service: 'Personal Accident Insurance - Malayan',
});
