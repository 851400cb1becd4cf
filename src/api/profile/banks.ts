import { graphql, type ResultOf } from '../graphql';

export const GetBanks = graphql(`
  query GetBanks {
    banks {
      code
      name
      branches {
        code
        name
      }
    }
  }
`);

/** Codes are text: their leading zeros count. */
export type Branch = { code: string; name: string };

/** A bank, or one of its branches, which has none itself. */
export type Bank = Branch & { branches: Branch[] };

type Banks = ResultOf<typeof GetBanks>['banks'];

const toBranch = ({ code, name }: { code: string | null; name: string | null }) => ({
  code: code ?? '',
  name: name ?? '',
});

/** A bank or a branch as it is shown, as far as it is known. */
export const codeAndName = (code: string | null | undefined, name: string | null | undefined) =>
  [code, name].filter(Boolean).join(' ');

/** The banks or, for the code of one of them, its branches. */
export function readBanks(banks: Banks | undefined, bankCode?: string): Bank[] {
  const all = (banks ?? []).map((bank) => ({
    ...toBranch(bank),
    branches: (bank.branches ?? []).map(toBranch),
  }));
  if (!bankCode) return all;
  const branches = all.find(({ code }) => code === bankCode)?.branches ?? [];
  return branches.map((branch) => ({ ...branch, branches: [] }));
}
