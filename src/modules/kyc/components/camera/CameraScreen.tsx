import { useRef, useState } from 'react';

import { CameraPage } from '../../../../components/camera/CameraPage';
import { Footer } from '../../../../components/camera/Footer';
import { PhotoCamera, type PhotoTaker } from '../../../../platform/PhotoCamera';
import { readText } from '../../../../platform/readText';
import { useStore } from '../../../../store/useStore';
import { useRequest } from '../../../../store/useRequest';
import { useShowError } from '../../../../store/useShowError';
import { kycLevel } from '../../kycLevel';
import { useActions } from '../../requests';
import { navigate } from '../../routes';

/** Takes a photo of the chosen ID, and stores it. */
export default function CameraScreen() {
  const { upload, setEditProfile } = useActions();
  const member = useStore(({ login }) => login.session);
  const capture = useStore(({ kyc }) => kyc.editProfileInput);
  const camera = useRef<PhotoTaker>(null);
  const [isTaking, setIsTaking] = useState(false);
  const [taken, setTaken] = useState<{ photo: string; text: string }>();
  const uploading = useRequest(upload, {
    onReply: (idType) => {
      setEditProfile({ ...capture, kycLevel: kycLevel(taken?.text ?? '', member), idType });
      navigate('IDSuccess');
    },
    onFailure: useShowError(),
  });

  async function takePhoto() {
    setIsTaking(true);
    // After a failure the camera runs on, and the member presses again.
    await photoBy(camera.current).then(setTaken, () => {});
    setIsTaking(false);
  }

  return (
    <CameraPage
      camera={(events) => <PhotoCamera ref={camera} {...events} />}
      photo={taken?.photo}
      frame="camerabg"
      top="Place ID in the center"
      bottom="Scan the front side"
      isBusy={isTaking || uploading.isBusy}
      foot={(isBusy) => (
        <Footer
          photo={taken?.photo}
          isBusy={isBusy}
          onTakePhoto={takePhoto}
          onRetake={() => {
            uploading.cancel();
            setTaken(undefined);
          }}
          onSubmit={() => taken && uploading.ask(taken.photo)}
        />
      )}
    />
  );
}

async function photoBy(camera: PhotoTaker | null) {
  const photo = (await camera?.takePhoto()) ?? '';
  return { photo, text: await readText(photo) };
}
