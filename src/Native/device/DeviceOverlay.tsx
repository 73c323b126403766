import { useEffect } from 'react';
import { phone } from '../phone';
import { useFollowBars, useStayAwake } from './deviceWindow';
import { LoadingOverlay } from './LoadingOverlay';
import { hasMakersModules, missingModules } from './modules/makersModules';

/** For whoever made the build, so in English. */
function tellMissingModules(): void {
  const missing = __DEV__ && !hasMakersModules() ? [] : missingModules();
  if (missing.length === 0) return;
  const message = `Products cannot be connected or updated. This build lacks: ${missing.join(', ')}.`;
  phone().alerts.alert('Bluetooth modules are missing', message, [{ text: 'OK' }]);
}

export function DeviceOverlay() {
  // Not earlier: Android shows no alert before the app has a screen.
  useEffect(tellMissingModules, []);
  useFollowBars();
  useStayAwake();
  return <LoadingOverlay />;
}
