import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'kestrova-native-ui';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { PinnedTabsList } from './PinnedTabsList';
import { usePages } from './usePages';

const HEADER = 160;

function Page() {
  const [tab, setTab] = useState('long');
  const pages = async ({ after }: { after: string }) =>
    after === '0' ? Array.from({ length: 5 }, (_, id) => ({ id: `${tab} ${id}` })) : [];
  return (
    <PinnedTabsList
      header={<Text>banner</Text>}
      tabs={{
        items: [
          { label: 'Long', value: 'long' },
          { label: 'Short', value: 'short' },
        ],
        value: tab,
        onSelect: setTab,
      }}
      list={usePages({ pages, question: tab })}
      columns={2}
      renderEntry={({ id }) => <Text>{id}</Text>}
      empty={<Text>empty</Text>}
    />
  );
}

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

type Element = ReturnType<typeof screen.getByText>;

const scrollerOf = (element: Element): Element =>
  element.type === 'RCTScrollView' ? element : scrollerOf(element.parent!);

test('the tabs stay at the top, and can be pressed there', async () => {
  await render(
    <NavigationContainer>
      <SafeAreaProvider initialMetrics={metrics}>
        <Page />
      </SafeAreaProvider>
    </NavigationContainer>,
  );
  await screen.findByText('long 4');
  expect(screen.getAllByText('Short')).toHaveLength(1);

  const header = screen.getByText('banner').parent!;
  await fireEvent(header, 'layout', { nativeEvent: { layout: { height: HEADER } } });
  await fireEvent.scroll(scrollerOf(screen.getByText('long 0')), {
    nativeEvent: {
      contentOffset: { y: HEADER },
      contentSize: { height: 4000, width: 390 },
      layoutMeasurement: { height: 700, width: 390 },
    },
  });
  const pinned = screen.getAllByText('Short');
  expect(pinned).toHaveLength(2);
  await fireEvent.press(pinned[1]!);
  await screen.findByText('short 4');
  expect(screen.queryByText('long 0')).toBeNull();
});
