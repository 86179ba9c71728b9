import { useRef, useState } from 'react';

import { CameraPage } from '../src/components/camera/CameraPage';
import { Footer } from '../src/components/camera/Footer';
import { PhotoCamera, type PhotoTaker } from '../src/platform/PhotoCamera';

/** Without a camera, or where it isn't allowed, it shows the page that says so. */
export function CameraSpecimen() {
  const camera = useRef<PhotoTaker>(null);
  const [photo, setPhoto] = useState<string>();
  return (
    <CameraPage
      camera={(events) => <PhotoCamera ref={camera} {...events} />}
      photo={photo}
      frame="camerabg"
      top="Line above the window"
      bottom="Line below the window"
      foot={(isBusy) => (
        <Footer
          photo={photo}
          isBusy={isBusy}
          onTakePhoto={async () => setPhoto(await camera.current?.takePhoto())}
          onRetake={() => setPhoto(undefined)}
          onSubmit={() => setPhoto(undefined)}
        />
      )}
    />
  );
}
