/** A web page gets no pushes, so there is nothing to announce. */
export const NotificationAnnouncement = () => null;
