import { processColor } from 'react-native';

function colour(channels, opacity) {
  const [red, green, blue] = channels;
  const string = () => `rgba(${channels.map(Math.round).join(', ')}, ${opacity})`;
  const isDark = () => (red * 2126 + green * 7152 + blue * 722) / 10000 < 128;
  const self = {
    channels,
    alpha: (value) => (value === undefined ? opacity : colour(channels, value)),
    fade: (ratio) => colour(channels, opacity * (1 - ratio)),
    /** Takes from the lightness and leaves hue and saturation as they are. */
    darken(ratio) {
      const light = (Math.max(...channels) + Math.min(...channels)) / 510;
      const next = light * (1 - ratio);
      const room = (lightness) => 1 - Math.abs(2 * lightness - 1);
      const spread = room(light) && room(next) / room(light);
      return colour(
        channels.map((value) => 255 * next + (value - 255 * light) * spread),
        opacity,
      );
    },
    mix: (other, weight) =>
      colour(
        channels.map((value, index) => value + (other.channels[index] - value) * weight),
        opacity,
      ),
    isDark,
    isLight: () => !isDark(),
    rgb: () => self,
    hex: string,
    string,
    toString: string,
  };
  return self;
}

/** What React Navigation asks of colours, by what reads them for React Native anyway. */
export default function Color(text) {
  const value = processColor(text) ?? 0;
  return colour(
    [16, 8, 0].map((place) => (value >>> place) & 255),
    (value >>> 24) / 255,
  );
}
