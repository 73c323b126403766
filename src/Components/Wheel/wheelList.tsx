import type { RenderList } from '@quidone/react-native-wheel-picker';

/** Phones keep the library's own list, which the system scrolls. */
export const renderWheelList: RenderList<{ value: number }> | undefined = undefined;
