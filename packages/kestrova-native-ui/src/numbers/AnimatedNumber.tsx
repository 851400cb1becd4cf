import { useState } from 'react';
import { currencyText, NumberText } from './QoxCurrencyText';
import { useMove, type AnimatedNumberProps } from './useMove';

/** A number that moves to each new value. */
export function AnimatedNumber(props: AnimatedNumberProps) {
  const [text, setText] = useState(() => currencyText(props.value, props));
  useMove(props, setText);
  return (
    <NumberText allowFontScaling={false} style={props.style}>
      {text}
    </NumberText>
  );
}
