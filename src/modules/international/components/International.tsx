import { PageHeading } from '../../../components/PageHeading';
import { SheetScreen } from '../../../components/SheetScreen';
import { International as services } from '../../../flows/services/catalogue';
import { InternationalIcon } from '../../../flows/services/icons';
import { ServiceGrid } from '../../../flows/services/ServiceGrid';
import { Reminders } from './Reminders';

/** The menu of what an agent does with flights abroad, under what their passengers must know. */
export default function International() {
  return (
    <SheetScreen>
      <Reminders />
      <PageHeading title="Services Offered" />
      <ServiceGrid services={services} icon={InternationalIcon} refused="leftOut" />
    </SheetScreen>
  );
}
