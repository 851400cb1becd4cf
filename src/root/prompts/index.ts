export { NotificationAnnouncement } from './NotificationAnnouncement';
export { openTermsOfUse, TermsOfUse } from './TermsOfUse';
