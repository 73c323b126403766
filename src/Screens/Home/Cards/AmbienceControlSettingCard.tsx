import { View } from 'react-native';
import { OptionSlider } from '../../../Components/OptionSlider';
import { Text } from '../../../Components/Text';
import { testId } from '../../../Components/testId';
import { useAppSize } from '../../../Components/useAppSize';
import {
  AmbienceOffSvg,
  HearThroughSvg,
  NoiseCancelingSvg,
  QuickHearThroughSvg,
} from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { showSecondaryStateError, showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { setAmbienceOnHome, tapSettingCardOpenClose } from '../../../Logics/Analytics/HomeEvents';
import { AmbienceControlFunc } from '../../../Logics/DeviceSettings/AmbienceControl/AmbienceControlFunc';
import { AmbienceControlUtils } from '../../../Logics/DeviceSettings/AmbienceControl/AmbienceControlUtils';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { DeviceModelType } from '../../../Models/ProductIds';
import { ServiceType } from '../../../Models/ServiceType';
import { AmbienceMode } from '../../../Models/SoundTypes';
import { navigate } from '../../../Utils/navigation';
import { useAmbienceMode } from '../../accessors/useAmbienceControl';
import { useConnectedDevice } from '../../accessors/useConnectedDevice';
import { useQuickHearThroughIsOn } from '../../accessors/useQuickHearThrough';
import { useSecondaryBudError } from '../../accessors/useSecondaryBudError';
import { useTalkThroughIsOn } from '../../accessors/useTalkThrough';
import { SettingCard } from './SettingCard';
import { useSettingCardOpenState } from './useSettingCardOpenState';

const { OFF, HEAR_THROUGH, NOISE_CANCEL, UNSPECIFIED } = AmbienceMode;
const BAR_HEIGHT = 44;

const ids = {
  [OFF]: testId.ambienceSettingCardOff,
  [HEAR_THROUGH]: testId.ambienceSettingCardHearThrough,
  [NOISE_CANCEL]: testId.ambienceSettingCardNoiseCancel,
};

function iconOf(mode: number) {
  if (mode === HEAR_THROUGH) return <HearThroughSvg />;
  return mode === NOISE_CANCEL ? <NoiseCancelingSvg /> : <AmbienceOffSvg />;
}

interface SliderProps {
  options: readonly { id: AmbienceMode; name: string }[];
  currentOption: number;
  onChangeIndex: (mode: AmbienceMode) => void;
}

function AmbienceOptionSlider({ options, currentOption, onChangeIndex }: SliderProps) {
  const width = useAppSize().width - 72;
  const isKnown = options.some(({ id }) => id === currentOption);
  return (
    <View style={[styles.selector, { width }]}>
      <OptionSlider
        optionItems={options.map((option) => ({ ...option, item: iconOf(option.id) }))}
        currentOptionId={currentOption}
        onChangeOptionId={onChangeIndex}
        baseWidth={width}
        baseHeight={BAR_HEIGHT}
        baseStyle={styles.bar}
        highlightWidth={options.length > 0 ? width / options.length : 0}
        highlightStyle={isKnown && styles.highlight}
        enableSelectedBorder
        testId={ids}
      />
      <View style={styles.names} aria-hidden>
        {options.map(({ id, name }) => (
          <Text key={id} style={styles.name}>
            {name}
          </Text>
        ))}
      </View>
    </View>
  );
}

/** In place of the selector while the device lets voices through. */
const TalkThroughOnContent = ({ labelString }: { labelString: string }) => (
  <View style={[styles.selector, styles.wide]}>
    <View style={styles.occupied}>
      <QuickHearThroughSvg />
    </View>
    <View style={styles.names}>
      <Text style={styles.name}>{labelString}</Text>
    </View>
  </View>
);

export function AmbienceControlSettingCard() {
  const device = useConnectedDevice();
  const mode = useAmbienceMode();
  const isTalkThrough = useTalkThroughIsOn();
  const isQuickHearThrough = useQuickHearThroughIsOn();
  const lacksBud = useSecondaryBudError(ServiceType.Ambience);
  const [isOpen, setOpen] = useSettingCardOpenState('AmbienceControl');

  const { modeToString, supportedModes } = AmbienceControlUtils;
  const occupiedBy = isQuickHearThrough ? messages.OP_03 : isTalkThrough && messages.TALK_THROUGH;
  const isUnreadOrb6 = mode === UNSPECIFIED && device?.modelType === DeviceModelType.NKP_ORB6;

  const choose = async (chosen: AmbienceMode) => {
    if (lacksBud) showSecondaryStateError();
    else await AmbienceControlFunc.mutateMode(chosen).catch(showSettingErrorPopup);
    setAmbienceOnHome(device, chosen);
  };

  return (
    <SettingCard
      title={messages.FU_CU_03}
      icon={iconOf(isUnreadOrb6 ? HEAR_THROUGH : mode)}
      footerTitle={occupiedBy || modeToString(mode)}
      disabled={isQuickHearThrough || isTalkThrough || lacksBud}
      isOpen={isOpen}
      onPressOpenClose={(open) => {
        setOpen(open);
        tapSettingCardOpenClose(open, 'AmbienceControl');
      }}
      onPressSetting={() => navigate('AmbienceControl')}
      testId={testId.ambienceSettingCard}
    >
      {occupiedBy ? (
        <TalkThroughOnContent labelString={occupiedBy} />
      ) : (
        <AmbienceOptionSlider
          options={supportedModes().map((id) => ({ id, name: modeToString(id) }))}
          currentOption={mode}
          onChangeIndex={choose}
        />
      )}
    </SettingCard>
  );
}

const styles = EStyleSheetWrapper.create({
  selector: { alignSelf: 'center', marginTop: 4 },
  wide: { alignSelf: 'stretch' },
  bar: { backgroundColor: '$backgroundPrimary' },
  highlight: {
    backgroundColor: '$backgroundSecondary',
    borderWidth: 1,
    borderColor: '$surfaceSecondary',
  },
  occupied: {
    height: BAR_HEIGHT,
    borderRadius: BAR_HEIGHT / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$backgroundSecondary',
  },
  names: { flexDirection: 'row', marginTop: 4 },
  name: { flex: 1, fontSize: 10, textAlign: 'center', color: '$textPrimary' },
});
