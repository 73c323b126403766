import { View } from 'react-native';
import { EStyleSheetWrapper } from '../Logics/Theme/EStyleSheetWrapper';
import { BottomLineOptionSlider } from './BottomLineOptionSlider';
import { PressableOpacity } from './Buttons/PressableOpacity';
import { FittingText } from './FittingText';
import { useAppSize } from './useAppSize';

interface Props<Value> {
  tabs: readonly { value: Value; title: string; testId: string }[];
  tabValue: Value;
  /** Not called for the tab that is open already. */
  onPressTab: (value: Value) => void;
}

/** The tabs of a menu, with a line that slides under the open one. */
export function TabBar<Value>({ tabs, tabValue, onPressTab }: Props<Value>) {
  const { width } = useAppSize();
  return (
    <View style={styles.bar}>
      <View role="tablist" style={styles.tabs}>
        {tabs.map(({ value, title, testId }) => (
          <PressableOpacity
            key={testId}
            role="tab"
            aria-selected={value === tabValue}
            // Not disabled: that would be announced in place of "selected".
            onPress={() => value !== tabValue && onPressTab(value)}
            style={styles.tab}
            testID={testId}
          >
            <FittingText style={[styles.title, value !== tabValue && styles.closed]}>
              {title}
            </FittingText>
          </PressableOpacity>
        ))}
      </View>
      <BottomLineOptionSlider
        optionsLength={tabs.length}
        optionValue={tabs.findIndex(({ value }) => value === tabValue)}
        highlightWidth={width / 2.7}
      />
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  bar: {
    height: 55,
    borderTopWidth: 0.5,
    borderBottomWidth: 0.5,
    borderColor: '$surfaceSecondary',
    backgroundColor: '$backgroundPrimary',
  },
  tabs: { flex: 1, flexDirection: 'row', marginHorizontal: 20 },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  title: { fontSize: 16, fontWeight: '600', color: '$textPrimary' },
  closed: { opacity: 0.35 },
});
