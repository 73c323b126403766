import { FlatList, View } from 'react-native';
import { PageButton } from '../../Components/Buttons/PageButton';
import { PressableOpacity } from '../../Components/Buttons/PressableOpacity';
import { createRightArrow } from '../../Components/createRightArrow';
import { Text } from '../../Components/Text';
import { testId } from '../../Components/testId';
import { messages } from '../../Localization/messages';
import { ConnectionManagerFunc } from '../../Logics/ConnectionManager/ConnectionManagerFunc';
import { supportedModels } from '../../Logics/SupportContents/supportedModels';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import { ModelPicture } from './ModelPicture';
import { OutlinedBox } from './OutlinedBox';

interface RowProps {
  model: DeviceModelInfo;
  onPress?: (() => void) | undefined;
}

const Row = ({ model, onPress }: RowProps) => (
  <PressableOpacity
    style={styles.row}
    testID={testId.showDeviceList}
    disabled={!onPress}
    role={onPress ? 'button' : 'none'}
    onPress={onPress}
  >
    <View style={styles.circle}>
      <ModelPicture modelInfo={model} style={styles.picture} />
    </View>
    <Text style={styles.name}>{model.modelName}</Text>
    {onPress && createRightArrow()}
  </PressableOpacity>
);

interface Props {
  /** Rows lead to the help for their model. */
  isShowFaqLink: boolean;
  isShowDetectButton: boolean;
  /** The list came in place of a search, so closing it means searching again. */
  isShowSupportList?: boolean;
  onPressDeviceList?: (model: DeviceModelInfo) => void;
  onPressClose: () => void;
}

export function SupportedDeviceListComponent({
  isShowFaqLink,
  isShowDetectButton,
  isShowSupportList = false,
  onPressDeviceList,
  onPressClose,
}: Props) {
  const { retryToDetect } = ConnectionManagerFunc;
  return (
    <View style={styles.whole}>
      <View style={isShowDetectButton ? styles.shared : styles.alone}>
        <OutlinedBox
          title={messages.ME_234_02}
          onPressClose={isShowSupportList ? retryToDetect : onPressClose}
          style={styles.box}
        >
          <FlatList
            data={supportedModels()}
            keyExtractor={({ productId }) => String(productId)}
            renderItem={({ item }) => (
              <Row
                model={item}
                onPress={isShowFaqLink ? () => onPressDeviceList?.(item) : undefined}
              />
            )}
          />
        </OutlinedBox>
      </View>
      {isShowDetectButton && (
        <View style={styles.retry}>
          <PageButton type="negative" title={messages.BU_57} onPress={retryToDetect} />
        </View>
      )}
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  whole: { flex: 1 },
  alone: { height: '80%' },
  shared: { flex: 0.8 },
  box: { flexShrink: 1, overflow: 'hidden' },
  row: { flexDirection: 'row', alignItems: 'center', height: 70, marginHorizontal: 12 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 50,
    height: 50,
    marginLeft: 15,
    borderRadius: 25,
    backgroundColor: '$backgroundSecondary',
  },
  picture: { width: 40, height: 40 },
  name: { flex: 1, margin: 16, fontSize: 16, color: '$textPrimary' },
  retry: { flex: 0.4, justifyContent: 'center' },
});
