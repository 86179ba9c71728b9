import { StyleSheet, Text, View } from 'react-native';

import { NavigationService } from '../navigation/NavigationService';
import { BackButton } from './BackButton';
import { Colors } from './Colors';
import { Regular } from './letters';

interface StepHeaderProps {
  /** The first step is 0. */
  active?: number;
  /** how many steps there are; without it, only the way back shows */
  count?: number;
  /** in place of going one screen back; null where the way back is elsewhere on the page */
  onBack?: (() => void) | null;
}

/** The top of a page in a flow of a few steps: the way back, and how far the member has come. */
export function StepHeader({ active = 0, count = 0, onBack = NavigationService.goBack }: StepHeaderProps) {
  const order = `Step ${active + 1} of ${count}`;
  return (
    <View style={styles.header}>
      {onBack && <BackButton onPress={onBack} style={styles.back} />}
      {count > 0 && (
        <View
          role="progressbar"
          aria-label={order}
          aria-valuemin={0}
          aria-valuemax={count}
          aria-valuenow={active + 1}
          style={styles.order}
        >
          <Text style={styles.label}>{order}</Text>
          <View style={styles.dots}>
            {Array.from({ length: count }, (_, index) => (
              <View key={index} style={[styles.dot, index === active && styles.activeDot]} />
            ))}
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { height: 56, justifyContent: 'center' },
  back: { position: 'absolute' },
  order: { alignSelf: 'center', alignItems: 'center', gap: 5 },
  label: { ...Regular.note, lineHeight: 18, color: Colors.text11 },
  dots: { flexDirection: 'row', gap: 6 },
  dot: { width: 14, height: 6, borderRadius: 3, backgroundColor: Colors.text3 },
  activeDot: { width: 22, backgroundColor: Colors.colorPrimary },
});
