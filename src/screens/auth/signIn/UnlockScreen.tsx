import { checkRecaptcha } from '@/api/operations/checkRecaptcha';
import { unlock } from './operations';
import { MailedLinkForm } from './parts/MailedLinkForm';

export const UnlockScreen = () => (
  <MailedLinkForm
    button="unlock:send_unlock_link"
    sent="unlock:email_sent"
    send={(email) =>
      checkRecaptcha('unlock', (recaptchaToken) =>
        unlock('UnlockScreen', { email, recaptchaToken }),
      )
    }
  />
);
