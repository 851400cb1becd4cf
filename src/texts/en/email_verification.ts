export const email_verification = {
  nav_title: 'Email Verification',
  title: 'Email Verification Sent',
  desc1: 'An confirmation email has been sent to {{email}}',
  desc2: 'Click the link in the email to activate your account and continue the sign up process.',
  resend: 'Resend Email',
  email_resent: 'Email has been resent',
  not_received: "Didn't receive the verification email?",
};
