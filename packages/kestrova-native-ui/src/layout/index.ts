export { DEVICE_LAYOUT } from './deviceLayout';
export { Flex, FlexLayout } from './Flex';
export { Grid } from './Grid';
export { MeasureLayout } from './MeasureLayout';
export { Desktop, Mobile, ResponsiveScrollView, ResponsiveView, useResponsive } from './responsive';
export { MAX_WIDTH } from './width';
