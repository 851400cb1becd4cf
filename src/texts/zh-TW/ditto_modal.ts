/*
 * Suggests retaking a blurred photo and offers three ways to get a sharper one.
 */
import type { Texts } from '../texts';
import type { ditto_modal as en } from '../en/ditto_modal';

export const ditto_modal: Texts<typeof en> = {
  title: '照片中的文字模糊，建議重新拍攝。',
  description: '為加快審核，建議您試試以下方法：',
  hint1: '調整拍攝距離，直到證件對焦清晰。',
  hint2: '將前鏡頭擦拭乾淨後再試一次。',
  hint3: '請朋友幫您拍攝。',
};
