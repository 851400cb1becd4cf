import { graphql } from '@/api/graphql';
import { mutation } from '@/api/operations/mutation';

export const exportHistory = mutation(
  '_ExportTransactionHistory',
  graphql(`
    mutation ExportTransactionHistory(
      $exportTransactionHistoryInput: ExportTransactionHistoryInput!
    ) {
      exportTransactionHistory(exportTransactionHistoryInput: $exportTransactionHistoryInput)
    }
  `),
);
