import { type ReactNode, useRef } from 'react';
import { View } from 'react-native';
import { animateNextLayout } from '../../Components/layoutMotion';
import { isBackgroundState } from '../../Logics/AppManager/appState';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { useNavigation } from '../../Utils/navigation';

/** The box of a bar above the home: a row that begins with its icon. */
export const NotificationBar = ({ children }: { children: ReactNode }) => (
  <View aria-live="polite" style={styles.bar}>
    {children}
  </View>
);

/** A change of the value moves the home gently, where the user can see it. */
export function useAnimatedChange(value: unknown, animates = true): void {
  const navigation = useNavigation();
  const noted = useRef(value);
  if (noted.current === value || isBackgroundState() || !navigation.isFocused()) return;
  noted.current = value;
  // While drawing: an effect would come after the layout that it is to animate.
  if (animates) animateNextLayout();
}

export const barStyles = EStyleSheetWrapper.create({
  text: { flex: 1, marginLeft: 8, fontSize: 13, color: '$textPrimary' },
});

const styles = EStyleSheetWrapper.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: '$backgroundPrimary',
  },
});
