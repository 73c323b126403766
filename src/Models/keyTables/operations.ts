/*
 * Builds the pieces of a key guide: details with text and icon, operations that join details to a
 * trigger, and patterns that line operations up with keys. The ready-made lists at the end are
 * composed from the same helpers. Labels are getters over messages, so pass these objects on
 * whole: spreading one would read the getter and freeze the current language.
 */
import { type Messages, messages } from '../../Localization/messages';
import type {
  FunctionKeyReference,
  GuideDetail,
  GuideIcon,
  GuideKeyOperations,
  GuideOperation,
  KeyAssignPattern,
} from '../KeyPatterns';
import { TriggerType } from '../KeyTypes';

/**
 * Message keys whose value is not a string become never and drop out of the union, so they cannot
 * be passed as a text.
 */
type TextKey = {
  [Key in keyof Messages]: Messages[Key] extends string ? Key : never;
}[keyof Messages];

/** Texts are looked up at every reading: the tables are built once and must follow the language. */
export const shows = (
  icon: GuideIcon | undefined,
  text: TextKey,
  description?: TextKey,
): GuideDetail => ({
  icon,
  get text() {
    return messages[text];
  },
  // Stays undefined when no description key was given.
  get description() {
    return description && messages[description];
  },
});

export const says = (text: TextKey, description?: TextKey) => shows(undefined, text, description);

export const click = (times: number, ...detail: GuideDetail[]): GuideOperation => ({
  trigger: { type: TriggerType.click, times },
  detail,
});

/**
 * The field times holds seconds here, not a count: hold(1.5) gives a long trigger with times 1.5.
 */
export const hold = (seconds: number, ...detail: GuideDetail[]): GuideOperation => ({
  trigger: { type: TriggerType.long, times: seconds },
  detail,
});

export const functionKey = (functionKeyNo: number): FunctionKeyReference => ({ functionKeyNo });

type KeyLabel = ['GU_TOUCH_SENSORS' | 'GU_BUTTON', 'L' | 'R'];

/** Makes patterns for a model with these keys: one operation entry per key, in their order. */
export const patternOver =
  (...keys: KeyLabel[]) =>
  (...operations: GuideKeyOperations['operation'][]): KeyAssignPattern =>
    operations.map((operation, index) => ({
      key: index + 1,
      get keyName() {
        // An operation list beyond the last key falls back to the left button label instead of
        // failing.
        const [kind, side] = keys[index] ?? ['GU_BUTTON', 'L'];
        return `${messages[kind]} ${side}`;
      },
      operation,
    }));

export const AMBIENCE_TOUCH = [
  click(2, says('FU_CU_03', 'GU_AMB_NOTE')),
  hold(3, says('FU_CU_17', 'GU_OPTIMIZE_NOTE')),
];

export const VOLUME = [
  click(1, shows('VolumeUp', 'GU_VOLUME_UP'), shows('ReceiveCall', 'GU_ANSWER_CALL')),
  click(2, shows('VolumeDown', 'GU_VOLUME_DOWN')),
];

const PLAY_PAUSE = click(
  1,
  shows('PlayPause', 'GU_PLAY_PAUSE'),
  shows('ReceiveCall', 'GU_ANSWER_CALL'),
);
const SKIP_BACK = click(3, shows('TrackBack', 'GU_SKIP_BACK'));

export const PLAYBACK = [PLAY_PAUSE, click(2, shows('TrackForward', 'GU_SKIP_FORWARD')), SKIP_BACK];

export const PLAYBACK_WITH_MUTE = [
  PLAY_PAUSE,
  click(2, shows('TrackForward', 'GU_SKIP_FORWARD'), shows('Mute', 'GU_MIC_MUTE')),
  SKIP_BACK,
];

export const endCall = (seconds: number) =>
  hold(seconds, shows('EndCall', 'GU_END_CALL'), shows('RejectCall', 'GU_REJECT_CALL'));
