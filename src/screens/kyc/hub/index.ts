export { MemberTypeScreen } from './MemberTypeScreen';
export { SignUpSuccessfulScreen } from './SignUpSuccessfulScreen';
export { SubmissionProgressScreen } from './SubmissionProgressScreen';
