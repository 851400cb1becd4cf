export { AnimatedHeaderScrollView } from './AnimatedHeaderScrollView';
export { HeaderBackButton, HeaderCloseButton } from './backButtons';
export { Bib } from './Bib';
export { HeaderButtons, HeaderIcon } from './HeaderButtons';
export { ResponsiveHeader } from './ResponsiveHeader';
