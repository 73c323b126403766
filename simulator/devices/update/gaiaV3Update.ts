/*
 * Plays the update of the connected GAIA_V3 device and reports its stages as STATE events, closed
 * by an END. The file is opened, uploaded and validated, then the device restarts, and
 * verification and completion follow when the restart is done. A failure gives ERROR and then END
 * with ABORTED. Starting again aborts the transfer before it.
 */
import { ProtocolType } from '../../../src/Models/ProductIds';
import type {
  GaiaV3DfuModule,
  GaiaV3EndType,
  GaiaV3UpdateState,
} from '../../../src/Native/modules/DfuModules';
import type { SimulatedPhone } from '../../phone/SimulatedPhone';
import { reboot } from '../actions';
import { connectedDevice, Transfer } from './Transfer';

const VALIDATION_MS = 2000;

export function gaiaV3DfuModule(phone: SimulatedPhone): GaiaV3DfuModule {
  let running: Transfer | undefined;
  const enter = (state: GaiaV3UpdateState) => phone.emit('GaiaV3DfuModule', 'STATE', { state });
  // END is emitted with a delay of 200 ms, which the states are not given.
  const end = (type: GaiaV3EndType) => phone.emit('GaiaV3DfuModule', 'END', { type }, 200);

  function startUpgrade(path: string): void {
    running?.abort();
    const device = connectedDevice(phone, ProtocolType.GAIA_V3);
    const transfer = new Transfer(phone, device, {
      progress: (progress) => phone.emit('GaiaV3DfuModule', 'UPLOAD_PROGRESS', { progress }),
      linkLost: () => enter('RECONNECTING'),
      failed: (message) => {
        phone.emit('GaiaV3DfuModule', 'ERROR', { message });
        end('ABORTED');
      },
    });
    running = transfer;

    const complete = () => {
      enter('VERIFICATION');
      enter('COMPLETE');
      end('COMPLETE');
      transfer.abort();
      // This model restarts once more by itself.
      if (device?.code === 'ORB8') phone.later(() => reboot(device), 1000);
    };
    const validate = () => {
      enter('VALIDATION');
      transfer.after(VALIDATION_MS, () => {
        // This only tells the app: the restart follows at once and waits for no answer.
        phone.emit('GaiaV3DfuModule', 'CONFIRMATION', { confirmation: 'TRANSFER_COMPLETE' });
        enter('REBOOT');
        transfer.restart(complete);
      });
    };
    enter('INITIALISATION');
    transfer.open(path, () => {
      enter('UPLOAD');
      transfer.send(validate);
    });
  }

  return {
    initialize: () => {},
    startUpgrade,
    // The order of the tests matters: cancel() is called before the fault is looked at, so a
    // silent device's transfer is asked to stop too. ABORTED is reported from here only if neither
    // test ends the call.
    abortUpgrade() {
      // A library that has gone silent does not answer this either.
      if (!running || running.cancel() || running.device?.faults.update === 'silent') return;
      enter('ABORTED');
      end('ABORTED');
    },
    dispose: () => running?.abort(),
  };
}
