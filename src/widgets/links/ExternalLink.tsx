import { Text, type TextProps } from 'react-native';
import { openUrl } from '@/widgets/links/openUrl';

/** A text that opens a web page outside of the app. */
export const ExternalLink = ({ href, ...props }: TextProps & { href: string }) => (
  <Text role="link" onPress={() => void openUrl(href)} {...props} />
);
