import { getPatterns, validate } from 'kestrova-native-ui';
import { useState } from 'react';
import { useTranslate } from '@/services/i18n';

type Kind = keyof ReturnType<typeof getPatterns>;

/** What the keyboard, the browser and password managers have to know of a kind of field. */
const HINTS = {
  name: { trim: true, autoComplete: 'name' },
  identityTW: { trim: true, autoCapitalize: 'characters', autoCorrect: false },
  identityARC: { trim: true, autoCapitalize: 'characters', autoCorrect: false },
  identityPassport: { trim: true, autoCapitalize: 'characters', autoCorrect: false },
  email: {
    trim: true,
    keyboardType: 'email-address',
    autoComplete: 'email',
    autoCapitalize: 'none',
    autoCorrect: false,
  },
  password: { autoComplete: 'current-password' },
  newPassword: { autoComplete: 'new-password' },
  passwordConfirmation: { autoComplete: 'new-password' },
  phone: { keyboardType: 'phone-pad', autoComplete: 'tel-national' },
  phoneBarcode: { trim: true },
  employerId: { trim: true, keyboardType: 'number-pad' },
  npoCode: { trim: true, keyboardType: 'number-pad' },
  bankAccountNumber: { trim: true, keyboardType: 'number-pad' },
  unionBankUsdAccountNumber: { trim: true, keyboardType: 'number-pad' },
} as const;

/** Nobody means the blank that a phone's keyboard puts behind a suggestion, nor one that was copied along. */
const isTrimmed = (kind: string) => 'trim' in ((HINTS as Record<string, object>)[kind] ?? {});

/**
 * The texts of a form by the names of their fields, each of a kind whose rules it has to follow; '' for one without any.
 * `{...field('email')}` is all that a text field needs, `{...choice('country')}` all that a `PickerSelect` needs.
 *
 * A form whose button can always be pressed calls `judge()` then: it says whether all is well, and from then on every
 * field tells what is wrong with it; one that is chosen elsewhere, by `told('bankCode')`.
 */
export function useForm<Name extends string>(
  kinds: Record<Name, Kind | ''>,
  initial: Partial<Record<Name, string>> = {},
) {
  const t = useTranslate();
  const names = Object.keys(kinds) as Name[];
  const [typed, setTyped] = useState(
    () =>
      Object.fromEntries(names.map((name) => [name, initial[name] ?? ''])) as Record<Name, string>,
  );
  const [isJudged, setIsJudged] = useState(false);
  const patterns = getPatterns(t);
  const rules = names.flatMap((name) => {
    const kind: Kind | '' = kinds[name];
    return kind ? [[name, patterns[kind].value] as const] : [];
  });
  const values = Object.fromEntries(
    names.map((name) => [name, isTrimmed(kinds[name]) ? typed[name].trim() : typed[name]]),
  ) as Record<Name, string>;

  const errors = validate(values, Object.fromEntries(rules));
  const told = (name: Name) => (isJudged ? errors?.[name]?.at(-1) : undefined);
  const set = (change: Partial<Record<Name, string>>) =>
    setTyped((current) => ({ ...current, ...change }));
  const setOne = (name: Name) => (text: string) => set({ [name]: text } as Record<Name, string>);

  return {
    values,
    isValid: !errors,
    errors: (errors ?? {}) as Partial<Record<Name, string[]>>,
    judge: () => {
      setIsJudged(true);
      return !errors;
    },
    told,
    set,
    field: (name: Name) => {
      const kind: Kind | '' = kinds[name];
      return {
        ...(kind && {
          pattern: patterns[kind],
          patternVariables: values,
          ...(HINTS as Partial<Record<Kind, object>>)[kind],
        }),
        errorMessage: told(name),
        value: typed[name],
        onChangeText: setOne(name),
      };
    },
    choice: (name: Name) => ({
      errorMessage: told(name),
      value: typed[name],
      onValueChanged: setOne(name),
    }),
  };
}
