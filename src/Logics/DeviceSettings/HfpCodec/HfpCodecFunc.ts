import { operations } from '../../../Transports/CommandTransport';
import { asNumber, deviceValue } from '../deviceSetting';
import { HfpCodecState } from './HfpCodecState';

const { init, query, getRef } = deviceValue({
  initLine: 'init: HfpCodec',
  cell: HfpCodecState,
  /** No model record tells of it: whichever protocol knows the question is asked. */
  isSupport: ({ transport }) => !!transport.getHfpCodec,
  read: operations.getHfpCodec,
  fromDevice: asNumber.fromDevice,
  describe: (codec) => `codec=${codec}`,
});

export const HfpCodecFunc = { init, query, getRefHfpCodec: getRef };
