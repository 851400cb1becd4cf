/*
 * Words taking, checking and uploading a photo, with messages for a denied camera and an unusable
 * picture.
 */
import type { Texts } from '../texts';
import type { camera as en } from '../en/camera';

export const camera: Texts<typeof en> = {
  nav_title: '拍照',
  no_access: '無法使用相機，請開啟相機權限。',
  use_photo: '使用照片',
  retake: '重拍',
  switch_camera: '切換鏡頭',
  photo_failed: '無法使用這張照片，請重新拍攝或選擇其他照片。',
  submit_photo: '上傳照片',
  submit_photo_desc: '請確認所有資訊清晰可辨，沒有模糊或缺角。',
};
