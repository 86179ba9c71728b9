import type { ReactNode } from 'react';
import { StyleSheet, Text, type ImageSourcePropType } from 'react-native';

import { useOpenedAt } from '../forms/useOpenedAt';
import { manila } from '../manila';
import { SettledTaps } from '../navigation/SettledTaps';
import { useHeldUnread } from '../navigation/useHeldUnread';
import { Badge } from './Badge';
import { Colors } from './Colors';
import { DetailRow } from './DetailRow';
import { Heading } from './Heading';
import { Bold, Regular } from './letters';
import { Picture } from './Picture';
import { ServiceNotice } from './ServiceNotice';
import { SheetScreen } from './SheetScreen';

interface StatusPageProps {
  status: keyof typeof statuses;
  /** names the service at the top */
  badge: string;
  title: string;
  /** the service's own picture, beside the title */
  logo?: ImageSourcePropType;
  message?: ReactNode;
  /** stands under the status; without it, the moment of opening does */
  date?: string;
  rows: readonly (readonly [label: string, value?: string])[];
  /** the buttons */
  foot: ReactNode;
}

const statuses = {
  pending: { word: 'PENDING', icon: 'blueIcon', picture: 'pendingImage' },
  processing: { word: 'PROCESSING', icon: 'blueIcon', picture: 'pendingImage' },
  rejected: { word: 'REJECTED', icon: 'rejectedalert', picture: 'rejected' },
  cancelled: { word: 'CANCELLED', icon: 'cancelicon', picture: 'cancelled' },
} as const;

/** Tells where a transaction stands that isn't completed. */
export function StatusPage({ status, badge, title, logo, message, date, rows, foot }: StatusPageProps) {
  const { word, icon, picture } = statuses[status];
  const openedAt = useOpenedAt();
  useHeldUnread();
  return (
    <SheetScreen foot={foot && <SettledTaps>{foot}</SettledTaps>}>
      <Badge text={badge} />
      <ServiceNotice icon={icon} title={title} picture={logo} style={styles.notice}>
        {message}
      </ServiceNotice>
      <Heading style={styles.word}>{word}</Heading>
      <Text style={styles.date}>{date ?? manila(openedAt).format('MMM DD, YYYY • hh:mm A')}</Text>
      <Picture name={picture} style={styles.picture} />
      {rows.map(([label, value]) => (
        <DetailRow key={label} label={label} value={value} />
      ))}
    </SheetScreen>
  );
}

const styles = StyleSheet.create({
  notice: { marginTop: 8, backgroundColor: Colors.bg4 },
  word: { ...Bold.page, lineHeight: 32, textAlign: 'center', color: Colors.text12 },
  date: { ...Regular.note, textAlign: 'center', color: Colors.text13 },
  picture: { width: 120, height: 120, marginVertical: 16, alignSelf: 'center' },
});
