import { useState } from 'react';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';

/**
 * The device that was connected when the caller was first drawn. It stays, so that a screen on its way
 * out keeps its layout when the device leaves.
 */
export const useConnectedDevice = () => useState(getConnectedDevice)[0];
