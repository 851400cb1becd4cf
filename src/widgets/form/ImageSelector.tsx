export type ImageSelectorProps = {
  title: string;
  /** Gets the file as a data URL once the user has confirmed it. */
  onSelect: (dataUrl: string) => unknown;
  /** Which camera a phone's browser offers. */
  capture?: 'user' | 'environment';
  /** Companies send papers as PDF, too. */
  isCorporate?: boolean;
};

/** Phones take their pictures with the camera. */
export const ImageSelector = (_props: ImageSelectorProps) => null;
