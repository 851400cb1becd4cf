import { StyleSheet, Text, View, type ColorValue } from 'react-native';
import { useCompletion } from './useCompletion';

type QoxPinInputProps = {
  value: string;
  length: number;
  filledColor: ColorValue;
  unfilledColor?: ColorValue;
  fontSize?: number;
  secureTextEntry?: boolean;
  /** Runs when a change has made the code complete. */
  onFulfill?: () => void;
};

/** Shows a code that its owner holds, in one place for each character. */
export function QoxPinInput({
  value,
  length,
  filledColor,
  unfilledColor = filledColor,
  fontSize,
  secureTextEntry,
  onFulfill,
}: QoxPinInputProps) {
  useCompletion({ value, length, delay: 100, onComplete: onFulfill });
  return (
    <View style={styles.row}>
      {Array.from({ length }, (_, index) => {
        const character = value[index];
        const isShown = character !== undefined && !secureTextEntry;
        return (
          <View key={index} style={styles.place}>
            {!secureTextEntry && (
              <Text
                style={[
                  styles.character,
                  { fontSize, color: filledColor },
                  !isShown && styles.hidden,
                ]}
              >
                {character ?? '0'}
              </Text>
            )}
            {!isShown && (
              <View
                style={[
                  styles.dot,
                  character === undefined
                    ? { borderColor: unfilledColor }
                    : { borderColor: filledColor, backgroundColor: filledColor },
                ]}
              />
            )}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  place: { minWidth: 12, minHeight: 12, alignItems: 'center', justifyContent: 'center' },
  character: { fontFamily: 'Roboto' },
  hidden: { opacity: 0 },
  dot: { position: 'absolute', width: 12, height: 12, borderRadius: 6, borderWidth: 2 },
});
