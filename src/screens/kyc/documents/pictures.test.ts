import { Alert, declineQuestions, showSnackBar } from 'kestrova-native-ui';
import { ActionSheetIOS } from 'react-native';
import { deletePicture, takePicture, toJpeg } from '@/services/pictures';
import { chooseSource, getPicture } from './pictures';

jest.mock('@/services/i18n', () => ({ translate: (key: string) => key }));
jest.mock('@/services/pictures', () => ({
  takePicture: jest.fn(),
  toJpeg: jest.fn(),
  deletePicture: jest.fn(),
}));
jest.mock('kestrova-native-ui', () => ({
  ...jest.requireActual('kestrova-native-ui'),
  Alert: { ask: jest.fn() },
  showSnackBar: jest.fn(),
}));

const ask = jest.mocked(Alert.ask);

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(takePicture).mockResolvedValue('file:///id.jpg');
  jest.mocked(toJpeg).mockResolvedValue('data:image/jpeg;base64,AA');
});

test.each([
  ['confirmed', true, 'data:image/jpeg;base64,AA'],
  ['given up', false, undefined],
])('a picture that is %s leaves no file behind', async (_, isWanted, image) => {
  ask.mockResolvedValue(isWanted);
  expect(await getPicture('camera')).toBe(image);
  expect(deletePicture).toHaveBeenCalledWith('file:///id.jpg');
});

test('a picture that can’t be prepared is told, and goes as well', async () => {
  ask.mockResolvedValue(true);
  jest.mocked(toJpeg).mockRejectedValue(new Error('Out of memory'));
  expect(await getPicture('gallery')).toBeUndefined();
  expect(showSnackBar).toHaveBeenCalledWith('camera:photo_failed', { status: 'error' });
  expect(deletePicture).toHaveBeenCalled();
});

test('whoever refused the camera is shown where to allow it', async () => {
  jest.mocked(takePicture).mockResolvedValue(null);
  ask.mockResolvedValue(false);
  expect(await getPicture('camera')).toBeUndefined();
  expect(ask.mock.calls[0]?.[0]).toBe('error:no_access_to_camera');
});

test('an iPhone’s sheet closes when questions are declined, and only while it is open', async () => {
  const show = jest.spyOn(ActionSheetIOS, 'showActionSheetWithOptions').mockReturnValue();
  const dismiss = jest.spyOn(ActionSheetIOS, 'dismissActionSheet').mockReturnValue();
  const answered = chooseSource();
  show.mock.lastCall?.[1](1);
  declineQuestions();
  expect(await answered).toBe('camera');
  expect(dismiss).not.toHaveBeenCalled();

  const declined = chooseSource();
  declineQuestions();
  declineQuestions();
  expect(await declined).toBeUndefined();
  expect(dismiss).toHaveBeenCalledTimes(1);
});
