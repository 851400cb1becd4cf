import { QoxButton, Text, TextInput } from 'kestrova-native-ui';
import { useProfile } from '@/api/profile';
import { hasSecondFactor } from '@/api/profile/userProfile';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { AddressInput } from '@/widgets/contacts/AddressInput';
import { useForm } from '@/widgets/form/useForm';
import { askForSecondFactor } from '@/widgets/guards';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { chainOf } from './chain';

/** Names somebody to send NFTs to. */
export function NftContactAddScreen({ route }: ScreenProps<'NftContactAdd'>) {
  const chain = chainOf(route.params.coin)?.name ?? '';
  const t = useTranslate();
  const profile = useProfile();
  const { values, field } = useForm({ name: '', address: '' });
  const label = t('nftContact:address_label', { protocol: chain });

  function save(twoFactorType: string) {
    if (!hasSecondFactor(twoFactorType)) return void askForSecondFactor();
    NavigationService.navigate('NftContactAddTwoFactor', {
      ...route.params,
      name: values.name,
      address: values.address.trim(),
    });
  }

  return (
    <Screen kind="form">
      <TextInput
        label={t('contact:name')}
        placeholder={t('form:contact_name')}
        {...field('name')}
      />
      <AddressInput currency={chain} label={label} placeholder={label} {...field('address')} />
      <Loaded query={profile}>
        {({ user }) => (
          <QoxButton
            title={t('save')}
            disabled={!values.name.trim() || !values.address.trim()}
            onPress={() => save(user.twoFactorType)}
          />
        )}
      </Loaded>
      <Text size="small">{t('nft:contact_add_info')}</Text>
    </Screen>
  );
}
