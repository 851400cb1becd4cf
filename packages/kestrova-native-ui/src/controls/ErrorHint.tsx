import { StyleSheet, Text } from 'react-native';

export const ERROR_COLOR = '#ef0c28';

/** What is wrong with a field, under it. */
export const ErrorHint = ({ children, testID }: { children?: string; testID?: string }) =>
  !!children && (
    <Text role="alert" testID={testID} style={styles.hint}>
      {children}
    </Text>
  );

const styles = StyleSheet.create({
  hint: { marginTop: 4, fontSize: 12, textAlign: 'right', color: ERROR_COLOR },
});
