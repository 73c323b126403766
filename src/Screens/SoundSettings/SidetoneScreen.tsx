import { Divider } from '../../Components/Divider';
import { OptionRow, Section, SwitchRow } from '../../Components/settingRows';
import { CallSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { showSettingErrorPopup } from '../../Logics/Alerts/Alerts';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { SidetoneFunc } from '../../Logics/DeviceSettings/Sidetone/SidetoneFunc';
import { useShowDeviceLoading } from '../accessors/useShowDeviceLoading';
import { useSidetone } from '../accessors/useSidetone';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';
import { highAndLow } from './options';

const setSidetone = (state: number, gain: number) =>
  SidetoneFunc.mutate(state, gain).catch(showSettingErrorPopup);

export function SidetoneScreen() {
  useScreenBase();
  useShowDeviceLoading();
  const { state, gain } = useSidetone();
  const isOn = state !== 0;
  const hasLevels = !!getConnectedDevice()?.modelInfo.supportFeatures.sidetoneGains?.length;

  return (
    <Page title={messages.OP_33}>
      <SwitchRow
        title={messages.OP_33}
        icon={CallSvg}
        note={messages.ME_145}
        isOn={isOn}
        onChange={(on) => setSidetone(Number(on), gain)}
      />
      {hasLevels && (
        <>
          <Divider />
          <Section label={messages.OP_34_01} isDimmed={!isOn}>
            <OptionRow
              options={highAndLow()}
              chosen={gain}
              onChoose={(level) => setSidetone(state, level)}
              disable={!isOn}
            />
          </Section>
        </>
      )}
    </Page>
  );
}
