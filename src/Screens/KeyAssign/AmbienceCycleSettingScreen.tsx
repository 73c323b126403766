import { Image, View } from 'react-native';
import { PressableOpacity } from '../../Components/Buttons/PressableOpacity';
import { Divider } from '../../Components/Divider';
import { ScrollPage } from '../../Components/ScrollPage';
import { Text } from '../../Components/Text';
import { AmbienceOffSvg, CheckBoxSvg, HearThroughSvg, NoiseCancelingSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { showSettingErrorPopup } from '../../Logics/Alerts/Alerts';
import { AmbienceModeCycleFunc } from '../../Logics/DeviceSettings/AmbienceModeCycle/AmbienceModeCycleFunc';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../../Logics/Theme/Theme';
import { AmbienceModeCycle } from '../../Models/DeviceSettingTypes';
import { texts } from '../../Models/keyTables/functionTexts';
import { LocalImages } from '../../Utils/LocalImages';
import { useAmbienceModeCycle } from '../accessors/useAmbienceModeCycle';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';
import { useScreenParams } from '../Base/useScreenParams';
import { OperationBox } from './widgets/OperationBox';
import { OperationIconTextRow } from './widgets/OperationIconTextRow';

const MODES = [
  { Icon: NoiseCancelingSvg, title: 'Noise_Canceling' },
  { Icon: HearThroughSvg, title: 'Hear_Through' },
  { Icon: AmbienceOffSvg, title: 'Ambience_Off' },
] as const;

/** The checks stand in the order of the modes. No cycle has fewer than two. */
const CYCLES = [
  { cycle: AmbienceModeCycle.NC_OFF_HT, checks: [true, true, true], picture: 'cycle_nc_off_ht' },
  { cycle: AmbienceModeCycle.OFF_HT, checks: [false, true, true], picture: 'cycle_off_ht' },
  { cycle: AmbienceModeCycle.NC_OFF, checks: [true, false, true], picture: 'cycle_nc_off' },
  { cycle: AmbienceModeCycle.NC_HT, checks: [true, true, false], picture: 'cycle_nc_ht' },
] as const;

/** One that is not read yet shows as the full cycle; of one that this release does not know, no picture. */
function cycleToCheck(cycle: AmbienceModeCycle) {
  const known = CYCLES.find((row) => row.cycle === cycle);
  if (known || cycle === AmbienceModeCycle.UNSPECIFIED) return known ?? CYCLES[0];
  return { checks: CYCLES[0].checks, picture: undefined };
}

/** The cycle that a tap on this mode leads to; none where it would leave a single mode. */
function cycleAfterTap(checks: readonly boolean[], place: number) {
  const wanted = checks.map((isChecked, index) => (index === place ? !isChecked : isChecked));
  return CYCLES.find((row) => row.checks.every((isChecked, index) => isChecked === wanted[index]))
    ?.cycle;
}

/** Which modes the ambience key steps through. */
export function AmbienceCycleSettingScreen() {
  useScreenBase();
  const params = useScreenParams('AmbienceCycleSetting');
  const { checks, picture } = cycleToCheck(useAmbienceModeCycle());

  function createSelector({ Icon, title }: (typeof MODES)[number], place: number) {
    const next = cycleAfterTap(checks, place);
    const setValue =
      next === undefined
        ? undefined
        : () => void AmbienceModeCycleFunc.mutate(next).catch(showSettingErrorPopup);
    return (
      <PressableOpacity
        key={title}
        role="checkbox"
        aria-checked={checks[place]}
        disabled={!setValue}
        onPress={setValue}
        style={[styles.row, !setValue && styles.disabled]}
      >
        <Icon color={getColor('$textSecondary')} />
        <Text style={styles.title}>{messages[title]}</Text>
        <CheckBoxSvg
          type={checks[place] ? 'check-box' : 'check-box-outline-blank'}
          iconSize={26}
          color={getColor('$componentPrimary')}
        />
      </PressableOpacity>
    );
  }

  return (
    <Page title={messages.FU_CU_03}>
      <OperationBox {...params}>
        <OperationIconTextRow detail={texts.ambience} showDescription />
      </OperationBox>
      <Divider />
      <ScrollPage>
        <Text style={styles.question}>{messages.OP_65}</Text>
        {picture && (
          <Image source={LocalImages[picture]} resizeMode="contain" style={styles.picture} />
        )}
        <View style={styles.rows}>{MODES.map(createSelector)}</View>
      </ScrollPage>
    </Page>
  );
}

const styles = EStyleSheetWrapper.create({
  question: { margin: 16, fontSize: 14, textAlign: 'center', color: '$textSecondary' },
  picture: { width: '100%', height: 120 },
  rows: { paddingHorizontal: 20, paddingVertical: 10 },
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 8 },
  disabled: { opacity: 0.5 },
  title: { flex: 1, fontSize: 15, color: '$textPrimary' },
});
