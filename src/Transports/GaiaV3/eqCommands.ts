import type { EqParameter } from '../../Models/EqParameter';
import { range } from '../../Utils/Converters';
import { decibels, hertz, nickname } from '../deviceFields';
import { FeatureId, type FeatureTable, feature } from '../featureCommands';
import { args, type Field, nothing, type Reading, uint8, uint16, type Writing } from '../fields';
import { NkEqCommandIds as id } from './ids';

const quality: Field<number> = {
  read: (bytes) => Math.round((uint16.read(bytes) / 4096) * 100) / 100,
  write: (q) => uint16.write(q * 4096),
};

const END_OF_BAND = 255;

const parameters: Reading<EqParameter> = {
  read: (bytes) => {
    const globalGain = decibels.read(bytes);
    const bandNum = bytes.next();
    const bands = range(bandNum).map(() => {
      const band = { gain: decibels.read(bytes), freq: hertz.read(bytes), q: quality.read(bytes) };
      bytes.next();
      return band;
    });
    return {
      globalGain,
      bandNum,
      gains: bands.map((band) => band.gain),
      freq: bands.map((band) => band.freq),
      q: bands.map((band) => band.q),
    };
  },
};

const bankWithParameters: Writing<[bank: number, parameters: EqParameter]> = {
  write: (bank, { globalGain, bandNum, gains, freq, q }) => {
    if (globalGain === undefined || !q) throw new Error('setEqParams: Invalid params');
    const bands = range(bandNum).flatMap((band) => [
      ...decibels.write(gains[band] ?? 0),
      ...hertz.write(freq[band] ?? 0),
      ...quality.write(q[band] ?? 0),
      END_OF_BAND,
    ]);
    return [bank, ...decibels.write(globalGain), bandNum, ...bands];
  },
};

const { command } = feature(FeatureId.NK_EQ);

export const eqCommands = {
  getEqState: command(id.GET_EQ_STATE, nothing, uint8),
  setEqState: command(id.SET_EQ_STATE, uint8, nothing),
  getEqBank: command(id.GET_EQ_BANK, nothing, uint8),
  setEqBank: command(id.SET_EQ_BANK, uint8, nothing),
  getEqParams: command(id.GET_EQ_PARAMETER, uint8, parameters),
  setEqParams: command(id.SET_EQ_PARAMETER, bankWithParameters, nothing),
  saveEqParameter: command(id.SAVE_EQ_PARAMETER, uint8, nothing),
  getEqNickName: command(id.GET_EQ_NICKNAME, uint8, nickname),
  setEqNickName: command(id.SET_EQ_NICKNAME, args(uint8, nickname), nothing),
} satisfies FeatureTable;
