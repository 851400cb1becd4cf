import { act, render, screen } from '@testing-library/react-native';
import { AnimatedNumber } from './AnimatedNumber';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const after = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
const shown = () => screen.getByText(/./).props.children as string;

test('shows the first value at once and moves to the next, slowly at first, to its last digit', async () => {
  const { rerender } = await render(<AnimatedNumber value="100" />);
  expect(shown()).toBe('100');

  await rerender(<AnimatedNumber value="200.00000001" />);
  expect(shown()).toBe('100');
  await after(100);
  const halfway = Number(shown());
  expect(halfway).toBeGreaterThan(100);
  expect(halfway).toBeLessThan(150);
  await after(150);
  expect(shown()).toBe('200.00000001');

  const frames = jest.spyOn(globalThis, 'requestAnimationFrame');
  await after(1000);
  expect(frames).not.toHaveBeenCalled();
});

test('a new value during a move goes on from the number shown', async () => {
  const { rerender } = await render(<AnimatedNumber value={0} precision={0} />);
  await rerender(<AnimatedNumber value={1000} precision={0} />);
  await after(120);
  const turn = shown();
  await rerender(<AnimatedNumber value={0} precision={0} />);
  expect(shown()).toBe(turn);
  await after(250);
  expect(shown()).toBe('0');
});

test('without a duration the value is there at once, a placeholder too', async () => {
  const { rerender } = await render(<AnimatedNumber value="1" duration={0} />);
  await rerender(<AnimatedNumber value="2" duration={0} />);
  expect(shown()).toBe('2');
  await rerender(<AnimatedNumber value=" - -" />);
  expect(shown()).toBe(' - -');
});
