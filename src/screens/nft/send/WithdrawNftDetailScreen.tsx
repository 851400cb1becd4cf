import { Alert, BigNumber, Text } from 'kestrova-native-ui';
import { hasFailed } from '@/api/client/partialResultLink';
import { useFiatCurrency } from '@/api/records/currencies';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { SendingScreen } from '@/widgets/contacts/SendingScreen';
import { confirmByCode } from '@/widgets/form/confirmByCode';
import { useAgreement } from '@/widgets/form/useAgreement';
import { Loaded } from '@/widgets/page/Loaded';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { chainOf } from './chain';
import { sendNftWithdrawOTP, useNftWithdraw, useSending } from './operations';
import { SendingCard } from './parts/SendingCard';

const SCREEN = 'WithdrawNftDetailScreen';

/** Shows which NFT goes to whom. Nothing is sent that didn't stand here. */
export function WithdrawNftDetailScreen({ route }: ScreenProps<'WithdrawNftDetail'>) {
  const { ownershipId, contactId, coin } = route.params;
  const t = useTranslate();
  const fiatCurrency = useFiatCurrency();
  const protocol = chainOf(coin)?.key ?? '';
  const sending = useSending(SCREEN, { sn: ownershipId, coin, protocol });
  // The fee may have been bought meanwhile.
  useOnReturn(() => void sending.refetch());
  const listed = sending.data?.contacts.find(({ id }) => id === contactId);
  const contact = listed && !hasFailed(listed, 'address') ? listed : undefined;
  const [isAgreed, setIsAgreed] = useAgreement(contact && [contact.address, sending.data?.fee]);
  const withdraw = useNftWithdraw(() => setIsAgreed(false));

  async function submit() {
    if (!sending.data || !contact) return;
    const { nft, balance, fee } = sending.data;
    if (new BigNumber(balance).lt(fee)) {
      const values = { qoxBalance: balance, withdrawalFee: fee };
      const answers = { yes: t('nft:top_up'), no: t('ok') };
      const text = t('nft:insufficient_fee_content', values);
      if (!(await Alert.ask(t('nft:insufficient_fee'), text, answers))) return;
      return NavigationService.navigate('TradeModal', {
        screen: 'Trade',
        params: { side: 'buy', currency: 'QOX', fiatCurrency },
      });
    }
    const transactionInput = { ownershipId, contactId, amount: 1 };
    const sent = { transactionInput, tokenId: nft.tokenId, address: contact.address };
    await confirmByCode({
      reconcile: () => withdraw.reconcile(sent),
      send: () => sendNftWithdrawOTP(SCREEN, { transactionInput }),
      act: (otpInput) => withdraw(sent, otpInput),
      onDone: ({ id }) =>
        NavigationService.finish('HistoryNftTransactionDetailModal', { transactionId: id }),
    });
  }

  return (
    <SendingScreen
      currency="NFT"
      isShown={!!contact}
      isLoading={sending.loading}
      isAgreed={isAgreed}
      setIsAgreed={setIsAgreed}
      onSubmit={() => void submit()}
    >
      <Loaded query={{ ...sending, data: listed && !contact ? undefined : sending.data }}>
        {({ nft, fee }) =>
          contact ? (
            <SendingCard nft={nft} contact={contact} fee={fee} />
          ) : (
            <Text centred role="alert">
              {t('contact:not_found')}
            </Text>
          )
        }
      </Loaded>
    </SendingScreen>
  );
}
