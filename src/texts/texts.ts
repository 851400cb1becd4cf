import type * as en from './en';

/** The same keys as another language's texts, so that a text which is missing or misspelled fails the type check. */
export type Texts<Tree> = {
  [Key in keyof Tree]: Tree[Key] extends string ? string : Texts<Tree[Key]>;
};

type PathOf<Tree> = {
  [Key in keyof Tree & string]: Tree[Key] extends string ? Key : `${Key}.${PathOf<Tree[Key]>}`;
}[keyof Tree & string];

type English = typeof en;

/** Keys that screens put together from a value of the server or of a table. */
type BuiltKey =
  | `currency:${string}`
  | `status:${string}`
  | `order_BUY_status_title:${string}`
  | `order_SELL_status_title:${string}`
  | `transaction_status_title:${string}`
  | `trade:payment_type_${string}`
  | `trade:pay_off_at_${string}`;

/** Every text's key: its namespace, a colon and its path; the namespace `common` may be left out. */
export type TextKey =
  | {
      [Namespace in keyof English]: `${Namespace}:${PathOf<English[Namespace]>}`;
    }[keyof English]
  | PathOf<English['common']>
  | BuiltKey;
