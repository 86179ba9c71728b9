import { Children, useState, type ReactNode } from 'react';
import {
  Image,
  StyleSheet,
  Text,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { inRow } from './boxes';
import { Colors } from './Colors';
import { BasicInfo } from './dialogs/BasicInfo';
import type { PictureKey } from './ImgResource';
import { Medium, Regular } from './letters';
import { MoreLink } from './MoreLink';
import { Picture } from './Picture';

interface ServiceNoticeProps {
  icon?: PictureKey;
  title: string;
  /** at the right, such as the service's own */
  picture?: ImageSourcePropType;
  /** one for each line */
  children?: ReactNode;
  /** all that there is to know, in a dialog to which a link leads */
  reminders?: { title?: string; children: ReactNode };
  style?: StyleProp<ViewStyle>;
}

/** What the member should know of a service before using it. */
export function ServiceNotice({
  icon = 'blueIcon',
  title,
  picture,
  children,
  reminders,
  style,
}: ServiceNoticeProps) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={[styles.card, style]}>
      <View style={styles.top}>
        <Picture name={icon} style={styles.icon} />
        <Text style={styles.title}>{title}</Text>
        {picture && <Image source={picture} style={styles.picture} resizeMode="contain" />}
      </View>
      {Children.map(children, (line) => line && <Text style={styles.line}>{line}</Text>)}
      {reminders && (
        <>
          <MoreLink label="Read all reminders" style={styles.more} onPress={() => setIsOpen(true)} />
          <BasicInfo {...reminders} visible={isOpen} onClose={() => setIsOpen(false)} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginVertical: 8, padding: 14, gap: 6, borderRadius: 14, backgroundColor: Colors.colorPrimary2 },
  top: { ...inRow, gap: 10 },
  icon: { width: 20, height: 20 },
  title: { flex: 1, ...Medium.text, color: Colors.text12 },
  picture: { width: 34, height: 34 },
  line: { ...Regular.note, lineHeight: 18, color: Colors.text9 },
  more: { alignSelf: 'flex-end', marginVertical: -8 },
});
