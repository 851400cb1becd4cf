import type { MPinBoxProps } from './MPinBox';

/** A PIN can only be set on a phone. */
export const MPinBox = (_props: MPinBoxProps) => null;
