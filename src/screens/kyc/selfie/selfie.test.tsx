import { fireEvent, render, screen } from '@testing-library/react-native';
import { Alert, hideSnackBar } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { changeLanguage } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { deletePicture, toJpeg } from '@/services/pictures';
import { uploadKycFile } from '../documents/upload';
import { OpenSelfieCameraScreen } from './OpenSelfieCameraScreen';
import { PreviewSelfieScreen } from './PreviewSelfieScreen';

const mockAccess = { hasPermission: true, canRequestPermission: false };
const mockTakePhoto = jest.fn();
const mockFocusTo = jest.fn();
jest.mock('@/services/selfieCamera', () => ({
  useCameraPermission: () => mockAccess,
  useSelfieCamera: () => ({ view: [], focusTo: mockFocusTo, takePhoto: mockTakePhoto }),
}));
jest.mock('@/services/snapshot', () => ({ snapshot: async () => 'file:///composed.jpg' }));
jest.mock('@/services/pictures', () => ({ deletePicture: jest.fn(), toJpeg: jest.fn() }));
jest.mock('../documents/upload', () => ({ uploadKycFile: jest.fn() }));
jest.mock('@/api/profile', () => {
  const { processData } = jest.requireActual('@/api/profile/userProfile');
  const profile = { data: processData({ sn: '100-7', phoneNumber: '9' }), loading: false };
  return {
    ...jest.requireActual('@/api/profile/verification'),
    useProfile: () => profile,
    useUserProfilesCache: () => profile,
  };
});
jest.mock('@/services/analytics', () => ({}));
jest.mock('@/services/errorReports', () => ({}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/widgets/page/Screen', () => ({
  Screen: ({ children }: { children: ReactNode }) => children,
}));
jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  useSafeAreaInsets: () => ({ bottom: 0 }),
}));

const steps: unknown[] = [];
beforeAll(() => changeLanguage('en'));
beforeEach(() => {
  steps.length = 0;
  const note = (...step: unknown[]) => void steps.push(step);
  jest.spyOn(NavigationService, 'navigate').mockImplementation(note);
  jest.spyOn(NavigationService, 'replace').mockImplementation(note);
});

test('the camera hands its photo over, with whose it is written beneath', async () => {
  mockTakePhoto.mockResolvedValue('file:///selfie.jpg');
  await render(<OpenSelfieCameraScreen />);
  expect(screen.getByText('100')).toBeTruthy();
  await fireEvent.press(screen.getByLabelText('Take Photo'));
  expect(steps).toEqual([['PreviewSelfie', { photo: { uri: 'file:///selfie.jpg' } }]]);
});

test('photo and watermark go as one picture, and no copy stays on the phone', async () => {
  jest.mocked(toJpeg).mockResolvedValue('data:image/jpeg;base64,AA');
  jest.mocked(uploadKycFile).mockResolvedValue({ selfieWithIdSubmitted: true });
  jest.spyOn(Alert, 'ask').mockResolvedValue(true);
  const route = {
    key: '',
    name: 'PreviewSelfie',
    params: { photo: { uri: 'file:///selfie.jpg' } },
  };
  const { unmount } = await render(<PreviewSelfieScreen route={route as never} />);
  await fireEvent.press(screen.getByText('UPLOAD'));
  expect(toJpeg).toHaveBeenCalledWith('file:///composed.jpg');
  expect(steps).toEqual([['SubmissionProgress', { stage: 1, action: 4 }]]);
  await unmount();
  hideSnackBar();
  expect(jest.mocked(deletePicture).mock.calls.flat()).toEqual([
    'file:///composed.jpg',
    'file:///selfie.jpg',
  ]);
});
