/**
 * Every screen by the name of its route, with what it is opened with. Each area adds its own beside its table, in
 * `navigation/routes`.
 */
// oxlint-disable-next-line typescript/no-empty-object-type
export interface Screens {}

export type RouteName = keyof Screens;

type Opening<Name extends RouteName> = {
  screen: Name;
} & (undefined extends Screens[Name] ? { params?: Screens[Name] } : { params: Screens[Name] });

/** A stack or the tabs, opened at one of the screens inside. */
export type Flow<Names extends RouteName> = { [Name in Names]: Opening<Name> }[Names] | undefined;

/** A screen to lead to, with what it is opened with. */
export type Target = {
  [Name in RouteName]: { route: Name; params?: Screens[Name] };
}[RouteName];

/** What a screen gets. One that serves several routes names them all. */
export type ScreenProps<Names extends RouteName> = {
  route: { [Name in Names]: { key: string; name: Name; params: Screens[Name] } }[Names];
};

/** How the screen that asks for a one-time code is opened, whatever the code confirms. */
export type TwoFactorParams = {
  /** The factor that the code belongs to: SMS or APP. */
  type: string;
  /** A sign-in takes a code without the id of its request. */
  purpose?: 'SignIn';
  /** Asks the server for a code: when the screen opens, and again for each resend. */
  onSend?: (isResend: boolean) => Promise<{ data?: object; error?: unknown }>;
  /** When the caller has asked for the first code itself, in ms since the epoch. */
  alreadySentAt?: number;
  /** Does what the code confirms, closes the screen after success and tells what went wrong otherwise. */
  onSubmit: (otp: string, otpId: string) => unknown;
  /** Called with the screen's key when it opens or, being open already, is to confirm this. */
  onOpen?: (key: string) => void;
  customIcon?: string;
  navTitle?: string;
};
