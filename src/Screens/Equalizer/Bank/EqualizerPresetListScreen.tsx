import { useState } from 'react';
import { ScrollPage } from '../../../Components/ScrollPage';
import { OptionList } from '../../../Components/settingRows';
import { messages } from '../../../Localization/messages';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { Page } from '../../Base/Page';
import { useLoadingOverlayWhile } from '../../Base/useLoadingOverlay';
import { useScreenBase } from '../../Base/useScreenBase';
import { usePresetEq } from '../hooks/usePresetEq';
import { tidyLines } from '../parts/tidyLines';

/** The equalizer of models that offer fixed presets alone. */
export function EqualizerPresetListScreen() {
  useScreenBase();
  const [banks] = useState(() => getConnectedDevice()?.modelInfo.supportFeatures.eqInfo ?? []);
  const { preset, setPreset, needShowLoading } = usePresetEq();
  useLoadingOverlayWhile(needShowLoading);

  function choose(bank: number): void {
    const info = banks.find((entry) => entry.bank === bank);
    if (info) setPreset(info).catch(showSettingErrorPopup);
  }

  return (
    <Page title={messages.FU_CU_11}>
      <ScrollPage>
        <OptionList
          options={banks.map(({ bank, name, description }) => ({
            id: bank,
            title: name,
            note: tidyLines(description),
          }))}
          chosen={preset?.bank ?? 0}
          onChoose={choose}
        />
      </ScrollPage>
    </Page>
  );
}
