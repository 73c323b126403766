/** Help for one model, in the browser or in the app. */
import { getManualUrl } from '../../Content/Manuals/manualUrls';
import { GLOBAL_SUPPORT_SITE, inAddress, WEB_SITE } from '../../Content/webSite';
import { LanguageCode, language, webLocaleCode } from '../../Localization/messages';
import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import { phone } from '../../Native/phone';
import { logDebug, logDebugError } from '../../Utils/log';
import { navigate } from '../../Utils/navigation';
import { logAnalyticsEvent } from '../Analytics/logAnalyticsEvent';
import { getModelNameForAPI } from '../DeviceUtils/DeviceUtils';

/** Not every model has a page, and an empty address would open an empty tab. */
export function openPage(url: string): void {
  if (url) phone().openUrl(url).catch(logDebugError);
}

const webFaq = (modelName: string) => `${WEB_SITE}/document/${inAddress(modelName)}-faq`;

export function navigateToDeviceFaq(modelInfo: DeviceModelInfo): void {
  const { modelName, hasWebFaq } = modelInfo;
  if (hasWebFaq) openPage(`${webFaq(modelName)}/Default.html`);
  else navigate('FAQStep2', { title: modelName, modelInfo, popNum: 1 });
}

/** The web pages cannot be searched from outside: whatever the query, the one on connections opens. */
export function navigateToDeviceFaqWithQuery(modelInfo: DeviceModelInfo, query: string): void {
  const { modelName, hasWebFaq, isTw } = modelInfo;
  if (!hasWebFaq) {
    navigate('FAQSearchResultDetail', { title: modelName, query, modelInfo, popNum: 1 });
    return;
  }
  const locale = webLocaleCode();
  const subject = isTw ? 'True-Wireless' : 'Wireless';
  logDebug('localCode', locale);
  openPage(
    `${webFaq(modelName)}/${locale}/Content/${subject}/${inAddress(modelName)}/faq-connect.html`,
  );
}

export const openManual = ({ modelName }: DeviceModelInfo): void =>
  openPage(getManualUrl(getModelNameForAPI(modelName), language));

/** Only the Japanese site has a form. */
export function openInquiry(): void {
  logAnalyticsEvent('OpenInquiry');
  openPage(
    language === LanguageCode.Japanese
      ? `${WEB_SITE}/smt/nkj/support/inquiry/product/form.php`
      : GLOBAL_SUPPORT_SITE,
  );
}
