import NativeSlider from '@react-native-community/slider';

export type SliderProps = {
  label: string;
  value: number;
  max: number;
  /** Runs at every change while the finger is down. */
  onSlide: () => void;
  onRelease: (value: number) => void;
};

export const Slider = ({ label, value, max, onSlide, onRelease }: SliderProps) => (
  <NativeSlider
    // The slider hands on no `aria-label`.
    accessibilityLabel={label}
    value={value}
    maximumValue={max}
    minimumTrackTintColor="rgba(255, 255, 255, 0.5)"
    maximumTrackTintColor="rgba(220, 220, 220, 0.5)"
    thumbTintColor="white"
    onSlidingStart={onSlide}
    onSlidingComplete={onRelease}
  />
);
