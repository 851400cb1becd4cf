import { Text } from 'kestrova-native-ui';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { CUSTOMER_SERVICE } from '@/services/settings';
import type { TextKey } from '@/texts/texts';
import { callCustomerService, mailToCustomerService } from '@/widgets/links/customerService';
import { RichText } from '@/widgets/links/RichText';

type ContactUsProps = {
  /** A sentence with the phone number in tag 0 and the address in tag 1. */
  titleKey?: TextKey;
  emoji?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** Tells how to reach customer service, which a press then does. */
export function ContactUs({
  titleKey = 'trade:contact_us',
  emoji,
  style,
  textStyle,
}: ContactUsProps) {
  const link = (reach: () => unknown) => (
    <Text role="link" tone="link" onPress={() => void reach()} />
  );
  return (
    <View style={[styles.notice, style]}>
      {!!emoji && <Text style={styles.emoji}>{emoji}</Text>}
      <RichText
        textKey={titleKey}
        values={CUSTOMER_SERVICE}
        components={[link(callCustomerService), link(() => mailToCustomerService())]}
        size="small"
        style={[styles.text, textStyle]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  emoji: { fontSize: 24 },
  text: { flexShrink: 1 },
});
