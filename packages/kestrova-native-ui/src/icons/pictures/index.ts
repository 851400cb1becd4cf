import { brands } from './brands';
import { payments } from './payments';
import { scenes } from './scenes';
import { selfies } from './selfie';
import { signs } from './signs';
import { tiles } from './tiles';

/** Drawings of several colours. They keep them whatever colour the caller gives. */
export const pictures = { ...brands, ...payments, ...scenes, ...selfies, ...signs, ...tiles };
