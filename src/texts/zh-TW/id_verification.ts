import type { Texts } from '../texts';
import type { id_verification as en } from '../en/id_verification';

const DATA_PROTECTION = '您的個人資料會受到妥善保護，未經您的同意，絕不會提供給他人。';

export const id_verification: Texts<typeof en> = {
  title: '個人資料',
  update: '更新個人資料',
  personal_info_submitted: '已提交個人資料。',
  fields_note: '請填妥以上所有資料，我們才能處理您的申請。',

  id_type: '證件類型',
  select_id_type: '選擇證件類型',
  taiwan_id: '身分證',
  taiwan_id_back: '身分證背面',
  arc: '居留證',
  arc_back: '居留證背面',
  passport: '護照',

  id_number: '身分證字號',
  id_number_ex: '例如: A234567890',
  id_number_warning: '為防制洗錢並辦理退款，Kestrova 會員註冊買賣比特幣時，須填寫身分證字號。',
  arc_number: '居留證號碼',
  arc_number_ex: '例如: FA12345689',
  passport_number: '護照號碼',
  passport_number_ex: '例如: 888800371',
  name: '姓名',
  name_warning: '請填寫與銀行帳戶相同的姓名。',
  birthday: '出生日期',
  mark_date: { label: '發證日期', year: '民國年', month: '月', day: '日' },
  issue_area: '發證地點',
  issue_area_tip: '須與身分證一致，如為北縣請選擇「北縣」，新北市則選「新北市」，以此類推。',
  mark_type: '發證類型',
  initial: '初發',
  reissue: '補發',
  replace: '換發',
  nationality: '國籍',
  country_code: '國碼',
  select_country: '選擇國家',
  search_country: '搜尋國家',
  gender: '性別',
  female: '女',
  male: '男',
  F: '女',
  M: '男',
  C: '公司戶',
  error_name: '請輸入真實姓名，且不可包含數字',
  error_id_number: '證件號碼無效',
  error_birthday: '請輸入完整的出生日期',

  personal_info_desc: `升級至 LV1 需要您的個人資料，以確認您為本人並防範詐騙。\n\n${DATA_PROTECTION}`,
  taiwan_id_desc: `升級至 LV1 需要您的身分證件影像，以確認您為本人並防範詐騙。\n\n${DATA_PROTECTION}`,
  arc_desc: `升級至 LV1 需要您的<0>{{arc}}</0>影像，以確認您為本人並防範詐騙。\n\n${DATA_PROTECTION}`,
  arc_desc_arc: '居留證',
  selfie_with_id_desc:
    '請上傳手持證件自拍照，並在紙上寫明「僅供 Kestrova 平台註冊使用，20YY/MM/DD」。',
  secondary_id_tw_desc: `升級至 LV1 須上傳以下任一種證件。\n\n${DATA_PROTECTION}`,
  secondary_id_desc: `升級至 LV1 須上傳您的護照。\n\n${DATA_PROTECTION}`,
};
