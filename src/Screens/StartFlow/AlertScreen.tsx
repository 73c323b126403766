import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { StartScreen } from './StartScreen';

/**
 * Something on the phone stands in the way of the device. The screen only asks for it: once it is
 * settled, the connection status brings the next screen.
 */
export const AlertScreen = ({ testId, children }: { testId: string; children: ReactNode }) => (
  <StartScreen testId={testId}>
    <ScrollView contentContainerStyle={styles.column}>{children}</ScrollView>
  </StartScreen>
);

const styles = EStyleSheetWrapper.create({
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
