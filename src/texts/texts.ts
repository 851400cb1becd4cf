import type * as en from './en';

/** The same keys as another language's texts, so that a text which is missing or misspelled fails the type check. */
export type Texts<Tree> = {
  [Key in keyof Tree]: Tree[Key] extends string ? string : Texts<Tree[Key]>;
};

type PathOf<Tree> = {
  [Key in keyof Tree & string]: Tree[Key] extends string ? Key : `${Key}.${PathOf<Tree[Key]>}`;
}[keyof Tree & string];

type English = typeof en;

/** Keys that are read by a code or a state of the server. One without a text shows the code, or the state, itself. */
type BuiltKey = `currency:${string}` | `status:${string}`;

/** Every text's key: its namespace, a colon and its path; the namespace `common` may be left out. */
export type TextKey =
  | {
      [Namespace in keyof English]: `${Namespace}:${PathOf<English[Namespace]>}`;
    }[keyof English]
  | PathOf<English['common']>
  | BuiltKey;
