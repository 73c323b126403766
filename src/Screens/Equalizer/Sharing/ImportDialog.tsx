import { View } from 'react-native';
import { StyledDialog } from '../../../Components/Dialog/StyledDialog';
import { Text } from '../../../Components/Text';
import { messages } from '../../../Localization/messages';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import type { EqParameter } from '../../../Models/EqParameter';
import { FrequencyResponseGraph } from '../response/FrequencyResponseGraph';

interface Props {
  visible: boolean;
  params: EqParameter;
  eqName: string;
  onPressApply: () => void;
  onPressSaveToLibrary: () => void;
  onPressCancel: () => void;
}

/** Shows a setting that was read, before anything is done with it. */
export const ImportDialog = ({ visible, params, eqName, ...actions }: Props) => (
  <StyledDialog
    visible={visible}
    title="Import"
    contents={
      <View style={styles.setting}>
        <Text numberOfLines={2} style={styles.name}>
          {eqName}
        </Text>
        <FrequencyResponseGraph
          onDialog
          gain={params.gains}
          freq={params.freq}
          qFact={params.q ?? []}
        />
      </View>
    }
    button={[
      { title: messages.BU_44, type: 'positive', onPress: actions.onPressApply },
      { title: messages.BU_45, type: 'positive', onPress: actions.onPressSaveToLibrary },
      { title: messages.Button_Cancel, type: 'negative', onPress: actions.onPressCancel },
    ]}
  />
);

const styles = EStyleSheetWrapper.create({
  setting: { width: '100%', gap: 4, marginBottom: 28 },
  name: { fontSize: 20, textAlign: 'center', color: '$textPrimary' },
});
