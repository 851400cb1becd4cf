import { useQuery } from '@apollo/client/react';
import { codeAndName, GetBanks, readBanks } from '@/api/profile/banks';
import { useTranslate } from '@/services/i18n';
import type { ScreenProps } from '@/services/routes';
import { Loaded } from '@/widgets/page/Loaded';
import { NothingFound } from '@/widgets/page/NothingFound';
import { ChoiceList } from '../parts/ChoiceList';

/** A bank, or a branch of the given one. */
export function BankSelectionScreen({ route: { params = {} } }: ScreenProps<'BankSelection'>) {
  const t = useTranslate();
  const { bankCode, onCompleted } = params;
  // They hardly ever change: while the app runs they are asked for once.
  const { data, ...query } = useQuery(GetBanks);
  const banks = readBanks(data?.banks, bankCode);
  const choices = banks.map(({ code, name }) => ({ value: code, label: codeAndName(code, name) }));
  return (
    <ChoiceList
      title={t(
        bankCode
          ? 'bank_verification:select_bank_branch_name'
          : 'bank_verification:select_bank_name',
      )}
      searchPlaceholder={t(
        bankCode ? 'bank_verification:search_branch' : 'bank_verification:search_bank',
      )}
      choices={choices}
      find={(text) => choices.filter(({ label }) => text && label.includes(text))}
      onChoose={(chosen) => {
        const bank = banks.find(({ code }) => code === chosen);
        if (bank) onCompleted?.(bank);
      }}
      empty={<Loaded query={{ ...query, data: data?.banks }}>{() => <NothingFound />}</Loaded>}
    />
  );
}
