import type { ComponentType } from 'react';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import type { KeyFunctionSet } from '../../../Models/KeyTypes';
import { lun3plusDefaultPattern } from '../../../Models/keyTables/assignable/Lun3plus';
import { lun7DefaultPattern } from '../../../Models/keyTables/assignable/Lun7';
import { orb6DefaultPattern } from '../../../Models/keyTables/assignable/Orb6';
import { orb8DefaultPattern } from '../../../Models/keyTables/assignable/Orb8';
import { useLoadingOverlayWhile } from '../../Base/useLoadingOverlay';
import { useScreenBase } from '../../Base/useScreenBase';
import { useScreenParams } from '../../Base/useScreenParams';
import { useKeyAssignV4 } from '../useKeyAssignV4';
import { FullCustomView } from './FullCustomView';
import { KeyAssignPage, resetEntry } from './KeyAssignPage';
import { lun3plus } from './models/lun3plus';
import { lun6 } from './models/lun6';
import { lun7 } from './models/lun7';
import { orb6 } from './models/orb6';
import { orb8 } from './models/orb8';
import { SelectFunctionScreen } from './SelectFunctionScreen';

interface Props {
  View: ComponentType;
  defaultPattern: readonly KeyFunctionSet[];
}

function KeyAssignScreen({ View, defaultPattern }: Props) {
  useScreenBase();
  const { setKeyAssignPattern, isLoading } = useKeyAssignV4();
  useLoadingOverlayWhile(isLoading);
  const reset = () => setKeyAssignPattern(defaultPattern).catch(showSettingErrorPopup);
  return (
    <KeyAssignPage menu={[resetEntry(reset)]}>
      <View />
    </KeyAssignPage>
  );
}

const Orb8FullCustomView = () => <FullCustomView model={orb8} />;
const Orb6FullCustomView = () => <FullCustomView model={orb6} />;
const Lun3plusFullCustomView = () => <FullCustomView model={lun3plus} />;
export const Lun6FullCustomView = () => <FullCustomView model={lun6} />;
const Lun7FullCustomView = () => <FullCustomView model={lun7} />;

export const Orb8KeyAssignScreen = () => (
  <KeyAssignScreen View={Orb8FullCustomView} defaultPattern={orb8DefaultPattern} />
);
export const Orb6KeyAssignScreen = () => (
  <KeyAssignScreen View={Orb6FullCustomView} defaultPattern={orb6DefaultPattern} />
);
export const Lun3plusKeyAssignScreen = () => (
  <KeyAssignScreen View={Lun3plusFullCustomView} defaultPattern={lun3plusDefaultPattern} />
);
export const Lun7KeyAssignScreen = () => (
  <KeyAssignScreen View={Lun7FullCustomView} defaultPattern={lun7DefaultPattern} />
);

export const Orb8SelectFunctionScreen = () => (
  <SelectFunctionScreen model={orb8} params={useScreenParams('Orb8SelectFunction')} />
);
export const Orb6SelectFunctionScreen = () => (
  <SelectFunctionScreen model={orb6} params={useScreenParams('Orb6SelectFunction')} />
);
export const Lun3plusSelectFunctionScreen = () => (
  <SelectFunctionScreen model={lun3plus} params={useScreenParams('Lun3plusSelectFunction')} />
);
export const Lun6SelectFunctionScreen = () => (
  <SelectFunctionScreen model={lun6} params={useScreenParams('Lun6SelectFunction')} />
);
export const Lun7SelectFunctionScreen = () => (
  <SelectFunctionScreen model={lun7} params={useScreenParams('Lun7SelectFunction')} />
);
