import type { User } from '@/api/profile';

export type Method = 'APP' | 'SMS';

type Factors = Pick<
  User,
  'twoFactorType' | 'appTwoFactorSetup' | 'smsTwoFactorSetup' | 'isCorporate'
>;

const OTHER = { APP: 'SMS', SMS: 'APP' } as const;

type MethodState = {
  method: Method;
  isSetUp: boolean;
  isCurrent: boolean;
  /** What choosing it does, if anything. */
  action?: 'setUp' | 'switch';
};

/** The methods that a member can have. */
export function methodsOf(user: Factors): MethodState[] {
  const { twoFactorType, appTwoFactorSetup, smsTwoFactorSetup, isCorporate } = user;
  const toMethod = (method: Method, isSetUp: boolean): MethodState => ({
    method,
    isSetUp,
    isCurrent: twoFactorType === method,
    action: !isSetUp ? 'setUp' : twoFactorType === OTHER[method] ? 'switch' : undefined,
  });
  return [
    toMethod('APP', appTwoFactorSetup === true),
    // A company has no phone of its own.
    ...(isCorporate ? [] : [toMethod('SMS', smsTwoFactorSetup === true)]),
  ];
}

/** A key as people read and type it: in groups of four. */
export const formatSecret = (secret: string) =>
  secret
    .toUpperCase()
    .match(/.{1,4}/g)
    ?.join(' ') ?? '';

/** From version 15 on iOS takes an authenticator's link for itself, and keeps the key in its own passwords. */
export const canOpenAuthenticator = (os: string, version: string | number) =>
  os !== 'ios' || Number(/\d+/.exec(String(version))?.[0] ?? 0) < 15;
