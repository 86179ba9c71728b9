import { showAlert } from '../../platform/alert';
import type { PickedPicture } from '../../platform/pickPicture';

/**
 * Tells whether a photo can be sent, and the member if its format is why not:
 *
 *     const hasSlip = photoPasses(slip);
 *     if (passes({ slip: required(slip) }) && hasSlip) send(slip.uri);
 */
export function photoPasses(photo: PickedPicture | undefined): photo is PickedPicture {
  if (!photo) return false;
  const { type, name } = photo;
  const isAccepted = type ? /^image\/(jpe?g|png)$/.test(type) : /\.(jpe?g|png)$/i.test(name);
  if (!isAccepted) showAlert('Error', 'Invalid File Format, Only JPG/JPEG/PNG are accepted');
  return isAccepted;
}
