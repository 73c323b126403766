/*
 * Describes the equalizer's state, bank names and parameter id as rows of the NK_EQ feature, each
 * an id with its codecs.
 */
import { nickname } from '../deviceFields';
import { FeatureId, type FeatureTable, feature } from '../featureCommands';
import { args, nothing, type Reading, uint8, uint16 } from '../fields';
import { NkEqCommandIds as id, NkEqNotificationIds as notified } from './ids';

/** The bank stands in front again. */
const nicknameOfBank: Reading<string> = {
  read: (bytes) => {
    // The name follows the bank byte, which must be dropped first; an empty reply has no such byte
    // to skip.
    if (bytes.left > 0) bytes.next();
    return nickname.read(bytes);
  },
};

const { command, notification } = feature(FeatureId.NK_EQ);

/**
 * Stays outside the table below, which therefore offers getEqState but no setEqState.
 */
export const switchEqualizer = command(id.SET_EQ_STATE, uint8, nothing);

/** Banks and bands go through the chip maker's own module. */
export const eqCommands = {
  getEqState: command(id.GET_EQ_STATE, nothing, uint8),
  getEqNickName: command(id.GET_EQ_NICKNAME, uint8, nicknameOfBank),
  setEqNickName: command(id.SET_EQ_NICKNAME, args(uint8, nickname), nothing),
  getEqAppParameterId: command(id.GET_EQ_PARAMETER_ID, nothing, uint16),
  setEqAppParameterId: command(id.SET_EQ_PARAMETER_ID, uint16, nothing),

  setOnEqStateChanged: notification(notified.EQ_STATE, uint8),
} satisfies FeatureTable;
