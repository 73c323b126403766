import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AllowCircularButton } from '../../../../Components/Buttons/AllowCircularButton';
import { Text } from '../../../../Components/Text';
import { ToggleSwitch } from '../../../../Components/ToggleSwitch/ToggleSwitch';
import { testId } from '../../../../Components/testId';
import { EqualizerSvg } from '../../../../Icons';
import { messages } from '../../../../Localization/messages';
import { spoken } from '../../../../Localization/spoken';
import {
  showQhtError,
  showSecondaryStateError,
  showSettingErrorPopup,
} from '../../../../Logics/Alerts/Alerts';
import { tapSettingCardOpenClose } from '../../../../Logics/Analytics/HomeEvents';
import { getConnectedDevice } from '../../../../Logics/ConnectedDevice/ConnectedDevice';
import { alert_01 } from '../../../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../../../Logics/Theme/EStyleSheetWrapper';
import { ServiceType } from '../../../../Models/ServiceType';
import { useBgmMode } from '../../../accessors/useBgmMode';
import { useQuickHearThroughIsOn } from '../../../accessors/useQuickHearThrough';
import { useSecondaryBudError } from '../../../accessors/useSecondaryBudError';
import { navigateToEqScreen } from '../../../Customize/navigateToEqScreen';
import { SettingCard } from '../SettingCard';
import { useSettingCardOpenState } from '../useSettingCardOpenState';

/** A failure of any of the actions shows the setting error. */
interface Props {
  isEnabled?: boolean;
  /** Without it the card has no switch. */
  onPressOnOff?: (on: boolean) => Promise<void>;
  presetIcon: ReactNode;
  presetTitle: string;
  onPressPrev: () => Promise<void>;
  onPressNext: () => Promise<void>;
}

export function EqualizerSettingCardBase(props: Props) {
  const { isEnabled = true, onPressOnOff, presetIcon, presetTitle } = props;
  const [isOpen, setOpen] = useSettingCardOpenState('Equalizer');
  const isBudMissing = useSecondaryBudError(ServiceType.Equalizer);
  const isHearingThrough = useQuickHearThroughIsOn();
  const isBgmMode = useBgmMode();
  const device = getConnectedDevice();

  function disabledWrapper(action: () => Promise<void>): void {
    if (isBudMissing) showSecondaryStateError();
    else if (isHearingThrough) showQhtError();
    else action().catch(showSettingErrorPopup);
  }

  return (
    <SettingCard
      icon={<EqualizerSvg />}
      title={messages.FU_CU_11}
      testId={testId.equalizerSettingCard}
      disabled={isBudMissing || isHearingThrough || isBgmMode}
      isOpen={isOpen}
      onPressOpenClose={(open) => {
        setOpen(open);
        tapSettingCardOpenClose(open, 'Equalizer');
      }}
      onPressSetting={() => navigateToEqScreen(device)}
      toggle={
        onPressOnOff &&
        !device?.modelInfo.supportFeatures.bgmMode && (
          <ToggleSwitch
            isSwitchOn={isEnabled}
            onChangeSwitch={(on) => disabledWrapper(() => onPressOnOff(on))}
            style={styles.toggle}
            testId={testId.equalizerSettingCardOnOff}
          />
        )
      }
      footerTitle={
        <Text
          numberOfLines={2}
          style={[styles.footer, isBgmMode && styles.dimmed]}
          testID={`${testId.equalizerSettingCard}CloseText`}
        >
          {isEnabled ? presetTitle : messages.OP_18}
        </Text>
      }
    >
      {isBgmMode && <Text style={styles.note}>{messages.BGM_DISABLED}</Text>}
      <View style={styles.row}>
        {presetIcon}
        <Text style={styles.preset}>{presetTitle}</Text>
        <AllowCircularButton
          arrowRotate={90}
          aria-label={`${messages.FU_CU_11}: ${spoken('previous')}`}
          isDisabled={isBgmMode}
          onPress={() => disabledWrapper(props.onPressPrev)}
          testId={testId.equalizerSettingCardPrev}
        />
        <AllowCircularButton
          arrowRotate={270}
          aria-label={`${messages.FU_CU_11}: ${messages.BU_22}`}
          isDisabled={isBgmMode}
          onPress={() => disabledWrapper(props.onPressNext)}
          testId={testId.equalizerSettingCardNext}
        />
      </View>
    </SettingCard>
  );
}

const styles = EStyleSheetWrapper.create({
  toggle: { justifyContent: 'center' },
  footer: { fontSize: 14, color: '$textPrimary' },
  dimmed: { opacity: 0.4 },
  note: { marginBottom: 4, fontSize: 13, color: alert_01 },
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', marginRight: -12 },
  preset: { flex: 1, marginLeft: 12, fontSize: 16, fontWeight: 'bold', color: '$textPrimary' },
});
