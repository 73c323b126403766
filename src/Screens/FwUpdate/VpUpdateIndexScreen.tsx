import { View } from 'react-native';
import { PressableOpacity } from '../../Components/Buttons/PressableOpacity';
import { Frame } from '../../Components/notices';
import { ScrollPage } from '../../Components/ScrollPage';
import { SettingOptionCell } from '../../Components/SettingOptionCell';
import { BandHeading } from '../../Components/settingRows';
import { Text } from '../../Components/Text';
import { inLanguage, type VpInfo } from '../../FwUpdate/VpUpdate/fetchVpInfo';
import { LanguageIconSvg, VArrowSvg, VoicePromptSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../../Logics/Theme/Theme';
import { navigate } from '../../Utils/navigation';
import { useVpId } from '../accessors/useVpId';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';
import { useVpUpdate } from './useVpUpdate';

/** The first kind of each language in the one group that is listed. */
const isHead = ({ id }: VpInfo) => id.startsWith('000');
const languageOf = ({ id }: VpInfo) => id.slice(0, 2) + id.charAt(3);

function VpTitleWithImage({ vpInfo, withKind = false }: { vpInfo: VpInfo; withKind?: boolean }) {
  const kind = withKind ? ` (${inLanguage(vpInfo.typeName)})` : '';
  return (
    <View style={styles.entry}>
      <LanguageIconSvg />
      <View style={styles.names}>
        <Text style={styles.name}>{vpInfo.name}</Text>
        <Text style={styles.localizedName}>{inLanguage(vpInfo.localizedName) + kind}</Text>
      </View>
    </View>
  );
}

/** For earbuds whose voice guidance changes its language by an update. */
export function VpUpdateIndexScreen() {
  useScreenBase();

  const { vpInfoList } = useVpUpdate();
  const vpId = useVpId();
  const current = vpInfoList.find(({ id }) => id === vpId);
  const open = (head: VpInfo) =>
    navigate('VpUpdate', {
      vpList: vpInfoList.filter((entry) => languageOf(entry) === languageOf(head)),
    });

  return (
    <Page title={messages.FU_CU_26}>
      <ScrollPage>
        <SettingOptionCell
          title={messages.OP_58_01}
          image={<VoicePromptSvg color={getColor('$textSecondary')} />}
          hideBottomLine
        />
        {current && (
          <Frame style={styles.current}>
            <VpTitleWithImage vpInfo={current} withKind />
          </Frame>
        )}
        <BandHeading>{messages.OP_58_02}</BandHeading>
        {current &&
          vpInfoList.filter(isHead).map((head) => (
            <PressableOpacity key={head.id} style={styles.row} onPress={() => open(head)}>
              <VpTitleWithImage vpInfo={head} />
              <VArrowSvg rotate={270} color={getColor('$textSecondary')} />
            </PressableOpacity>
          ))}
      </ScrollPage>
    </Page>
  );
}

const styles = EStyleSheetWrapper.create({
  current: { marginTop: 0, marginBottom: 24, flexDirection: 'row' },
  row: {
    marginLeft: 20,
    paddingVertical: 14,
    paddingRight: 12,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 0.5,
    borderColor: '$surfaceSecondary',
  },
  entry: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  names: { flex: 1, gap: 2 },
  name: { fontSize: 24, color: '$textPrimary' },
  localizedName: { fontSize: 12, color: '$textSecondary' },
});
