import { Text } from './Text';

type ErrorHintProps = { children?: string; id?: string; testID?: string };

/** What is wrong with a field, under it. */
export const ErrorHint = ({ children, ...props }: ErrorHintProps) =>
  !!children && (
    <Text
      {...props}
      role="alert"
      aria-live="polite"
      size="tiny"
      tone="error"
      style={{ marginTop: 4, textAlign: 'right' }}
    >
      {children}
    </Text>
  );
