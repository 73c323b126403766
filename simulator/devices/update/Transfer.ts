/** What all simulated update libraries do alike: check a file, send it, and let the device restart. */
import type { ProtocolType } from '../../../src/Models/ProductIds';
import type { SimulatedPhone } from '../../phone/SimulatedPhone';
import { reboot } from '../actions';
import type { Device } from '../Device';
import type { DeviceRecord } from '../DeviceRecord';
import { type FirmwareImage, readImage } from './firmwareImage';

export type Failure = 'refused' | 'broke' | 'linkLost' | 'lowBattery' | 'budLost' | 'aborted';

interface Library {
  progress(percent: number): void;
  failed(why: Failure): void;
  /** Only libraries that wait for a lost link have these. */
  linkLost?(): void;
  linkBack?(then: () => void): void;
}

const PERCENTS = [1, ...Array.from({ length: 19 }, (_, step) => 5 * (step + 1)), 99, 100];
const STEP_MS = 400;
const RESTART_MS = 4500;
const LOOK_MS = 1000;
const PATIENCE_MS = 60_000;
const REPORT_MS = 200;
const EMPTY_PERCENT = 3;
const USUAL_VOICE_PROMPTS = 0x0012;
/** What the protocols call the question. */
const VERSION_QUESTIONS = [
  '0x0304',
  '112/0',
  'getFwVersionV1',
  'getFwVersionV2',
  'getAppUiVersion',
];

/** The one that the protocol's module has a command link to. */
export const connectedDevice = (phone: SimulatedPhone, protocol: ProtocolType) =>
  (phone.devicesNear() as Device[]).find(
    (device) => device.protocol === protocol && device.links.size > 0,
  );

function isMeantFor(image: FirmwareImage, device: Device, isVoicePrompts: boolean): boolean {
  const { model, colorId, buds, firmware } = device.state;
  const editions = device.model.colorIdDeps?.fwUpdateFileSuffix ?? {};
  const { bud = buds.primary, voicePrompts = firmware.voicePrompts } = image;
  return (
    image.model === model &&
    image.colorId === (colorId in editions ? colorId : undefined) &&
    bud === buds.primary &&
    (isVoicePrompts || [firmware.voicePrompts, USUAL_VOICE_PROMPTS].includes(voicePrompts))
  );
}

/** One update, from the file to the restart. Nothing of it happens any more once it is over. */
export class Transfer {
  isOver = false;

  private readonly address: string | undefined;
  private firmware: Partial<DeviceRecord['firmware']> = {};

  constructor(
    private readonly phone: SimulatedPhone,
    readonly device: Device | undefined,
    private readonly library: Library,
  ) {
    this.address = device?.state.address;
  }

  private get trouble() {
    return this.device?.faults.update;
  }

  /** A bud that is linked in its place is not the device. */
  private get isLinked(): boolean {
    const { device } = this;
    return !!device && this.phone.isLinked(device.code) && device.state.address === this.address;
  }

  after(ms: number, step: () => void): void {
    this.phone.later(() => this.isOver || step(), ms);
  }

  abort(): void {
    this.isOver = true;
  }

  /** On the app's wish. True when nothing was left to end, or when the library calls it an error. */
  cancel(): boolean {
    if (this.isOver) return true;
    this.abort();
    const isError = this.device?.faults.abortFails ?? false;
    if (isError) this.phone.later(() => this.library.failed('aborted'), REPORT_MS);
    return isError;
  }

  fail(why: Failure): void {
    this.abort();
    this.library.failed(why);
  }

  /** A file that is not whole, or not for this very device, is refused and written down. */
  open(path: string, accepted: () => void, isVoicePrompts = false): void {
    const { device } = this;
    const { files } = this.phone.facilities;
    const uri = files.uris().find((stored) => decodeURIComponent(stored) === `file://${path}`);
    const bytes = uri ? files.get(uri) : undefined;
    const image = bytes && readImage(bytes);
    const isOwn = !!device && !!image && isMeantFor(image, device, isVoicePrompts);
    if (device && !isOwn) device.write({ foreignFiles: [...device.state.foreignFiles, path] });
    if (this.trouble === 'silent') return;
    this.after(STEP_MS, () => {
      if (!isOwn || this.trouble === 'refuses') return this.fail('refused');
      const { version, voicePrompts } = image;
      const isOneBud = device.model.supportFeatures.fwUpdateSlaveProcedure;
      this.firmware = {
        ...(voicePrompts !== undefined && { voicePrompts }),
        ...(!isVoicePrompts && { primary: version, ...(!isOneBud && { secondary: version }) }),
      };
      accepted();
    });
  }

  /** `needsPair`: the second bud gets the file through the first. */
  send(sent: () => void, needsPair = false, step = 0): void {
    const { device } = this;
    const percent = PERCENTS[step];
    if (percent === undefined || !device) {
      sent();
      return;
    }
    const goOn = () => this.send(sent, needsPair, step + 1);
    this.after(STEP_MS, () => {
      const { battery, buds } = device.state;
      if (!this.isLinked) return this.awaitLink(goOn);
      if (battery.primary <= EMPTY_PERCENT) return this.fail('lowBattery');
      if (needsPair && !buds.secondary) return this.fail('budLost');
      this.library.progress(percent);
      const trouble = percent === (device.faults.updateAt ?? 50) ? this.trouble : undefined;
      if (trouble === 'losesLink') {
        device.fault({ update: undefined });
        this.phone.unlink(device.code);
      }
      if (trouble === 'fails') this.after(STEP_MS, () => this.fail('broke'));
      else if (trouble !== 'stalls') goOn();
    });
  }

  /** The device takes the firmware at its next restart. */
  stage(): void {
    const { device, firmware, trouble } = this;
    if (!device) return;
    device.atRestart = () => {
      if (trouble !== 'keepsOld') device.write({ firmware });
      if (!device.faults.wakesSlowly) return;
      device.fault({ dropsConnect: true, missOnce: VERSION_QUESTIONS });
    };
  }

  restart(back: () => void): void {
    const { device } = this;
    if (!device || this.trouble === 'hangs') return;
    this.stage();
    reboot(device);
    this.after(RESTART_MS, () => {
      // It had no link to lose, and so has not restarted yet.
      device.restarted();
      this.whenLinked(back);
    });
  }

  private awaitLink(back: () => void): void {
    this.library.linkLost?.();
    if (this.library.linkLost) this.whenLinked(back);
    else this.fail('linkLost');
  }

  private whenLinked(back: () => void, waited = 0): void {
    const { linkBack = (then) => then() } = this.library;
    if (this.isLinked) linkBack(() => this.isOver || back());
    else if (waited >= PATIENCE_MS) this.fail('linkLost');
    else this.after(LOOK_MS, () => this.whenLinked(back, waited + LOOK_MS));
  }
}
