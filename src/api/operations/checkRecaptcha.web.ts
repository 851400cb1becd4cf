import type * as native from './checkRecaptcha';

/** The bot check's service, where the page has loaded it. */
declare const grecaptcha: {
  ready: (callback: () => void) => void;
  execute: (siteKey: string, options: { action: string }) => Promise<string>;
};

const siteKey = () =>
  document.querySelector<HTMLMetaElement>('meta[property="recaptcha-site-key"]')?.content;

async function getToken(key: string, action: string) {
  await new Promise<void>((resolve) => grecaptcha.ready(resolve));
  const token = await grecaptcha.execute(key, { action });
  if (!token) throw new Error('Missing reCaptcha token.');
  return token;
}

export const checkRecaptcha: typeof native.checkRecaptcha = async (action, send) => {
  const key = siteKey();
  try {
    return await send(key ? await getToken(key, action) : undefined);
  } catch (error) {
    return { error };
  }
};
