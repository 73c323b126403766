import type { ReactNode } from 'react';
import { View } from 'react-native';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { DragArea, ReorderHandle } from '../../../Components/SortableList/SortableList';
import { Text } from '../../../Components/Text';
import {
  BgmModeSvg,
  BuiltInMusicPlayerSvg,
  EqualizerSvg,
  LowLatencySvg,
  PlusMinusSvg,
  PrestListLockSvg,
  PrivateTimerSvg,
  SoundscapeSvg,
} from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { spoken } from '../../../Localization/spoken';
import { AmbienceControlUtils } from '../../../Logics/DeviceSettings/AmbienceControl/AmbienceControlUtils';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../../../Logics/Theme/Theme';
import type { DeviceFunctionType } from '../../../Models/HomeFunctions';

const looks = (): Record<DeviceFunctionType, { icon: ReactNode; label: string }> => ({
  AmbienceControl: {
    icon: AmbienceControlUtils.currentModeToImage(getColor('$textPrimary')),
    label: messages.FU_CU_03,
  },
  Equalizer: { icon: <EqualizerSvg />, label: messages.FU_CU_11 },
  BgmMode: { icon: <BgmModeSvg />, label: messages.BGM_TITLE },
  LowLatencyMode: { icon: <LowLatencySvg />, label: messages.FU_CU_15 },
  PrivateTimer: { icon: <PrivateTimerSvg />, label: messages.PRIVATETIMER_TITLE },
  Soundscape: { icon: <SoundscapeSvg />, label: messages.SOUNDSCAPE },
  MediaInfo: { icon: <BuiltInMusicPlayerSvg iconSize={44} />, label: messages.MEDIA_TITLE },
});

interface Props {
  type: 'enable' | 'lock' | 'disable';
  function: DeviceFunctionType;
  onPressButton: () => void;
}

export function HomeEditCell({ type, function: kind, onPressButton }: Props) {
  // A stored list may name a card that this release does not know.
  const { icon, label } = looks()[kind] ?? { icon: null, label: kind };
  const isShown = type !== 'disable';
  return (
    <View style={styles.row}>
      {type === 'lock' ? (
        <View style={styles.start}>
          <PrestListLockSvg />
        </View>
      ) : (
        <PressableOpacity
          aria-label={`${spoken(isShown ? 'hide' : 'show')}: ${label}`}
          onPress={onPressButton}
          style={styles.start}
        >
          <View style={styles.circle}>
            <PlusMinusSvg type={isShown ? 'minus' : 'plus'} size={10} />
          </View>
        </PressableOpacity>
      )}
      <View style={styles.rest}>
        <DragArea style={styles.body}>
          {icon}
          <Text style={styles.label}>{label}</Text>
          {isShown && <ReorderHandle name={label} />}
        </DragArea>
      </View>
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  row: {
    flexDirection: 'row',
    paddingHorizontal: 4,
    borderBottomWidth: 1,
    borderBottomColor: '$backgroundSecondary',
    backgroundColor: '$backgroundPrimary',
  },
  start: { width: 48, alignItems: 'center', justifyContent: 'center' },
  circle: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$surfaceSecondary',
  },
  rest: { flex: 1 },
  body: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 56 },
  label: { flex: 1, fontSize: 14, color: '$textPrimary' },
});
