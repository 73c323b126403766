import { View } from 'react-native';
import { type OptionItem, OptionSlider } from '../../../Components/OptionSlider';
import { Text } from '../../../Components/Text';
import { testId } from '../../../Components/testId';
import { UnbrokenText } from '../../../Components/UnbrokenText';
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
import { FooterTitle, SettingCard } from './SettingCard';
import { useSettingCardOpenState } from './useSettingCardOpenState';

const { OFF, HEAR_THROUGH, NOISE_CANCEL, UNSPECIFIED } = AmbienceMode;
const BAR_HEIGHT = 44;
/** Two lines. */
const NAMES_HEIGHT = 32;

const ids = {
  [OFF]: testId.ambienceSettingCardOff,
  [HEAR_THROUGH]: testId.ambienceSettingCardHearThrough,
  [NOISE_CANCEL]: testId.ambienceSettingCardNoiseCancel,
};

function iconOf(mode: number) {
  if (mode === HEAR_THROUGH) return <HearThroughSvg />;
  return mode === NOISE_CANCEL ? <NoiseCancelingSvg /> : <AmbienceOffSvg />;
}

// The parts that show the mode follow it by themselves, so that a change draws only them again

function ModeIcon() {
  const mode = useAmbienceMode();
  const isOrb6 = useConnectedDevice()?.modelType === DeviceModelType.NKP_ORB6;
  return iconOf(mode === UNSPECIFIED && isOrb6 ? HEAR_THROUGH : mode);
}

const ModeName = () => (
  <FooterTitle
    title={AmbienceControlUtils.modeToString(useAmbienceMode())}
    testId={testId.ambienceSettingCard}
  />
);

interface ModeSliderProps {
  optionItems: OptionItem<AmbienceMode>[];
  onChangeOptionId: (mode: AmbienceMode) => void;
  width: number;
}

function ModeSlider({ width, ...options }: ModeSliderProps) {
  const mode = useAmbienceMode();
  const { optionItems } = options;
  return (
    <OptionSlider
      {...options}
      currentOptionId={mode}
      baseWidth={width}
      baseHeight={BAR_HEIGHT}
      captionHeight={NAMES_HEIGHT}
      baseStyle={styles.bar}
      highlightWidth={optionItems.length > 0 ? width / optionItems.length : 0}
      highlightStyle={optionItems.some(({ id }) => id === mode) && styles.highlight}
      enableSelectedBorder
      testId={ids}
    />
  );
}

interface SliderProps {
  options: readonly { id: AmbienceMode; name: string }[];
  onChangeIndex: (mode: AmbienceMode) => void;
}

function AmbienceOptionSlider({ options, onChangeIndex }: SliderProps) {
  const width = useAppSize().width - 72;
  return (
    <View style={[styles.selector, { width }]}>
      <ModeSlider
        optionItems={options.map((option) => ({ ...option, item: iconOf(option.id) }))}
        onChangeOptionId={onChangeIndex}
        width={width}
      />
      <View style={styles.names} aria-hidden>
        {options.map(({ id, name }) => (
          <UnbrokenText key={id} style={[styles.name, styles.overhanging]}>
            {name}
          </UnbrokenText>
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
  const isTalkThrough = useTalkThroughIsOn();
  const isQuickHearThrough = useQuickHearThroughIsOn();
  const lacksBud = useSecondaryBudError(ServiceType.Ambience);
  const [isOpen, setOpen] = useSettingCardOpenState('AmbienceControl');

  const { modeToString, supportedModes } = AmbienceControlUtils;
  const occupiedBy = isQuickHearThrough ? messages.OP_03 : isTalkThrough && messages.TALK_THROUGH;

  const choose = async (chosen: AmbienceMode) => {
    if (lacksBud) showSecondaryStateError();
    else await AmbienceControlFunc.mutateMode(chosen).catch(showSettingErrorPopup);
    setAmbienceOnHome(device, chosen);
  };

  return (
    <SettingCard
      title={messages.FU_CU_03}
      icon={<ModeIcon />}
      footerTitle={occupiedBy || <ModeName />}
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
  names: { flexDirection: 'row', marginTop: 4, pointerEvents: 'none' },
  name: { flex: 1, fontSize: 10, textAlign: 'center', color: '$textPrimary' },
  overhanging: { marginHorizontal: -8 },
});
