import { useRoute } from '@react-navigation/native';

/** What the screen was opened with. */
export const useScreenParams = <Params extends object>(): Partial<Params> =>
  (useRoute().params ?? {}) as Partial<Params>;
