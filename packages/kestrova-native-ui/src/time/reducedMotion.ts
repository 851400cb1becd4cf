import { AccessibilityInfo } from 'react-native';

let isReduced = false;

const follow = (value: boolean) => {
  isReduced = value;
};

void AccessibilityInfo.isReduceMotionEnabled().then(follow);
AccessibilityInfo.addEventListener('reduceMotionChanged', follow);

/** Whether the user has asked the device to do without moving things. */
export const isMotionReduced = () => isReduced;
