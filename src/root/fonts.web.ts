import Medium from '@/assets/fonts/Roboto-Medium.ttf';
import Regular from '@/assets/fonts/Roboto-Regular.ttf';

/** A browser picks a face by its weight too, where phones name the file. */
const FACES = [
  { family: 'Roboto', source: Regular, weight: '400' },
  { family: 'Roboto', source: Medium, weight: '500 700' },
  { family: 'Roboto-Medium', source: Medium },
];

async function load({ family, source, weight }: (typeof FACES)[number]) {
  const face = new FontFace(family, `url(${source})`, { weight });
  document.fonts.add(await face.load());
}

const LONGEST_WAIT = 3000;

/** A font that comes late, or never, keeps nobody from reading; it takes its place when it is there. */
export const loadFonts = () =>
  Promise.race([
    Promise.all(FACES.map(load)),
    new Promise((resolve) => setTimeout(resolve, LONGEST_WAIT)),
  ]);
