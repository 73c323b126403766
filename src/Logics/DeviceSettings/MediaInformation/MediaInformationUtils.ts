import { offers } from '../../DeviceUtils/DeviceUtils';

export const MediaInformationUtils = {
  canGetMediaInformation: offers((features) => features.mediaInfo),
};
