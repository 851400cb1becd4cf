import { pressByKeys } from './keyboard';

type Translate = (key: string, values?: Record<string, string | number>) => string;

/** What the kit needs of the app that uses it. */
type AppServices = {
  /** The translate function of the current language, as a hook. */
  useTranslate: () => Translate;
  /** The same for code outside of components. */
  translate: Translate;
  /** What the back and close buttons of headers do unless a screen says otherwise. */
  goBack: () => void;
  /** Opens a web page outside of the app. */
  openUrl: (url: string) => void;
};

let services: AppServices = {
  useTranslate: () => (key) => key,
  translate: (key) => key,
  goBack: () => {},
  openUrl: () => {},
};

/** Called once at start, before anything is drawn. */
export const setupKit = (given: AppServices) => {
  services = given;
  pressByKeys();
};

export const useTranslate = () => services.useTranslate();

export const translate: Translate = (key, values) => services.translate(key, values);

export const goBack = () => services.goBack();

export const openUrl = (url: string) => services.openUrl(url);
