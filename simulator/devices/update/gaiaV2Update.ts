/*
 * Runs an update over the command link as a series of questions to the app. Once the file is sent,
 * TRANSFER_COMPLETE is asked; a yes restarts the device, after which IN_PROGRESS and then COMMIT
 * are asked, and the yes to COMMIT completes the update. The latest transfer and the one open
 * question are shared by the methods.
 */
import type { GaiaV2Upgrade } from '../../../src/Native/modules/DfuModules';
import type { SimulatedPhone } from '../../phone/SimulatedPhone';
import type { CommandLink } from '../CommandLink';
import { type Failure, Transfer } from './Transfer';

const TRANSFER_COMPLETE = 1;
const COMMIT = 2;
const IN_PROGRESS = 3;

const UPDATE_MODE = 2;
const ANSWER_MS = 500;

const ERRORS: Record<Failure, [errorCode: number, errorMessage: string]> = {
  refused: [21, 'The device has refused the file.'],
  broke: [29, 'The device could not write the file.'],
  linkLost: [2, 'The connection to the device was lost.'],
  lowBattery: [33, 'The battery is too low.'],
  budLost: [2, 'The other bud is away.'],
  aborted: [3, 'The update was aborted.'],
};

/** The upgrade runs over the command link, which it brings back by itself. */
export function gaiaV2Upgrade(phone: SimulatedPhone, link: CommandLink): GaiaV2Upgrade {
  let running: Transfer | undefined;
  let asked: number | undefined;
  const ask = (confirmationType: number) => {
    asked = confirmationType;
    phone.emit('GaiaV2Module', 'upgradeConfirmation', { confirmationType });
  };

  function startUpgrading(path: string): void {
    running?.abort();
    // A question left over from the aborted transfer must not be answered on behalf of the new
    // one.
    asked = undefined;
    const { device } = link;
    // The id is read before the update begins, because linkBack connects with it once the link is
    // gone.
    const id = phone.os === 'ios' ? device?.state.peripheralId : device?.state.address;
    const transfer: Transfer = new Transfer(phone, device, {
      progress: (progress) => phone.emit('GaiaV2Module', 'upgradeProgress', { progress }),
      linkLost: () => {},
      linkBack: (then) => link.connect(id ?? '', (ok) => (ok ? then() : transfer.fail('linkLost'))),
      failed: (why) => {
        const [errorCode, errorMessage] = ERRORS[why];
        phone.emit('GaiaV2Module', 'upgradeFailed', { errorCode, errorMessage });
      },
    });
    running = transfer;
    transfer.open(path, () => {
      const { fwUpdateMethod, updateMode } = device?.model.supportFeatures ?? {};
      // A V1 model that has an update mode takes the file only when already booted into it, which
      // vendor command 24 does; otherwise the update fails before a byte is sent.
      if (fwUpdateMethod === 'V1' && updateMode && device?.state.bootMode !== UPDATE_MODE) {
        transfer.fail('refused');
      } else transfer.send(() => ask(TRANSFER_COMPLETE));
    });
  }

  return {
    startUpgrading,
    setRwcpMaxLength: () => {},
    cancelUpgrading: () => void running?.cancel(),
    sendUpdateConfirmation(type, accept) {
      const transfer = running;
      // Only the answer to the open question counts, and clearing it makes a repeated answer
      // harmless.
      if (!transfer || type !== asked) return;
      asked = undefined;
      if (!accept) return transfer.abort();
      transfer.after(ANSWER_MS, () => {
        if (type === TRANSFER_COMPLETE) transfer.restart(() => ask(IN_PROGRESS));
        else if (type === IN_PROGRESS) ask(COMMIT);
        else phone.emit('GaiaV2Module', 'upgradeCompleted', undefined);
      });
    },
  };
}
