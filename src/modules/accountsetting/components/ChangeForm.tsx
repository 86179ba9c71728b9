import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { Button } from '../../../components/Button';
import { CancelButton } from '../../../components/CancelButton';
import { Colors } from '../../../components/Colors';
import { BasicInfo } from '../../../components/dialogs/BasicInfo';
import { ImgResource, type PictureKey } from '../../../components/ImgResource';
import { navigate } from '../routes';

export interface ChangeFormProps {
  icon: PictureKey;
  title: string;
  /** the fields */
  children: ReactNode;
  label: string;
  onSubmit: () => void;
  isBusy: boolean;
  /** The change is made: the member reads `success`, and goes back to the menu. */
  isDone: boolean;
  success?: string;
}

/** Changes one thing of the account, and leads back to the menu. */
export function ChangeForm({
  icon,
  title,
  children,
  label,
  onSubmit,
  isBusy,
  isDone,
  success,
}: ChangeFormProps) {
  return (
    <View>
      <Image source={ImgResource.get(icon)} style={styles.icon} resizeMode="contain" />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
      <Button label={label} isLoad={isBusy} color={Colors.white} style={styles.submit} onPress={onSubmit} />
      <CancelButton onPress={toMenu} />
      <BasicInfo visible={isDone} message={success} onClose={toMenu} />
    </View>
  );
}

export const toMenu = () => navigate('AccountSetting');

const styles = StyleSheet.create({
  icon: { width: 36, height: 36, alignSelf: 'center' },
  title: {
    marginTop: 8,
    marginBottom: 12,
    fontFamily: 'Poppins-Bold',
    fontSize: 18,
    textAlign: 'center',
    color: Colors.text12,
  },
  submit: { marginTop: 24 },
});
