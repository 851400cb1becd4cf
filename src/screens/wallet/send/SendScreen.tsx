import { useTranslate } from '@/services/i18n';
import type { ScreenProps } from '@/services/routes';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { useTransferTerms } from './documents';
import { SendForm } from './parts/SendForm';
import { feeTo } from './rules';

/** How much of a coin goes to a contact. */
export function SendScreen({ route }: ScreenProps<'Send'>) {
  const { currency, contact } = route.params;
  const t = useTranslate();
  const terms = useTransferTerms('SendScreen', currency, contact);
  const fee = terms.data && feeTo(contact, terms.data.fees);
  return (
    <Screen header={{ title: t('asset:send_coin', { name: currency }) }}>
      <Loaded query={{ ...terms, data: fee === undefined ? fee : terms.data }}>
        {(known) => <SendForm currency={currency} contact={contact} terms={known} />}
      </Loaded>
    </Screen>
  );
}
