import { useState, type Ref } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';

import { pickPicture, type PickedPicture } from '../../platform/pickPicture';
import { Colors } from '../Colors';
import { ImageViewer } from '../dialogs/ImageViewer';
import { ImgResource } from '../ImgResource';
import { FieldMessage } from './FieldMessage';
import { useSight, type Focusable } from './sight';
import { useControlProps } from './useControlProps';

interface PhotoFieldProps {
  ref?: Ref<Focusable>;
  /** names the empty box; a chosen photo shows its own name */
  label: string;
  value?: PickedPicture;
  error?: string;
  onChangeText: (photo: PickedPicture | undefined) => void;
  /** a hint under the field */
  note?: string;
}

/** Takes one photo from the gallery. The form checks it with `photoPasses` beside its other rules. */
export function PhotoField({ ref, label, value, error, onChangeText, note }: PhotoFieldProps) {
  const [isViewed, setIsViewed] = useState(false);
  const sight = useSight(ref);
  // Whatever a form says under this field, it says of an empty one.
  const message = value ? undefined : error;
  const { messageId, controlProps } = useControlProps(label, message, Boolean(message));

  async function choose() {
    const photo = await pickPicture();
    if (photo) onChangeText(photo);
  }

  return (
    <View ref={sight} style={styles.field}>
      <Pressable
        {...controlProps}
        role="button"
        accessibilityValue={{ text: value?.name }}
        style={({ pressed }) => [
          styles.box,
          value && styles.filledBox,
          message && styles.invalidBox,
          pressed && styles.pressed,
        ]}
        onPress={choose}
      >
        <Image source={ImgResource.get('uploadicon')} style={styles.icon} resizeMode="contain" />
        <Text numberOfLines={1} style={[styles.title, message && styles.invalidTitle]}>
          {value?.name || label}
        </Text>
      </Pressable>
      {value && (
        <View style={styles.links}>
          <Link label="View Image" onPress={() => setIsViewed(true)} />
          <Link label="Remove Image" onPress={() => onChangeText(undefined)} />
          <ImageViewer visible={isViewed} image={value.uri} onClose={() => setIsViewed(false)} />
        </View>
      )}
      <FieldMessage id={messageId} message={message} />
      {note && (
        <Text style={styles.note}>
          <Text style={styles.noteTitle}>Note: </Text>
          {note}
        </Text>
      )}
    </View>
  );
}

function Link({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Pressable role="button" style={styles.link} onPress={onPress}>
      <Text style={styles.linkText}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  field: { marginTop: 15 },
  box: {
    height: 84,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 20,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: Colors.border3,
    borderRadius: 12,
  },
  filledBox: { borderColor: Colors.colorPrimary, backgroundColor: Colors.colorPrimary2 },
  invalidBox: { borderColor: Colors.red },
  pressed: { opacity: 0.8 },
  icon: { width: 30, height: 30 },
  title: { flexShrink: 1, fontFamily: 'Poppins-Medium', fontSize: 14, color: Colors.text11 },
  invalidTitle: { color: Colors.error },
  links: { flexDirection: 'row', justifyContent: 'space-between' },
  link: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 4, borderRadius: 8 },
  linkText: { fontFamily: 'Poppins-Medium', fontSize: 13, color: Colors.colorPrimary },
  note: {
    marginTop: 12,
    fontFamily: 'Poppins',
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
    color: Colors.text9,
  },
  noteTitle: { fontFamily: 'Poppins-Medium' },
});
