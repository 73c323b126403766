import { fireEvent, screen, within } from '@testing-library/react-native';
import type { FlagByFirmware, SupportFeatures } from '../../../src/Models/DeviceModelInfo';
import { DEVICE_MODEL_INFO_LIST } from '../../../src/Models/DeviceModelInfoList';
import { isOffered } from '../../../src/Models/isOffered';
import { getCurrentScreenName, popTo } from '../../../src/Utils/navigation';
import { checkCameraFeature } from '../../../src/Utils/Platform';
import { modelCode } from '../../devices/newRecord';
import { after } from '../../testing/after';
import { pickLinkedDevice } from '../../testing/connection';
import { openScreen } from '../../testing/screen';
import { sees, tap } from '../../testing/user';

/** The titles that a record asks for, read from it without the features' own rules. */
function titlesOf(features: SupportFeatures, firmware: number): Record<string, boolean>[] {
  const has = (...flags: (FlagByFirmware | undefined)[]) =>
    flags.some((flag) => isOffered(flag, firmware));
  const { quickGuideVersion = 'NONE', voiceAssistantVersion = 0 } = features;
  const guide =
    typeof quickGuideVersion === 'string' ? quickGuideVersion : quickGuideVersion(firmware);
  const audio = {
    'Ambience Control': has(features.ambienceModeSetting),
    'Quick Hear-Through': has(features.qhtSetting),
    'Talk-Through': has(features.talkThrough),
    Equalizer: has(features.eq),
    'BGM Mode': has(features.bgmMode),
    'Audio Codecs': has(features.codecSetting) && !has(features.hiddenCodecSetting),
    'LE Audio': has(features.leAudio),
    Soundscape: has(features.Soundscape),
    'Low Latency Mode': has(features.lowLatencyMode),
    'Volume Adjustment Level': has(features.volumeStep),
    'L/R Balance Adjustment': has(features.volumeBalance),
    'Side Tone': has(features.sidetone),
    'Call Microphone': has(features.callNoiseCancelling, features.callMicSetting),
    '360 Reality Audio': has(features.rudi360ra),
  };
  const system = {
    'Private Timer': has(features.budsTimer),
    'Key Assign': has(features.keyAssignPattern, features.keyFullAssign),
    'Touch Sensors': has(features.touchSensitivity),
    'Button Operation Speed': has(features.multiClickInterval),
    'Clip Latch': has(features.budsAttachSetting),
    'Voice Assistant': has(
      features.voiceAssistant && firmware >= voiceAssistantVersion,
      features.voiceAssistantKeySetting,
    ),
    'Ear Detection': has(features.earDetection),
    'Guide Sounds': has(features.vpSetting),
    'Auto Power Off': has(features.autoPowerOff, features.autoPowerOffOnIdle),
    'Voice Guidance': has(features.vpUpdate, features.vpSwitch),
    'Connected Device Management': has(features.multipointManagement),
    'Out of Range Alert': has(features.misplaceNotification),
    'Quick Guide': guide === 'V1',
    'Control Guide': guide === 'V2',
    Help: true,
    'Product Information': true,
  };
  return [audio, system];
}

/** Whether each title is seen, and every other row by its own title. */
function seen(titles: Record<string, boolean>, deviceName: string): Record<string, boolean> {
  const rows = screen
    .getAllByRole('button')
    .flatMap((button) => within(button).queryAllByText(/./)[0]?.children.join('') ?? [])
    .filter((title) => title !== deviceName && title !== 'Disconnect');
  return Object.fromEntries([
    ...rows.map((title) => [title, true]),
    ...Object.keys(titles).map((title) => [title, sees(title)]),
  ]);
}

/** The rows that lead nowhere, or to a screen that says no more than its title. */
async function openRows(titles: Record<string, boolean>): Promise<string[]> {
  const empty: string[] = [];
  for (const title of Object.keys(titles).filter((row) => titles[row])) {
    await tap(new RegExp(`^${title}`));
    const opened = getCurrentScreenName();
    if (opened === 'Customize' || screen.getAllByText(/./).length < 2) {
      empty.push(`${title} opens ${opened}`);
    }
    await after(() => popTo('Customize'));
  }
  return empty;
}

export function testRowsOfAllModels(): void {
  beforeAll(() => void pickLinkedDevice());
  const models = DEVICE_MODEL_INFO_LIST.getAll();

  test.each(models)(
    'the menu of $modelName has the rows of its record, and opens them',
    async (model) => {
      await after(() => void checkCameraFeature());
      const { device } = await openScreen('Customize', modelCode(model.modelName));
      const [audio = {}, system = {}] = titlesOf(
        model.supportFeatures,
        device.state.firmware.primary,
      );
      const tabs = model.needCustomizeTab
        ? { Audio: audio, System: system }
        : { '': { ...audio, ...system } };
      for (const [tab, titles] of Object.entries(tabs)) {
        if (tab) await after(() => fireEvent.press(screen.getByRole('tab', { name: tab })));
        expect(seen(titles, device.state.name)).toEqual(titles);
        expect(await openRows(titles)).toEqual([]);
      }
    },
  );
}
