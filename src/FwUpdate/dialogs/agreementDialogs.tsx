/** What the user reads before an update. Each dialog answers 0 to go on, 1 for Cancel. */

import { use, useRef, useState } from 'react';
import { PressableOpacity } from '../../Components/Buttons/PressableOpacity';
import { CheckBox } from '../../Components/CheckBox';
import { DialogMessage, DialogScrollTextContent } from '../../Components/Dialog/DialogContent';
import { DialogLeaves } from '../../Components/Dialog/DialogView';
import { Text } from '../../Components/Text';
import { testId } from '../../Components/testId';
import { useAppSize } from '../../Components/useAppSize';
import { platformEula } from '../../Content/Legal/LegalTexts';
import { WEB_SITE } from '../../Content/webSite';
import { OpenInNewSvg } from '../../Icons';
import { language, messages } from '../../Localization/messages';
import { getModelName } from '../../Logics/DeviceUtils/DeviceUtils';
import { openPage } from '../../Logics/SupportContents/deviceSupport';
import { alert_01, black, white } from '../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { lightTheme } from '../../Logics/Theme/themes';
import type { DeviceModelType } from '../../Models/ProductIds';
import { USUAL_UPDATE_MINUTES } from '../../Models/UpdateTypes';
import { BackgroundTimer } from '../../Utils/BackgroundTimer';
import { APP_TITLE } from '../../Utils/Constants';
import { firebaseCancelEvent } from '../updateEvents';
import { type Answer, askByContent, GoOnOrCancel } from './dialogKit';
import { lines, texts } from './updateMessages';

const BROWSER_OPENS_MS = 1000;

interface DetailsProps {
  detailsWebUrl: string;
  isAlreadyAgreed: boolean;
  onButtonPress: Answer;
}

function DialogUpdateDetails({ detailsWebUrl, isAlreadyAgreed, onButtonPress }: DetailsProps) {
  const [checked, setChecked] = useState(isAlreadyAgreed);
  const isAnswered = useRef(false);
  const leaves = use(DialogLeaves);
  const openDetails = () => {
    openPage(detailsWebUrl);
    BackgroundTimer.setTimeout(
      () => isAnswered.current || leaves() || setChecked(true),
      BROWSER_OPENS_MS,
    );
  };
  const answer = (index: number) => {
    isAnswered.current = true;
    onButtonPress(index);
    if (index === 1)
      firebaseCancelEvent('ShowDetail', { checked: checked ? '確認済み' : '未確認' });
  };
  return (
    <>
      <DialogMessage
        message={lines(messages.ME_222_01, '', messages.ME_222_02)}
        marginBottom={30}
      />
      <PressableOpacity role="link" style={styles.link} onPress={openDetails}>
        <Text style={styles.linkTitle}>{messages.BU_52}</Text>
        <OpenInNewSvg iconSize={30} color={lightTheme.$textPrimary} />
      </PressableOpacity>
      <Text style={[styles.status, !checked && styles.unchecked]}>
        {checked ? messages.OP_80_02 : messages.OP_80_01}
      </Text>
      <GoOnOrCancel title={texts.MESSAGE_NEXT} enabled={checked} onPress={answer} />
    </>
  );
}

export const showUpdateDetails = (
  dialogId: number,
  modelType: DeviceModelType,
  isAlreadyAgreed: boolean,
) =>
  askByContent(dialogId, { title: texts.MESSAGE_FW_UPDATE }, (answer) => (
    <DialogUpdateDetails
      detailsWebUrl={`${WEB_SITE}/document/${getModelName(modelType)}-update/Default.html`}
      isAlreadyAgreed={isAlreadyAgreed}
      onButtonPress={answer}
    />
  ));

export function SmallPrint({ text }: { text: string }) {
  const { height } = useAppSize();
  return (
    <DialogScrollTextContent
      text={text}
      textStyle={styles.smallPrint}
      scrollViewStyle={{ height: (height * 4) / 9, marginBottom: 15 }}
    />
  );
}

export const AgreeBox = (props: { checked: boolean; onPress: () => void }) => (
  <CheckBox {...props} text={texts.MESSAGE_AGREE} color={black} isOverButtons />
);

interface AgreementProps {
  text: string;
  hasCheckBox: boolean;
  /** What analytics calls the step. */
  step: 'Notes' | 'Eula';
  onButtonPress: Answer;
}

function Agreement({ text, hasCheckBox, step, onButtonPress }: AgreementProps) {
  const [checked, setChecked] = useState(!hasCheckBox);
  const answer = (index: number) => {
    if (index === 1) firebaseCancelEvent(step, { checked: String(checked) });
    onButtonPress(index);
  };
  return (
    <>
      <SmallPrint text={text} />
      {hasCheckBox && <AgreeBox checked={checked} onPress={() => setChecked(!checked)} />}
      <GoOnOrCancel
        title={texts.MESSAGE_START}
        enabled={checked}
        testId={step === 'Notes' ? testId.fwUpdateStart : ''}
        onPress={answer}
      />
    </>
  );
}

const showAgreement = (dialogId: number, props: Omit<AgreementProps, 'onButtonPress'>) =>
  askByContent(dialogId, { title: texts.MESSAGE_FW_UPDATE, message: APP_TITLE }, (answer) => (
    // With a key, the tick of one does not pass on to the other.
    <Agreement key={props.step} {...props} onButtonPress={answer} />
  ));

/** The times are minutes; the text holds 30 and 90 in their places. */
export function showNotesOfUpdate(
  dialogId: number,
  androidTime = USUAL_UPDATE_MINUTES,
  iosTime = USUAL_UPDATE_MINUTES,
  hasCheckBox = false,
) {
  const text = texts.MESSAGE_UPDATE_NOTES.replace('30', androidTime).replace('90', iosTime);
  return showAgreement(dialogId, { step: 'Notes', text, hasCheckBox });
}

export const showEula = (dialogId: number) =>
  showAgreement(dialogId, { step: 'Eula', text: platformEula.data[language], hasCheckBox: true });

const styles = EStyleSheetWrapper.create({
  link: {
    minWidth: 120,
    maxWidth: '100%',
    height: 50,
    paddingHorizontal: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 25,
    borderColor: black,
    backgroundColor: white,
  },
  linkTitle: { flexShrink: 1, marginRight: 4, fontSize: 14, textAlign: 'center', color: black },
  status: {
    marginTop: 5,
    marginBottom: 20,
    fontSize: 15,
    fontWeight: 'bold',
    textAlign: 'center',
    color: lightTheme.$componentSecondary,
  },
  unchecked: { color: alert_01 },
  smallPrint: { fontSize: 12, lineHeight: 18 },
});
