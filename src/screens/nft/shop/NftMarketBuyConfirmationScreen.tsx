import { Alert, BigNumber, HeaderBackButton, HeaderButtons, QoxButton } from 'kestrova-native-ui';
import { Analytics, GA4_EVENTS } from '@/services/analytics';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { confirmByCode } from '@/widgets/form/confirmByCode';
import { RichCheckbox } from '@/widgets/form/RichCheckbox';
import { useAgreement } from '@/widgets/form/useAgreement';
import { ExternalLink } from '@/widgets/links/ExternalLink';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { sendNftMintOTP, useNftMint, usePurchase } from './operations';
import { PurchaseCard } from './parts/PurchaseCard';
import { closedBy, costOf, timeOf } from './rules';
import { useMissing } from './useMissing';
import { useNow } from './useNow';

const SCREEN = 'NftMarketBuyConfirmationScreen';
const EVENTS = GA4_EVENTS.NFT_MARKET;

/** Shows what is bought and what it costs. Nothing is paid that didn't stand here. */
export function NftMarketBuyConfirmationScreen({ route }: ScreenProps<'NftMarketBuyConfirmation'>) {
  const { collectionId, marketId, amount = '' } = route.params;
  const t = useTranslate();
  const purchase = usePurchase(SCREEN, { marketId });
  useMissing(purchase.error);
  useOnReturn(() => void purchase.refetch());

  const item = purchase.data?.item;
  const cost = item && costOf(item, amount);
  const [isAgreed, setIsAgreed] = useAgreement(purchase.data && [cost?.total]);
  const mint = useNftMint(() => setIsAgreed(false));
  const now = useNow(timeOf(item?.publicSaleStartAt), timeOf(item?.publicSaleEndAt));
  const state = item && closedBy(item, now);
  const isShort = !!cost && new BigNumber(purchase.data?.balance ?? NaN).lt(cost.total);
  const openItem = () => NavigationService.navigate('NftMarketDetail', { collectionId, marketId });

  async function buy() {
    if (!item) return;
    if (isShort) return Alert.alert('', t('nft_market:balance_insufficient'));
    const nftMintInput = { marketId, amount };
    const bought = { ...nftMintInput, name: item.name };
    const label = `${item.name}-${amount}`;
    let sending = 'send';
    await confirmByCode({
      reconcile: () => mint.reconcile(bought),
      async send() {
        Analytics.trackFirebaseEvent(EVENTS.NFT_MINT_SEND_OTP, { label: `${label}-${sending}` });
        sending = 'resend';
        const outcome = await sendNftMintOTP(SCREEN, { nftMintInput });
        Analytics.trackFirebaseEvent(
          outcome.data ? EVENTS.NFT_MINT_SEND_OTP_SUCCESS : EVENTS.NFT_MINT_SEND_OTP_FAILURE,
        );
        return outcome;
      },
      async act(otpInput) {
        Analytics.trackFirebaseEvent(EVENTS.NFT_MINT, { label });
        const outcome = await mint(bought, otpInput);
        if (outcome.data) Analytics.trackFirebaseEvent(EVENTS.NFT_MINT_SUCCESS, { label });
        else Analytics.trackFirebaseEvent(EVENTS.NFT_MINT_FAILURE);
        return outcome;
      },
      onDone: ({ id }) =>
        NavigationService.finish('HistoryNftOrderDetailModal', { transactionId: id }),
    });
  }

  return (
    <Screen
      header={{
        // An address leads here without the item's page beneath.
        headerLeft: () => <HeaderBackButton onPress={openItem} />,
        headerRight: () => (
          <HeaderButtons>
            <HeaderButtons.Item title={t('cancel')} onPress={openItem} />
          </HeaderButtons>
        ),
      }}
      foot={
        <QoxButton
          title={t(state ? `nft_market:label.${state}` : 'nft_market:buy_now')}
          disabled={!isAgreed || !cost || purchase.loading || state !== undefined}
          onPress={() => void buy()}
        />
      }
    >
      <Loaded query={purchase}>
        {(known) => (
          <>
            <PurchaseCard {...known} amount={amount} cost={cost} isShort={isShort} />
            <RichCheckbox
              value={isAgreed}
              onSelect={setIsAgreed}
              textKey="nft_market:agreement"
              components={{ 0: <ExternalLink href={t('nft_market:tos_url')} /> }}
            />
          </>
        )}
      </Loaded>
    </Screen>
  );
}
