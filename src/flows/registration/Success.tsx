import { SuccessPage } from '../../components/SuccessPage';
import type { PictureKey } from '../../components/ImgResource';

interface SuccessProps {
  logo: PictureKey;
  color?: string;
  title?: string;
  username: string;
  action: string;
  onContinue: () => void;
}

/** Tells of the new account. */
export function Success({
  title = 'Wow! Your account\nhas been created.',
  username,
  onContinue,
  ...page
}: SuccessProps) {
  const note = `Username: ${username}\nThanks for that, you're all set.`;
  return <SuccessPage {...page} title={title} note={note} onPress={onContinue} />;
}
