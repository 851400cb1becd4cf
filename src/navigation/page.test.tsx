import { render, screen } from '@testing-library/react-native';
import { Suspense, useEffect } from 'react';
import { Text } from 'kestrova-native-ui';
import { fetchCode, page } from './page';

const code = { First: () => null, Second: () => <Text>Second</Text> };
const waits = jest.fn(() => null);

async function open(load: () => Promise<typeof code>, name: keyof typeof code) {
  const [Screen, Waiting] = [page(load, name), waits];
  await render(
    <Suspense fallback={<Waiting />}>
      <Screen />
    </Suspense>,
  );
}

test('a screen is drawn at once when another one has brought its code', async () => {
  const load = async () => code;
  await open(load, 'First');
  waits.mockClear();
  await open(load, 'Second');
  expect(waits).not.toHaveBeenCalled();
});

test('a screen asks anew for code that got lost before', async () => {
  const load = jest.fn(async () => code).mockRejectedValueOnce(new Error('Lost'));
  await expect(fetchCode(load)).rejects.toThrow('Lost');
  await open(load, 'Second');
  expect(screen.getByText('Second')).toBeVisible();
});

test('a screen stays the same one when it is drawn again, however its code has come', async () => {
  const opened = jest.fn();
  function Step({ number }: { number: number }) {
    useEffect(opened, []);
    return <Text>{number}</Text>;
  }
  const Inner = page(async () => ({ Step }), 'Step');
  const Flow = ({ number }: { number: number }) => <Inner number={number} />;
  const flow = Promise.withResolvers<{ Flow: typeof Flow }>();
  const Outer = page(() => flow.promise, 'Flow');
  const draw = (number: number) => (
    <Suspense fallback={null}>
      <Outer number={number} />
    </Suspense>
  );
  const { rerender } = await render(draw(1));
  // Not while React is told to finish everything at once: it goes on from where it waited.
  setTimeout(flow.resolve, 0, { Flow });
  await screen.findByText('1');
  await rerender(draw(2));
  expect(opened).toHaveBeenCalledTimes(1);
});
