import { GA4_EVENTS } from '@/services/analytics';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { ContactConfirmation } from '@/widgets/contacts/ContactConfirmation';
import { addContact, sendAddContactOTP } from './operations';

const SCREEN = 'ContactAddTwoFactorScreen';

/** Puts a new contact into the address book of its coin. */
export function ContactAddTwoFactorScreen({ route }: ScreenProps<'ContactAddTwoFactorModal'>) {
  const { currency, ...contact } = route.params;
  const contactInput = { ...contact, currency };
  return (
    <ContactConfirmation
      send={(mode) => sendAddContactOTP(SCREEN, { contactInput, ...(mode && { mode }) })}
      add={(otpInput, emailOtpInput) =>
        addContact(SCREEN, { contactInput, otpInput, emailOtpInput })
      }
      onAdded={() => NavigationService.navigate('Contact', { currency })}
      events={GA4_EVENTS.CONTACT}
    />
  );
}
