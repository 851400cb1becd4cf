import { QoxButton, Text } from 'kestrova-native-ui';
import { Component, type ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { captureError } from '@/services/errorReports';
import { useTranslate } from '@/services/i18n';

type Props = {
  children: ReactNode;
  /** What the page can do without for a while goes without a word, and comes back by itself. */
  isQuiet?: boolean;
};
type State = { hasFailed: boolean; attempts: number };

/** The first of the waits, each twice as long as the one before. */
const WAIT_MS = 2000;

/**
 * Keeps a fault in what it holds from taking the rest of the app along: it reports, says so, and draws its content once
 * more on demand. A page that fails again on the web is loaded anew, since a new release may have taken its place.
 */
export class ErrorBoundary extends Component<Props, State> {
  state: State = { hasFailed: false, attempts: 0 };
  #waiting?: ReturnType<typeof setTimeout>;

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: Error) {
    captureError(error);
    if (this.props.isQuiet) {
      this.#waiting = setTimeout(this.#redraw, WAIT_MS * 2 ** this.state.attempts);
    }
  }

  componentWillUnmount() {
    clearTimeout(this.#waiting);
  }

  #redraw = () => this.setState(({ attempts }) => ({ hasFailed: false, attempts: attempts + 1 }));

  #retry = () => {
    if (Platform.OS === 'web' && this.state.attempts > 0) window.location.reload();
    else this.#redraw();
  };

  render() {
    if (!this.state.hasFailed) return this.props.children;
    return this.props.isQuiet ? null : <Failure onRetry={this.#retry} />;
  }
}

/** Stands in place of what could not be shown, with the way to try again. */
export function Failure({ message, onRetry }: { message?: string; onRetry: () => void }) {
  const t = useTranslate();
  return (
    <View style={styles.block}>
      <Text role="alert" centred>
        {message ?? t('error:page_failed')}
      </Text>
      <QoxButton title={t('error:please_retry')} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 32 },
});
