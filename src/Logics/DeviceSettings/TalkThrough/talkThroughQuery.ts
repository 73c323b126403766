import { operations } from '../../../Transports/CommandTransport';
import { setAsTold } from '../deviceCells';
import { readSetting } from '../settingAccess';
import { TalkThroughIsOnState } from './TalkThroughState';
import { TalkThroughUtils } from './TalkThroughUtils';

/** Stands apart for the ambience, which asks it and is read anew by talk-through in its turn. */
export const queryTalkThroughIsOn = () =>
  readSetting(operations.getTalkThroughState, TalkThroughUtils.isSupport, (state) => {
    setAsTold(TalkThroughIsOnState, state !== 0);
    return `getTalkThroughState: isOn=${state}`;
  });
