import { ScrollView } from 'react-native';
import { PressableOpacity } from '../../Components/Buttons/PressableOpacity';
import { Text } from '../../Components/Text';
import { TouchArea } from '../../Components/TouchArea';
import type { SoundGroup } from '../../Logics/Soundscape/SoundscapeState';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';

const HEIGHT = 34;

interface Props {
  groups: readonly SoundGroup[];
  currentIndex: number;
  isEditMode: boolean;
  onChoose: (index: number) => void;
}

export const SoundscapeSlideTab = ({ groups, currentIndex, isEditMode, onChoose }: Props) =>
  groups.length > 0 && (
    <ScrollView
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      style={[styles.bar, isEditMode && styles.dimmed]}
      contentContainerStyle={styles.tabs}
    >
      {groups.map(({ key, groupName }, index) => (
        <PressableOpacity
          key={key}
          role="tab"
          aria-selected={index === currentIndex}
          onPress={() => index !== currentIndex && onChoose(index)}
          style={[styles.tab, index === currentIndex && styles.current]}
        >
          <TouchArea height={HEIGHT - 2} />
          <Text style={styles.label}>{groupName}</Text>
        </PressableOpacity>
      ))}
    </ScrollView>
  );

const styles = EStyleSheetWrapper.create({
  bar: { flexGrow: 0, flexShrink: 0 },
  dimmed: { opacity: 0.4 },
  tabs: { gap: 8, paddingVertical: 12, paddingHorizontal: 20 },
  tab: {
    height: HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: HEIGHT / 2,
    borderColor: 'transparent',
    backgroundColor: '$backgroundSecondary',
  },
  current: { borderColor: '$textPrimary', backgroundColor: 'transparent' },
  label: { fontSize: 14, color: '$textPrimary' },
});
