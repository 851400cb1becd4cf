import { useRef } from 'react';
import type { HostInstance } from 'react-native';
import { currencyText, NumberText } from './QoxCurrencyText';
import { useMove, type AnimatedNumberProps } from './useMove';

/**
 * A number that moves to each new value. React draws the value itself, and the numbers on the way are written over it
 * in the page: a list of prices would otherwise keep React busy at every frame.
 */
export function AnimatedNumber(props: AnimatedNumberProps) {
  const element = useRef<HostInstance>(null);
  useMove(props, (text) => {
    const node = (element.current as unknown as HTMLElement).firstChild;
    if (node && node.nodeValue !== text) node.nodeValue = text;
  });
  return (
    <NumberText ref={element} allowFontScaling={false} style={props.style}>
      {currencyText(props.value, props)}
    </NumberText>
  );
}
