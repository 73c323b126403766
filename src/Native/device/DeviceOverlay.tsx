import { useEffect } from 'react';
import { phone } from '../phone';
import { useFollowBars } from './deviceWindow';
import { LoadingOverlay } from './LoadingOverlay';
import { missingBluetoothModules } from './modules/deviceModules';

/** For whoever made the build, so in English. A development build has simulated devices instead. */
function tellMissingModules(): void {
  const missing = __DEV__ ? [] : missingBluetoothModules();
  if (missing.length === 0) return;
  const message = `This build cannot connect to any product. It lacks: ${missing.join(', ')}.`;
  phone().alerts.alert('Bluetooth modules are missing', message, [{ text: 'OK' }]);
}

export function DeviceOverlay() {
  // Not earlier: Android shows no alert before the app has a screen.
  useEffect(tellMissingModules, []);
  useFollowBars();
  return <LoadingOverlay />;
}
