import type * as native from './checkRecaptcha';

/** The bot check's service, where the page has loaded it. */
declare const grecaptcha: {
  ready: (callback: () => void) => void;
  execute: (siteKey: string, options: { action: string }) => Promise<string>;
};

const siteKey = () =>
  document.querySelector<HTMLMetaElement>('meta[property="recaptcha-site-key"]')?.content;

const TIME_LIMIT = 30_000;

async function getToken(key: string, action: string) {
  const asked = new Promise<void>((resolve) => grecaptcha.ready(resolve)).then(() =>
    grecaptcha.execute(key, { action }),
  );
  // The service loads more scripts from elsewhere. Where those are blocked, it never gets ready.
  const late = new Promise<string>((resolve) => setTimeout(resolve, TIME_LIMIT, ''));
  const token = await Promise.race([asked, late]);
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
