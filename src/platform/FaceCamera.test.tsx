import { render } from '@testing-library/react-native';

import { FaceCamera } from './FaceCamera';

interface FaceEvents {
  onFacesDetected: (faces: []) => void;
}

const mockSetUp = jest.fn((_events: FaceEvents) => 'faces');
jest.mock('react-native-nitro-modules', () => ({
  NitroModules: {
    createHybridObject: () => ({ createFaceDetectorOutput: (events: FaceEvents) => mockSetUp(events) }),
  },
}));
jest.mock('react-native-vision-camera', () => ({ Camera: () => null, usePhotoOutput: () => 'photos' }));

it('is set up once, however often its screen is drawn, and tells the screen as it is now', () => {
  const told: string[] = [];
  const camera = (screen: string) => (
    <FaceCamera onReady={() => {}} onMissing={() => {}} onFace={() => told.push(screen)} />
  );
  render(camera('first')).rerender(camera('second'));
  expect(mockSetUp).toHaveBeenCalledTimes(1);
  mockSetUp.mock.lastCall?.[0].onFacesDetected([]);
  expect(told).toEqual(['second']);
});
