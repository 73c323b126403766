/*
 * Holds the display entries for key functions in one table, from which the key tables pick. Nearly
 * all entries are built by shows or says and look up their messages when text or description is
 * read, so one set of objects, created at load, serves whatever language is active. The satisfies
 * check tests each entry against GuideDetail but keeps the exact property names, so a misspelt one
 * does not compile where it is used.
 */
import type { GuideDetail } from '../KeyPatterns';
import { says, shows } from './operations';

/**
 * A fixed text without a message key, so it reads the same in every language.
 */
const CANCEL_ASSISTANT = 'Cancel Voice Assistant';

/** How the functions of keys are shown. Where models differ in icon or note, each form has its row. */
export const texts = {
  unassigned: says('NONE'),

  playPause: shows('PlayPause', 'GU_PLAY_PAUSE'),
  skipForward: shows('TrackForward', 'GU_SKIP_FORWARD'),
  skipBack: shows('TrackBack', 'GU_SKIP_BACK'),
  volumeUp: shows('VolumeUp', 'GU_VOLUME_UP'),
  volumeDown: shows('VolumeDown', 'GU_VOLUME_DOWN'),
  heldVolumeUp: shows('VolumeUp', 'GU_27_01', 'GU_27_02'),
  heldVolumeUpWithoutIcon: says('GU_27_01', 'GU_27_02'),
  heldVolumeDown: shows('VolumeDown', 'GU_28_01', 'GU_28_02'),
  heldVolumeDownWithoutIcon: says('GU_28_01', 'GU_28_02'),

  answerCall: shows('ReceiveCall', 'GU_ANSWER_CALL'),
  rejectCall: shows('RejectCall', 'GU_REJECT_CALL'),
  endCall: shows('EndCall', 'GU_END_CALL'),
  mute: shows('Mute', 'GU_MIC_MUTE'),
  muteWithoutIcon: says('GU_MIC_MUTE'),
  muteWithNote: says('GU_MIC_MUTE', 'GU_MIC_MUTE'),
  muteAndListen: says('GU_MUTE_EXTERNAL_FOCUS', 'GU_MUTE_EXTERNAL_FOCUS_NOTE'),

  ambience: says('FU_CU_03', 'GU_AMB_NOTE'),
  hearThrough: says('OP_01_03', 'GU_31'),
  quickHearThrough: says('OP_03', 'GU_QHT_NOTE'),
  talkThrough: says('FU_CU_28', 'GU_32'),
  optimize: says('FU_CU_17', 'GU_OPTIMIZE_NOTE'),
  equalizer: says('FU_CU_11', 'GU_30'),
  lowLatency: says('FU_CU_15', 'GU_33'),
  lowLatencyWithoutNote: says('FU_CU_15'),
  battery: says('GU_CHK_BATTERY_NOTE', 'GU_V_GUIDE_NOTE'),
  batteryWithoutNote: says('GU_CHK_BATTERY_NOTE'),

  speech: says('OP_30_01', 'GU_V_ASSISTANT_NOTE'),
  cancelAssistant: { text: CANCEL_ASSISTANT, description: CANCEL_ASSISTANT },
} satisfies Record<string, GuideDetail>;
