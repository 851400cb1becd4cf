import { render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Text } from 'react-native';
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
