import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, Text, View } from 'react-native';

import { inRow } from '../../../../../components/boxes';
import { Colors } from '../../../../../components/Colors';
import { Regular } from '../../../../../components/letters';
import { useDraft } from '../../../../../forms/Draft';
import { Pressable } from '../../../../../platform/Pressable';
import { isFilled } from '../../../../../store/reducers';
import { useStore } from '../../../../../store/useStore';
import { details } from '../../../application';
import { idTypes } from '../../../idTypes';
import { useActions } from '../../../requests';
import { StepScreen } from '../StepScreen';
import { navigate } from '../../../routes';

/** Asks which ID will be photographed. */
export default function ChooseID() {
  const { setEditProfile } = useActions();
  const application = useDraft(details);
  const capture = useStore(({ kyc }) => kyc.editProfileInput);
  const listed = useStore(({ kyc }) => kyc.identification.data);

  function choose(idName: string) {
    // The last application needn't say which ID its number was of.
    application.set({ idName, ...(application.values.idName !== idName && { idNumber: '' }) });
    setEditProfile({ ...capture, idName });
    navigate('CameraScreen');
  }

  return (
    <StepScreen step={0} title="Choose your ID" note={'Make sure your ID is VALID and\nNOT Expired.'}>
      <View style={styles.box}>
        <View style={styles.badge}>
          <Text style={styles.badgeText}>Recommended IDs</Text>
        </View>
        {(isFilled(listed) ? listed : idTypes).map(({ name }, index) => (
          <Pressable
            key={index}
            role="button"
            aria-label={name}
            android_ripple={{ color: Colors.bg13 }}
            style={styles.row}
            onPress={() => choose(name)}
          >
            <Text style={styles.name}>{name}</Text>
            <MaterialIcons name="chevron-right" size={23} color={Colors.text11} />
          </Pressable>
        ))}
      </View>
    </StepScreen>
  );
}

const styles = StyleSheet.create({
  box: {
    marginTop: 36,
    paddingTop: 20,
    paddingHorizontal: 16,
    borderWidth: 2,
    borderColor: Colors.bg10,
    borderRadius: 14,
  },
  badge: {
    position: 'absolute',
    top: -15,
    alignSelf: 'center',
    paddingHorizontal: 14,
    paddingVertical: 4,
    borderRadius: 15,
    backgroundColor: Colors.yellow1,
  },
  badgeText: { fontFamily: 'Poppins-Medium', fontSize: 13, color: Colors.white },
  row: { minHeight: 48, ...inRow, borderBottomWidth: 1, borderBottomColor: Colors.bg10 },
  name: { flex: 1, ...Regular.text, color: Colors.text11 },
});
