import type { ComponentRef } from 'react';
import type { View } from 'react-native';

// Phones leave keyboards to the system.

export const rememberKeyboard = () => (): void => {};
export const takeKeyboard = (_dialog: ComponentRef<typeof View> | null): void => {};
