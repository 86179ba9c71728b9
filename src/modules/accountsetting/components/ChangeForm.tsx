import { useState, type ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { Button } from '../../../components/Button';
import { CancelButton } from '../../../components/CancelButton';
import { Colors } from '../../../components/Colors';
import { BasicInfo } from '../../../components/dialogs/BasicInfo';
import { ImgResource, type PictureKey } from '../../../components/ImgResource';
import { NavigationService } from '../../../navigation/NavigationService';
import type { RequestState } from '../../../store/reducers';
import { useFailure } from '../../../store/useFailure';
import { useReply } from '../../../store/useReply';
import { useActions } from '../requests';

export interface ChangeFormProps {
  icon: PictureKey;
  title: string;
  /** the fields */
  children: ReactNode;
  label: string;
  onSubmit: () => void;
  /** the slot of the request that the button sends */
  request: RequestState<object>;
  /** the slot of the request that completes the change, where a code confirms it */
  confirmation?: RequestState<object>;
  /** what the member reads at the end */
  success?: string;
}

/** Changes one thing of the account, and leads back to the menu. */
export function ChangeForm({
  icon,
  title,
  children,
  label,
  onSubmit,
  request,
  confirmation = request,
  success,
}: ChangeFormProps) {
  const { resetError } = useActions();
  const [isDone, setIsDone] = useState(false);
  useReply(confirmation, (reply) => setIsDone('code' in reply && reply.code === 200));
  useFailure(request.error, resetError);

  return (
    <View>
      <Image source={ImgResource.get(icon)} style={styles.icon} resizeMode="contain" />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
      <Button
        label={label}
        isLoad={request.isLoad}
        color={Colors.white}
        style={styles.submit}
        onPress={onSubmit}
      />
      <CancelButton onPress={toMenu} />
      <BasicInfo
        visible={isDone}
        message={success}
        onClose={() => {
          setIsDone(false);
          resetError();
          toMenu();
        }}
      />
    </View>
  );
}

export const toMenu = () => NavigationService.navigate('AccountSetting');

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
