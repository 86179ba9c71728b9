import { launchImageLibraryAsync } from 'expo-image-picker';

import { photoPasses } from '../components/inputs/photoPasses';
import { pickPicture } from './pickPicture';

jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: jest.fn(),
  UIImagePickerPreferredAssetRepresentationMode: {},
}));

test.each([
  ['a photo that Android has made a JPEG of', 'file:///cache/ImagePicker/1.jpeg', 'image/heic', true],
  ['an animation', 'file:///cache/ImagePicker/1.gif', 'image/gif', false],
  ['a picture whose address tells nothing', 'content://media/1', 'image/png', true],
])('%s', async (_, uri, mimeType, isAccepted) => {
  const picture = { uri, mimeType, fileName: 'IMG_1', width: 1, height: 1 };
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [picture] });
  expect(photoPasses(await pickPicture())).toBe(isAccepted);
});
