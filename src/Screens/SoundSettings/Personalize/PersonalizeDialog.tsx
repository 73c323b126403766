import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinkButton } from '../../../Components/Buttons/LinkButton';
import { PageButton } from '../../../Components/Buttons/PageButton';
import { StyledDialog } from '../../../Components/Dialog/StyledDialog';
import { WEB_SITE } from '../../../Content/webSite';
import { CautionAlertIconSvg, CheckCircleoSvg } from '../../../Icons';
import { messages, webLocaleCode } from '../../../Localization/messages';
import { openPage } from '../../../Logics/SupportContents/deviceSupport';
import { Column, Point, Remark, Spinner, Statement } from '../Ambience/dialogParts';
import type { PersonalizeStatus } from './usePersonalization';

interface Props {
  visible: boolean;
  status: PersonalizeStatus;
  /** The main button: begins a run, or closes after a good one. */
  onPressFunctionButton: () => void;
  onPressCancel: () => void;
  cancelable: boolean;
  /** A step of the onboarding, which is shorter and gentler, and cannot be left half-way. */
  isFirstStep: boolean;
}

const MANUAL_PAGES = { fitting: 'wearing/wearing', earpiece: 'eartips/replacing-eartips' };

function ManualLink({ kind }: { kind: keyof typeof MANUAL_PAGES }) {
  const manual = `${WEB_SITE}/document/NKP-ORB8/${webLocaleCode()}/Content/True-Wireless/NKP-ORB8`;
  return (
    <LinkButton
      role="link"
      title={messages.BU_47}
      onPress={() => openPage(`${manual}/${MANUAL_PAGES[kind]}.html`)}
    />
  );
}

const CancelTextButton = ({ onPressCancel }: Props) => (
  <LinkButton isQuiet title={messages.Button_Cancel} onPress={onPressCancel} />
);

function prepareContent(props: Props) {
  const start = <PageButton title={messages.BU_38} onPress={props.onPressFunctionButton} />;
  return props.isFirstStep ? (
    <>
      <CautionAlertIconSvg size={40} />
      <Remark>{messages.ME_150_01}</Remark>
      {start}
    </>
  ) : (
    <>
      <Statement>{messages.ME_148}</Statement>
      <View style={styles.group}>
        <Point>{messages.ME_149_01}</Point>
        <Point>{messages.ME_149_02}</Point>
      </View>
      <Remark>{messages.ME_149_03}</Remark>
      <Point sign={<CautionAlertIconSvg />}>{messages.ME_150_01}</Point>
      {start}
      <CancelTextButton {...props} />
    </>
  );
}

const waitingContent = (text: string, props: Props) => (
  <>
    <Statement>{text}</Statement>
    <Spinner />
    {props.cancelable && !props.isFirstStep && <CancelTextButton {...props} />}
  </>
);

const confirmContent = ({ onPressFunctionButton }: Props) => (
  <>
    <CheckCircleoSvg iconSize={50} />
    <Statement>{messages.ME_151}</Statement>
    <PageButton title={messages.Button_Close} onPress={onPressFunctionButton} />
  </>
);

const failContent = ({ isFirstStep, onPressFunctionButton, onPressCancel }: Props) =>
  isFirstStep ? (
    <>
      <Statement>{messages.ME_184}</Statement>
      <Remark>{messages.ME_185_01}</Remark>
      <Remark>{messages.ME_185_02}</Remark>
      <PageButton title={messages.OP_27} onPress={onPressCancel} />
    </>
  ) : (
    <>
      <Statement>{messages.ME_189}</Statement>
      <View style={styles.group}>
        <Point>{messages.ME_153_01}</Point>
        <ManualLink kind="fitting" />
      </View>
      <View style={styles.group}>
        <Point>{messages.ME_153_02}</Point>
        <ManualLink kind="earpiece" />
      </View>
      <PageButton title={messages.BU_39} onPress={onPressFunctionButton} />
      <LinkButton isQuiet title={messages.BU_04} onPress={onPressCancel} />
    </>
  );

const contents: Record<PersonalizeStatus, (props: Props) => ReactElement> = {
  prepare: prepareContent,
  queuing: (props) => waitingContent(messages.ME_149_02, props),
  complete: (props) => waitingContent(messages.ME_187, props),
  confirm: confirmContent,
  fail: failContent,
};

export const PersonalizeDialog = (props: Props) => (
  <StyledDialog
    visible={props.visible}
    title={messages.FU_CU_16}
    contents={<Column>{contents[props.status](props)}</Column>}
  />
);

const styles = StyleSheet.create({
  group: { alignSelf: 'stretch', gap: 4 },
});
