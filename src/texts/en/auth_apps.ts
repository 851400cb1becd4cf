export const auth_apps = {
  desc: 'Kestrova API allows third party services to access your account and place orders.',
  no_record: 'No records',
  created_date: 'Created Date: {{ date }}',
  deleted_success: 'API has been deleted',
  delete_confirm_title: 'Delete API',
  delete_confirm_desc:
    'Are you sure you want to suspend {{ name }}’s access to your account?\n\nOnce this API has been deleted, you need to connect again.',
};
