import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { Folding } from '../../../Components/Folding';
import { Frame } from '../../../Components/notices';
import { Text } from '../../../Components/Text';
import { testId } from '../../../Components/testId';
import { CautionAlertIconSvg, VArrowSvg } from '../../../Icons/signs';
import { messages } from '../../../Localization/messages';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../../../Logics/Theme/getColor';
import { logDebugError } from '../../../Utils/log';
import { getDataWithKey, setDataWithKey } from '../../../Utils/storage';
import { useReadValue } from '../../Base/useReadValue';

const KEY = 'LeaBottomAlertIsOpen';

/** The precautions; whoever has folded them once finds them so for every device. */
export function LeaBottomAlert() {
  const [isOpen, setOpen] = useReadValue(async () => (await getDataWithKey(KEY)) !== 'close', true);

  const toggle = () => {
    setDataWithKey(isOpen ? 'close' : 'open', KEY).catch(logDebugError);
    setOpen(!isOpen);
  };

  return (
    <Frame style={styles.box}>
      <PressableOpacity
        aria-expanded={isOpen}
        onPress={toggle}
        testID={testId.toggleLeaBottomAlert}
        style={styles.titleRow}
      >
        <CautionAlertIconSvg />
        <Text style={styles.title}>{messages.OP_90_01}</Text>
        <VArrowSvg rotate={isOpen ? 0 : 180} color={getColor('$textTertiary')} />
      </PressableOpacity>
      <Text style={styles.text}>{messages.LEA_ALERT_MESSAGE1}</Text>
      <Folding>
        {isOpen && <Text style={[styles.text, styles.detail]}>{messages.LEA_ALERT_MESSAGE2}</Text>}
      </Folding>
    </Frame>
  );
}

const styles = EStyleSheetWrapper.create({
  box: { marginBottom: 0, paddingTop: 0 },
  titleRow: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, fontSize: 15, fontWeight: 'bold', color: '$textPrimary' },
  text: { fontSize: 13, lineHeight: 18, color: '$textPrimary' },
  detail: { marginTop: 10, color: '$textSecondary' },
});
