import { ambienceModeCycle } from '../deviceFields';
import { FeatureId, type FeatureTable, feature } from '../featureCommands';
import { args, nothing, optional, record, uint8 } from '../fields';
import { NkAncCommandIds as id, NkAncNotificationIds as notified } from './ids';

const { command, notification } = feature(FeatureId.NK_ANC);

export const ancCommands = {
  getAmbienceMode: command(
    id.GET_AMBIENCE_MODE,
    nothing,
    record({ mode: uint8, ncLevel: uint8, htLevel: uint8 }),
  ),
  setAmbiecneMode: command(id.SET_AMBIENCE_MODE, args(uint8, uint8), nothing),
  startNcOptimization: command(id.START_NC_OPTIMIZATION, nothing, nothing),
  getNcPersonalizationState: command(id.GET_NC_PERSONALIZATION_STATE, nothing, uint8),
  startNcPersonalization: command(id.START_NC_PERSONALIZATION, nothing, nothing),
  resetNcPersonalization: command(id.RESET_NC_PERSONALIZATION, nothing, nothing),
  cancelNcPersonalization: command(id.CANCEL_NC_PERSONALIZATION, nothing, nothing),
  getQhtMode: command(id.GET_QHT_MODE, nothing, uint8),
  setQhtMode: command(id.SET_QHT_MODE, uint8, nothing),
  getQhtStreamingMode: command(id.GET_QHT_STREAMING_MODE, nothing, uint8),
  setQhtStreamingMode: command(id.SET_QHT_STREAMING_MODE, uint8, nothing),
  getAmbienceModeCycle: command(id.GET_AMBIENCE_MODE_CYCLE, nothing, ambienceModeCycle),
  setAmbienceModeCycle: command(id.SET_AMBIENCE_MODE_CYCLE, ambienceModeCycle, nothing),

  setOnAmbienceModeChanged: notification(notified.AMBIENCE_MODE, uint8),
  setOnQuickHearThroughStateChanged: notification(notified.QUICK_HEAR_THROUGH_STATE, uint8),
  setOnNcOptimizationCompleted: notification(notified.NC_OPTIMIZATION_COMPLETION, optional(uint8)),
  setOnNcPersonalizationCompleted: notification(
    notified.NC_PERSONALIZATION_RESULT,
    uint8,
    optional(uint8, 0),
    optional(uint8, 0),
  ),
} satisfies FeatureTable;
