import { Divider } from '../../Components/Divider';
import { ScrollPage } from '../../Components/ScrollPage';
import { Spacer } from '../../Components/Spacer';
import { SwitchRow } from '../../Components/settingRows';
import { AutoOffTimeSvg, AutoPausePlaySvg, EarDetectionSvg } from '../../Icons/system';
import { messages } from '../../Localization/messages';
import { showSettingErrorPopup } from '../../Logics/Alerts/Alerts';
import { EarDetectionFunc } from '../../Logics/DeviceSettings/EarDetection/EarDetectionFunc';
import {
  useEarDetectionAutoPlayPause,
  useEarDetectionMode,
  useEarDetectionPowerOff,
} from '../accessors/useEarDetection';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';

export function EarDetectionScreen() {
  useScreenBase();
  const isDetecting = useEarDetectionMode();
  const pausesMusic = useEarDetectionAutoPlayPause();
  const powersOff = useEarDetectionPowerOff();

  return (
    <Page title={messages.FU_CU_13}>
      <ScrollPage>
        <SwitchRow
          title={messages.FU_CU_13}
          icon={EarDetectionSvg}
          note={isDetecting ? messages.ME_108_01 : messages.ME_108_02}
          isOn={isDetecting}
          onChange={(isOn) => EarDetectionFunc.mutateMode(isOn).catch(showSettingErrorPopup)}
        />
        <Divider />
        <Spacer size={20} />
        {isDetecting && (
          <>
            <SwitchRow
              title={messages.FU_CU_14}
              icon={AutoPausePlaySvg}
              note={messages.ME_109}
              isOn={pausesMusic}
              onChange={(isOn) =>
                EarDetectionFunc.mutateAutoPlayPause(isOn).catch(showSettingErrorPopup)
              }
            />
            <SwitchRow
              title={messages.FU_CU_06}
              icon={AutoOffTimeSvg}
              note={messages.ME_110}
              isOn={powersOff}
              onChange={(isOn) =>
                EarDetectionFunc.mutatePowerOff(isOn).catch(showSettingErrorPopup)
              }
            />
          </>
        )}
      </ScrollPage>
    </Page>
  );
}
