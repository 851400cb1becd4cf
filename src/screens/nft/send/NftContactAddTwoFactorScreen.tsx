import { GA4_EVENTS } from '@/services/analytics';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { ContactConfirmation } from '@/widgets/contacts/ContactConfirmation';
import { addNftContact, sendAddNftContactOTP } from './operations';

const SCREEN = 'NftContactAddScreen';

/** Puts a new contact into the address book of its chain. */
export function NftContactAddTwoFactorScreen({ route }: ScreenProps<'NftContactAddTwoFactor'>) {
  const { ownershipId, ...nftContactInput } = route.params;
  return (
    <ContactConfirmation
      send={(mode) => sendAddNftContactOTP(SCREEN, { nftContactInput, ...(mode && { mode }) })}
      add={(otpInput, emailOtpInput) =>
        addNftContact(SCREEN, { nftContactInput, otpInput, emailOtpInput })
      }
      onAdded={() =>
        NavigationService.navigate('NftContact', { ownershipId, coin: nftContactInput.coin })
      }
      events={GA4_EVENTS.NFT_CONTACT}
    />
  );
}
