import { catalogs } from '../../Localization/catalogs';
import type { CatalogCode, PerLanguage } from '../../Localization/LanguageCode';
import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import { DeviceModelType } from '../../Models/ProductIds';
import { keyedModels } from '../ContentTable';
import { fillIn } from '../fillIn';
import { perLanguage } from '../perLanguage';
import type { GuidePage } from './GuideTexts';
import { pagesOf } from './guides';
import type { QuickGuideLayout, QuickGuideScene } from './QuickGuideScene';
import { guideTexts } from './texts';

type Tutorial = { name: string } & PerLanguage<readonly QuickGuideScene[]>;

const layouts: Partial<Record<GuidePage, QuickGuideLayout>> = {
  modes: 'E',
  ambience: 'D2',
  hearThrough: 'C',
  touchHear: 'C',
  presets: 'B2',
};

function layoutOf(page: GuidePage, { productId }: DeviceModelInfo): QuickGuideLayout {
  // This model reduces noise where the others cancel it.
  if (page === 'ambience' && productId === DeviceModelType.NKP_MEL2) return 'D';
  return layouts[page] ?? 'A';
}

const scenesOf = (model: DeviceModelInfo, language: CatalogCode): QuickGuideScene[] =>
  pagesOf(model.modelName).map(({ page, image }) => {
    const [header, body] = guideTexts[language][page];
    return {
      header,
      body: fillIn(body, model, catalogs[language]),
      image,
      layout_type: layoutOf(page, model),
    };
  });

/** The quick guides by content key. The pages of a language are put together when they are first read. */
export const tutorials: { devices: Readonly<Partial<Record<string, Tutorial>>> } = {
  devices: Object.fromEntries(
    keyedModels()
      .filter(([, model]) => model.supportFeatures.quickGuideVersion === 'V1')
      .map(([key, model]) => [
        key,
        Object.assign(
          perLanguage((language) => scenesOf(model, language)),
          { name: model.modelName },
        ),
      ]),
  ),
};
