import { setAppScreen } from '../../Logics/Alerts/Alerts';
import { Layers } from '../Layers';
import { ModalDialogViewController } from './ModalDialogViewController';

const register = (host: ModalDialogViewController | null) =>
  setAppScreen(host ? { modalDialogView: host } : {});

/** What lies over every screen: what screens put there, and above it the one dialog of the app. */
export const AppDialogs = () => (
  <>
    <Layers />
    <ModalDialogViewController ref={register} />
  </>
);
