import type { Id } from '../../../api/answers';
import { CoveragePage } from '../components/CoveragePage';
import { insurerScreens } from '../components/insurerScreens';
import type { Slots } from '../Insurer';
import { navigate } from '../routes';
import { accident, personsOf } from './accident';

export const { Offers, Summary, Pending } = insurerScreens({
  ...accident,
  offers: (slots) =>
    policiesIn(slots).map(({ option_id }) => ({
      id: option_id,
      label: `Policy # ${option_id}`,
      picture: 'fpgicon',
    })),
  openDetails: (details) => navigate('FPGDetails', { details }),
  coverages: (id, slots) =>
    coveragesOf(id, slots).map(({ coverage_name }) => ({ id: coverage_name, label: coverage_name })),
  terms: ({ id = '', coverage }, slots) => {
    const chosen = coveragesOf(id, slots).find(({ coverage_name }) => coverage_name === coverage);
    return chosen && { ...chosen, optionId: id };
  },
  middleNames: 'optional',
  keepsChoice: true,
  openSummary: (params) => navigate('FPGSummary', { params }),

  name: 'FPG',
  summary: (order) => [
    [
      'Policy Option Summary',
      [
        ['Policy Number', String(order.optionId)],
        ['Coverage', order.coverage_name],
      ],
    ],
    ...personsOf(order),
  ],
  amount: ({ amount }) => `PHP ${amount}`,
  buy: ({ FPGSubmit }, ...purchase) => FPGSubmit(...purchase),
  service: 'Personal Accident Insurance - FPG',
});

/** A policy's coverages, without the flow around them. */
export const Coverages = () => <CoveragePage />;

const policiesIn = ({ FetchPolicyOptionsResponse }: Slots) =>
  FetchPolicyOptionsResponse.data.data?.T_DATA ?? [];

const coveragesOf = (id: Id, slots: Slots) =>
  policiesIn(slots).find(({ option_id }) => option_id === id)?.coverage_details ?? [];
