import type { ReactElement } from 'react';
import type { DeviceFunctionType } from '../../../Models/HomeFunctions';

export const functionTypeToCard = (): Partial<Record<DeviceFunctionType, ReactElement>> => ({});
