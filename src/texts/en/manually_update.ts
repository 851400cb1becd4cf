/**
 * Words the update prompt in English, from the offer through the wait to the restart; none of the
 * texts has a value to fill in.
 */
export const manually_update = {
  title: 'New update is available',
  content: 'Do you want to install the update & restart the application?',
  has_update: 'A new version is available, please update for the best trading experience!',
  no_update: 'Your Kestrova is up-to-date!',
  update_now: 'Update Now',
  already_latest: 'You are running the latest version of Kestrova.',
  restart: 'Kestrova app will automatically restart after the updates.',
  updating: 'Updating… This will take a while.',
};
