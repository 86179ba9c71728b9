import { CaptureSuccess } from '../CaptureSuccess';
import { navigate } from '../../../routes';

export default function ScanSuccess() {
  return (
    <CaptureSuccess
      title={'Success! Your ID selfie\nhas been recorded.'}
      titleSize={28}
      badge="scancheck"
      onBack={() => navigate('ScanFace')}
      onProceed={() => navigate('AboutSelf')}
    />
  );
}
