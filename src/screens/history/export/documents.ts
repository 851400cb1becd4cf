import { graphql, type VariablesOf } from '@/api/graphql';
import { mutation } from '@/api/operations/mutation';

const EXPORT = graphql(`
  mutation ExportTransactionHistory(
    $exportTransactionHistoryInput: ExportTransactionHistoryInput!
  ) {
    exportTransactionHistory(exportTransactionHistoryInput: $exportTransactionHistoryInput)
  }
`);

export const exportHistory = mutation('_ExportTransactionHistory', EXPORT);

export type Currency = VariablesOf<typeof EXPORT>['exportTransactionHistoryInput']['currency'];
