import { CaptureSuccess } from '../CaptureSuccess';
import { navigate } from '../../../routes';

export default function IDSuccess() {
  return (
    <CaptureSuccess
      title={'Success! Your ID photo\nhas been recorded.'}
      titleSize={24}
      badge="idcheck"
      onBack={() => navigate('ChooseID')}
      onProceed={() => navigate('ScanFace')}
    />
  );
}
