import { View } from 'react-native';
import { FunctionTextButton } from '../../Components/Buttons/FunctionTextButton';
import { Pressable } from '../../Components/pressables';
import { Text } from '../../Components/Text';
import { PlayingDeviceSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { showLeaModeError, showSecondaryStateError } from '../../Logics/Alerts/Alerts';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { ConnectionManagerFunc } from '../../Logics/ConnectionManager/ConnectionManagerFunc';
import { DeviceNameUtils } from '../../Logics/DeviceSettings/DeviceName/DeviceNameUtils';
import { MultipointUtils } from '../../Logics/DeviceSettings/Multipoint/MultipointUtils';
import { SystemControlFunc } from '../../Logics/DeviceSettings/SystemControl/SystemControlFunc';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { ServiceType } from '../../Models/ServiceType';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { shortenText } from '../../Utils/Converters';
import { logDebugError } from '../../Utils/log';
import { navigate } from '../../Utils/navigation';
import { removeLastConnectedDevice } from '../../Utils/storage';
import { useAppDevice } from '../accessors/useAppDevice';
import { useDeviceName } from '../accessors/useDeviceName';
import { useLeaMode } from '../accessors/useLeaMode';
import { useSecondaryBudError } from '../accessors/useSecondaryBudError';

const SOURCE_NAME_WIDTH = 12;

const modelName = () => getConnectedDevice()?.modelInfo.modelName ?? '';

function DisplayName() {
  const name = useDeviceName();
  return (
    <Text numberOfLines={1} style={styles.name}>
      {DeviceNameUtils.canChangeDeviceName() ? name : modelName()}
    </Text>
  );
}

/** The app lets go of the device even when that does not answer. */
async function disconnect(): Promise<void> {
  await removeLastConnectedDevice().catch(logDebugError);
  await SystemControlFunc.disconnectDevice().catch(logDebugError);
  await sleep_promise(200);
  await ConnectionManagerFunc.disconnect();
}

function SinglePointHeader() {
  const needsOtherBud = useSecondaryBudError(ServiceType.ChangeName);
  const canRename = DeviceNameUtils.canChangeDeviceName();
  return (
    <>
      <Pressable
        role={canRename ? 'button' : undefined}
        disabled={!canRename}
        onPress={() => (needsOtherBud ? showSecondaryStateError() : navigate('ChangeDeviceName'))}
        style={styles.block}
      >
        <DisplayName />
        <Text numberOfLines={1} style={styles.model}>
          {modelName()}
        </Text>
      </Pressable>
      <FunctionTextButton
        title={messages.BU_18}
        width={100}
        onPress={() => void disconnect().catch(logDebugError)}
        bodyStyle={styles.disconnect}
      />
    </>
  );
}

const SourceDevice = ({ name, active = false }: { name: string; active?: boolean }) => (
  <>
    {active && <PlayingDeviceSvg size={16} />}
    <Text numberOfLines={1} style={[styles.source, active && styles.active]}>
      {name}
    </Text>
  </>
);

function MultiPointHeader() {
  const { appDevice, subDevice } = useAppDevice();
  const isLeaMode = useLeaMode();
  const shortName = (name = '') => shortenText(name, SOURCE_NAME_WIDTH);
  return (
    <Pressable
      role="button"
      onPress={() => (isLeaMode ? showLeaModeError() : navigate('MultipointManagement'))}
      style={styles.block}
    >
      <DisplayName />
      <View style={styles.sources}>
        <SourceDevice name={shortName(appDevice?.name)} active={appDevice?.isActive} />
        {/* With LE Audio there is no second place to fill. */}
        {(subDevice || !isLeaMode) && (
          <>
            <Text style={styles.separator}>{' / '}</Text>
            <SourceDevice
              name={subDevice ? shortName(subDevice.name) : messages.ADDED_IN_CUSTOMIZE}
              active={subDevice?.isActive}
            />
          </>
        )}
      </View>
    </Pressable>
  );
}

/** Names the device, with its sources or with the way to part from it. */
export const CustomizeScreenHeader = () => (
  <View style={styles.bar}>
    {MultipointUtils.isSupportManagement(getConnectedDevice()) ? (
      <MultiPointHeader />
    ) : (
      <SinglePointHeader />
    )}
  </View>
);

const styles = EStyleSheetWrapper.create({
  bar: { height: 70, flexDirection: 'row', backgroundColor: '$backgroundTertiary' },
  block: { flex: 1, justifyContent: 'center', gap: 4, paddingHorizontal: 10 },
  name: { fontSize: 17, fontWeight: 'bold', color: '$textPrimary' },
  model: { fontSize: 14, color: '$textSecondary' },
  disconnect: { marginRight: 10 },
  sources: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  source: { flexShrink: 1, fontSize: 14, color: '$textSecondary' },
  active: { color: '$textPrimary' },
  separator: { fontSize: 14, color: '$textPrimary' },
});
