import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import { DeviceModelType } from '../../Models/ProductIds';
import { LocalImages } from '../../Utils/LocalImages';
import { getModelNameForAPI } from './DeviceUtils';

/** The picture of a model in a colour; a colour that the model does not come in shows the first. */
export function imageSource({ productId, modelName, colorIds }: DeviceModelInfo, colorId = 0) {
  if (productId === DeviceModelType.None) return undefined;
  const color = !colorIds || colorIds.includes(colorId) ? colorId : 0;
  return LocalImages[getModelNameForAPI(modelName) + (color ? `_${color}` : '')];
}
