import type { HostInstance } from 'react-native';

// A browser's readers follow its keyboard and its live regions.

export const moveReader = (_view: HostInstance): void => {};
export const rememberReader = () => (): void => {};
export const announce = (_text: string, _isUrgent?: boolean): void => {};
