/*
 * Plays a firmware update on the connected device of the AIROHA protocol and tells the app of it
 * in AirohaDfuModule events. Starting opens the file and then sends it. The sent file waits for a
 * commit, which restarts the device and then reports success. Only the latest transfer is kept,
 * and a new start aborts the one before it.
 */
import { ProtocolType } from '../../../src/Models/ProductIds';
import type { AirohaDfuModule, AirohaUpdateState } from '../../../src/Native/modules/DfuModules';
import type { SimulatedPhone } from '../../phone/SimulatedPhone';
import { connectedDevice, type Failure, Transfer } from './Transfer';

const MESSAGES: Partial<Record<Failure, string>> = {
  lowBattery: 'BATTERY_LOW',
  budLost: 'DEVICE_CANCELLED_PARTNER_LOSS',
};

export function airohaDfuModule(phone: SimulatedPhone): AirohaDfuModule {
  let running: Transfer | undefined;
  let awaitsCommit = false;
  const enter = (state: AirohaUpdateState) => phone.emit('AirohaDfuModule', 'STATE', { state });

  return {
    startUpgrade(path) {
      running?.abort();
      awaitsCommit = false;
      const device = connectedDevice(phone, ProtocolType.AIROHA);
      const transfer = new Transfer(phone, device, {
        progress: (progress) => phone.emit('AirohaDfuModule', 'UPLOAD_PROGRESS', { progress }),
        failed: (why) => {
          phone.emit('AirohaDfuModule', 'ERROR', { message: MESSAGES[why] ?? why });
          // What the user can mend comes as an error alone.
          if (!MESSAGES[why]) enter('STATUS_FAILED');
        },
      });
      running = transfer;
      const sent = () => {
        awaitsCommit = true;
        enter('STATUS_REBOOT');
      };
      transfer.open(path, () => {
        enter('STATUS_STARTED');
        transfer.send(sent, device?.state.buds.secondary);
      });
    },
    commitUpgrade() {
      // A commit counts once, and only after STATUS_REBOOT was reported; one that comes earlier or
      // after the transfer is over does nothing.
      if (!awaitsCommit || running?.isOver) return;
      awaitsCommit = false;
      running?.restart(() => enter('STATUS_SUCCEED'));
    },
    abortUpgrade() {
      // STATUS_CANCELED comes from here only if nothing was started or cancel() did not answer
      // true.
      if (!running?.cancel()) enter('STATUS_CANCELED');
    },
  };
}
