import { useParams } from '../../../../navigation/useParams';
import type { HotelRoutes } from '../../routes';
import { Thread } from './Thread';

/** A conversation from the member's list. */
export default function Chats() {
  const { active } = useParams<HotelRoutes['Chats']>();
  return active && <Thread {...active} />;
}
