import { HeaderHeightContext } from '@react-navigation/elements';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'kestrova-native-ui';
import { DeviceEventEmitter, Platform } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Screen } from './Screen';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ setOptions: () => {} }),
}));

const HEIGHT = 844;
const KEYBOARD = { screenY: HEIGHT - 336, height: 336 };
const EDGE = 34;

test.each([
  ['ios', 'keyboardWillShow', 'a foot', 91, 336 - EDGE],
  ['ios', 'keyboardWillShow', 'a foot, without a header', undefined, 336 - EDGE],
  // Its scroll view makes the room.
  ['ios', 'keyboardWillShow', 'no foot', 91, 0],
  ['android', 'keyboardDidShow', 'a foot', 80, 336 - EDGE],
  ['android', 'keyboardDidShow', 'no foot', 80, 336],
] as const)('on %s, at %s, a form with %s makes room', async (os, event, foot, header, room) => {
  jest.replaceProperty(Platform, 'OS', os);
  await render(
    <SafeAreaInsetsContext value={{ top: 47, right: 0, bottom: EDGE, left: 0 }}>
      <HeaderHeightContext value={header}>
        <Screen kind="form" foot={foot !== 'no foot' && <Text>Send</Text>}>
          <Text>Amount</Text>
        </Screen>
      </HeaderHeightContext>
    </SafeAreaInsetsContext>,
  );
  const layout = { x: 0, y: 0, width: 390, height: HEIGHT - (header ?? 0) };
  await fireEvent(screen.root!, 'layout', { persist() {}, nativeEvent: { layout } });
  await act(async () => DeviceEventEmitter.emit(event, { endCoordinates: KEYBOARD }));
  expect(screen.root).toHaveStyle({ paddingBottom: room });
});
