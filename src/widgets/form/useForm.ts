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
 * A form whose button is never disabled calls `checkFields()` when it is pressed, which returns whether all are valid.
 * From then on each field shows its error. One that is no text field takes it from `shownError('bankCode')`.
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
  const [showsErrors, setShowsErrors] = useState(false);
  const patterns = getPatterns(t);
  const rules = names.flatMap((name) => {
    const kind: Kind | '' = kinds[name];
    return kind ? [[name, patterns[kind].value] as const] : [];
  });
  const values = Object.fromEntries(
    names.map((name) => [name, isTrimmed(kinds[name]) ? typed[name].trim() : typed[name]]),
  ) as Record<Name, string>;

  const errors = validate(values, Object.fromEntries(rules));
  const shownError = (name: Name) => (showsErrors ? errors?.[name]?.at(-1) : undefined);
  const set = (change: Partial<Record<Name, string>>) =>
    setTyped((current) => ({ ...current, ...change }));
  const setOne = (name: Name) => (text: string) => set({ [name]: text } as Record<Name, string>);

  return {
    values,
    isValid: !errors,
    errors: (errors ?? {}) as Partial<Record<Name, string[]>>,
    checkFields: () => {
      setShowsErrors(true);
      return !errors;
    },
    shownError,
    set,
    field: (name: Name) => {
      const kind: Kind | '' = kinds[name];
      return {
        ...(kind && {
          pattern: patterns[kind],
          patternVariables: values,
          ...(HINTS as Partial<Record<Kind, object>>)[kind],
        }),
        errorMessage: shownError(name),
        value: typed[name],
        onChangeText: setOne(name),
      };
    },
    choice: (name: Name) => ({
      errorMessage: shownError(name),
      value: typed[name],
      onValueChanged: setOne(name),
    }),
  };
}
