import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Image, StyleSheet, Text, View } from 'react-native';

import { Pressable } from '../../platform/Pressable';
import { textScale } from '../../platform/textScale';
import { centred, inRow } from '../boxes';
import { Colors } from '../Colors';
import { choiceName, diallingCode, isCountry, type Choice } from './choices';

/** All rows are alike, so that the list can go to any of them without measuring those before it. */
export const ROW_HEIGHT = 50.7 * textScale;

interface OptionRowProps {
  option: Choice;
  isChosen: boolean;
  hasFlag?: boolean;
  tickColor?: string;
  onPress: () => void;
}

export function OptionRow({
  option,
  isChosen,
  hasFlag,
  tickColor = Colors.colorPrimary,
  onPress,
}: OptionRowProps) {
  const picture = typeof option === 'object' && 'picture' in option && option.picture;
  return (
    <Pressable role="radio" aria-checked={isChosen} tint={Colors.bg3} style={styles.row} onPress={onPress}>
      {picture && <Image source={picture} style={styles.picture} resizeMode="contain" />}
      {hasFlag && isCountry(option) && (
        <Text style={styles.code}>{`${option.flag} ${diallingCode(option)}`}</Text>
      )}
      <Text numberOfLines={2} style={styles.name}>
        {choiceName(option)}
      </Text>
      {isChosen && (
        <View aria-hidden style={[styles.badge, { backgroundColor: tickColor }]}>
          <MaterialIcons name="check" size={15} color={Colors.white} />
        </View>
      )}
      <View style={styles.line} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { height: ROW_HEIGHT, ...inRow, paddingHorizontal: 23 },
  picture: { width: 28, height: 28, marginRight: 12 },
  code: { minWidth: 80, marginRight: 8, fontFamily: 'Roboto', fontSize: 15, color: Colors.text7 },
  name: { flex: 1, fontFamily: 'Roboto', fontSize: 15, fontWeight: 500, color: Colors.text7 },
  badge: { width: 20, height: 20, marginLeft: 12, ...centred, borderRadius: 10 },
  line: { position: 'absolute', left: 23, right: 23, bottom: 0, height: 1, backgroundColor: Colors.bg13 },
});
