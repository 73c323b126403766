import { StyleSheet } from 'react-native';
import { LinkRow } from '../../Components/LinkRow';
import { ContentsManager } from '../../Content/ContentsManager';
import { LanguageCode, language, messages } from '../../Localization/messages';
import { showErrorPopup } from '../../Logics/Alerts/Alerts';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { DeviceColorUtils } from '../../Logics/DeviceSettings/ColorId/DeviceColorUtils';
import { getModelNameForAPI } from '../../Logics/DeviceUtils/DeviceUtils';
import { navigateToDeviceFaq, openPage } from '../../Logics/SupportContents/deviceSupport';
import { SemiBoldFontWeight } from '../../Utils/Constants';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';

function openContent(url: string): void {
  if (url) openPage(url);
  else showErrorPopup('No Data');
}

/** Manual, questions and spare parts of the connected device. */
export function HelpScreen() {
  useScreenBase();
  const model = getConnectedDevice()?.modelInfo;
  const modelKey = getModelNameForAPI(model?.modelName ?? '');
  // An edition has pages of its own, whose names are keys as they stand.
  const colorId = DeviceColorUtils.getConnectedDeviceColorId();
  const manualName = model?.colorIdDeps?.urlModelName[colorId];
  const partsName = model?.colorIdDeps?.partsModelName[colorId];

  const openManual = () =>
    openContent(ContentsManager.getManualUrl(manualName ?? modelKey, language));
  const openFaq = () => {
    if (model) navigateToDeviceFaq({ ...model, modelName: manualName ?? model.modelName });
  };
  const openParts = () => {
    if (model) openContent(ContentsManager.getServicePartsUrl(partsName ?? modelKey));
  };

  return (
    <Page title={messages.BU_05}>
      <LinkRow title={messages.FU_UT_04} titleStyle={styles.name} onPress={openManual} />
      <LinkRow title={messages.FU_UT_03} titleStyle={styles.name} onPress={openFaq} />
      {language === LanguageCode.Japanese && (
        <LinkRow title={messages.FU_UT_06} titleStyle={styles.name} onPress={openParts} />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ name: { fontWeight: SemiBoldFontWeight } });
