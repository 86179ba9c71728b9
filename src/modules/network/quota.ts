import { manila } from '../../manila';
import type { ReportRow } from './requests/reports';

interface QuotaView {
  /** the only day whose records are shown */
  day?: Date;
  isNewestFirst: boolean;
}

/** Quota records in the order of their creation. Those of one moment stay in the server's order. */
export function arrangeQuota(rows: readonly ReportRow[], { day, isNewestFirst }: QuotaView) {
  const moment = ({ createdat = '\uffff' }: ReportRow) => createdat;
  const sign = isNewestFirst ? -1 : 1;
  const ordered = [...rows].sort((one, other) =>
    moment(one) === moment(other) ? 0 : moment(one) < moment(other) ? -sign : sign,
  );
  const wanted = day && manila(day).format('YYYY-MM-DD');
  return wanted ? ordered.filter(({ createdat }) => createdat?.startsWith(wanted)) : ordered;
}
