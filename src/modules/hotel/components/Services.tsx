import { SheetScreen } from '../../../components/SheetScreen';
import { Hotels } from '../../../flows/services/catalogue';
import { ServiceGrid } from '../../../flows/services/ServiceGrid';
import { navigate } from '../routes';

interface ServicesProps {
  onBooking: () => void;
  onDashboard: () => void;
  onChat: () => void;
}

/** What guests and owners can do. */
export function Services({ onBooking, onDashboard, onChat }: ServicesProps) {
  const open = {
    Booking: onBooking,
    Owner: onDashboard,
    Chat: onChat,
    History: () => navigate('History'),
  };
  return (
    <SheetScreen heading="Services Offered">
      <ServiceGrid services={Hotels} refused="leftOut" onChoose={(name) => open[name]()} />
    </SheetScreen>
  );
}
