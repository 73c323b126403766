import { View } from 'react-native';
import { PressableOpacity } from '../../../../Components/Buttons/PressableOpacity';
import { Text } from '../../../../Components/Text';
import { testId } from '../../../../Components/testId';
import { PlayingDeviceSvg, VArrowSvg } from '../../../../Icons';
import { messages } from '../../../../Localization/messages';
import { showLeaModeError } from '../../../../Logics/Alerts/Alerts';
import { EStyleSheetWrapper } from '../../../../Logics/Theme/EStyleSheetWrapper';
import { navigate } from '../../../../Utils/navigation';
import { useAppDevice } from '../../../accessors/useAppDevice';
import { useLeaMode } from '../../../accessors/useLeaMode';

const SourceDevice = ({ name = '', active = false, lines = 1 }) => (
  <View style={styles.source}>
    {active && <PlayingDeviceSvg size={16} />}
    <Text numberOfLines={lines} style={[styles.name, active && styles.active]}>
      {name}
    </Text>
  </View>
);

/** This phone and the other source that the device is connected to. */
export function ConnectedListComponent() {
  const { appDevice, subDevice } = useAppDevice();
  const isLeaMode = useLeaMode();
  return (
    <PressableOpacity
      onPress={() => (isLeaMode ? showLeaModeError() : navigate('MultipointManagement'))}
      testID={testId.mediaInfoConnectedList}
      style={styles.row}
    >
      <View style={styles.own}>
        <SourceDevice name={appDevice?.name} active={appDevice?.isActive} />
      </View>
      <View style={styles.other}>
        {(subDevice || !isLeaMode) && (
          <>
            <Text style={styles.separator}>/</Text>
            <SourceDevice
              name={subDevice?.name ?? messages.STATE_MULTIPOINT_ON}
              active={subDevice?.isActive}
              lines={subDevice ? 1 : 3}
            />
          </>
        )}
      </View>
      <VArrowSvg rotate={270} />
    </PressableOpacity>
  );
}

const styles = EStyleSheetWrapper.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingVertical: 8,
    marginLeft: 16,
    marginRight: 12,
  },
  own: { maxWidth: '45%', flexDirection: 'row' },
  other: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  source: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1, fontSize: 12, color: '$textSecondary' },
  separator: { flexShrink: 0, marginHorizontal: 4, fontSize: 12, color: '$textSecondary' },
  active: { color: '$textPrimary' },
});
