import { Size, Text, themes } from 'kestrova-native-ui';
import { View } from 'react-native';
import { Named } from '../parts/Named';
import type { Section } from '../parts/section';

const { palette, sizes, styles } = themes.light;

const swatch = (backgroundColor: string) => (
  <View
    style={{
      width: 40,
      height: 40,
      borderRadius: 4,
      borderWidth: 1,
      borderColor: '#eee',
      backgroundColor,
    }}
  />
);

export const theme: Section = {
  palette: () => (
    <Named
      things={Object.fromEntries(
        Object.entries(palette).map(([name, color]) => [name, swatch(color)]),
      )}
    />
  ),
  styles: (t) =>
    (['title', 'content', 'tips', 'listItemValue'] as const).map((name) => (
      <Text key={name} style={styles[name]}>
        {`${name}: ${t('landing:hero.title')}`}
      </Text>
    )),
  textFontSize: (t) =>
    Object.values(Size).map((size) => (
      <Text key={size} style={{ fontSize: sizes.textFontSize[size] }}>
        {`${size}: ${t('landing:hero.title')}`}
      </Text>
    )),
  fontWeight: (t) =>
    (['400', '500', '700'] as const).map((fontWeight) => (
      <Text key={fontWeight} style={{ fontSize: 18, fontWeight }}>
        {`${fontWeight}: ${t('landing:hero.title')}`}
      </Text>
    )),
};
