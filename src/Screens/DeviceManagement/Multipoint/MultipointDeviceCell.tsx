import { View } from 'react-native';
import { FunctionTextButton } from '../../../Components/Buttons/FunctionTextButton';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { Folding } from '../../../Components/Folding';
import { Text } from '../../../Components/Text';
import { testId } from '../../../Components/testId';
import { PlayingDeviceSvg } from '../../../Icons/levels';
import { VArrowSvg } from '../../../Icons/signs';
import { messages } from '../../../Localization/messages';
import { tell } from '../../../Logics/Alerts/askToChoose';
import { hasProfile } from '../../../Logics/DeviceSettings/Multipoint/MultipointDevice';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../../../Logics/Theme/getColor';
import { BtProfile } from '../../../Models/DeviceSettingTypes';
import { A2dpProfileController, HfpProfileController, ProfileMarks } from './profiles';

const { A2DP, A2DP_HFP, HFP } = BtProfile;

interface Props {
  name: string;
  /** The source plays just now. */
  showActiveIcon?: boolean;
  isConnected: boolean;
  /** Faded, though presses still count. */
  isDisable?: boolean;
  isOpen?: boolean;
  isInEditing?: boolean;
  connectedProfile?: BtProfile | undefined;
  supportProfile?: BtProfile | undefined;
  onPressButton: () => void;
  onToggleA2DP?: (isOn: boolean) => void;
  onToggleHFP?: (isOn: boolean) => void;
  onPressCellOpen?: ((isOpen: boolean) => void) | undefined;
}

function buttonOf({ isConnected, isInEditing }: Props) {
  if (isInEditing) {
    const id = isConnected
      ? testId.multipointManagementConnectedDevice
      : testId.multipointManagementDisconnectedDevice;
    return { type: 'destructive', title: messages.BU_36, testId: id } as const;
  }
  return isConnected
    ? ({
        type: 'primary',
        title: messages.BU_18,
        testId: testId.multipointManagementDisconnect,
      } as const)
    : ({
        type: 'secondary',
        title: messages.BU_26,
        testId: testId.multipointManagementConnect,
      } as const);
}

/** The switches show what the device has reported, and move only with its next report. */
function ProfileSwitches({ connectedProfile, supportProfile, onToggleA2DP, onToggleHFP }: Props) {
  /** A source keeps one profile at least, or it would be disconnected. */
  const toggle = (profile: BtProfile, other: BtProfile, onToggle?: (isOn: boolean) => void) => {
    const isOn = hasProfile(connectedProfile, profile);
    const mayChange = supportProfile === A2DP_HFP && hasProfile(connectedProfile, other);
    return { isOn, onChange: () => (mayChange ? onToggle?.(!isOn) : tell('', messages.ME_090)) };
  };
  return (
    <>
      {hasProfile(supportProfile, A2DP) && (
        <A2dpProfileController {...toggle(A2DP, HFP, onToggleA2DP)} />
      )}
      {hasProfile(supportProfile, HFP) && (
        <HfpProfileController {...toggle(HFP, A2DP, onToggleHFP)} />
      )}
    </>
  );
}

/** One source of the device. */
export function MultipointDeviceCell(props: Props) {
  const {
    name,
    showActiveIcon,
    isDisable,
    isOpen = false,
    connectedProfile,
    onPressButton,
    onPressCellOpen,
  } = props;
  const canOpen = !!props.onToggleA2DP && !!props.onToggleHFP;
  const label = (
    <>
      <View style={styles.nameLine}>
        {showActiveIcon && <PlayingDeviceSvg size={16} />}
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
      </View>
      {connectedProfile !== undefined && <ProfileMarks profiles={connectedProfile} />}
    </>
  );

  return (
    <View role="group" aria-label={name} style={[styles.cell, isDisable && styles.faded]}>
      <View style={styles.row}>
        {onPressCellOpen ? (
          <PressableOpacity
            aria-expanded={canOpen ? isOpen : undefined}
            onPress={() => onPressCellOpen(!isOpen)}
            style={styles.label}
          >
            {label}
          </PressableOpacity>
        ) : (
          <View style={styles.label}>{label}</View>
        )}
        <FunctionTextButton
          {...buttonOf(props)}
          width={100}
          bodyStyle={styles.button}
          onPress={onPressButton}
        />
      </View>
      <Folding>
        {isOpen && canOpen && (
          <>
            <ProfileSwitches {...props} />
            <PressableOpacity
              aria-label={messages.BU_23}
              onPress={() => onPressCellOpen?.(false)}
              style={styles.knob}
            >
              <VArrowSvg rotate={180} color={getColor('$textTertiary')} />
            </PressableOpacity>
          </>
        )}
      </Folding>
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  cell: { paddingHorizontal: 20 },
  faded: { opacity: 0.5 },
  row: { minHeight: 72, flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flex: 1, alignSelf: 'stretch', justifyContent: 'center', gap: 4, paddingVertical: 12 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 15, color: '$textPrimary' },
  button: { paddingHorizontal: 6 },
  knob: { height: 48, alignItems: 'center', justifyContent: 'center' },
});
