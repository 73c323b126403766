import type { ReactNode } from 'react';
import { View } from 'react-native';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import type { AmbienceCycleParams } from '../routeParams';
import { KeyLine, keyColor } from './KeyLine';
import { KeyTriggerSign } from './KeyTriggerSign';

/** Heads a screen that is about one operation of one key. */
export const OperationBox = ({
  keyName,
  keyId,
  trigger,
  children,
}: AmbienceCycleParams & { children: ReactNode }) => (
  <View style={styles.head}>
    <KeyLine name={keyName} color={keyColor(keyId)} />
    <View style={styles.box}>
      <KeyTriggerSign trigger={trigger} />
      {children}
    </View>
  </View>
);

const styles = EStyleSheetWrapper.create({
  head: { paddingHorizontal: 20, paddingTop: 6, paddingBottom: 16 },
  box: { gap: 10, padding: 15, borderWidth: 1, borderRadius: 5, borderColor: '$componentPrimary' },
});
