import { useAtomValue } from 'jotai';
import { OperationLockState } from '../../Logics/DeviceSettings/OperationLock/OperationLockState';

export const useOperationLock = () => useAtomValue(OperationLockState);
