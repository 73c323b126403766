export { BudsTimerScreen } from './BudsTimerScreen';
