import { NavigationService } from '@/services/navigation';
import { handleEditPhone, openBankAccount } from '@/widgets/guards';
import { openDocument } from './kycDocuments';
import { LEVEL_1, type Progress } from './steps';

/** Back to the list of everything, above the member's own tab. */
export const backToHub = () => NavigationService.reset('ProfileTab', 'MemberTypeModal');

/** A company's data come from our staff; a person's are shown once they were submitted. */
export function openIdentity({ user, itemSubmitted }: Progress) {
  if (user.isCorporate) NavigationService.navigate('CorporateProfile');
  else NavigationService.navigate(itemSubmitted.basicInfo ? 'UserProfile' : 'IDVerification');
}

/** Leads to the step of a number of `LV2_PROGRESS`. */
export function openStep(step: number, profile: Progress, hasPendingOrder: boolean) {
  const item = LEVEL_1[step];
  if (item === undefined) void openBankAccount();
  else if (item === 'validPhone') handleEditPhone(profile.user, hasPendingOrder);
  else if (item === 'basicInfo') openIdentity(profile);
  else openDocument(item, profile.user);
}
