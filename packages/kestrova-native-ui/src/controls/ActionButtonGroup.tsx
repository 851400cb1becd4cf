import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import { Grid } from '../layout/Grid';
import { QoxButton } from './QoxButton';

type ActionButtonGroupProps = {
  left: string;
  right: string;
  handleSelectLeft: () => void;
  handleSelectRight: () => void;
  disableLeft?: boolean;
  disableRight?: boolean;
  textStyle?: StyleProp<TextStyle>;
};

/** Two actions of equal weight, side by side. */
export function ActionButtonGroup(props: ActionButtonGroupProps) {
  return (
    <View style={styles.row}>
      <Grid.EqualWidth spacing={8}>
        <QoxButton
          title={props.left}
          onPress={props.handleSelectLeft}
          disabled={props.disableLeft}
          style={styles.fill}
          buttonStyle={styles.fill}
          textStyle={props.textStyle}
        />
        <QoxButton
          title={props.right}
          onPress={props.handleSelectRight}
          disabled={props.disableRight}
          style={styles.fill}
          buttonStyle={styles.fill}
          textStyle={props.textStyle}
        />
      </Grid.EqualWidth>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // Beside a button with a long text the other one is as high.
  fill: { flexGrow: 1 },
});
