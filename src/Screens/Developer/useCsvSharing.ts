import { showErrorPopup } from '../../Logics/Alerts/Alerts';
import { phone } from '../../Native/phone';
import { logDebugError } from '../../Utils/log';
import { useLoadingOverlay } from '../Base/useLoadingOverlay';

/** Hands the file that `write` makes to the share sheet. `write` gives its address, or null for none. */
export function useCsvSharing(title: string) {
  const showLoading = useLoadingOverlay();
  return async (write: () => Promise<string | null>): Promise<void> => {
    showLoading(true);
    try {
      const url = await write().finally(() => showLoading(false));
      if (url) await phone().share({ url, type: 'text/csv', title });
    } catch (error) {
      logDebugError(error);
      showErrorPopup();
    }
  };
}
