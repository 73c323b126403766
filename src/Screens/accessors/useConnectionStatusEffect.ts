import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ConnectionStatusFunc } from '../../Logics/ConnectionManager/ConnectionStatus/ConnectionStatusFunc';

type StatusCallback = Parameters<typeof ConnectionStatusFunc.setOnStatusChanged>[0];

/** Tells the screen in front of every change. Keep the callback the same between drawings. */
export const useConnectionStatusEffect = (callback: StatusCallback): void =>
  useFocusEffect(useCallback(() => ConnectionStatusFunc.setOnStatusChanged(callback), [callback]));
