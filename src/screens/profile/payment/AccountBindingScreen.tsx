import { useQuery } from '@apollo/client/react';
import {
  Alert,
  IconButton,
  QoxList,
  QoxListItem,
  showSnackBar,
  StatusNoRecords,
  SvgIcon,
  Text,
  useTheme,
} from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { ifKnown } from '@/api/client/partialResultLink';
import { useOffersLineBank, useProfile } from '@/api/profile';
import { AvailableFeaturesQuery } from '@/api/profile/operations';
import { useTranslate } from '@/services/i18n';
import { blocking } from '@/widgets/form/useSubmit';
import { Loaded } from '@/widgets/page/Loaded';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { lineBankDeleteBinding } from './operations';

/** The LINE Bank account that orders can be paid from. It is bound elsewhere, and removed here. */
export function AccountBindingScreen() {
  const isOffered = useOffersLineBank();
  const features = useQuery(AvailableFeaturesQuery);
  const isKnown = ifKnown(features.data?.availableFeatures, 'status') !== undefined;
  const profile = useProfile({ skipCache: true, needs: ['lineBankAccount'] });
  useOnReturn(() => void profile.refetch());
  return (
    <Loaded query={{ ...features, data: isKnown || undefined }}>
      {() => (
        <Loaded query={profile}>
          {({ user }) =>
            isOffered && user.lineBankAccount?.bankAccountName ? (
              <BoundAccount name={user.lineBankAccount.bankAccountName} />
            ) : (
              <AccountBindingEmpty />
            )
          }
        </Loaded>
      )}
    </Loaded>
  );
}

function BoundAccount({ name }: { name: string }) {
  const t = useTranslate();
  const { palette } = useTheme();

  async function remove() {
    const question = t('payment_methods:bind_line_bank.delete_binding_confirmation');
    if (!(await Alert.ask(question, '', { yes: t('delete'), isDestructive: true }))) return;
    if (!(await blocking(lineBankDeleteBinding('AccountBindingScreen', {})))) return;
    showSnackBar(t('payment_methods:bind_line_bank.delete_success'), { status: 'success' });
  }
  return (
    <QoxList
      sectionType="grouped"
      sections={[{ data: [name] }]}
      keyExtractor={(item) => item}
      renderItem={({ item }) => (
        <QoxListItem
          iconView={<SvgIcon name="line-bank" width={24} height={24} />}
          text={t('payment_methods:line_bank')}
          value={item}
          accessoryType="custom"
          accessoryView={
            <IconButton
              name="ion-ios-close-circle"
              aria-label={t('remove')}
              size={24}
              color={palette.tabBarItemColor}
              onPress={() => void remove()}
            />
          }
        />
      )}
    />
  );
}

function AccountBindingEmpty() {
  const t = useTranslate();
  return (
    <View style={styles.empty}>
      <StatusNoRecords />
      <Text centred>{t('trade:no_data')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
});
