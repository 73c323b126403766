import { FlatList, Image, View } from 'react-native';
import { PressableOpacity } from '../../Components/Buttons/PressableOpacity';
import { Text } from '../../Components/Text';
import { messages } from '../../Localization/messages';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { ConnectionManagerFunc } from '../../Logics/ConnectionManager/ConnectionManagerFunc';
import { KnownDevices } from '../../Logics/ConnectionManager/KnownDevices';
import { toShortenedDeviceName } from '../../Logics/DeviceUtils/DeviceUtils';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { ScreenImages } from '../../Utils/LocalImages';
import { DevicePicture } from './DevicePicture';
import { OutlinedRow } from './OutlinedRow';

function DeviceListItem({ device }: { device: NkDevice }) {
  const { deviceId, leLocalName, modelInfo } = device;
  return (
    <PressableOpacity
      style={styles.item}
      onPress={() => ConnectionManagerFunc.selectConnectingDevice(deviceId)}
    >
      <DevicePicture device={device} style={styles.picture} />
      <Text style={styles.name}>
        {toShortenedDeviceName(leLocalName ?? modelInfo.modelName, modelInfo)}
      </Text>
      {KnownDevices.isKnownDeviceId(deviceId) && (
        <Image source={ScreenImages.device_list_mark} style={styles.mark} resizeMode="contain" />
      )}
    </PressableOpacity>
  );
}

const DeviceListFooter = () => (
  <View style={styles.footer}>
    <Text style={styles.hint}>{messages.ME_237}</Text>
    <OutlinedRow
      title={messages.BU_56_03}
      leads="right"
      onPress={ConnectionManagerFunc.suspendDetection}
    />
  </View>
);

/** Devices that do not tell which of them plays the phone's sound. */
export const DeviceList = ({ devices }: { devices: NkDevice[] }) => (
  <>
    <Text style={styles.title}>{messages.ME_003}</Text>
    <FlatList
      data={devices}
      keyExtractor={({ connectionId }) => connectionId}
      renderItem={({ item }) => <DeviceListItem device={item} />}
      contentContainerStyle={styles.list}
    />
    <DeviceListFooter />
  </>
);

const styles = EStyleSheetWrapper.create({
  title: {
    marginTop: 22,
    marginBottom: 26,
    marginHorizontal: 64,
    fontSize: 16,
    textAlign: 'center',
    color: '$textPrimary',
  },
  list: { gap: 8 },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 160,
    paddingHorizontal: 24,
    gap: 24,
    backgroundColor: '$backgroundSecondary',
  },
  picture: { width: 100, height: 100 },
  name: { flex: 1, fontSize: 16, color: '$textPrimary' },
  mark: { position: 'absolute', top: 16, right: 16, width: 20, height: 40 },
  footer: { paddingTop: 24, paddingBottom: 32, gap: 16 },
  hint: { marginHorizontal: 32, textAlign: 'center', color: '$textPrimary' },
});
