import { StyleSheet, Text, View } from 'react-native';

import { Colors } from '../components/Colors';

const size = 66;

/** The browser draws the ring itself, and so starts without a library for it. */
export function ProgressRing({ percent }: { percent: number }) {
  return (
    <View role="progressbar" aria-valuenow={percent} style={styles.ring}>
      <svg width={size} height={size} style={{ position: 'absolute', rotate: '-90deg' }}>
        <circle
          cx="50%"
          cy="50%"
          r={30}
          fill="none"
          stroke={Colors.white}
          strokeOpacity={0.2}
          strokeWidth={6}
        />
        <circle
          cx="50%"
          cy="50%"
          r={30}
          fill="none"
          stroke={Colors.colorPrimary}
          strokeWidth={6}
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
  ring: { width: size, height: size, alignItems: 'center', justifyContent: 'center' },
  value: { fontFamily: 'Poppins-Medium', fontSize: 16, color: Colors.black },
});
