import type * as native from '@/widgets/links/mobileDevice';

export const isMobileDevice: typeof native.isMobileDevice = () =>
  /Android|iPhone|iPad|Samsung|Oppo/i.test(navigator.userAgent);
