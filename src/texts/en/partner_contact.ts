export const partner_contact = {
  title: 'Add Contacts',
  desc: 'New Contact has been added',
};
