export { AudioPlayerScreen } from './AudioPlayerScreen';
export { MediaFullScreen } from './MediaFullScreen';
