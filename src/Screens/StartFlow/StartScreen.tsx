import type { ReactNode } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { HeaderlessMenuButton } from '../../Components/Header/HeaderMenuButton';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';

interface Props {
  testId: string;
  hasMenu?: boolean;
  children: ReactNode;
}

/** The ground of a screen on the way to the device, with the menu at hand. */
export const StartScreen = ({ testId, hasMenu = true, children }: Props) => (
  <SafeAreaView style={styles.screen} testID={testId}>
    {hasMenu && <HeaderlessMenuButton />}
    {children}
  </SafeAreaView>
);

const styles = EStyleSheetWrapper.create({
  screen: { flex: 1, backgroundColor: '$backgroundPrimary' },
});
