import { View } from 'react-native';
import { Text } from '../../../Components/Text';
import { GuideIconsSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import type { GuideDetail } from '../../../Models/KeyPatterns';
import { useAmbienceModeCycle } from '../../accessors/useAmbienceModeCycle';
import { getAmbienceDescription } from './getAmbienceDescription';

interface Props {
  detail: GuideDetail;
  showDescription?: boolean;
  /** The smaller form of the guides, with the note set in. */
  isGuide?: boolean;
}

/** One function: its icon, its name and the note below. */
export function OperationIconTextRow({ detail, showDescription = false, isGuide = false }: Props) {
  const cycle = useAmbienceModeCycle();
  const { icon, text, description } = detail;
  const note = description === messages.GU_AMB_NOTE ? getAmbienceDescription(cycle) : description;
  return (
    <View style={styles.function}>
      <View style={styles.line}>
        {icon && <GuideIconsSvg type={icon} size={20} />}
        <Text style={[styles.name, isGuide && styles.guideName]}>{text}</Text>
      </View>
      {showDescription && note !== undefined && (
        <Text style={[styles.note, isGuide && styles.guideNote]}>{note}</Text>
      )}
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  function: { flexShrink: 1, gap: 10 },
  line: { minHeight: 20, flexDirection: 'row', alignItems: 'center', gap: 20 },
  name: { flexShrink: 1, fontSize: 16, color: '$textPrimary' },
  guideName: { fontSize: 15 },
  note: { fontSize: 14, lineHeight: 19, color: '$textSecondary' },
  guideNote: { marginLeft: 15 },
});
