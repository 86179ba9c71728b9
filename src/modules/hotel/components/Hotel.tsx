import { useState } from 'react';

import { shown } from '../../../api/answers';
import { Colors } from '../../../components/Colors';
import { FloatingBackButton } from '../../../components/FloatingBackButton';
import { Sheet } from '../../../components/Sheet';
import { Form } from '../../../forms/Form';
import { useForm } from '../../../forms/useForm';
import { NavigationService } from '../../../navigation/NavigationService';
import { useOnOpen } from '../../../navigation/useOnOpen';
import { useParams } from '../../../navigation/useParams';
import { useScreenBack } from '../../../navigation/useScreenBack';
import { useSteps } from '../../../components/useSteps';
import { currentPosition, type Position } from '../../../platform/position';
import { useStore } from '../../../store/useStore';
import type { HotelRoutes } from '../routes';
import { Header } from './Header';
import { stepsWith, type Chosen, type HotelStep } from './steps';

interface Walked extends Chosen {
  step: HotelStep;
}

const blank: Chosen = {
  search: {
    property_location: '',
    occupancy_count: 0,
    checkIn: new Date(),
    checkOut: new Date(),
    adult: 0,
    children: 0,
    totalDays: 0,
  },
  found: [],
  property: undefined,
  room: undefined,
  rooms: [],
};

/** Booking and hosting: one screen, on whose sheet the steps take turns. */
export default function Hotel() {
  const firstName = useStore(({ login }) => shown(login.session.FIRSTNAME));
  const { step: first } = useParams<HotelRoutes['Hotel']>();
  // What is typed on a step only comes back with the step.
  const [walked] = useState(
    () => new Form<Walked>({ ...blank, step: first ?? 'services' }, { isPlace: true }),
  );
  const {
    values: { step, ...chosen },
    set,
  } = useForm(walked);
  const [position, setPosition] = useState<Position>();
  useOnOpen(() => {
    currentPosition().then(setPosition);
  });

  const go = (next: HotelStep, part?: Partial<Chosen>) => set({ ...part, step: next });

  const steps = stepsWith(chosen, { go, keep: set, position });
  const { page, row, onBack: stepBack } = useSteps(steps, [step, go]);
  const onBack = stepBack && step !== first ? stepBack : NavigationService.goBack;
  useScreenBack(onBack);
  const { header = 'bar', title, add } = row;
  const isBare = header === 'hidden';
  return (
    <Sheet
      color={isBare ? Colors.white : undefined}
      top={
        <Header
          arrangement={header}
          title={title ?? `Good day ${firstName}!`}
          onBack={onBack}
          onAdd={add && (() => go(add))}
        />
      }
    >
      {page}
      {isBare && <FloatingBackButton onPress={onBack} />}
    </Sheet>
  );
}
