import type { Texts } from '../texts';
import type { kyc_security_reminder as en } from '../en/kyc_security_reminder';

export const kyc_security_reminder: Texts<typeof en> = {
  title: '拒絕成為人頭戶或詐騙幫兇，堅守三「不」原則！',
  hint1: '<0>不</0>隨便借用身份',
  hint2: '<0>不</0>輕易相信他人',
  hint3: '<0>不</0>參與可疑交易',
  description: '請堅守三「不」原則，拒絕成為人頭戶。\n\n請詳閱以下內容並勾選：',
  check_description1: '我了解此帳號除了我本人外，任何人都不能夠操作我的帳號。',
  check_description2:
    '我了解若將帳號交給他人使用，或依他人指示操作，可能成為犯罪集團的幫兇，並須承擔法律責任。',
  check_description3: '我已詳閱並勾選以上內容，願意承擔此帳號所有使用行為的法律責任。',
};
