import { PickerSelect, QoxButton, showSnackBar, Text, TextInput } from 'kestrova-native-ui';
import { SOL_DOC } from '@/api/currency/depositNotes';
import { useProfile } from '@/api/profile';
import { hasSecondFactor } from '@/api/profile/userProfile';
import { hasText, useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { AddressInput } from '@/widgets/contacts/AddressInput';
import { useForm } from '@/widgets/form/useForm';
import { askForSecondFactor } from '@/widgets/guards';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { useProtocols } from './operations';
import { canSave, isEmail, notesOf, toContact } from './rules';

/** Names somebody to send a coin to: another member by e-mail, or an address on one of the coin's networks. */
export function ContactAddScreen({ route }: ScreenProps<'ContactAdd'>) {
  const { currency } = route.params;
  const t = useTranslate();
  const profile = useProfile();
  const protocols = useProtocols('ContactAddScreen', { currency });
  const { values, set, field, choice } = useForm({
    name: '',
    recipient: '',
    memo: '',
    network: '',
  });
  const isMember = isEmail(values.recipient);
  const { hint, networks: note } = notesOf(currency);
  const networks = protocols.data ?? [];
  const only = networks.length === 1 ? networks[0]?.id : undefined;
  const draft = { currency, ...values, network: only ?? values.network };

  function save(twoFactorType: string) {
    const contact = toContact(draft);
    if (contact.currencyVersion === '') {
      showSnackBar(t('contact:mandatory_protocol'), { status: 'error' });
    } else if (hasSecondFactor(twoFactorType)) {
      NavigationService.navigate('ContactAddTwoFactorModal', contact);
    } else void askForSecondFactor();
  }

  return (
    <Screen kind="form">
      <TextInput
        label={t('contact:name')}
        placeholder={t('form:contact_name')}
        {...field('name')}
      />
      <AddressInput
        currency={currency}
        label={t('contact:email_or_address')}
        placeholder={t('form:email_or_currency_address', { currency })}
        {...field('recipient')}
        // Whoever is reached by e-mail needs no network; a choice made before would come back unseen.
        onChangeText={(recipient) => set({ recipient, ...(isEmail(recipient) && { network: '' }) })}
      />
      {currency === 'XLM' && !isMember && (
        <AddressInput
          currency={currency}
          label={t('form:xlm_memo')}
          placeholder={t('form:xlm_memo')}
          {...field('memo')}
        />
      )}
      <Loaded query={protocols}>
        {() =>
          networks.length > 1 && (
            <PickerSelect
              label={t('contact:protocol')}
              placeholder={t(
                isMember ? 'contact:select_protocol' : 'contact:select_protocol_mandatory',
              )}
              disabled={isMember}
              items={networks.map(({ id, protocol }) => ({
                value: id,
                label: (protocol || id).toUpperCase(),
              }))}
              {...choice('network')}
            />
          )
        }
      </Loaded>
      {hasText(hint) && (
        <Text size="small" tone="error">
          {t(hint)}
        </Text>
      )}
      <Loaded query={profile}>
        {({ user }) => (
          <QoxButton
            title={t('save')}
            // Members are reached without a network.
            disabled={!canSave(draft) || !(isMember || protocols.data)}
            onPress={() => save(user.twoFactorType)}
          />
        )}
      </Loaded>
      {hasText(note) && <Text size="small">{t(note)}</Text>}
      {currency === 'SOL' && (
        <Text
          size="small"
          tone="link"
          role="link"
          onPress={() => NavigationService.navigateWebView(t('asset:sol_doc'), SOL_DOC)}
        >
          {t('asset:sol_warning_withdraw')}
        </Text>
      )}
    </Screen>
  );
}
