import { amounts } from './amounts';
import { controls } from './controls';
import { feedback } from './feedback';
import { forms } from './forms';
import { headers } from './headers';
import { icons } from './icons';
import { lists } from './lists';
import { numbers } from './numbers';
import { theme } from './theme';
import { widgets } from './widgets';

export const SECTIONS = {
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
