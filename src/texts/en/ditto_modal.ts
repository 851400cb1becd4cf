export const ditto_modal = {
  title: 'Blurred text, retaking photos recommended.',
  description: 'To expedite the verification, we recommend the following methods:',
  hint1: 'Adjust the distance until the document is in focus.',
  hint2: 'Carefully wipe to clean the front camera and retry.',
  hint3: 'Ask a friend to take a photo for you.',
};
