export type { LocalImageKey as PictureKey } from '../Content/LocalImages';
