import Medium from '@/assets/fonts/Roboto-Medium.ttf';
import Regular from '@/assets/fonts/Roboto-Regular.ttf';

/** A browser picks a face by its weight too, where phones name the file. */
const FACES = [
  { family: 'Roboto', source: Regular, weight: '400' },
  { family: 'Roboto', source: Medium, weight: '500 700' },
  { family: 'Roboto-Medium', source: Medium },
];

export const loadFonts = () =>
  Promise.all(
    FACES.map(async ({ family, source, weight }) => {
      const face = new FontFace(family, `url(${source})`, { weight });
      document.fonts.add(await face.load());
    }),
  );
