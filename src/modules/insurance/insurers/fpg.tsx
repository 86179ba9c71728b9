import { CoveragePage } from '../components/CoveragePage';
import { insurerScreens } from '../components/insurerScreens';
import { navigate } from '../routes';
import { accident, personsOf } from './accident';

export const { Offers, Summary, Pending } = insurerScreens({
  ...accident,
  offers: (policies = []) =>
    policies.map(({ option_id: id }) => ({ id, label: `Policy # ${id}`, picture: 'fpgicon' })),
  openDetails: (details) => navigate('FPGDetails', { details }),
  coverages: (id, policies) =>
    policies
      ?.find(({ option_id }) => option_id === id)
      ?.coverage_details.map(({ coverage_name }) => ({ id: coverage_name, label: coverage_name })) ?? [],
  terms({ id = '', coverage }, policies) {
    const policy = policies?.find(({ option_id }) => option_id === id);
    const chosen = policy?.coverage_details.find(({ coverage_name }) => coverage_name === coverage);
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
