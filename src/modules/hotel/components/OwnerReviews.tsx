import { SectionHeading } from '../../../components/SectionHeading';
import { useOnOpen } from '../../../navigation/useOnOpen';
import { useRequest } from '../../../store/useRequest';
import { useActions } from '../requests';
import { ReviewCard } from './ReviewCard';
import { Strip } from './Strip';

/** What guests say of an owner's lodgings: the network keeps no reviews of a single property. */
export function OwnerReviews({ owner = '' }: { owner?: string }) {
  const actions = useActions();
  const fetching = useRequest(actions.FetchDashboard, { showsRefusal: true });
  useOnOpen(() => fetching.ask(owner));
  return (
    <>
      <SectionHeading title="Reviews" />
      <Strip request={fetching} rows={fetching.reply?.data.reviews?.rows} emptyText="No Reviews">
        {(review) => <ReviewCard hasStars item={review} />}
      </Strip>
    </>
  );
}
