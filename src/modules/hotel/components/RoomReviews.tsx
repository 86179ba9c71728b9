import { SectionHeading } from '../../../components/SectionHeading';
import { useOnOpen } from '../../../navigation/useOnOpen';
import { useRequest } from '../../../store/useRequest';
import type { HotelRoom } from '../records';
import { useActions } from '../requests';
import { ReviewCard } from './ReviewCard';
import { Strip } from './Strip';

interface RoomReviewsProps {
  rooms: readonly HotelRoom[];
  /** Names those who wrote them. */
  hasAuthors?: boolean;
}

export function RoomReviews({ rooms, hasAuthors }: RoomReviewsProps) {
  const actions = useActions();
  const fetching = useRequest(actions.fetchRoomsReviews, { showsRefusal: true });
  useOnOpen(() => fetching.ask(rooms));
  return (
    <>
      <SectionHeading title="Reviews" />
      <Strip request={fetching} rows={fetching.reply?.data} emptyText="No Reviews">
        {(review) => <ReviewCard hasStars hasAuthor={hasAuthors} item={review} />}
      </Strip>
    </>
  );
}
