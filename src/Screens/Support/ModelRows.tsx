import { View } from 'react-native';
import { LinkRow } from '../../Components/LinkRow';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import { ModelPicture } from '../StartFlow/ModelPicture';

interface Props {
  models: readonly DeviceModelInfo[];
  highlight?: string;
  onPress: (model: DeviceModelInfo) => void;
}

export const ModelRows = ({ models, highlight, onPress }: Props) =>
  models.map((model) => (
    <LinkRow
      key={model.productId}
      title={model.modelName}
      highlight={highlight}
      icon={
        <View style={styles.circle}>
          <ModelPicture modelInfo={model} style={styles.picture} />
        </View>
      }
      onPress={() => onPress(model)}
    />
  ));

const styles = EStyleSheetWrapper.create({
  circle: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 25,
    backgroundColor: '$backgroundSecondary',
  },
  picture: { width: 40, height: 40 },
});
