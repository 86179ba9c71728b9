import { Fragment, useState } from 'react';

import { shown } from '../../../api/answers';
import { Colors } from '../../../components/Colors';
import { FloatingBackButton } from '../../../components/FloatingBackButton';
import { Sheet } from '../../../components/Sheet';
import { useIsSending } from '../../../forms/sending';
import { NavigationService } from '../../../navigation/NavigationService';
import { useOnOpen } from '../../../navigation/useOnOpen';
import { useScreenBack } from '../../../navigation/useScreenBack';
import { currentPosition, type Position } from '../../../platform/position';
import { useStore } from '../../../store/store';
import { Header } from './Header';
import { steps, type Chosen, type Step } from './steps';

const noProperty = {
  id: '',
  property_type: '',
  property_name: '',
  property_location: '',
  property_landmark: '',
  property_image: '',
  rooms: [],
};
const noRoom = { id: '', room_name: '', room_image: '' };

/** Each step that shows a choice is reached by making it. */
const blank: Chosen = {
  search: {
    session: '',
    regcode: '',
    property_location: '',
    occupancy_count: 0,
    checkIn: new Date(),
    checkOut: new Date(),
    adult: 0,
    children: 0,
    totalDays: 0,
  },
  property: noProperty,
  room: noRoom,
  rooms: [],
  ownProperty: noProperty,
  ownRoom: noRoom,
};

/** Booking and hosting: one screen, on whose sheet the steps take turns. */
export default function Hotel() {
  const firstName = useStore(({ login }) => shown(login.session.FIRSTNAME));
  const [step, setStep] = useState<Step>('services');
  const [chosen, setChosen] = useState(blank);
  const [position, setPosition] = useState<Position>();
  const isSending = useIsSending();
  useOnOpen(() => {
    currentPosition().then(setPosition);
  });

  const keep = (part: Partial<Chosen>) => setChosen((last) => ({ ...last, ...part }));
  function go(next: Step, part?: Partial<Chosen>) {
    if (part) keep(part);
    setStep(next);
  }

  const { header, title, back, add, show } = steps[step];
  const isBare = header === 'hidden';
  // What is being sent can't be changed any more: Back leaves it whole.
  const goBack = () => (back && !isSending ? go(back) : NavigationService.goBack());
  useScreenBack(() => {
    goBack();
    return true;
  });
  return (
    <Sheet
      color={isBare ? Colors.white : undefined}
      top={
        <Header
          arrangement={header}
          title={typeof title === 'function' ? title(chosen, firstName) : title}
          onBack={goBack}
          onAdd={add && (() => go(add))}
        />
      }
    >
      <Fragment key={step}>{show(chosen, { go, keep, position })}</Fragment>
      {isBare && <FloatingBackButton onPress={goBack} />}
    </Sheet>
  );
}
