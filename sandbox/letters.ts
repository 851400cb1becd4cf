import type { Call, Text } from './brokerage.ts';

export interface Letter {
  /** Counts up, so that tests can tell a new letter from one that they have read. */
  id: number;
  /** An e-mail address, a phone number or a push token. */
  to: string;
  kind: 'mail' | 'sms' | 'push';
  text: string;
  code?: string;
  link?: string;
  sentAt: number;
}

/** Puts a letter into the outbox, where people and tests find it. */
export function send(
  { brokerage: { outbox }, language }: Pick<Call, 'brokerage' | 'language'>,
  { text, ...letter }: Omit<Letter, 'id' | 'text' | 'sentAt'> & { text: Text },
) {
  const id = (outbox[0]?.id ?? 0) + 1;
  outbox.unshift({ id, ...letter, text: text[language], sentAt: Date.now() });
}
