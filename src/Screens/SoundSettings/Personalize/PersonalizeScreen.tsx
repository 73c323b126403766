import { messages } from '../../../Localization/messages';
import { goBackSafe, useNavigation } from '../../../Utils/navigation';
import { Page } from '../../Base/Page';
import { useScreenBase } from '../../Base/useScreenBase';
import { PersonalizeView } from './PersonalizeView';

export function PersonalizeScreen() {
  useScreenBase();
  const navigation = useNavigation();
  return (
    <Page title={messages.FU_CU_16}>
      <PersonalizeView onPressExitButton={() => goBackSafe(navigation)} />
    </Page>
  );
}
