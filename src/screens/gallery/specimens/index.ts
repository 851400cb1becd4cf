import { amounts } from './amounts';
import { controls } from './controls';
import { feedback } from './feedback';
import { forms } from './forms';
import { headers } from './headers';
import { icons } from './icons';
import { lists } from './lists';
import { long } from './long';
import { numbers } from './numbers';
import { texts } from './texts';
import { theme } from './theme';
import { widgets } from './widgets';

export const SECTIONS = {
  texts,
  long,
  controls,
  forms,
  amounts,
  lists,
  headers,
  feedback,
  numbers,
  icons,
  widgets,
  theme,
};

export type SectionName = keyof typeof SECTIONS;
