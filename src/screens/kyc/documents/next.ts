import { showSnackBar } from 'kestrova-native-ui';
import { hasText, translate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { STAGE } from '@/widgets/guards';
import {
  doneBy,
  getSubmissionAction,
  getSubmissionStage,
  isComplete,
  type Progress,
  type Submitted,
} from '../steps';

type Upload = {
  /** The server's name for the document, and the member's. */
  sent?: string;
  name: string;
  leave: () => void;
};

/** Says that a document is in, and leads to what comes next; when nothing does, out of the way that led here. */
export function goOn(profile: Progress, submitted: Submitted, { sent, name, leave }: Upload) {
  const { user, itemSubmitted } = profile;
  const action = getSubmissionAction(submitted, sent);
  const ofCompany = `submission_progress:corp.stage_title_${action}`;
  const message =
    user.isCorporate && hasText(ofCompany)
      ? translate(ofCompany)
      : translate('secondary_id:kyc_file_submitted', { type: name }).trim();
  showSnackBar(message, { status: 'success' });

  const done = doneBy(profile, submitted);
  if (!isComplete(done)) {
    NavigationService.replace('SubmissionProgress', { stage: getSubmissionStage(done), action });
  } else if (!itemSubmitted.validTaiwanPhone || itemSubmitted.bankAccount) leave();
  else NavigationService.replace('SignUpSuccessful', { stage: STAGE.CAN_RECEIVE_AND_SEND });
}
