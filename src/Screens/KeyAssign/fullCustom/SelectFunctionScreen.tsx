import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { CheckBox } from '../../../Components/CheckBox';
import { ControlNameContext } from '../../../Components/controlName';
import { Divider } from '../../../Components/Divider';
import { Pressable } from '../../../Components/pressables';
import { RadioButton, RadioButtonGroup } from '../../../Components/RadioButton';
import { ScrollPage } from '../../../Components/ScrollPage';
import { Text } from '../../../Components/Text';
import { setPresetTestId } from '../../../Components/testId';
import { PrestListLockSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import type { GuideDetail } from '../../../Models/KeyPatterns';
import { texts } from '../../../Models/keyTables/functionTexts';
import { Page } from '../../Base/Page';
import { useLoadingOverlayWhile } from '../../Base/useLoadingOverlay';
import { useScreenBase } from '../../Base/useScreenBase';
import type { SelectFunctionParams } from '../routeParams';
import { useKeyAssignV4 } from '../useKeyAssignV4';
import { useIsShortScreen } from '../widgets/KeyPage';
import { AmbienceCycleLink } from '../widgets/LowToneTextLink';
import { OperationBox } from '../widgets/OperationBox';
import { OperationIconTextRow } from '../widgets/OperationIconTextRow';
import { type Entries, type FullCustomModel, headOf, triggerOf } from './FullCustomModel';
import { Tag } from './Tag';

/** No table has it. */
const NOTHING = -1;

interface Props {
  model: FullCustomModel;
  params: Partial<SelectFunctionParams> & Pick<SelectFunctionParams, 'channel' | 'operation'>;
}

/** Gives one operation of one key another function. Each tap is written at once. */
export function SelectFunctionScreen(props: Props) {
  useScreenBase();
  return (
    <Page title={messages.OP_42}>
      <Selection key={props.params.operation.functionIds.join()} {...props} />
    </Page>
  );
}

function Selection({ model, params }: Props) {
  const { channel, keyId = model.keyTypes[0], isCallingOption = false } = params;
  const { operationId: operation, functionIds } = params.operation;
  const key = { budId: channel, typeId: keyId };
  const row = { keyType: keyId, operation, isCall: isCallingOption };
  const { findFunctionDetail } = model.table;
  const answerId = model.answering?.function ?? NOTHING;
  const answering = row.isCall && model.answering?.isOn(row) ? model.answering : undefined;

  const { assistantSetting, setKeyAssign, isLoading } = useKeyAssignV4();
  useLoadingOverlayWhile(isLoading);
  const showsNote = !useIsShortScreen() || model.keepsNoteOnShortScreens;
  const [selected, setSelected] = useState(
    functionIds.find((id) => id !== answerId) ?? functionIds[0] ?? NOTHING,
  );
  const [answers, setAnswers] = useState(functionIds.includes(answerId));

  function write(entries: Entries): void {
    const functions = entries.map(([state, id]) => ({ state, operation, function: id }));
    setKeyAssign(key, functions).catch(showSettingErrorPopup);
  }

  function selectFunction(id: number): void {
    setSelected(id);
    write(model.entries(row, id));
  }

  function toggleCheckBox(): void {
    setAnswers(!answers);
    write(answering?.entries?.(!answers) ?? []);
  }

  const group = (tag: string, functions: readonly number[]) =>
    functions.length > 0 && (
      <>
        <Tag text={tag} />
        {functions.map((id) => (
          <FunctionRow
            key={id}
            detail={findFunctionDetail(id)}
            name={model.names?.functions[id]}
            onPress={() => selectFunction(id)}
          >
            <RadioButton id={id} />
          </FunctionRow>
        ))}
      </>
    );

  const head = headOf(model, key, operation);
  const { media, shortcuts } = model.groups(row, assistantSetting.value);
  return (
    <>
      <OperationBox {...head} trigger={triggerOf(model, operation, [selected])}>
        {answering && <Text style={styles.state}>{messages.ONGOING_CALL_STATE}</Text>}
        <OperationIconTextRow detail={findFunctionDetail(selected)} showDescription={showsNote} />
        {selected === model.ambience && (
          <View style={styles.link}>
            <AmbienceCycleLink {...head} />
          </View>
        )}
        {answering && <IncomingCall isLocked={!answering.entries} answers={answers} />}
      </OperationBox>
      <Divider />
      <ScrollPage>
        <View style={styles.list}>
          <Text style={styles.question}>{messages.OP_62}</Text>
          <RadioButtonGroup id={selected} onValueChange={selectFunction}>
            {group(messages.OP_63_01, media)}
            {group(messages.OP_63_02, shortcuts)}
          </RadioButtonGroup>
          {answering?.entries && (
            <>
              <Tag text={messages.INCOMING_CALL_STATE} />
              <FunctionRow detail={findFunctionDetail(answerId)} onPress={toggleCheckBox}>
                <CheckBox
                  checked={answers}
                  size={24}
                  onPress={toggleCheckBox}
                  style={styles.checkBox}
                />
              </FunctionRow>
            </>
          )}
        </View>
      </ScrollPage>
    </>
  );
}

const IncomingCall = ({ isLocked, answers }: { isLocked: boolean; answers: boolean }) => (
  <>
    <Text style={styles.state}>{messages.INCOMING_CALL_STATE}</Text>
    <View style={[styles.incoming, isLocked && styles.locked]}>
      <OperationIconTextRow detail={isLocked || answers ? texts.answerCall : texts.unassigned} />
      {isLocked && <PrestListLockSvg />}
    </View>
  </>
);

interface RowProps {
  detail: GuideDetail;
  /** For automated tests. */
  name?: string;
  onPress: () => void;
  /** The mark at its end. Screen readers and the keyboard go by that alone. */
  children: ReactNode;
}

const FunctionRow = ({ detail, name, onPress, children }: RowProps) => (
  <Pressable
    accessible={false}
    tabIndex={-1}
    android_disableSound
    onPress={onPress}
    testID={name && setPresetTestId(name)}
    style={styles.row}
  >
    <View aria-hidden style={styles.function}>
      <OperationIconTextRow detail={detail} />
    </View>
    <ControlNameContext value={detail.text}>{children}</ControlNameContext>
  </Pressable>
);

const styles = EStyleSheetWrapper.create({
  state: { fontSize: 12, color: '$textSecondary' },
  link: { marginVertical: -10 },
  incoming: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  locked: { opacity: 0.5 },
  list: { paddingHorizontal: 35, paddingBottom: 20 },
  question: { marginTop: 16, fontSize: 14, textAlign: 'center', color: '$textSecondary' },
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 6 },
  function: { flex: 1 },
  checkBox: { marginBottom: 0, marginRight: -2 },
});
