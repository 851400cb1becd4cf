import { QoxButton } from 'kestrova-native-ui';
import { StyleSheet } from 'react-native';
import { useUserProfilesCache } from '@/api/profile';
import { useAuth } from '@/api/records/session';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { checkAccountLevel, openSignIn, STAGE } from '@/widgets/guards';
import { isOpen } from '../../rules';
import type { Product } from '../operations';
import { subscribeTitle } from '../rules';

/** Lets a member into a product, or says why it is closed. */
export function SubscribeButton({ product }: { product: Product }) {
  const t = useTranslate();
  const { isAuth } = useAuth();
  const { data, loading } = useUserProfilesCache();
  const isClosed = !isOpen(product);

  function subscribe() {
    if (!isAuth) openSignIn();
    // A level that isn't known yet refuses nothing: the form asks for it.
    else if (loading || checkAccountLevel(data.user.accountLevel, STAGE.CAN_RECEIVE_AND_SEND)) {
      NavigationService.navigate('SubscribeModal', {
        screen: 'Subscribe',
        params: { id: product.id },
      });
    }
  }
  return (
    <QoxButton
      title={t(subscribeTitle(product))}
      disabled={isClosed}
      style={styles.button}
      buttonStyle={isClosed && styles.closed}
      textStyle={isClosed && styles.reason}
      onPress={subscribe}
    />
  );
}

const styles = StyleSheet.create({
  button: { flex: 55 },
  closed: { backgroundColor: '#f4f4f4', boxShadow: 'none' },
  reason: { color: '#464646' },
});
