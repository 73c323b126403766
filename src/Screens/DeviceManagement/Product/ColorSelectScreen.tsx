import { messages } from '../../../Localization/messages';
import { Page } from '../../Base/Page';
import { useScreenBase } from '../../Base/useScreenBase';
import { ColorSelectView } from './ColorSelectView';

export function ColorSelectScreen() {
  useScreenBase();
  return (
    <Page title={messages.FU_CU_10}>
      <ColorSelectView />
    </Page>
  );
}
