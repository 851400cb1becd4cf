import { StyleSheet } from 'react-native';
import { MAX_WIDTH } from '../layout/width';
import { palette } from './palette';

/** Styles that screens of every area share. */
export const styles = StyleSheet.create({
  container: { flex: 1, overflow: 'hidden', backgroundColor: palette.primaryBgColor },
  title: {
    color: palette.highlightedTextColor,
    fontSize: 22,
    fontWeight: '500',
    lineHeight: 26,
    textAlign: 'center',
    marginBottom: 16,
  },
  content: {
    color: palette.highlightedTextColor,
    fontSize: 15,
    lineHeight: 22,
    marginBottom: 8,
    textAlign: 'center',
  },
  tips: {
    color: palette.textColor,
    fontSize: 13,
    lineHeight: 20,
    textAlign: 'center',
    marginTop: 8,
  },
  fill: { flex: 1 },
  listItemValue: { fontSize: 14, color: palette.regular },
  qrcodeContainer: {
    backgroundColor: '#fff',
    borderRadius: 6,
    paddingTop: 32,
    paddingBottom: 14,
    paddingHorizontal: 20,
    minHeight: 296,
  },
  qrcode: { alignItems: 'center' },
  address: { width: '100%', marginTop: 25, marginBottom: 10, textAlign: 'center' },
  triangle: {
    width: 0,
    height: 0,
    borderStyle: 'solid',
    borderLeftWidth: 4,
    borderRightWidth: 4,
    borderBottomWidth: 6,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    transform: [{ rotate: '180deg' }],
  },
  headerContainer: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    width: MAX_WIDTH,
    marginHorizontal: 'auto',
    marginTop: 15,
    // As with the largest button, so that titles stand at one height whatever is beside them.
    minHeight: 88,
    position: 'relative',
  },
  headerTitle: {
    position: 'absolute',
    left: 0,
    right: 0,
    width: MAX_WIDTH,
    textAlign: 'center',
    fontSize: 28,
    fontWeight: '500',
    color: '#262626',
  },
  headerItemContainer: { flexDirection: 'row', marginVertical: 20 },
  footerAnimation: {
    position: 'relative',
    paddingVertical: 20,
    borderTopWidth: 1,
    borderColor: 'transparent',
    marginVertical: 10,
  },
});
