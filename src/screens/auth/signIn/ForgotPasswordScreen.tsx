import { checkRecaptcha } from '@/api/operations/checkRecaptcha';
import { forgotPassword } from './operations';
import { MailedLinkForm } from './parts/MailedLinkForm';

export const ForgotPasswordScreen = () => (
  <MailedLinkForm
    button="forgot:reset_password"
    sent="forgot:email_sent"
    send={(email) =>
      checkRecaptcha('forgotPassword', (recaptchaToken) =>
        forgotPassword('ForgotPasswordScreen', { email, recaptchaToken }),
      )
    }
  />
);
