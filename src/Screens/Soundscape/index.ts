export { SoundscapeScreen } from './SoundscapeScreen';
