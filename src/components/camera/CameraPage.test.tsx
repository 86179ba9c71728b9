import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, Linking, Text } from 'react-native';

import { CameraPage } from './CameraPage';

const mockAnswer = { granted: false };
jest.mock('expo-camera', () => ({
  Camera: {
    requestCameraPermissionsAsync: async () => mockAnswer,
    getCameraPermissionsAsync: async () => mockAnswer,
  },
}));

it('leads who has refused the camera to the settings, and opens it on their return', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const open = jest.mocked(Linking.openSettings);
  render(<CameraPage frame="camerabg" camera={() => <Text>what it sees</Text>} />);
  await act(async () => {});
  fireEvent.press(screen.getByRole('button', { name: 'Open Settings' }));
  expect(open).toHaveBeenCalled();

  mockAnswer.granted = true;
  await act(async () => {
    for (const state of ['background', 'active'] as const) listen.mock.lastCall?.[1](state);
  });
  expect(screen.getByText('what it sees')).toBeOnTheScreen();
});
