import { setAppScreen } from '../../Logics/Alerts/Alerts';
import { Layers } from '../Layers';
import { ModalDialogViewController } from './ModalDialogViewController';

function register(host: ModalDialogViewController) {
  setAppScreen({ modalDialogView: host });
  return () => setAppScreen({ modalDialogView: host.handOver() });
}

/** What lies over every screen: what screens put there, and above it the one dialog of the app. */
export const AppDialogs = () => (
  <>
    <Layers />
    <ModalDialogViewController ref={register} />
  </>
);
