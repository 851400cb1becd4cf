import { formatCountdown, Text, useCountdown } from 'kestrova-native-ui';
import { DURATION_INTERVAL_MINUTES } from '../../rules';

/** How long a code can still be paid. The server decides when it can't. */
export function Countdown({ createdAt }: { createdAt: number }) {
  const length = DURATION_INTERVAL_MINUTES * 60_000;
  const { countdown } = useCountdown({ startTime: createdAt, length });
  return (
    <Text size="figure" role="timer">
      {formatCountdown(countdown)}
    </Text>
  );
}
