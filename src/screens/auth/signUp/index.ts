export { EmailVerificationScreen } from './EmailVerificationScreen';
export { SignUpScreen } from './SignUpScreen';
