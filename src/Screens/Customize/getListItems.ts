import type { ComponentType } from 'react';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { AmbienceControlUtils } from '../../Logics/DeviceSettings/AmbienceControl/AmbienceControlUtils';
import { AutoPowerOffOnDisconnectUtils } from '../../Logics/DeviceSettings/AutoPowerOffOnDisconnect/AutoPowerOffOnDisconnectUtils';
import { AutoPowerOffOnIdleUtils } from '../../Logics/DeviceSettings/AutoPowerOffOnIdle/AutoPowerOffOnIdleUtils';
import { BgmModeUtils } from '../../Logics/DeviceSettings/BgmMode/BgmModeUtils';
import { BudsAttachSettingUtils } from '../../Logics/DeviceSettings/BudsAttachSetting/BudsAttachSettingUtils';
import { BudsTimerUtils } from '../../Logics/DeviceSettings/BudsTimer/BudsTimerUtils';
import { CallMicSettingUtils } from '../../Logics/DeviceSettings/CallMicSetting/CallMicSettingUtils';
import { CallNoiseCancellingUtils } from '../../Logics/DeviceSettings/CallNoiseCancelling/CallNoiseCancellingUtils';
import { CodecModeUtils } from '../../Logics/DeviceSettings/CodecMode/CodecModeUtils';
import { EarDetectionUtils } from '../../Logics/DeviceSettings/EarDetection/EarDetectionUtils';
import { EqUtils } from '../../Logics/DeviceSettings/Equalizer/EqUtils';
import { KeyAssignPatternUtils } from '../../Logics/DeviceSettings/KeyAssignPattern/KeyAssignPatternUtils';
import { KeyAssignSettingsUtils } from '../../Logics/DeviceSettings/KeyAssignSettings/KeyAssignSettingsUtils';
import { LeAudioUtils } from '../../Logics/DeviceSettings/LeAudio/LeAudioUtils';
import { LowLatencyModeUtils } from '../../Logics/DeviceSettings/LowLatencyMode/LowLatencyModeUtils';
import { MultiClickIntervalUtils } from '../../Logics/DeviceSettings/MultiClickInterval/MultiClickIntervalUtils';
import { MultipointUtils } from '../../Logics/DeviceSettings/Multipoint/MultipointUtils';
import { QuickHearThroughUtils } from '../../Logics/DeviceSettings/QuickHearThrough/QuickHearThroughUtils';
import { SidetoneUtils } from '../../Logics/DeviceSettings/Sidetone/SidetoneUtils';
import { TalkThroughUtils } from '../../Logics/DeviceSettings/TalkThrough/TalkThroughUtils';
import { TouchSensitivityUtils } from '../../Logics/DeviceSettings/TouchSensitivity/TouchSensitivityUtils';
import { VoiceAssistantUtils } from '../../Logics/DeviceSettings/VoiceAssistant/VoiceAssistantUtils';
import { VoiceAssistantKeySettingUtils } from '../../Logics/DeviceSettings/VoiceAssistantKeySetting/VoiceAssistantKeySettingUtils';
import { VolumeBalanceUtils } from '../../Logics/DeviceSettings/VolumeBalance/VolumeBalanceUtils';
import { VolumeStepUtils } from '../../Logics/DeviceSettings/VolumeStep/VolumeStepUtils';
import { VpLanguageUtils } from '../../Logics/DeviceSettings/VpLanguage/VpLanguageUtils';
import { VpTypeUtils } from '../../Logics/DeviceSettings/VpType/VpTypeUtils';
import { supportQuickGuideType, supportVpUpdate } from '../../Logics/DeviceUtils/DeviceUtils';
import { MisplaceAlertUtils } from '../../Logics/MisplaceAlert/MisplaceAlertUtils';
import { Rudi360raUtils } from '../../Logics/Rudi360ra/Rudi360raUtils';
import { SoundscapeUtils } from '../../Logics/Soundscape/SoundscapeUtils';
import { CustomizeTabValue } from '../../Models/HomeFunctions';
import { hasCameraDevice } from '../../Utils/Platform';
import * as audio from './audioItems';
import * as system from './systemItems';

type SupportTest = (device: NkDevice) => boolean;
type Rows = readonly (readonly [row: ComponentType, isSupport: SupportTest])[];

const either =
  (...tests: SupportTest[]): SupportTest =>
  (device) =>
    tests.some((test) => test(device));

const always = () => true;

const AUDIO_ROWS: Rows = [
  [audio.AmbienceControlItem, AmbienceControlUtils.canSetAmbienceMode],
  [audio.QuickHearThroughItem, QuickHearThroughUtils.isSupportSetting],
  [audio.TalkThroughItem, TalkThroughUtils.isSupport],
  [audio.EqualizerItem, EqUtils.canSetEqualizer],
  [audio.BgmModeItem, BgmModeUtils.isSupport],
  [
    audio.CodecItem,
    (device) => CodecModeUtils.isSupport(device) && !CodecModeUtils.hiddenCodecSetting(device),
  ],
  [audio.LeAudiotItem, LeAudioUtils.isSupportLea],
  [audio.SoundscapeItem, SoundscapeUtils.isSupport],
  [audio.LowLatencyItem, LowLatencyModeUtils.isSupport],
  [audio.VolumeStepItem, VolumeStepUtils.isSupport],
  [audio.VolumeBalanceItem, VolumeBalanceUtils.isSupport],
  [audio.SidetoneItem, SidetoneUtils.isSupport],
  [audio.CallNoiseCancellingItem, CallNoiseCancellingUtils.isSupport],
  [audio.CallMicSettingItem, CallMicSettingUtils.supportsFeature],
  [audio.Rudi360raItem, (device) => Rudi360raUtils.isSupport(device) && hasCameraDevice],
];

const SYSTEM_ROWS: Rows = [
  [system.PrivateTimerItem, BudsTimerUtils.isSupport],
  [system.KeyAssignItem, either(KeyAssignPatternUtils.isSupport, KeyAssignSettingsUtils.isSupport)],
  [system.TouchSensorItem, TouchSensitivityUtils.isSupport],
  [system.MultiClickIntervalItem, MultiClickIntervalUtils.isSupport],
  [system.BudsAttachItem, BudsAttachSettingUtils.isSupport],
  [
    system.VoiceAssistantItem,
    either(VoiceAssistantUtils.isSupport, VoiceAssistantKeySettingUtils.isSupport),
  ],
  [system.EarDetectionItem, EarDetectionUtils.isSupport],
  [system.VpTypeItem, VpTypeUtils.isSupport],
  [system.AutoPowerOffOnDisconnectItem, AutoPowerOffOnDisconnectUtils.isSupport],
  [system.AutoPowerOffOnIdleItem, AutoPowerOffOnIdleUtils.isSupport],
  [system.VpUpdateItem, supportVpUpdate],
  [system.VpSwitchItem, VpLanguageUtils.isSupportVpSwitch],
  [system.MultiPointManagementItem, MultipointUtils.isSupportManagement],
  [system.MisplaceAlert, MisplaceAlertUtils.isSupport],
  [system.QuickGuideItem, (device) => supportQuickGuideType(device) !== 'NONE'],
  [system.HelpItem, always],
  [system.ProductInfoItem, always],
];

const onTab = (category: CustomizeTabValue, rows: Rows) =>
  rows.map(([itemComponent, isSupport]) => ({ category, isSupport, itemComponent }));

/** Every row of the menu, in its order. Ask `isSupport` at each drawing: it hangs on the firmware. */
export const getListItems = () => [
  ...onTab(CustomizeTabValue.AUDIO, AUDIO_ROWS),
  ...onTab(CustomizeTabValue.SYSTEM, SYSTEM_ROWS),
];
