import { useAtomValue } from 'jotai';
import {
  RssiMonitorLoggingState,
  RssiMonitorPrimaryState,
  RssiMonitorSecondaryState,
} from '../../Logics/MisplaceAlert/MisplaceAlertState';

export const useRssiMonitorPrimary = () => useAtomValue(RssiMonitorPrimaryState);
export const useRssiMonitorSecondary = () => useAtomValue(RssiMonitorSecondaryState);
export const useRssiMonitorLogging = () => useAtomValue(RssiMonitorLoggingState);
