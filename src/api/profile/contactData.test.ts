import { maskedEmail } from './email';
import { maskedPhone, trimmedPhoneNumber } from './phone';

test.each([
  [maskedEmail('someone@example.com'), 'so***@example.com'],
  [maskedEmail('a@example.com'), 'a***@example.com'],
  [maskedEmail(''), ''],
  [maskedPhone('886912345678'), '+88691234****'],
  [maskedPhone(''), ''],
  [trimmedPhoneNumber('886', ' 0912345678 '), '912345678'],
  [trimmedPhoneNumber('39', ' 0612345678 '), '0612345678'],
])('%s is %s', (text, expected) => expect(text).toBe(expected));
