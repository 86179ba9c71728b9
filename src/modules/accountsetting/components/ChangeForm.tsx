import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { BasicInfo } from '../../../components/dialogs/BasicInfo';
import type { PictureKey } from '../../../components/ImgResource';
import { PageHeading } from '../../../components/PageHeading';
import { Picture } from '../../../components/Picture';
import { SheetScreen } from '../../../components/SheetScreen';
import { StepButtons } from '../../../components/StepButtons';
import { navigate } from '../routes';
import { AccountTop } from './AccountTop';

export interface ChangeFormProps {
  /** stands above the panel, unless there is one already */
  picture?: PictureKey;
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
  picture,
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
    <SheetScreen
      top={picture && <AccountTop picture={picture} />}
      isLocked={isBusy}
      foot={<StepButtons label={label} isBusy={isBusy} onNext={onSubmit} onCancel={toMenu} />}
    >
      <PageHeading title={title}>
        <Picture name={icon} style={styles.icon} />
      </PageHeading>
      {children}
      <BasicInfo visible={isDone} message={success} onClose={toMenu} />
    </SheetScreen>
  );
}

export const toMenu = () => navigate('AccountSetting');

const styles = StyleSheet.create({ icon: { width: 32, height: 32 } });
