import { StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';

import { Pressable } from '../platform/Pressable';
import { textScaleOf } from '../platform/textScale';
import { centred } from './boxes';
import { Colors } from './Colors';
import { heldText } from './heldText';
import { pictures } from './ImgResource';
import { Size } from './letters';
import { RemotePicture } from './RemotePicture';
import { TileMark, type Mark } from './TileMark';

interface ServiceTileProps {
  name: string;
  picture?: ImageSourcePropType;
  /** shown where the picture doesn't load */
  standIn?: ImageSourcePropType;
  /** on its picture, where others have the same */
  mark?: Mark;
  /** Puts the picture on a badge instead of a frame around the tile. */
  hasBadge?: boolean;
  /** of what waits there, in a mark at the picture */
  count?: number;
  /** There is hardly room for a long word. */
  isNarrow?: boolean;
  /** Makes the tile one of a choice. */
  isChosen?: boolean;
  onPress: () => void;
}

export function ServiceTile({
  name,
  picture,
  standIn,
  mark,
  hasBadge,
  count,
  isNarrow,
  isChosen,
  onPress,
}: ServiceTileProps) {
  const longest = Math.max(...name.split(/[ /-]/).map((word) => word.length));
  return (
    <Pressable
      role={isChosen === undefined ? 'button' : 'radio'}
      aria-label={count ? `${name} (${count})` : name}
      aria-checked={isChosen}
      android_ripple={{ color: Colors.bg13 }}
      tint={Colors.colorPrimary2}
      style={[styles.tile, !hasBadge && styles.framed, isChosen && styles.chosen]}
      onPress={onPress}
    >
      <View style={[styles.ground, hasBadge && styles.badge]}>
        <View>
          <RemotePicture
            picture={mark ? bareOf(picture) : picture}
            standIn={standIn}
            style={styles.picture}
          />
          {mark && <TileMark mark={mark} />}
        </View>
        {count ? <Text style={styles.count}>{count}</Text> : null}
      </View>
      {/* A long name may break at its slash, but neither within a word nor at a hyphen. */}
      <Text
        style={[
          styles.name,
          !hasBadge && { paddingHorizontal: sideRoom(longest) },
          heldText(nameSize(longest, isNarrow, hasBadge), 15, 1.75),
        ]}
        numberOfLines={4}
      >
        {name.replace('/', '\u200b/\u200b').replace('-', '-\u2060')}
      </Text>
    </Pressable>
  );
}

/** A word that is too long for its tile would break. */
const sideRoom = (longest: number) => {
  if (longest > 11) return 0;
  return longest < 9 ? 5 : 2;
};

/** For the same reason, its letters are smaller. */
function nameSize(longest: number, isNarrow?: boolean, hasBadge?: boolean) {
  if (longest > 13) return isNarrow ? 9.5 : 10.5;
  if (isNarrow && longest > 8) return 11;
  return hasBadge || longest < 10 ? Size.note : 11.5;
}

/** Some pictures have a mark of their own, which another would only half cover. */
const bareOf = (picture?: ImageSourcePropType) =>
  picture === pictures.convert() || picture === pictures.cashin() ? pictures.coins() : picture;

const styles = StyleSheet.create({
  tile: { flexGrow: 1, ...centred, borderRadius: 16, overflow: 'hidden' },
  // Most names have one line: the picture stands a little lower, for them.
  framed: {
    paddingTop: 8,
    paddingBottom: 3,
    borderWidth: 1,
    borderColor: Colors.border2,
    backgroundColor: Colors.white,
  },
  chosen: { borderColor: Colors.colorPrimary, backgroundColor: Colors.colorPrimary2 },
  ground: { marginBottom: 4 },
  badge: { padding: 10, borderRadius: 18, backgroundColor: Colors.colorPrimary2 },
  picture: { width: 30, height: 30 },
  count: {
    position: 'absolute',
    top: -8,
    right: -14,
    minWidth: 23,
    paddingHorizontal: 4,
    borderWidth: 2,
    borderRadius: 12,
    borderColor: Colors.white,
    fontFamily: 'Poppins-Medium',
    fontSize: 11,
    lineHeight: 19,
    textAlign: 'center',
    color: Colors.white,
    backgroundColor: Colors.error,
  },
  // Two lines high, also for one, so that the pictures of a row stand level. Below them is room for the tails of letters.
  name: {
    minHeight: 1 + 30 * textScaleOf(Size.note),
    paddingBottom: 1,
    fontFamily: 'Poppins',
    textAlign: 'center',
    color: Colors.text12,
  },
});
