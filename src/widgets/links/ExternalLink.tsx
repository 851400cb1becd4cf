import { Text } from 'kestrova-native-ui';
import type { ComponentProps } from 'react';
import { openUrl } from '@/widgets/links/openUrl';

/** A text that opens a web page outside of the app. */
export const ExternalLink = ({
  href,
  ...props
}: ComponentProps<typeof Text> & { href: string }) => (
  <Text role="link" tone="link" onPress={() => void openUrl(href)} {...props} />
);
