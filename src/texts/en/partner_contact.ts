/**
 * Asks before a third party adds a contact; the warning takes the place of details it can't show.
 */
export const partner_contact = {
  title: 'Add Contacts',
  request:
    'A third party service would like to add a contact to your address book. Only continue if you have just asked for it there yourself: its name and address can’t be shown here.',
  desc: 'New Contact has been added',
};
