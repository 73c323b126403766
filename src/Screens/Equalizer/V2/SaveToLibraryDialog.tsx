import { NameDialog, type NameDialogProps } from '../../../Components/Dialog/NameDialog';
import { messages } from '../../../Localization/messages';
import type { EqParameter } from '../../../Models/EqParameter';
import { EqMode } from '../../../Models/Equalizer';
import { gainDbToValues } from '../hooks/eqUnits';
import { GeqSliders } from '../parts/GeqSliders';
import { FrequencyResponseGraph } from '../response/FrequencyResponseGraph';

interface Props extends NameDialogProps {
  mode: EqMode;
  params: EqParameter;
}

export function SaveToLibraryDialog({ mode, params: { gains, freq, q = [] }, ...props }: Props) {
  return (
    <NameDialog
      {...props}
      title={messages.ME_130_01}
      waitsForKeyboard
      preview={
        mode === EqMode.PEQ ? (
          <FrequencyResponseGraph onDialog gain={gains} freq={freq} qFact={q} />
        ) : (
          <GeqSliders onDialog gains={gainDbToValues(gains)} freq={freq} />
        )
      }
    />
  );
}
