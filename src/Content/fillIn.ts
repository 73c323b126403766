import type { MessageCatalog } from '../Localization/MessageCatalog';
import type { DeviceModelInfo } from '../Models/DeviceModelInfo';
import { DeviceModelType } from '../Models/ProductIds';

/**
 * Fills the braces of a support text, so that it names what the user sees:
 * - `{FU_CU_02}`: the catalog's text of this id
 * - `{audio:FU_CU_02}`, `{system:FU_CU_04}`: the way to this row of the customize menu
 * - `{model}`, `{noiseMode}`: the model's name, and the name of its mode against noise
 * - any other word: its entry in `facts`
 */
export function fillIn(
  text: string,
  model: DeviceModelInfo,
  catalog: MessageCatalog,
  facts: Readonly<Record<string, string | number>> = {},
): string {
  const own: typeof facts = {
    model: model.modelName,
    noiseMode: model.productId === DeviceModelType.NKP_MEL2 ? catalog.OP_05 : catalog.OP_01_02,
    ...facts,
  };
  const labels: Readonly<Record<string, string>> = catalog;
  // A row whose name is in no catalog, such as a brand, stands there as it is.
  const named = (name: string) => String(own[name] ?? labels[name] ?? name).trim();

  return text.replace(
    /\{(?:(audio|system):)?([^}]+)\}/g,
    (_, tab: string | undefined, name: string) => {
      if (!tab) return named(name);
      const tabs = model.needCustomizeTab ? [tab === 'audio' ? 'FU_CU_21' : 'FU_CU_22'] : [];
      return ['FU_CU_01', ...tabs, name].map(named).join(' > ');
    },
  );
}
