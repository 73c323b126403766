import { messages } from '../../../Localization/messages';
import { Page } from '../../Base/Page';
import { useScreenBase } from '../../Base/useScreenBase';
import { lun6 } from './lun6Model';
import { PatternPreview, type PreviewProps } from './PatternPreview';
import { PatternView, type PatternViewProps } from './PatternView';
import { cub2, lun3 } from './touchModels';

function PatternScreen(props: PatternViewProps) {
  useScreenBase();
  return (
    <Page title={messages.FU_CU_04}>
      <PatternView {...props} />
    </Page>
  );
}

const Lun3AssignPreview = (props: PreviewProps) => <PatternPreview model={lun3} {...props} />;
const Cub2AssignPreview = (props: PreviewProps) => <PatternPreview model={cub2} {...props} />;
const Lun6AssignPreview = (props: PreviewProps) => <PatternPreview model={lun6} {...props} />;

export const Lun3KeyAssignScreen = () => <PatternScreen model={lun3} Preview={Lun3AssignPreview} />;
export const Cub2KeyAssignScreen = () => <PatternScreen model={cub2} Preview={Cub2AssignPreview} />;
export const Lun6PatternView = () => <PatternView model={lun6} Preview={Lun6AssignPreview} />;
