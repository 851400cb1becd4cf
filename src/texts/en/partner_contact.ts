export const partner_contact = {
  title: 'Add Contacts',
  request: 'A third party service would like to add a contact to your address book.',
  desc: 'New Contact has been added',
};
