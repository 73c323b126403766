import type { keyNoString, Trigger } from './KeyTypes';

export type GuideIcon =
  | 'VolumeUp'
  | 'VolumeDown'
  | 'PlayPause'
  | 'TrackForward'
  | 'TrackBack'
  | 'Mute'
  | 'ReceiveCall'
  | 'EndCall'
  | 'RejectCall'
  | 'Alexa'
  | 'Google';

/** What a trigger does in one situation. The texts follow the language. */
export interface GuideDetail {
  readonly icon?: GuideIcon;
  readonly text: string;
  readonly description?: string;
}

export interface GuideOperation {
  readonly trigger: Trigger;
  readonly detail: readonly GuideDetail[];
  readonly isVoiceAssistant?: true;
}

/** Stands for whatever the function key with this number does at the moment. */
export type FunctionKeyReference = { readonly [keyNoString]: number };

/** One physical key of a pattern. */
export interface GuideKeyOperations {
  readonly key: number;
  readonly keyName: string;
  readonly operation: FunctionKeyReference | readonly (FunctionKeyReference | GuideOperation)[];
}

export type KeyAssignPattern = readonly GuideKeyOperations[];
