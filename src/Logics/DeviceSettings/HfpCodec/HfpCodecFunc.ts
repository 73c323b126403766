import { getDefaultStore } from 'jotai';
import { logDebug } from '../../../Utils/log';
import { resetCell, setAsTold } from '../deviceCells';
import { readSetting } from '../settingAccess';
import { HfpCodecState } from './HfpCodecState';

const store = getDefaultStore();

function init(): void {
  resetCell(HfpCodecState);
  logDebug('init: HfpCodec');
}

/** No model record tells of it: whichever protocol knows the question is asked. */
const query = () =>
  readSetting(
    'getHfpCodec',
    ({ transport }) => !!transport.getHfpCodec,
    (codec) => {
      setAsTold(HfpCodecState, codec);
      return `getHfpCodec: codec=${codec}`;
    },
  );

export const HfpCodecFunc = { init, query, getRefHfpCodec: () => store.get(HfpCodecState) };
