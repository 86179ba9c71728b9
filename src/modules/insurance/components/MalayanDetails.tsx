import { DetailRow } from '../../../components/DetailRow';
import { pesos } from '../../../money';
import { useParams } from '../../../navigation/useParams';
import { malayanPolicies } from '../malayanPolicies';
import type { Described } from '../routes';
import { DetailsPage } from './DetailsPage';

/** What a policy of Malayan pays and costs. */
export default function MalayanDetails() {
  const { details = '' } = useParams<Described>();
  const benefits = malayanPolicies[details];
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
