export type ImageSelectorProps = {
  title: string;
  /** Gets the file as a data URL once the user has confirmed it. */
  onSelect: (dataUrl: string) => unknown;
  /** Companies send papers as PDF, too. */
  isCorporate?: boolean;
};

/** Phones take their pictures with the camera. */
export const ImageSelector = (_props: ImageSelectorProps) => null;
