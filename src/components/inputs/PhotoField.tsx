import { useState, type Ref } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { awaitFor } from '../../forms/awaited';
import { useSight, type Focusable } from '../../forms/sight';
import { pickPicture, type PickedPicture } from '../../platform/pickPicture';
import { Pressable } from '../../platform/Pressable';
import { centred, inRow } from '../boxes';
import { Colors } from '../Colors';
import { ImageViewer } from '../dialogs/ImageViewer';
import { ImgResource } from '../ImgResource';
import { Medium, Regular } from '../letters';
import { Picture } from '../Picture';
import { FieldMessage } from './FieldMessage';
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
  /** Shows the photo itself, which fills its box. */
  isFilled?: boolean;
}

/** Takes one photo from the gallery. The form checks it with `photoPasses` beside its other rules. */
export function PhotoField({ ref, label, value, error, onChangeText, note, isFilled }: PhotoFieldProps) {
  const [isViewed, setIsViewed] = useState(false);
  const sight = useSight(ref);
  // Whatever a form says under this field, it says of an empty one.
  const message = value ? undefined : error;
  const { messageId, controlProps } = useControlProps(label, message, Boolean(message));

  async function choose() {
    const photo = await pickPicture().finally(awaitFor(onChangeText));
    if (photo) onChangeText(photo);
  }

  return (
    <View ref={sight} style={styles.field}>
      <Pressable
        {...controlProps}
        role="button"
        accessibilityValue={{ text: value?.name }}
        dim={0.8}
        style={[
          isFilled ? styles.pictureBox : styles.box,
          !isFilled && value && styles.filledBox,
          message && styles.invalidBox,
        ]}
        onPress={choose}
      >
        {isFilled ? (
          <>
            <Image
              source={value ? { uri: value.uri } : ImgResource.get('slvnoblue')}
              style={value ? styles.picture : styles.logo}
              resizeMode={value ? 'cover' : 'contain'}
            />
            <Text style={styles.caption}>{label}</Text>
          </>
        ) : (
          <>
            <Picture name="uploadicon" style={styles.icon} />
            <Text numberOfLines={1} style={[styles.title, message && styles.invalidTitle]}>
              {value?.name || label}
            </Text>
          </>
        )}
      </Pressable>
      {value && !isFilled && (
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
  field: { marginVertical: 8 },
  box: {
    height: 84,
    ...inRow,
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 20,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: Colors.border3,
    borderRadius: 12,
  },
  pictureBox: {
    height: 250,
    ...centred,
    borderRadius: 15,
    overflow: 'hidden',
    backgroundColor: Colors.colorPrimary2,
  },
  picture: StyleSheet.absoluteFill,
  logo: { width: 150, height: 150 },
  caption: {
    position: 'absolute',
    left: 10,
    bottom: 10,
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 8,
    overflow: 'hidden',
    ...Medium.note,
    color: Colors.text12,
    backgroundColor: Colors.white2,
  },
  filledBox: { borderColor: Colors.colorPrimary, backgroundColor: Colors.colorPrimary2 },
  invalidBox: { borderColor: Colors.red },
  icon: { width: 30, height: 30 },
  title: { flexShrink: 1, ...Medium.text, color: Colors.text11 },
  invalidTitle: { color: Colors.error },
  links: { flexDirection: 'row', justifyContent: 'space-between' },
  link: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 4, borderRadius: 8 },
  linkText: { ...Medium.text, color: Colors.colorPrimary },
  note: { marginTop: 12, ...Regular.note, lineHeight: 18, textAlign: 'center', color: Colors.text9 },
  noteTitle: { fontFamily: 'Poppins-Medium' },
});
