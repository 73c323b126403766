import { offers } from '../../DeviceUtils/DeviceUtils';

export const TalkThroughUtils = {
  isSupport: offers((features) => features.talkThrough),
  isSupportType: offers((features) => features.talkThrough && features.talkThroughType),
};
