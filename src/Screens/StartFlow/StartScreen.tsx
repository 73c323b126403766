import type { ReactNode } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { HeaderlessMenuButton } from '../../Components/Header/HeaderMenuButton';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import type { BackButtonOption } from '../Base/useAndroidBackButton';
import { useNoHeader } from '../Base/useNoHeader';
import { useScreenBase } from '../Base/useScreenBase';

interface Props {
  testId: string;
  /** What Android's back key does. */
  back: BackButtonOption;
  hasMenu?: boolean;
  children: ReactNode;
}

/** A screen of the way to the device: no header, and the menu at hand. */
export function StartScreen({ testId, back, hasMenu = true, children }: Props) {
  useScreenBase({ backButtonOption: back });
  useNoHeader();
  return (
    <SafeAreaView style={styles.screen} testID={testId}>
      {hasMenu && <HeaderlessMenuButton />}
      {children}
    </SafeAreaView>
  );
}

const styles = EStyleSheetWrapper.create({
  screen: { flex: 1, backgroundColor: '$backgroundPrimary' },
});
