import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';

import { inRow } from '../../../../components/boxes';
import { Colors } from '../../../../components/Colors';
import { Medium, Regular } from '../../../../components/letters';
import { RemotePicture } from '../../../../components/RemotePicture';
import { Pressable } from '../../../../platform/Pressable';

interface TopUpRowProps {
  picture?: ImageSourcePropType;
  /** shown where the picture doesn't load */
  standIn?: ImageSourcePropType;
  title: string;
  text?: string;
  onPress: () => void;
}

/** A choice that leads on at once. */
export function TopUpRow({ picture, standIn, title, text, onPress }: TopUpRowProps) {
  return (
    <Pressable
      role="button"
      aria-label={text ? `${title}, ${text}` : title}
      tint={Colors.colorPrimary2}
      style={styles.row}
      onPress={onPress}
    >
      <RemotePicture picture={picture} standIn={standIn} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        {text && <Text style={styles.text}>{text}</Text>}
      </View>
      <MaterialIcons name="chevron-right" size={22} color={Colors.text11} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    ...inRow,
    gap: 14,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderColor: Colors.border2,
  },
  picture: { width: 30, height: 30 },
  texts: { flex: 1 },
  title: { ...Medium.text, color: Colors.text12 },
  text: { ...Regular.note, color: Colors.text9 },
});
