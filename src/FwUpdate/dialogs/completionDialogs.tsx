import { FwUpdateSelectButton } from '../../Components/Buttons/FwUpdateSelectButton';
import { showMessageDialog } from '../../Components/Dialog/showMessageDialog';
import { Text } from '../../Components/Text';
import { messages } from '../../Localization/messages';
import { black } from '../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { askByContent, negative, positive, showNote } from './dialogKit';
import { texts } from './updateMessages';

export const showSimpleCompleteDialog = (dialogId: number) =>
  showNote(dialogId, texts.MESSAGE_UPDATE_COMPLETE);

export const showStv2CompleteDialog = (dialogId: number) => showSimpleCompleteDialog(dialogId);

/** Tells that LDAC can be chosen now; 0 asks for the codec settings. */
export const showOpa1CompleteDialog = (dialogId: number) =>
  showMessageDialog(dialogId, {
    title: texts.MESSAGE_UPDATE_COMPLETE,
    message: messages.ME_188,
    button: [positive(messages.BU_17), negative(texts.MESSAGE_CLOSE)],
  });

export const FAQ_LINK = 1;

/** A text with other brackets than the two pairs shows without links, rather than not at all. */
function ResetHint({ onFaq, onManual }: { onFaq: () => void; onManual: () => void }) {
  const pieces = messages.ME_FW_42.split(/[[\]]/);
  if (pieces.length !== 5) return <Text style={styles.hint}>{pieces.join('')}</Text>;
  const [before, faq, between, manual, after] = pieces;
  return (
    <Text style={styles.hint}>
      {before}
      <Text role="link" style={styles.link} onPress={onFaq}>
        {faq}
      </Text>
      {between}
      <Text role="link" style={styles.link} onPress={onManual}>
        {manual}
      </Text>
      {after}
    </Text>
  );
}

/** Answers 0 for Close and `FAQ_LINK`; the manual's link leaves the dialog open. */
export const showUpdateCompleteDialogForEarbuds = (
  dialogId: number,
  onManual: () => void,
  message = '',
) =>
  askByContent(dialogId, { title: texts.MESSAGE_UPDATE_COMPLETE, message }, (answer) => (
    <>
      <ResetHint onFaq={() => answer(FAQ_LINK)} onManual={onManual} />
      <FwUpdateSelectButton
        type="positive"
        title={texts.MESSAGE_CLOSE}
        noNeedMarginBottom
        onPress={() => answer(0)}
      />
    </>
  ));

const styles = EStyleSheetWrapper.create({
  hint: { width: '100%', marginBottom: 20, fontSize: 15, lineHeight: 21, color: black },
  link: { fontSize: 15, textDecorationLine: 'underline' },
});
