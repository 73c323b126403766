import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FunctionTextButton } from '../../Components/Buttons/FunctionTextButton';
import { RadioButton, RadioButtonGroup } from '../../Components/RadioButton';
import { SettingOptionCell } from '../../Components/SettingOptionCell';
import { Text } from '../../Components/Text';
import { inLanguage, type VpInfo } from '../../FwUpdate/VpUpdate/fetchVpInfo';
import { VP_UPDATE_MINUTES } from '../../FwUpdate/VpUpdate/startVpUpdate';
import { withName } from '../../Localization/compose';
import { messages } from '../../Localization/messages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { useVpId } from '../accessors/useVpId';
import { useHeaderTitle } from '../Base/useHeaderTitle';
import { useScreenBase } from '../Base/useScreenBase';
import { useScreenParams } from '../Base/useScreenParams';
import { useVpUpdate } from './useVpUpdate';

const FIRST_CHOICE = 1;

const optionOf = ({ id }: VpInfo) => Number.parseInt(id.charAt(2), 16);

/** The kinds of voice guidance in one language. */
export function VpUpdateScreen() {
  useScreenBase();
  useHeaderTitle(messages.FU_CU_26);
  const { bottom } = useSafeAreaInsets();
  const { vpList } = useScreenParams('VpUpdate');
  const { startVpUpdate } = useVpUpdate();
  const vpId = useVpId();
  const current = vpList.find(({ id }) => id === vpId);
  const [option, setOption] = useState(current ? optionOf(current) : FIRST_CHOICE);
  const chosen = vpList.find((entry) => optionOf(entry) === option);

  return (
    <View style={[styles.screen, { paddingBottom: bottom + 24 }]}>
      <ScrollView>
        <Text role="heading" style={styles.title}>
          {vpList[0] && inLanguage(vpList[0].localizedName)}
        </Text>
        <Text style={styles.request}>{messages.ME_199}</Text>
        <RadioButtonGroup id={option} onValueChange={setOption}>
          {vpList.map((entry) => (
            <SettingOptionCell
              key={entry.id}
              title={inLanguage(entry.typeName)}
              note={inLanguage(entry.description)}
              actionElement={<RadioButton id={optionOf(entry)} />}
              hideBottomLine
            />
          ))}
        </RadioButtonGroup>
      </ScrollView>
      <Text style={styles.caution}>{withName(messages.ME_FW_48, VP_UPDATE_MINUTES, '[x]')}</Text>
      <FunctionTextButton
        title={messages.BU_50}
        height={40}
        minWidth={180}
        onPress={() => chosen && startVpUpdate(chosen.id)}
      />
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  screen: { flex: 1, backgroundColor: '$backgroundPrimary' },
  title: { marginTop: 32, fontSize: 24, textAlign: 'center', color: '$textPrimary' },
  request: {
    margin: 20,
    marginTop: 12,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
    color: '$textSecondary',
  },
  caution: {
    marginHorizontal: 20,
    marginVertical: 16,
    fontSize: 12,
    lineHeight: 17,
    textAlign: 'center',
    color: '$textSecondary',
  },
});
