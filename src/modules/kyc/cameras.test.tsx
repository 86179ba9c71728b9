import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useImperativeHandle, type ComponentType } from 'react';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';

import { uploadPicture } from '../../api/upload';
import { AppConfig } from '../../AppConfig';
import { NavigationService } from '../../navigation/NavigationService';
import { useOnOpen } from '../../navigation/useOnOpen';
import { showAlert } from '../../platform/alert';
import type { FaceCameraProps } from '../../platform/FaceCamera';
import { readText } from '../../platform/readText';
import { createStore } from '../../app/store';
import { LOGIN_COMPLETE } from '../login/types';
import CameraScreen from './components/camera/CameraScreen';
import CameraScanFace from './components/camerascan/CameraScanFace';

jest.mock('../../api/upload');
jest.mock('../../platform/alert');
jest.mock('../../platform/camera', () => ({ requestCamera: async () => 'granted' }));
jest.mock('../../platform/readText', () => ({ readText: jest.fn() }));
jest.mock('../../platform/storage');

const mockTakePhoto = jest.fn(async () => 'photo.jpg');
let mockFace: FaceCameraProps['onFace'];

function MockCamera({ ref, onReady, onFace }: FaceCameraProps) {
  useImperativeHandle(ref, () => ({ takePhoto: mockTakePhoto }));
  useOnOpen(onReady);
  useEffect(() => {
    mockFace = onFace;
  });
  return null;
}
jest.mock('../../platform/PhotoCamera', () => ({ PhotoCamera: MockCamera }));
jest.mock('../../platform/FaceCamera', () => ({ findsFaces: true, FaceCamera: MockCamera }));

const Stack = createStackNavigator();
let store: ReturnType<typeof createStore>;
let open: jest.SpyInstance;

async function show(component: ComponentType) {
  jest.replaceProperty(AppConfig, 'urlv2', 'https://rest.example');
  open = jest.spyOn(NavigationService, 'navigate').mockReturnValue();
  store = createStore();
  store.dispatch({ type: LOGIN_COMPLETE, data: { REGCODE: 'VLM1', FIRSTNAME: 'Ana', LASTNAME: 'Peña' } });
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Camera" component={component} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await settle();
}

const settle = () => act(async () => {});
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
};

it.each([
  ['REPUBLIKA NG PILIPINAS\nPEÑA\nANA', 'SEMI'],
  ['Mariana Peñaflor', 'SEMI'],
  ['PEÑA', 'BASIC'],
  ['ANA', 'BASIC'],
  ['', 'BASIC'],
])('finds the member on an ID that says "%s": %s', async (text, level) => {
  jest.mocked(uploadPicture).mockResolvedValue({ filename: 'a.png', url: 'https://files/a.png' });
  await show(CameraScreen);
  // The photo that is sent decides, not one that was taken before.
  jest.mocked(readText).mockResolvedValue(level === 'SEMI' ? '' : 'Ana Peña');
  await press('Take photo');
  await press('RETAKE');
  jest.mocked(readText).mockResolvedValue(text);
  await press('Take photo');
  await press('SUBMIT');
  expect(store.getState().kyc.editProfileInput).toEqual({ kycLevel: level, idType: 'https://files/a.png' });
  expect(open).toHaveBeenCalledWith('KYCNavigator', { screen: 'IDSuccess', params: undefined });
});

describe('the selfie', () => {
  // The window is a tablet's, 750 wide: what the camera sees doesn't fill it.
  const view = { width: 480, height: 1334 };
  const at = (x: number, y: number) => ({
    x: x * view.width - 50,
    y: y * view.height - 50,
    width: 100,
    height: 100,
  });
  const see = (face?: ReturnType<typeof at>) => act(async () => mockFace(face));
  const wait = (seconds: number) => act(async () => jest.advanceTimersByTime(seconds * 1000));

  beforeEach(() => {
    jest.useFakeTimers();
    jest.replaceProperty(Platform, 'OS', 'android');
    mockTakePhoto.mockClear();
  });
  afterEach(() => jest.useRealTimers());

  it('is taken once, when a face has stayed in the oval for five seconds', async () => {
    let store: (stored: { filename: string; url: string }) => void = () => {};
    jest.mocked(uploadPicture).mockReturnValue(new Promise((resolve) => (store = resolve)));
    await show(CameraScanFace);
    await see(at(0.2, 0.4));
    await wait(6);
    expect(screen.queryByText('5')).toBeNull();

    await see(at(0.35, 0.4));
    screen.getByText('5');
    await wait(4);
    screen.getByText('1');
    await see();
    await see(at(0.5, 0.4));
    await wait(4);
    expect(mockTakePhoto).not.toHaveBeenCalled();
    await wait(1);
    expect(mockTakePhoto).toHaveBeenCalledTimes(1);

    await see();
    await see(at(0.5, 0.4));
    await wait(10);
    await act(async () => store({ filename: 'selfie.png', url: '' }));
    expect(mockTakePhoto).toHaveBeenCalledTimes(1);
    expect(open).toHaveBeenCalledWith('KYCNavigator', { screen: 'FaceScanSuccess', params: undefined });
  });

  it('waits after a refusal until the face has left and come back', async () => {
    jest.mocked(uploadPicture).mockRejectedValue({ message: 'Too large' });
    await show(CameraScanFace);
    await see(at(0.5, 0.4));
    await wait(5);
    expect(showAlert).toHaveBeenCalledWith('Error', 'Something went wront. "Too large"');
    await wait(10);
    expect(mockTakePhoto).toHaveBeenCalledTimes(1);
    await see();
    await see(at(0.5, 0.4));
    await wait(5);
    expect(mockTakePhoto).toHaveBeenCalledTimes(2);
  });
});
