/** The switches of the third generation. They hold nothing: each shows the row of the device's pattern. */
import { Divider } from '../../../Components/Divider';
import { withName } from '../../../Localization/compose';
import { messages } from '../../../Localization/messages';
import { KeyAssignPatternFunc } from '../../../Logics/DeviceSettings/KeyAssignPattern/KeyAssignPatternFunc';
import { Lun6FunctionKeyOperations } from '../../../Models/keyTables/Lun6';
import { Orb8FunctionKeyOperations } from '../../../Models/keyTables/Orb8';
import { logDebugError } from '../../../Utils/log';
import { navigate } from '../../../Utils/navigation';
import type { RouteParams } from '../../../Utils/RouteName';
import { useKeyAssignPattern } from '../../accessors/useKeyAssignPattern';
import {
  MusicOnlyOption,
  SelectFunctionOption,
  SwapSidesOption,
  SwitchOption,
} from '../widgets/KeyAssignOptionCell';

interface Switches {
  music: boolean;
  swapped: boolean;
  /** Google Assistant has one of the buttons. */
  assistant: boolean;
}

const ALL_OFF: Switches = { music: false, swapped: false, assistant: false };

const rows = (...patterns: Partial<Switches>[]) => patterns.map((on) => ({ ...ALL_OFF, ...on }));

/** From pattern 1 on. */
const ORB8_ROWS = rows({}, { swapped: true }, { music: true }, { music: true, swapped: true });
const LUN6_ROWS = rows(
  {},
  { swapped: true },
  { music: true },
  { assistant: true },
  { assistant: true, swapped: true },
);

function useSwitches(table: readonly Switches[]) {
  const switches = table[useKeyAssignPattern() - 1] ?? ALL_OFF;
  function change(changed: Partial<Switches>): void {
    const { music, swapped, assistant } = { ...switches, ...changed };
    const index = table.findIndex(
      (row) => row.music === music && row.swapped === swapped && row.assistant === assistant,
    );
    if (index >= 0) KeyAssignPatternFunc.mutate(index + 1).catch(logDebugError);
  }
  return { ...switches, change };
}

const SelectFunction = (params: RouteParams['SelectKeyFunction']) => (
  <>
    <Divider />
    <SelectFunctionOption onPress={() => navigate('SelectKeyFunction', params)} />
    <Divider />
  </>
);

export function Orb8KeyAssign() {
  const { music, swapped, change } = useSwitches(ORB8_ROWS);
  return (
    <>
      <SwitchOption
        title={messages.OP_41_01}
        note={withName(messages.ME_166_01, swapped ? 'R' : 'L')}
        isOn={music}
        onChange={(isOn) => change({ music: isOn })}
      />
      <SwapSidesOption isOn={swapped} onChange={(isOn) => change({ swapped: isOn })} />
      <SelectFunction functionKeys={Orb8FunctionKeyOperations} />
    </>
  );
}

export function Lun6KeyAssign() {
  const { music, swapped, assistant, change } = useSwitches(LUN6_ROWS);
  return (
    <>
      <MusicOnlyOption
        isOn={music}
        disable={assistant}
        onChange={(isOn) => change({ ...ALL_OFF, music: isOn })}
      />
      <SwapSidesOption
        isOn={swapped}
        onChange={(isOn) => change({ swapped: isOn, music: false })}
      />
      <SelectFunction functionKeys={Lun6FunctionKeyOperations} />
    </>
  );
}
