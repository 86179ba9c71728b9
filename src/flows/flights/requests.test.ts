import { domestic } from '../../modules/domestic/reducer';
import { international } from '../../modules/international/reducer';

const markets = { domestic, international };

/** Which slots an action type empties, of a market whose slots are all full. */
function emptiedBy(market: keyof typeof markets, reset: string) {
  const reduce = markets[market];
  const prefix = `${market}/types/`;
  const NAME = market.toUpperCase();
  const operations = ['SEARCH_FLIGHT', 'CHOOSE_FLIGHT', 'PROCEED_FLIGHT', 'ISSUE_TICKET', 'CHECK_STATUS'];
  const names = [
    ...operations.map((name) => `${NAME}_${name}`),
    `FETCH_${NAME}_MARKUP`,
    `UPDATE_${NAME}_MARKUP`,
  ];
  const full = names.reduce(
    (state, name) => reduce(state, { type: `${prefix}${name}_SUCCESS`, data: { code: 200 } }),
    reduce(undefined, { type: '' }),
  );
  expect(JSON.stringify(full).match(/"code":200/g)).toHaveLength(7);
  const slots = Object.entries(reduce(full, { type: prefix + reset }));
  return slots.filter(([, { data }]) => Object.keys(data).length === 0).map(([name]) => name);
}

it.each([
  ['domestic', 'RESET_ERROR', 'DomesticSearchFlightResponse FetchDomesticMarkupResponse'],
  ['domestic', 'RESET_ERROR_CHOOSE', 'DomesticChooseFlightResponse'],
  [
    'domestic',
    'RESET_ERROR_PROCEED',
    'DomesticProceedFlightResponse FetcIssueTicketResponse UpdateDomesticMarkupResponse',
  ],
  ['domestic', 'RESET_ERROR_CHECK', 'DomesticCheckStatusResponse'],
  [
    'international',
    'RESET_ERROR',
    'InternationalSearchFlightResponse FetchIssueTicketResponse FetchMarkupResponse',
  ],
  ['international', 'RESET_ERROR_PROCEED', 'InternationalProceedFlightResponse UpdateMarkupResponse'],
] as const)('%s %s empties %s', (market, reset, slots) => {
  expect(emptiedBy(market, reset).join(' ')).toBe(slots);
});
