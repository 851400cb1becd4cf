import { act, renderHook } from '@testing-library/react-native';
import { useAgreement } from './useAgreement';

test('a tick outlives a failure, but not the terms that it was given to', async () => {
  const { result, rerender } = await renderHook(
    ({ terms }: { terms?: string[] }) => useAgreement(terms),
    { initialProps: {} },
  );
  await act(() => result.current[1](true));
  const seen = [];
  for (const terms of [['23 TWD'], undefined, ['23 TWD'], undefined, ['1,247.5 TWD']]) {
    await rerender({ terms });
    seen.push(result.current[0]);
  }
  expect(seen).toEqual([true, true, true, true, false]);
});
