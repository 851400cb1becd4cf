import { useState, type ReactNode } from 'react';

type HeldProps<Value> = {
  start: Value;
  children: (value: Value, setValue: (value: Value) => void) => ReactNode;
};

/** Holds the value of a control that leaves this to its owner. */
export function Held<Value>({ start, children }: HeldProps<Value>) {
  const [value, setValue] = useState(start);
  return children(value, setValue);
}
