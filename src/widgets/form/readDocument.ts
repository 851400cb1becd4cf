/** In pixels. Wider pictures are made as wide as this. */
const IMAGE_MAX_WIDTH = 2048;

type Size = { width: number; height: number };

export const fitWidth = ({ width, height }: Size): Size =>
  width > IMAGE_MAX_WIDTH
    ? { width: IMAGE_MAX_WIDTH, height: Math.floor((height * IMAGE_MAX_WIDTH) / width) }
    : { width, height };

const readAsItStands = (file: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.onerror = () => reject(reader.error ?? new Error('unreadable'));
    reader.readAsDataURL(file);
  });

async function readPhoto(file: Blob) {
  const picture = await createImageBitmap(file);
  const { width, height } = fitWidth(picture);
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const pen = canvas.getContext('2d')!;
  // What is transparent would become black.
  pen.fillStyle = 'white';
  pen.fillRect(0, 0, width, height);
  pen.drawImage(picture, 0, 0, width, height);
  const photo = canvas.toDataURL('image/jpeg', 0.9);
  // A browser answers an empty address, and no error, for a picture that it has no room for.
  if (!photo.startsWith('data:image/jpeg')) throw new Error('empty');
  return photo;
}

/** A file of the browser as the server takes it: a PDF as it stands, a picture of any kind as JPEG. */
export const readDocument = (file: Blob) =>
  file.type === 'application/pdf' ? readAsItStands(file) : readPhoto(file);
