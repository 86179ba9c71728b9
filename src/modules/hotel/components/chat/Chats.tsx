import { withParams } from '../../../../navigation/withParams';
import type { HotelRoutes } from '../../routes';
import { Thread } from './Thread';

/** A conversation from the member's list. */
export default withParams(({ active }: HotelRoutes['Chats']) => <Thread {...active} />, 'active');
