export const camera = {
  nav_title: 'Take Photo',
  no_access: 'Unable to access camera, please grant permission.',
  use_photo: 'Use Photo',
  retake: 'Retake',
  switch_camera: 'Switch Camera',
  photo_failed: 'This photo can’t be used. Please take or choose another one.',
  submit_photo: 'Submit Photo',
  submit_photo_desc: 'Make sure all the information is legible, nothing blurry or cut out.',
};
