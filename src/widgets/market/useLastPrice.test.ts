import { renderHook } from '@testing-library/react-native';
import { useLastPrices } from './useLastPrice';

test('an answer without a price leaves the last one of the same way to pay', async () => {
  const { result, rerender } = await renderHook(useLastPrices, {
    initialProps: { ATM: '301', HILIFE: undefined },
  });
  expect(result.current).toEqual({ ATM: '301', HILIFE: undefined });
  await rerender({ ATM: undefined, HILIFE: '302' });
  expect(result.current).toEqual({ ATM: '301', HILIFE: '302' });
  await rerender({ ATM: '303', HILIFE: undefined });
  expect(result.current).toEqual({ ATM: '303', HILIFE: '302' });
});
