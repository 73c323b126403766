import { ambienceModeCycle } from '../deviceFields';
import { FeatureId, type FeatureTable, feature } from '../featureCommands';
import { type Field, nothing, uint8 } from '../fields';
import { NkAncCommandIds as id, NkAncNotificationIds as notified } from './ids';

/** The device counts from 0, the app from 1. */
const fromOne: Field<number> = {
  read: (bytes) => bytes.next() + 1,
  write: (value) => [value - 1],
};

const { command, notification } = feature(FeatureId.NK_ANC);

export const setTalkThroughType = command(id.SET_TALK_THROUGH_TYPE, fromOne, nothing);

export const ancCommands = {
  getAmbienceModeV2: command(id.GET_AMBIENCE_MODE, nothing, uint8),
  setAmbiecneModeV2: command(id.SET_AMBIENCE_MODE, uint8, nothing),
  getAmbienceModeCycle: command(id.GET_AMBIENCE_MODE_CYCLE, nothing, ambienceModeCycle),
  setAmbienceModeCycle: command(id.SET_AMBIENCE_MODE_CYCLE, ambienceModeCycle, nothing),
  getTalkThroughState: command(id.GET_TALK_THROUGH_STATE, nothing, uint8),
  setTalkThroughState: command(id.SET_TALK_THROUGH_STATE, uint8, nothing),
  getTtStreamingLevel: command(id.GET_TALK_THROUGH_STREAMING_LEVEL, nothing, uint8),
  setTtStreamingLevel: command(id.SET_TALK_THROUGH_STREAMING_LEVEL, uint8, nothing),
  getTtEqIndex: command(id.GET_TALK_THROUGH_TYPE, nothing, fromOne),
  getHearThroughLevel: command(id.GET_HT_LEVEL, nothing, fromOne),
  setHearThroughLevel: command(id.SET_HT_LEVEL, fromOne, nothing),

  setOnAmbienceModeChanged: notification(notified.AMBIENCE_MODE, uint8),
  setOnTalkThroughStateChanged: notification(notified.TALK_THROUGH_STATE, uint8),
} satisfies FeatureTable;
