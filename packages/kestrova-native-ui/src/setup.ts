import { pressByKeys } from './keyboard';

/** What the kit needs of the app that uses it. */
type AppServices = {
  /** The translate function of the current language, as a hook. */
  useTranslate: () => (key: string, values?: Record<string, string | number>) => string;
  /** What the back and close buttons of headers do unless a screen says otherwise. */
  goBack: () => void;
  /** Opens a web page outside of the app. */
  openUrl: (url: string) => void;
};

let services: AppServices = {
  useTranslate: () => (key) => key,
  goBack: () => {},
  openUrl: () => {},
};

/** Called once at start, before anything is drawn. */
export const setupKit = (given: AppServices) => {
  services = given;
  pressByKeys();
};

export const useTranslate = () => services.useTranslate();

export const goBack = () => services.goBack();

export const openUrl = (url: string) => services.openUrl(url);
