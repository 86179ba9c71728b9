import { Image, StyleSheet } from 'react-native';

import { Button } from '../../../components/Button';
import { ImgResource } from '../../../components/ImgResource';
import { FormFields, type FieldTable } from '../../../components/inputs/FormFields';
import { SectionHeading } from '../../../components/SectionHeading';
import { SheetScreen } from '../../../components/SheetScreen';
import { useForm } from '../../../forms/useForm';
import { useParams } from '../../../navigation/useParams';
import type { AirBnbRoutes } from '../routes';
import { rooms } from '../samples';
import { Lines } from './Lines';

const blank = { name: '', email: '', mobile: '', country: '', instructions: '' };
const fields: FieldTable<typeof blank> = {
  name: { label: 'Full name:' },
  email: { label: 'Email:', keyboardType: 'email-address' },
  mobile: { label: 'Contact Number:', keyboardType: 'phone-pad' },
  country: { label: 'Country/Region of Residence' },
  instructions: { label: 'Special Instructions:' },
};

/** Ends the walk: nothing is booked here. */
export default function PaymentDetails() {
  const { room = rooms[0] } = useParams<AirBnbRoutes['PaymentDetails']>();
  const { field } = useForm(blank);
  return (
    <SheetScreen heading="Hotel Checkin and Person Details" foot={<Button label="Book" />}>
      <Image source={ImgResource.get('surroundings')} style={styles.map} resizeMode="cover" />
      <Lines
        texts={[
          'Checkin - Checkout  1 Night',
          'Rooms List',
          `1 x ${room.title}`,
          '2 x Adults',
          'Offers',
          'Check Details',
          `Total Price:  ${room.price}`,
        ]}
      />
      <SectionHeading title="Contact Details" />
      <FormFields fields={fields} field={field} />
    </SheetScreen>
  );
}

const styles = StyleSheet.create({ map: { width: '50%', height: 100, marginBottom: 12, borderRadius: 12 } });
