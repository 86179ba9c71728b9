import { SheetScreen } from '../../../../components/SheetScreen';
import { NetworkIcon } from '../../../../flows/services/icons';
import { ServiceGrid } from '../../../../flows/services/ServiceGrid';
import type { Report } from '../../reports/Report';
import { to } from '../../routes';

interface ReportMenuProps {
  reports: readonly Report[];
  /** the screen that shows them */
  screen: 'MLMMain' | 'MyPointsItem';
}

/** The menu of reports that share a screen. */
export function ReportMenu({ reports, screen }: ReportMenuProps) {
  const services = reports.map(({ title, mark }, type) => ({
    name: title,
    mark,
    route: to(screen, { type }),
  }));
  return (
    <SheetScreen heading="Services Offered">
      <ServiceGrid services={services} icon={NetworkIcon} />
    </SheetScreen>
  );
}
