import type { PickedPicture } from '../../../../platform/pickPicture';

/** What a form begins with that edits a record with a picture. */
export const storedPicture = (address?: string): PickedPicture | undefined =>
  address ? { uri: address, name: '', type: '' } : undefined;

/** The picture that was chosen in place of the stored one. */
export const newPicture = (picture: PickedPicture | undefined, stored?: string) =>
  picture?.uri === stored ? undefined : picture?.uri;
