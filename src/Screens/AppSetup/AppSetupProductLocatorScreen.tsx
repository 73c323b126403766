import { useEffect, useRef, useState } from 'react';
import { FadingChange } from '../../Components/FadingChange';
import { requestLocationPermissionForLocator } from '../../Logics/Permissions/Permissions';
import { ProductLocatorFunc } from '../../Logics/ProductLocator/ProductLocatorFunc';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebugError } from '../../Utils/log';
import { isAndroid } from '../../Utils/Platform';
import { useAppState } from '../Base/useAppState';
import { AlwaysPermissionRequestView } from './AlwaysPermissionRequestView';
import { ProductLocatorOffer } from './ProductLocatorOffer';
import type { StepProps } from './StepProps';

/** The locator looks at its permission itself when the app comes back; this lets it finish. */
const PERMISSION_CHECK_MS = 500;

const { isEnabled, isAuthorized, isAuthorizedAlwaysIos } = ProductLocatorFunc;
const isComplete = () => isEnabled() && isAuthorizedAlwaysIos();

interface Props extends StepProps {
  onPressLater: () => void;
  testParam?: string | undefined;
}

export function AppSetupProductLocatorScreen({ navigateNext, onPressLater, testParam }: Props) {
  const [showAlwaysRequest, setShowAlwaysRequest] = useState(
    testParam === 'ProductLocatorRequestAlwaysIos',
  );
  const alreadyAdvanced = useRef(false);

  useEffect(() => {
    // Whoever has it all from an earlier installation still chooses, and is not hurried past the page.
    if (isComplete()) alreadyAdvanced.current = true;
  }, []);

  const enable = async () => {
    ProductLocatorFunc.enable().catch(logDebugError);
    if (!(await requestLocationPermissionForLocator())) return;
    if (isAndroid() || isAuthorizedAlwaysIos()) navigateNext();
    else setShowAlwaysRequest(true);
  };

  const onReturn = async () => {
    await sleep_promise(PERMISSION_CHECK_MS);
    if (isComplete()) {
      if (alreadyAdvanced.current) return;
      alreadyAdvanced.current = true;
      navigateNext();
    } else if (isAuthorized() && !isAuthorizedAlwaysIos()) {
      setShowAlwaysRequest(true);
    }
  };
  useAppState({
    onAppForeground: () => {
      onReturn().catch(logDebugError);
    },
  });

  const skip = () => {
    ProductLocatorFunc.disable().catch(logDebugError);
    onPressLater();
  };

  return (
    <FadingChange shows={showAlwaysRequest}>
      {showAlwaysRequest ? (
        <AlwaysPermissionRequestView onPressLater={navigateNext} />
      ) : (
        <ProductLocatorOffer
          onPressEnable={() => {
            enable().catch(logDebugError);
          }}
          onPressLater={skip}
        />
      )}
    </FadingChange>
  );
}
