/** Help for one model, in the browser or in the app. */
import { manualUrl } from '../../Content/Manuals/manualUrls';
import { inAddress, WEB_SITE } from '../../Content/webSite';
import { language } from '../../Localization/messages';
import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import { phone } from '../../Native/phone';
import { logDebugError } from '../../Utils/log';
import { navigate } from '../../Utils/navigation';

/** Not every model has a page, and an empty address would open an empty tab. */
function openPage(url: string): void {
  if (url) phone().openUrl(url).catch(logDebugError);
}

export function navigateToDeviceFaq(modelInfo: DeviceModelInfo): void {
  const { modelName, hasWebFaq } = modelInfo;
  if (hasWebFaq) openPage(`${WEB_SITE}/document/${inAddress(modelName)}-faq/Default.html`);
  else navigate('FAQStep2', { title: modelName, modelInfo, popNum: 1 });
}

export const openManual = ({ modelName }: DeviceModelInfo): void =>
  openPage(manualUrl(modelName, language));
