export { TouchSound as SoundMedia } from './TouchSound';
