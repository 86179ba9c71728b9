import { FigureCard } from './FigureCard';

/** What members can win. The server doesn't tell yet how far they are. */
export function IncentiveList() {
  return ['Travel Incentive', 'Car Incentive', 'Profit Incentive'].map((title) => (
    <FigureCard key={title} title={title} rows={[['Accumulated'], ['Target'], ['Period']]} />
  ));
}
