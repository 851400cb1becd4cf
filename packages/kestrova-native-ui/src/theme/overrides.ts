import { Platform, StyleSheet, type TextStyle } from 'react-native';
import { palette } from './palette';

/**
 * How a variant changes a control: properties that win over the caller's, and styles that are laid over the
 * control's own, by the names of its parts.
 */
export type Variant = {
  props?: Record<string, string | number | boolean>;
  styles?: Record<string, TextStyle>;
  /** How many letters a field has room for. Longer texts are drawn smaller, so that no digit is cut off. */
  room?: number;
};

const placeholder = { placeholderTextColor: palette.placeholderColor };
const inputText = { color: palette.highlightedTextColor };
const amount: TextStyle = { borderBottomWidth: 0, fontFamily: 'Roboto-Medium' };

const tick = { tickColor: 'white', tintColor: palette.primaryColor };
const pressable: TextStyle = Platform.OS === 'web' ? { cursor: 'pointer' } : {};

function checkbox(label: TextStyle, touch: TextStyle = {}): Variant {
  return {
    props: tick,
    styles: {
      checkbox: { backgroundColor: palette.placeholderColor, ...touch },
      label: { ...label, ...touch },
    },
  };
}

const bare: TextStyle = {
  backgroundColor: 'transparent',
  paddingVertical: 0,
  paddingHorizontal: 0,
  borderRadius: 0,
};
const spread: TextStyle = { width: '100%', justifyContent: 'space-between' };

export const overrides: Record<string, Record<string, Variant>> = {
  Separator: {
    default: { styles: { root: { backgroundColor: palette.borderColor, marginVertical: 12 } } },
    narrow: { styles: { root: { backgroundColor: palette.borderColor, marginVertical: 8 } } },
    plain: { styles: { root: { backgroundColor: palette.separatorColor, marginVertical: 0 } } },
  },
  Button: {
    default: {
      styles: {
        root: { flexDirection: 'column' },
        button: { backgroundColor: palette.primaryColor },
        text: { color: 'white' },
      },
    },
    outlined: { props: { allCapitals: false, outlined: true } },
    link: {
      props: { allCapitals: false },
      styles: {
        root: { flexDirection: 'row' },
        button: { minHeight: 0, backgroundColor: 'transparent', boxShadow: 'none' },
        text: { color: '#464646' },
      },
    },
  },
  TextInput: {
    default: {
      props: placeholder,
      styles: {
        label: { color: palette.textColor },
        input: { ...inputText, borderColor: palette.borderColor },
      },
    },
    twoFactor: {
      props: placeholder,
      styles: {
        input: {
          ...inputText,
          borderBottomWidth: 0,
          textAlign: 'center',
          fontSize: 33,
          height: 64,
        },
      },
    },
    contactAddTwoFactor: {
      props: placeholder,
      styles: {
        input: { ...inputText, borderBottomWidth: 0, textAlign: 'left', fontSize: 33, height: 33 },
      },
    },
    fill: {
      props: placeholder,
      styles: { input: { ...inputText, borderColor: palette.borderColor } },
    },
    amountToggle: {
      room: 11,
      styles: {
        input: { ...amount, width: 220, flexBasis: 220, textAlign: 'center', fontSize: 33 },
      },
    },
    yield: {
      styles: {
        input: {
          ...amount,
          width: 220,
          flexBasis: 220,
          height: 40,
          textAlign: 'center',
          fontSize: 33,
        },
      },
    },
    cryptoInput: {
      room: 14,
      styles: { input: { ...amount, textAlign: 'left', fontSize: 23, marginTop: 5 } },
    },
    desktopCryptoInput: {
      styles: { input: { ...amount, textAlign: 'left', fontSize: 33 } },
    },
  },
  SearchBar: {
    default: {
      props: {
        placeholderTextColor: '#FFFFFF80',
        cancelButtonTextColor: 'white',
        searchIconColor: 'white',
        clearIconColor: 'white',
      },
      styles: {
        inputContainer: { backgroundColor: '#00000011' },
        input: { color: 'white' },
        cancelButton: { color: 'white' },
        cancelButtonDisabled: { color: 'white' },
      },
    },
    desktopDefault: {
      props: {
        placeholderTextColor: palette.placeholderColor,
        cancelButtonTextColor: palette.textColor,
        searchIconColor: palette.textColor,
        clearIconColor: palette.textColor,
      },
      styles: {
        inputContainer: {
          backgroundColor: 'white',
          borderWidth: 1,
          borderColor: '#eaeaea',
          boxShadow: '0 2px 7px rgba(0, 0, 0, 0.1)',
          paddingVertical: 26,
          paddingHorizontal: 23,
          marginBottom: 32,
        },
        input: { color: '#262626', fontSize: 17, outlineWidth: 0 },
        cancelButton: { color: palette.textColor },
        cancelButtonDisabled: { color: palette.textColor },
      },
    },
    /** Stands above the list that it filters. */
    filter: {
      props: { ...placeholder, clearIconColor: palette.textColor },
      styles: { input: { ...inputText, fontSize: 15 } },
    },
  },
  HighlightText: {
    default: { styles: { highlightText: { color: palette.primaryColor } } },
    title: {
      styles: {
        root: { ...inputText, fontWeight: '500' },
        highlightText: { color: palette.primaryColor },
      },
    },
    content: {
      styles: {
        root: { color: palette.textColor },
        highlightText: { color: palette.primaryColor },
      },
    },
  },
  Checkbox: {
    default: checkbox({ fontSize: 11, lineHeight: 15, ...inputText }),
    warning: checkbox({ fontSize: 15, lineHeight: 19, color: palette.primaryColor }),
    large: checkbox({ fontSize: 15, lineHeight: 19, color: palette.textColor }, pressable),
    deepLarge: checkbox({ fontSize: 15, lineHeight: 19, color: '#262626' }, pressable),
    yieldRow: checkbox({ fontSize: 15, lineHeight: 21, color: '#464646' }),
  },
  CopyableLink: {
    default: {
      styles: {
        text: {
          ...inputText,
          textAlign: 'center',
          fontSize: 19,
          lineHeight: 19,
          fontWeight: '500',
        },
        link: { fontSize: 13, color: palette.linkColor },
      },
    },
    plain: {
      styles: {
        root: bare,
        text: { ...inputText, textAlign: 'right', fontSize: 15, fontWeight: '500', opacity: 1 },
      },
    },
    large: {
      styles: {
        root: bare,
        wrapper: spread,
        textContainer: { paddingHorizontal: 0, paddingRight: 10 },
        text: { ...inputText, fontSize: 22, fontWeight: '500', opacity: 1 },
      },
    },
    lineBankTxID: {
      styles: {
        root: { backgroundColor: 'rgba(50, 123, 221, 0.05)', paddingHorizontal: 10 },
        wrapper: spread,
        textContainer: { paddingHorizontal: 0, marginRight: 10 },
        text: { ...inputText, textAlign: 'center', fontSize: 12, fontWeight: '400', opacity: 1 },
      },
    },
  },
  HeaderButtons: {
    default: { props: { iconSize: 23, color: 'white' } },
    desktopDefault: { props: { iconSize: 34, color: palette.textColor } },
  },
};

for (const variants of Object.values(overrides)) {
  for (const variant of Object.values(variants)) {
    if (variant.styles) variant.styles = StyleSheet.create(variant.styles);
  }
}
