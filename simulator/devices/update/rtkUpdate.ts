/*
 * Plays an update over the link of the update module. The promise of startOta settles on whether
 * the file is accepted, and what happens later is told in RtkDfuModule events. A model with isTw
 * has the file sent twice, and the end is either a restart or, for some models on iOS, an update
 * that stays staged.
 */
import type { RtkOta } from '../../../src/Native/modules/DfuModules';
import type { SimulatedPhone } from '../../phone/SimulatedPhone';
import type { CommandLink } from '../CommandLink';
import { type Failure, Transfer } from './Transfer';

/**
 * A refused file has no code here, because it rejects the promise of startOta instead of sending
 * an error event.
 */
const CODES: Record<Exclude<Failure, 'refused'>, number> = {
  broke: 0x000c,
  linkLost: 0x0002,
  lowBattery: 0x010d,
  budLost: 0x011b,
  aborted: 0x000e,
};

/** `link` is that of the update module, beside the command link. */
export function rtkOta(phone: SimulatedPhone, link: CommandLink): RtkOta {
  let running: Transfer | undefined;

  const startOta: RtkOta['startOta'] = ({ filePath, targetAddr, mode }) =>
    new Promise((started, refuse) => {
      running?.abort();
      const device = link.device?.hasConnectionId(targetAddr) ? link.device : undefined;
      const model = device?.model;
      const transfer = new Transfer(phone, device, {
        progress: (progress) => phone.emit('RtkDfuModule', 'rtkOtaProgress', { progress }),
        failed: (why) =>
          why === 'refused'
            ? refuse(new Error('startOta: refused'))
            : phone.emit('RtkDfuModule', 'rtkOtaError', { errorCode: CODES[why] }),
      });
      running = transfer;

      // With the fault 'hangs' neither the restart nor rtkOtaComplete comes, so the app is left
      // waiting after full progress; the iOS branch is tested first and is not touched by it.
      const finish = () => {
        if (phone.os === 'ios' && model?.supportFeatures.fwUpdateRtkIosRboot) {
          transfer.stage();
          phone.emit('RtkDfuModule', 'rtkOtaPendingReboot', undefined);
        } else if (device?.faults.update !== 'hangs') {
          // The library's work ends where the restart begins.
          transfer.restart(() => {});
          phone.emit('RtkDfuModule', 'rtkOtaComplete', undefined);
        }
      };
      // The end is reached only after the second sending, so the pair restarts once and not
      // between the buds.
      const sendToSecond = () => {
        phone.emit('RtkDfuModule', 'rtkOtaPreparingSecondBud', undefined);
        transfer.send(finish, true);
      };
      const accepted = () => {
        started();
        transfer.send(model?.isTw ? sendToSecond : finish);
      };
      transfer.open(filePath, accepted, mode === 'VPOTA');
    });

  return {
    getActiveBank: () => link.call('getActiveBank', () => 0),
    startOta,
    abortOta: () => void running?.cancel(),
  };
}
