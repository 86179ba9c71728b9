import { shown } from '../../../../api/answers';
import { fullName } from '../../../../api/fullName';
import { AnimatedInputAccSetting } from '../../../../components/inputs/AnimatedInputAccSetting';
import { ReadOnlyField } from '../../../../components/ReadOnlyField';
import { SectionHeading } from '../../../../components/SectionHeading';
import { TransactionSummary } from '../../../../flows/payment/TransactionSummary';
import { useForm } from '../../../../forms/useForm';
import { manila, notPast } from '../../../../manila';
import { pesos } from '../../../../money';
import { showAlert } from '../../../../platform/alert';
import { useStore } from '../../../../store/useStore';
import { useRequest } from '../../../../store/useRequest';
import type { HotelProperty, HotelRoom } from '../../records';
import { useActions } from '../../requests';
import { stayPrice, type HotelSearchParams } from '../../stay';
import { PropertyMap } from '../PropertyMap';

interface BookProps {
  /** the chosen rooms */
  item: readonly HotelRoom[];
  searchParams: HotelSearchParams;
  property: HotelProperty;
}

/** Shows a stay, and books it. Its payment follows. */
export function Book({ item: rooms, searchParams, property }: BookProps) {
  const actions = useActions();
  const { REGCODE, FIRSTNAME, MIDDLENAME, LASTNAME, EMAIL, MOBILE } = useStore(({ login }) => login.session);
  const guest = {
    regcode: shown(REGCODE),
    name: fullName(FIRSTNAME, MIDDLENAME, LASTNAME),
    email: EMAIL ?? '',
    mobile: MOBILE ?? '',
  };
  const form = useForm({ special_instruction: '', password: '' });
  const { special_instruction } = form.values;
  const booking = useRequest(actions.BookSubmit);
  const { adult, children, checkIn, checkOut } = searchParams;

  return (
    <TransactionSummary
      heading="Booking Summary"
      form={form}
      missingPassword="This field is required."
      hasEye
      fees={[['Transaction Fee', pesos(0)]]}
      total={pesos(stayPrice(rooms, searchParams))}
      buttonLabel="Book Now"
      onConfirm={(password) => {
        if (notPast(checkIn)) showAlert('Notice', 'The check-in day has passed. Please search again.');
        else booking.ask({ property, rooms, search: searchParams, special_instruction }, guest, password);
      }}
      request={booking}
    >
      <PropertyMap item={property} />
      <ReadOnlyField label="Property Name" value={property.property_name} />
      <ReadOnlyField label="Property Location" value={property.property_location} />
      <ReadOnlyField label="Room List" value={rooms.map(({ room_name }) => room_name).join(', ')} />
      <ReadOnlyField
        label="Occupants"
        value={children ? `${children} Child, ${adult} Adult` : `${adult} Adult`}
      />
      <ReadOnlyField label="Check-In/Check-Out" value={[checkIn, checkOut].map(longDate).join(' - ')} />
      <SectionHeading title="Contact Details" />
      <ReadOnlyField label="Full Name" value={guest.name} />
      <ReadOnlyField label="Email" value={shown(EMAIL)} />
      <ReadOnlyField label="Contact Number" value={shown(MOBILE)} />
      <ReadOnlyField label="Country/Region of Residence" value="PH" />
      <AnimatedInputAccSetting
        {...form.field('special_instruction')}
        label="Special Instruction (Optional)"
        icon="hotelchat"
      />
    </TransactionSummary>
  );
}

const longDate = (date: Date) => manila(date).format('MMMM D, YYYY');
