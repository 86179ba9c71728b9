import { DetailRow } from '../../../components/DetailRow';
import { pesos } from '../../../money';
import { useParams } from '../../../navigation/useParams';
import type { Described } from '../routes';
import { DetailsPage } from './DetailsPage';

/** What a policy of Malayan pays and costs. */
export default function MalayanDetails() {
  const { details = '' } = useParams<Described>();
  const benefits = policies[details];
  return (
    <DetailsPage picture="malayanicon" name={`Policy # ${details}`}>
      {benefits && (
        <>
          <DetailRow
            label="Accident Death, Dismemberment &/or Disablement"
            value={pesos(benefits.accident)}
          />
          <DetailRow label="Burial Assistance (Due to Accident)" value={pesos(benefits.burial)} />
          <DetailRow label="Premium" value={pesos(benefits.premium)} />
          <DetailRow label="Period of Cover" value={benefits.period ?? '1(Year)'} />
        </>
      )}
    </DetailsPage>
  );
}

interface Benefits {
  accident: number;
  burial: number;
  premium: number;
  /** a year, unless told otherwise */
  period?: string;
}

const policies: Record<string, Benefits> = {
  1: { accident: 100_000, burial: 10_000, premium: 80 },
  2: { accident: 60_000, burial: 6_000, premium: 55 },
  3: { accident: 40_000, burial: 4_000, premium: 45 },
  4: { accident: 100_000, burial: 10_000, premium: 50, period: '6(Months)' },
};
