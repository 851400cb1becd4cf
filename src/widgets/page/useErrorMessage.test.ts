import { useIsFocused } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import { showSnackBar } from 'kestrova-native-ui';
import { useErrorMessage } from './useErrorMessage';

jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn() }));
jest.mock('kestrova-native-ui', () => ({ showSnackBar: jest.fn() }));
jest.mock('@/api/client/errors', () => ({ errorsToMessage: String }));

test('an error is told once, when its screen is in front', async () => {
  const told = async (error: string | undefined, isInFront: boolean) => {
    jest.mocked(useIsFocused).mockReturnValue(isInFront);
    await rerender(error);
    return jest.mocked(showSnackBar).mock.calls.length;
  };
  const { rerender } = await renderHook(useErrorMessage, { initialProps: undefined });
  expect(await told('offline', false)).toBe(0);
  expect(await told('offline', true)).toBe(1);
  expect(await told('offline', false)).toBe(1);
  expect(await told('offline', true)).toBe(1);
  expect(await told(undefined, true)).toBe(1);
  expect(await told('offline', true)).toBe(2);
});
