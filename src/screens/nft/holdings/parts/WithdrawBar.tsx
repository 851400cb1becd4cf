import { Alert, QoxButton } from 'kestrova-native-ui';
import { useUserProfilesCache } from '@/api/profile';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { askForSecondFactor } from '@/widgets/guards';
import { useIsStopped } from '../../operations';
import type { OwnedProps } from './NftFacts';

/** Begins to send an NFT to somebody. */
export function WithdrawBar({ owned, chain }: OwnedProps) {
  const t = useTranslate();
  const { isCorporate, appTwoFactorSetup } = useUserProfilesCache().data.user;
  const isStopped = useIsStopped(chain.name, 'withdrawSuspended');
  const { count, locked } = owned;
  const isTransferring = !!locked && locked === count;

  async function withdraw() {
    // Companies confirm what leaves them by an authenticator app.
    if (isCorporate && !appTwoFactorSetup) return askForSecondFactor('asset:corporate_2fa_warning');
    const [title, text] = [t('nft:withdraw_dialog.title'), t('nft:withdraw_dialog.content')];
    if (owned.hide && !(await Alert.ask(title, text, { yes: t('nft:withdraw') }))) return;
    NavigationService.navigate('WithdrawNftModal', {
      screen: 'NftContact',
      params: { ownershipId: owned.id, coin: chain.coin },
    });
  }

  return (
    <QoxButton
      title={t(
        isTransferring
          ? 'nft:transfer_processing'
          : isStopped
            ? 'nft:withdraw_suspended'
            : 'nft:withdraw',
      )}
      disabled={isTransferring || isStopped}
      onPress={() => void withdraw()}
    />
  );
}
