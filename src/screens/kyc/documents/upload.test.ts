import { showSnackBar } from 'kestrova-native-ui';
import { Analytics } from '@/services/analytics';
import { sendKycFile } from './operations';
import { uploadKycFile } from './upload';

jest.mock('./operations', () => ({ sendKycFile: jest.fn() }));
jest.mock('@/api/client/errors', () => ({ errorsToMessage: (error: Error) => error.message }));
jest.mock('@/services/analytics', () => ({
  ...jest.requireActual('@/services/analytics/events'),
  Analytics: { trackFirebaseEvent: jest.fn() },
}));
jest.mock('kestrova-native-ui', () => ({
  ...jest.requireActual('kestrova-native-ui'),
  showSnackBar: jest.fn(),
}));

const send = jest.mocked(sendKycFile);
const none = { photoIdBackSubmitted: false, selfieWithIdSubmitted: false };
const front = { data: { uploadKycFile: { ...none, photoIdSubmitted: true } } };
const back = { data: { uploadKycFile: { photoIdSubmitted: false, photoIdBackSubmitted: true } } };
const both = ['PHOTO_ID', 'PHOTO_ID_BACK'];

beforeEach(() => jest.clearAllMocks());

test('a picture for two documents counts as both', async () => {
  send.mockResolvedValueOnce(front as never).mockResolvedValueOnce(back as never);
  expect(await uploadKycFile('Test', both, 'data:')).toEqual({
    photoIdSubmitted: true,
    photoIdBackSubmitted: true,
  });
  expect(send.mock.calls.map(([, { kycFileInput }]) => kycFileInput.type)).toEqual(both);
  expect(showSnackBar).not.toHaveBeenCalled();
});

test('when one of both fails, that is told once', async () => {
  send.mockResolvedValueOnce(front as never).mockResolvedValueOnce({ error: new Error('Lost') });
  expect(await uploadKycFile('Test', both, 'data:')).toBeUndefined();
  expect(showSnackBar).toHaveBeenCalledTimes(1);
  expect(Analytics.trackFirebaseEvent).toHaveBeenCalledWith('upload_failed', { file: 'photo_id' });
});
