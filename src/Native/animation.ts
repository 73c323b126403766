import { Platform } from 'react-native';

/** Pass it as `useNativeDriver`: a browser has no driver of its own and complains. */
export const hasAnimationDriver = Platform.OS !== 'web';
