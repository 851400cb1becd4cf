/*
 * Words choosing, adding and deleting contacts in Chinese.
 */
import type { Texts } from '../texts';
import type { contact as en } from '../en/contact';

/**
 * The empty states differ: `add_contact_empty` asks for a contact before assets can be sent, while
 * `search_result_empty` follows a search without a match. `not_found` is for a contact that has to
 * be chosen again.
 */
export const contact: Texts<typeof en> = {
  send_to: '發送至',
  all_contacts_for_currency: '{{currency}} 聯絡人',
  search_contact: '搜尋聯絡人',
  add_new_contact: '新增聯絡人',
  add_contact_empty: '請先新增聯絡人，才能發送資產。',
  search_result_empty: '查無此聯絡人，立即新增。',
  not_found: '找不到此聯絡人，請重新選擇。',
  name: '名稱',
  email_or_address: '信箱 / 地址',
  protocol: '協定',
  select_protocol: '選擇協定',
  select_protocol_mandatory: '選擇協定（必選）',
  protocol_suspended: '此協定暫停使用',
  add_contact: '新增聯絡人',
  mandatory_protocol: '請選擇協定',
  contact_added: '已新增聯絡人',
  contact_deleted: '已刪除聯絡人',
  confirm_delete: '確定要刪除此聯絡人嗎？',
  free: '免費',
  free_transfer: 'QOX & Kestrova 轉帳',
  done: '完成',
};
