/*
 * Renders the icon components and reads the native tree, to check that names lead to drawings,
 * that size and colour follow the rules of box and tint, and that unknown names leave nothing
 * behind.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { coins } from './coins';
import { CryptoIcon } from './CryptoIcon';
import { glyphs } from './glyphs';
import { pictures } from './pictures';
import { ProtocolIcon } from './ProtocolIcon';
import { registry } from './registry';
import { rows } from './rows';
import { SvgIcon } from './SvgIcon';

type Canvas = { type: string; props: Record<string, unknown> } | null;

const canvas = async () => {
  // Until its table has loaded an icon is an empty View, so the type is awaited before the props
  // are read.
  await waitFor(() => expect((screen.toJSON() as Canvas)?.type).toBe('RNSVGSvgView'));
  return (screen.toJSON() as NonNullable<Canvas>).props;
};

test('every registered name has its drawing', () => {
  const drawn = { ...glyphs, ...rows, ...pictures };
  // 23 glyphs, 56 rows and 16 pictures. A name listed twice would be merged by the Map and lower
  // the count.
  expect(registry.size).toBe(95);
  expect([...registry.keys()].filter((name) => !(name in drawn))).toEqual([]);
});

// A pair of sides ignores the size even when it is square, as the [80, 80] of icon-unlock-pin
// shows.
test.each([
  ['takes the tint when it has no colour', { name: 'add' }, [20, 20, '#515251']],
  ['takes the tint for an empty colour', { name: 'add', color: '' }, [20, 20, '#515251']],
  ['takes size and colour', { name: 'add', size: 22, color: '#fff' }, [22, 22, '#fff']],
  ['takes one side each', { name: 'back', width: 8, height: 13 }, [8, 13, '#515251']],
  ['keeps a box of two sides', { name: 'icon-line-chart', size: 40 }, [24, 20, '#515251']],
  ['keeps the size of an illustration', { name: 'icon-unlock-pin', size: 40 }, [80, 80, '#515251']],
])('an icon %s', async (_, props, [width, height, color]) => {
  await render(<SvgIcon {...props} />);
  expect(await canvas()).toMatchObject({ width, height, color });
});

test.each(['Back', 'icon-tag-qox', 'constructor', ''])(
  'the name "%s" draws nothing',
  async (name) => {
    await render(
      <>
        <SvgIcon name={name} />
        <CryptoIcon name={name} />
        <ProtocolIcon name={name} />
      </>,
    );
    // An SvgIcon that was merely still loading would leave a View, so null means that the name was
    // not found.
    expect(screen.toJSON()).toBeNull();
  },
);

test('every coin of the table is drawn', async () => {
  await render(
    <View testID="coins">
      {Object.keys(coins).map((code) => (
        <CryptoIcon key={code} name={code} />
      ))}
    </View>,
  );
  await waitFor(() => {
    const drawn = screen.getByTestId('coins').children as Canvas[];
    // Empty boxes are not counted, so the wait lasts until the whole table is drawn.
    expect(drawn.filter((coin) => coin?.type === 'RNSVGSvgView')).toHaveLength(40);
  });
});
