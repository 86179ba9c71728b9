import { CameraPage } from '../../../../components/camera/CameraPage';

/** Shows what the back camera sees, in a frame for a QR code. */
export default function CameraScreen() {
  return <CameraPage frame="camerabg" top="Place QR in the center" />;
}
