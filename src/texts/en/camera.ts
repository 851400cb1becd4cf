export const camera = {
  nav_title: 'Take Photo',
  no_access: 'Unable to access camera, please grant permission.',
  use_photo: 'Use Photo',
  retake: 'Retake',
  submit_photo: 'Submit Photo',
  submit_photo_desc: 'Make sure all the information is legible, nothing blurry or cut out.',
};
