import { useState } from 'react';
import { connectedModelName, logAnalyticsEvent } from '../../Logics/Analytics/logAnalyticsEvent';
import { KeyAssignSettingsFunc } from '../../Logics/DeviceSettings/KeyAssignSettings/KeyAssignSettingsFunc';
import type { DeviceKey, KeyFunction, KeyFunctionSet } from '../../Models/KeyTypes';
import { keyAssignSettingToPatterns } from '../../Models/keyAssignRecords';
import { useKeyAssignSettings } from '../accessors/useKeyAssignSettings';
import { useVoiceAssistantKeySetting } from '../accessors/useVoiceAssistantKeySetting';

/** What the device's keys do, key by key. */
export const useCurrentKeys = () => keyAssignSettingToPatterns(useKeyAssignSettings());

/** For screens that write keys. They cover themselves while `isLoading`, and report the failures. */
export function useKeyAssignV4() {
  const assistantSetting = useVoiceAssistantKeySetting();
  const currentKeyAssignPattern = useCurrentKeys();
  const [isLoading, setIsLoading] = useState(false);

  /** Key after key; the first failure leaves the rest unwritten. */
  async function setKeyAssignPattern(pattern: readonly KeyFunctionSet[]): Promise<void> {
    setIsLoading(true);
    try {
      for (const { bud, keyType, functions } of pattern) {
        await KeyAssignSettingsFunc.mutate(bud, keyType, functions);
      }
    } finally {
      setIsLoading(false);
    }
  }

  function setKeyAssign({ budId, typeId }: DeviceKey, functions: readonly KeyFunction[]) {
    logAnalyticsEvent('SetKeyAssignV4', {
      device: connectedModelName(),
      budsSide: budId,
      keyType: typeId,
      ...functions[0],
    });
    return setKeyAssignPattern([{ bud: budId, keyType: typeId, functions }]);
  }

  return {
    assistantSetting,
    currentKeyAssignPattern,
    setKeyAssign,
    setKeyAssignPattern,
    isLoading,
  };
}
