import { Alert } from 'kestrova-native-ui';
import { useState } from 'react';
import { BANK_ACCOUNT_STATUS, UNION_BANK_CODE, UNION_BANK_NAME, type User } from '@/api/profile';
import { codeAndName } from '@/api/profile/banks';
import { useTranslate } from '@/services/i18n';
import type { TextKey } from '@/texts/texts';
import { Fact } from '../../parts/Fact';
import { Bar, Card, Step } from './blocks';
import { EditUnionBankForm } from './EditUnionBankForm';
import { StatusLabel } from './StatusLabel';

const { SUBMITTED, PROCESSING, REJECTED, UNVERIFIED, VERIFIED } = BANK_ACCOUNT_STATUS;

function descriptionOf(status: string): TextKey | undefined {
  if (status === REJECTED) return 'payment_methods:bind.step3_rejected_desc';
  if (status === PROCESSING || status === SUBMITTED) return 'payment_methods:bind.step3_desc';
  return status === UNVERIFIED ? 'payment_methods:bind.step3_unverified_desc' : undefined;
}

/** The third step: the member's own account, or the form for it. */
export function OwnUsdAccount({
  user: { fullName, usdBankAccount: account },
}: {
  user: User<'usdBankAccount'>;
}) {
  const t = useTranslate();
  const [isEditing, setIsEditing] = useState(false);
  const isBound = Boolean(account.bankAccountNumber) && account.status !== UNVERIFIED;
  const status = isBound ? (account.status ?? '') : UNVERIFIED;
  const description = descriptionOf(account.status === REJECTED ? REJECTED : status);
  const showsForm = !isBound || isEditing;

  async function edit() {
    const isWanted =
      status !== VERIFIED ||
      (await Alert.ask(
        t('bank_verification:update_usd_bank_account'),
        t('bank_verification:update_usd_bank_account_warning'),
        { yes: t('change') },
      ));
    if (isWanted) setIsEditing(true);
  }
  return (
    <Card>
      <Step
        number="➌"
        title="payment_methods:bind.step3_title"
        label={<StatusLabel status={status} />}
        text={description && t(description)}
        isWarning={account.status === REJECTED}
      />
      <Bar
        title={t(
          showsForm
            ? 'payment_methods:bind.submit_usd_bank_account'
            : 'payment_methods:bind.usd_bank_account',
        )}
        action={showsForm ? undefined : `${t('change')} >`}
        disabled={status === PROCESSING}
        onPress={() => void edit()}
      />
      <Fact label={t('payment_methods:bind.owners_name')} value={fullName} />
      <Fact
        label={t('payment_methods:bind.bank_name')}
        value={codeAndName(UNION_BANK_CODE, UNION_BANK_NAME)}
      />
      {showsForm ? (
        <EditUnionBankForm
          onCancel={isBound ? () => setIsEditing(false) : undefined}
          onDone={() => setIsEditing(false)}
        />
      ) : (
        <>
          <Fact
            label={t('payment_methods:bind.bank_branch_name')}
            value={codeAndName(account.bankBranchCode, account.bankBranchName)}
          />
          <Fact
            label={t('payment_methods:bind.bank_account_number')}
            value={account.bankAccountNumber}
          />
        </>
      )}
    </Card>
  );
}
