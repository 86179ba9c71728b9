import { SectionHeading } from '../../../components/SectionHeading';
import type { Question } from '../../../store/useRequest';
import type { HotelRoom } from '../records';
import { RoomReviews } from './RoomReviews';
import { Strip } from './Strip';

/** What guests say of a property: the network keeps their reviews by its rooms, for which `request` asks. */
export function PropertyReviews({ request }: { request: Question<never, { data: HotelRoom[] }> }) {
  if (request.reply) return <RoomReviews rooms={request.reply.data} />;
  return (
    <>
      <SectionHeading title="Reviews" />
      <Strip request={request} emptyText="No Reviews">
        {() => null}
      </Strip>
    </>
  );
}
