import { StyleSheet, Text, View } from 'react-native';

import { centred } from '../components/boxes';
import { Colors } from '../components/Colors';
import { Medium } from '../components/letters';

const size = 66;
const line = { cx: '50%', cy: '50%', r: 30, fill: 'none', strokeWidth: 6 };

/** The browser draws the ring itself, and so starts without a library for it. */
export function ProgressRing({ percent }: { percent: number }) {
  return (
    <View role="progressbar" aria-valuenow={percent} style={styles.ring}>
      <svg width={size} height={size} style={{ position: 'absolute', rotate: '-90deg' }}>
        <circle {...line} stroke={Colors.white} strokeOpacity={0.2} />
        <circle
          {...line}
          stroke={Colors.colorPrimary}
          pathLength={100}
          strokeDasharray={100}
          strokeDashoffset={100 - percent}
          style={{ transition: 'stroke-dashoffset 1s' }}
        />
      </svg>
      <Text style={styles.value}>{percent}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { width: size, height: size, ...centred },
  value: { ...Medium.title, color: Colors.black },
});
