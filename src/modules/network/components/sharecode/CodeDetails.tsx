import { useState } from 'react';
import { ImageBackground, StyleSheet, Text, View } from 'react-native';

import { inRow } from '../../../../components/boxes';
import { Button } from '../../../../components/Button';
import { Colors } from '../../../../components/Colors';
import { DetailRow } from '../../../../components/DetailRow';
import { ImgResource } from '../../../../components/ImgResource';
import { Medium, Regular, Size } from '../../../../components/letters';
import { Picture } from '../../../../components/Picture';
import { SheetScreen } from '../../../../components/SheetScreen';
import { showAlert } from '../../../../platform/alert';
import { useRequest } from '../../../../store/useRequest';
import { useSession } from '../../../../store/useSession';
import { useActions } from '../../requests';
import { codeLines } from './codeLines';
import { EmailModal } from './EmailModal';

/** One code, which the member can pass on. */
export default function CodeDetails() {
  const member = useSession();
  const [isOpen, setIsOpen] = useState(false);
  const sharing = useRequest(useActions().ShareCodeViaEmail, {
    onReply() {
      setIsOpen(false);
      showAlert('Success!', 'You have successfully sent the code!');
    },
  });
  return (
    <>
      <SheetScreen
        heading="Code Details"
        foot={
          <>
            <Text style={styles.share}>Share code via</Text>
            <Button
              label="Email"
              icon="email2"
              style={styles.button}
              labelStyle={styles.label}
              onPress={() => setIsOpen(true)}
            />
          </>
        }
      >
        <ImageBackground
          source={ImgResource.get('mask')}
          resizeMode="stretch"
          style={styles.card}
          imageStyle={styles.mask}
        >
          <Picture name="key" style={styles.key} />
          <View>
            <Text style={styles.caption}>Regcode</Text>
            <Text style={styles.code}>{member.regcode}</Text>
          </View>
        </ImageBackground>
        {codeLines.map(([label, value]) => (
          <DetailRow key={label} label={label} value={value} />
        ))}
      </SheetScreen>
      {isOpen && (
        <EmailModal
          isBusy={sharing.isBusy}
          onSubmit={(email) => sharing.ask(email)}
          onCancel={() => setIsOpen(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  card: { width: '100%', minHeight: 100, ...inRow, gap: 16, marginBottom: 16, paddingHorizontal: 20 },
  mask: { width: '100%', height: '100%', borderRadius: 16 },
  key: { width: 25, height: 25 },
  caption: { ...Regular.note, color: Colors.text9 },
  code: { ...Medium.page, color: Colors.colorPrimary },
  share: { marginBottom: 8, ...Regular.text, textAlign: 'center', color: Colors.text9 },
  button: { height: 50 },
  label: { fontSize: Size.title },
});
