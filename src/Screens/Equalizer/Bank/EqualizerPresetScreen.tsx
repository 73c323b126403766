import { useState } from 'react';
import { View } from 'react-native';
import { FunctionTextButton } from '../../../Components/Buttons/FunctionTextButton';
import { FittingText } from '../../../Components/FittingText';
import { messages } from '../../../Localization/messages';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { analyticsEventType, setAnalyticsLogEvent } from '../../../Logics/Analytics/Analytics';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { EqFunc } from '../../../Logics/DeviceSettings/Equalizer/EqFunc';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { goBackSafe, navigate, useNavigation } from '../../../Utils/navigation';
import { useLoadingOverlayWhile } from '../../Base/useLoadingOverlay';
import { useScreenBase } from '../../Base/useScreenBase';
import { useEqHeader } from '../hooks/useEqHeader';
import { usePresetEq } from '../hooks/usePresetEq';
import { useQhtAlert } from '../hooks/useQhtAlert';
import { EqGround } from '../parts/EqGround';
import { GeqSliders } from '../parts/GeqSliders';
import { TextOptionSlider } from '../parts/TextOptionSlider';
import { VOLUME_ROW_HEIGHT, VolumeRow } from '../parts/VolumeRow';
import { EqPresetSelectSlider } from './EqPresetSelectSlider';

const TABS = ['Preset', 'Customize'] as const;

/** Chooses among the banks of the first generation, and shows the gains of the chosen one. */
export function EqualizerPresetScreen() {
  useScreenBase();
  useQhtAlert();
  const navigation = useNavigation();
  const { preset, setPreset, nameOf, getGains, ...bank } = usePresetEq();
  useLoadingOverlayWhile(bank.needShowLoading);
  useEqHeader(() => {
    goBackSafe(navigation);
    setAnalyticsLogEvent(analyticsEventType.fixedEqualizerParameter, {
      bank: EqFunc.getRefCurrentBank(),
      gains: EqFunc.getRefCurrentParam().gains,
    });
  });

  const isOwn = preset?.type === 'Customize';
  const [tab, setTab] = useState(isOwn ? 1 : 0);
  const name = preset ? nameOf(preset) : '';
  const banks = (getConnectedDevice()?.modelInfo.supportFeatures.eqInfo ?? []).filter(
    ({ type }) => type === TABS[tab],
  );

  return (
    <EqGround>
      <View style={styles.bank}>
        <View style={styles.titleRow}>
          <FittingText
            role="heading"
            style={[styles.title, isOwn && styles.own, isOwn && name.length >= 13 && styles.long]}
          >
            {name}
          </FittingText>
          {isOwn && (
            <View style={styles.edit}>
              <FunctionTextButton
                title={messages.BU_31}
                width={64}
                height={28}
                fontsize={12}
                onPress={() => navigate('EqualizerCustomize')}
              />
            </View>
          )}
        </View>
        <GeqSliders
          gains={bank.currentGains}
          freq={bank.currentFreq ?? []}
          reserved={VOLUME_ROW_HEIGHT + 200}
        />
      </View>
      <TextOptionSlider
        options={[messages.OP_19_01, messages.OP_19_02].map((title, id) => ({ name: title, id }))}
        currentOption={tab}
        onChangeIndex={setTab}
        fontSize={12}
      />
      <EqPresetSelectSlider
        key={tab}
        presets={banks.map((info) => ({ info, name: nameOf(info), gains: getGains(info) }))}
        index={banks.findIndex((info) => info.bank === preset?.bank)}
        valueChanged={(info) => void setPreset(info).catch(showSettingErrorPopup)}
        canMoveFromRight={tab === 0}
      />
      <VolumeRow />
    </EqGround>
  );
}

const styles = EStyleSheetWrapper.create({
  bank: { flexGrow: 1, justifyContent: 'center', gap: 8, paddingBottom: 12 },
  titleRow: { height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 24, textAlign: 'center', color: '$textPrimary' },
  own: { width: 160 },
  long: { fontSize: 19 },
  edit: { position: 'absolute', right: 12 },
});
