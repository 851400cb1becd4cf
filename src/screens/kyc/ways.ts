import type { UserProfileData } from '@/api/profile';
import { NavigationService } from '@/services/navigation';
import { handleBankPrerequisite, handleEditPhone } from '@/widgets/guards';
import { openPaper } from './papers';
import { LEVEL_1 } from './steps';

/** Back to the list of everything, above the member's own tab. */
export const backToHub = () => NavigationService.reset('ProfileTab', 'MemberTypeModal');

/** A company's data come from our staff; a person's are shown once they were submitted. */
export function openIdentity({ user, itemSubmitted }: UserProfileData) {
  if (user.isCorporate) NavigationService.navigate('CorporateProfile');
  else NavigationService.navigate(itemSubmitted.basicInfo ? 'UserProfile' : 'IDVerification');
}

export async function openBank({ itemSubmitted }: UserProfileData) {
  if (itemSubmitted.bankAccount) NavigationService.navigate('BankAccount');
  else if (await handleBankPrerequisite()) NavigationService.navigate('BankVerification');
}

/** Leads to the step of a number of `LV2_PROGRESS`. */
export function openStep(step: number, profile: UserProfileData, hasPendingOrder: boolean) {
  const item = LEVEL_1[step];
  if (item === undefined) void openBank(profile);
  else if (item === 'validPhone') handleEditPhone(profile.user, hasPendingOrder);
  else if (item === 'basicInfo') openIdentity(profile);
  else openPaper(item, profile.user);
}
