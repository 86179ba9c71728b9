import { SheetScreen } from '../../../components/SheetScreen';
import { Hotels } from '../../../flows/services/catalogue';
import { ServiceGrid } from '../../../flows/services/ServiceGrid';
import { navigate } from '../routes';

const steps = { Booking: 'booking', Owner: 'dashboard', Chat: 'messages' } as const;

interface ServicesProps {
  onStep: (step: (typeof steps)[keyof typeof steps]) => void;
}

/** What guests and owners can do. */
export function Services({ onStep }: ServicesProps) {
  return (
    <SheetScreen heading="Services Offered">
      <ServiceGrid
        services={Hotels}
        refused="leftOut"
        onChoose={(name) => (name === 'History' ? navigate('History') : onStep(steps[name]))}
      />
    </SheetScreen>
  );
}
