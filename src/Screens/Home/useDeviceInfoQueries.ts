/** Keep what the home shows of the device fresh. */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { BatteryInfoFunc } from '../../Logics/DeviceSettings/BatteryInfo/BatteryInfoFunc';
import { StreamingCodecFunc } from '../../Logics/DeviceSettings/StreamingCodec/StreamingCodecFunc';
import { ProtocolType } from '../../Models/ProductIds';
import { phone } from '../../Native/phone';
import { logDebugError } from '../../Utils/log';
import { isMusicActive } from '../../Utils/Platform';
import { useAppState } from '../Base/useAppState';

const POLL_MS = 5000;

/** Asks when the screen comes to the front, and when the app does with the screen in front. */
function useQueryInFront(query: () => Promise<void>): void {
  const ask = useCallback(() => {
    query().catch(logDebugError);
  }, [query]);
  useFocusEffect(ask);
  useAppState({ onAppForeground: ask });
}

export const useBatteryInfoQuery = (): void => useQueryInFront(BatteryInfoFunc.query);

async function queryCodecOfMusic(): Promise<void> {
  if (await isMusicActive()) await StreamingCodecFunc.query();
}

/** The devices of the oldest protocol do not tell when their codec changes. */
function pollCodec(): (() => void) | undefined {
  if (getConnectedDevice()?.modelInfo.protocolType !== ProtocolType.GAIA_V2) return undefined;
  const { timers } = phone();
  const timer = timers.setInterval(() => {
    queryCodecOfMusic().catch(logDebugError);
  }, POLL_MS);
  return () => timers.clearInterval(timer);
}

export function useStreamingCodecQuery(): void {
  useQueryInFront(StreamingCodecFunc.query);
  useFocusEffect(pollCodec);
}
