import { useEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SpringButton } from '../../../Components/Buttons/SpringButton';
import { FittingText } from '../../../Components/FittingText';
import { HeaderDescription } from '../../../Components/HeaderDescription';
import { CustomSlider } from '../../../Components/Slider/CustomSlider';
import { Text } from '../../../Components/Text';
import { testId } from '../../../Components/testId';
import { useAppSize } from '../../../Components/useAppSize';
import { LRArrowSvg, SliderKnobsRichSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { analyticsEventType, setAnalyticsLogEvent } from '../../../Logics/Analytics/Analytics';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { VolumeBalanceFunc } from '../../../Logics/DeviceSettings/VolumeBalance/VolumeBalanceFunc';
import { white } from '../../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { getColor, isDark } from '../../../Logics/Theme/Theme';
import { useVolumeBalance } from '../../accessors/useVolumeBalance';
import { Page } from '../../Base/Page';
import { useLeaveOnQuickHearThrough } from '../../Base/useLeaveOnQuickHearThrough';
import { useScreenBase } from '../../Base/useScreenBase';

const LIMIT = 100;

/** From which balance on each dot is filled, from left to right. */
const THRESHOLDS = [-81, -61, -41, -21, -1, 0, 1, 21, 41, 61, 81];

const reaches = (balance: number, threshold: number) =>
  threshold < 0 ? balance <= threshold : threshold === 0 || balance >= threshold;

const Dots = ({ balance, length }: { balance: number; length: number }) => (
  <View style={[styles.dots, { width: length + 10 }]}>
    {THRESHOLDS.map((threshold) => (
      <View key={threshold} style={[styles.dot, reaches(balance, threshold) && styles.filled]} />
    ))}
  </View>
);

function sideOf(balance: number): string {
  if (balance === 0) return messages.OP_20_02;
  return balance < 0 ? messages.OP_20_01 : messages.OP_20_03;
}

const buttonLook = () => ({
  backgroundColor: getColor('$backgroundPrimary'),
  borderColor: white,
  dropShadow: !isDark(),
});

function StepButton({ side, onStep }: { side: 'left' | 'right'; onStep: () => void }) {
  const isLeft = side === 'left';
  return (
    <SpringButton
      {...buttonLook()}
      width={104}
      height={52}
      aria-label={isLeft ? messages.OP_20_01 : messages.OP_20_03}
      onPress={onStep}
      onLongPress={onStep}
      testId={isLeft ? testId.volumeBalanceLeft : testId.volumeBalanceRight}
      innerItem={
        <View style={[styles.step, !isLeft && styles.mirrored]}>
          <LRArrowSvg type={side} />
          <Text style={styles.letter}>{isLeft ? 'L' : 'R'}</Text>
        </View>
      }
    />
  );
}

const reportBalance = () =>
  setAnalyticsLogEvent(
    analyticsEventType.setVolumeBalanceWhenExit,
    VolumeBalanceFunc.getRefVolumeBalance(),
  );

export function VolumeBalanceScreen() {
  useScreenBase();
  useLeaveOnQuickHearThrough();
  useEffect(() => reportBalance, []);
  const length = useAppSize().width * 0.8125;
  const { bottom } = useSafeAreaInsets();
  const balance = useVolumeBalance();
  const slider = useRef<CustomSlider>(null);
  const [drags, setDrags] = useState(0);
  // Again after each drag: the thumb does not follow while a finger is on it.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => slider.current?.setCurrentValue(balance), [balance, drags]);
  const step = getConnectedDevice()?.modelInfo.supportFeatures.volumeBalanceStep ?? 1;

  const setBalance = (next: number) => {
    VolumeBalanceFunc.mutate(next).catch(showSettingErrorPopup);
  };
  const stepBy = (change: number) => () => {
    const before = VolumeBalanceFunc.getRefVolumeBalance();
    const next = Math.max(-LIMIT, Math.min(LIMIT, before + change));
    if (next !== before) setBalance(next);
  };

  return (
    <Page title={messages.FU_CU_12}>
      <HeaderDescription messages={messages.ME_107} />
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={[styles.body, { paddingBottom: bottom }]}
      >
        <View style={styles.centred}>
          <Text style={styles.side}>{sideOf(balance)}</Text>
          <Text style={[styles.amount, { fontSize: length / 6 }]}>{Math.abs(balance)}</Text>
        </View>
        <View style={styles.centred}>
          <Dots balance={balance} length={length} />
          <View style={styles.track}>
            <View style={styles.centreLine} />
            <CustomSlider
              ref={slider}
              aria-label={messages.FU_CU_12}
              valueText={(shown) => `${sideOf(shown)} ${Math.abs(shown)}`}
              min={-LIMIT}
              max={LIMIT}
              step={step}
              value={balance}
              length={length}
              fillFromCenter
              hiddenCenterPoint
              barWeight={4}
              barColor={getColor('$backgroundSecondary')}
              barFillColor={getColor('$componentSecondary')}
              thumbElement={<SliderKnobsRichSvg sliderType="Balance" hasShadow />}
              onChange={setBalance}
              onComplete={() => setDrags(drags + 1)}
            />
          </View>
          <SpringButton
            {...buttonLook()}
            width={90}
            height={28}
            onPress={() => setBalance(0)}
            innerItem={<FittingText style={styles.reset}>{messages.BU_29}</FittingText>}
          />
        </View>
        <View style={styles.steps}>
          <StepButton side="left" onStep={stepBy(-step)} />
          <StepButton side="right" onStep={stepBy(step)} />
        </View>
      </ScrollView>
    </Page>
  );
}

const styles = EStyleSheetWrapper.create({
  body: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-evenly', rowGap: 8 },
  centred: { alignItems: 'center' },
  side: { fontSize: 18, color: '$textPrimary' },
  amount: { fontWeight: '200', color: '$textPrimary' },
  dots: { flexDirection: 'row', justifyContent: 'space-between' },
  dot: {
    width: 10,
    height: 10,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: '$componentSecondary',
  },
  filled: { backgroundColor: '$componentSecondary' },
  track: { height: 64, marginBottom: 16, alignItems: 'center', justifyContent: 'center' },
  centreLine: { position: 'absolute', width: 1, height: 48, backgroundColor: '$textSecondary' },
  reset: { maxWidth: 76, fontSize: 14, color: '$textPrimary' },
  steps: { flexDirection: 'row', gap: 32 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  mirrored: { flexDirection: 'row-reverse' },
  letter: { fontSize: 20, color: '$textPrimary' },
});
