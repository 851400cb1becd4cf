import { LoadingList, Receipt, useTheme } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

export const ReceiptCard = ({ children }: { children: ReactNode }) => (
  <Receipt backgroundColor={useTheme().palette.secondaryBgColor} style={styles.card}>
    {children}
  </Receipt>
);

/** Keeps the place of a receipt that is on its way. */
export const LoadingReceipt = () => (
  <ReceiptCard>
    <LoadingList />
  </ReceiptCard>
);

const styles = StyleSheet.create({ card: { padding: 16 } });
