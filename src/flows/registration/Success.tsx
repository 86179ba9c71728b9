import { SuccessPage } from '../../components/SuccessPage';
import type { PictureKey } from '../../components/ImgResource';
import { useOnOpen } from '../../navigation/useOnOpen';
import { registration } from './registration';

interface SuccessProps {
  logo: PictureKey;
  color?: string;
  title?: string;
  action: string;
  onContinue: () => void;
}

/** Tells of the new account, of which the next registration must find nothing. */
export function Success({
  title = 'Wow! Your account\nhas been created.',
  onContinue,
  ...page
}: SuccessProps) {
  useOnOpen(registration.empty);
  return <SuccessPage {...page} title={title} note="Thanks for that, you're all set." onPress={onContinue} />;
}
