import { useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { isSessionLost } from '../../../../api/RequestError';
import { CameraPage, WIDEST_VIEW } from '../../../../components/camera/CameraPage';
import { Footer } from '../../../../components/camera/Footer';
import { showAlert } from '../../../../platform/alert';
import { FaceCamera, findsFaces } from '../../../../platform/FaceCamera';
import type { PhotoTaker } from '../../../../platform/PhotoCamera';
import { useErrorHandler } from '../../../../store/reportError';
import { useStore } from '../../../../store/useStore';
import { useRequest } from '../../../../store/useRequest';
import { isInOval } from '../../isInOval';
import { useActions } from '../../requests';
import { CountDown } from './CountDown';
import { OvalHint } from './OvalHint';
import { navigate } from '../../routes';

/** Takes a selfie, by itself once a face has stayed in the oval for five seconds, and stores it. */
export default function CameraScanFace() {
  const { uploadSelfie, setEditProfile } = useActions();
  const capture = useStore(({ kyc }) => kyc.editProfileInput);
  const { width, height } = useWindowDimensions();
  const handleError = useErrorHandler();
  const camera = useRef<PhotoTaker>(null);
  const [isPlaced, setIsPlaced] = useState(false);
  /** The face that is in the oval had its photo: only when it has left does the next countdown begin. */
  const [isTaken, setIsTaken] = useState(false);
  const [isTaking, setIsTaking] = useState(false);
  const uploading = useRequest(uploadSelfie, {
    onReply: (selfieId) => {
      setEditProfile({ ...capture, selfieId });
      navigate('FaceScanSuccess');
    },
    onFailure: (error) =>
      isSessionLost(error)
        ? handleError(error)
        : showAlert('Error', `Something went wront. ${JSON.stringify(error.message ?? error)}`),
  });
  const isBusy = isTaking || uploading.isBusy;

  async function takePhoto() {
    setIsTaken(true);
    setIsTaking(true);
    const photo = await camera.current?.takePhoto().catch(() => undefined);
    setIsTaking(false);
    if (photo) uploading.ask(photo);
    else showAlert('Error', 'Network failed. Please try again.');
  }

  return (
    <CameraPage
      camera={(events) => (
        <FaceCamera
          ref={camera}
          {...events}
          onFace={(face) => {
            const isInside = isInOval(face, { width: Math.min(width, WIDEST_VIEW), height });
            setIsPlaced(isInside);
            if (!isInside) setIsTaken(false);
          }}
        />
      )}
      frame="selfie"
      isBusy={isBusy}
      foot={(isWaiting) => <Footer isSelfie={findsFaces} isBusy={isWaiting} onTakePhoto={takePhoto} />}
    >
      {isPlaced && !isTaken && !isBusy && <CountDown onEnd={takePhoto} />}
      <OvalHint />
    </CameraPage>
  );
}
