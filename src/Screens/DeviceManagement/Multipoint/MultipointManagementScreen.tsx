import { useCallback, useState } from 'react';
import { ActionSheet } from '../../../Components/ActionSheet';
import { FadingChange } from '../../../Components/FadingChange';
import { ScrollPage } from '../../../Components/ScrollPage';
import { messages } from '../../../Localization/messages';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import type { MultipointDevice } from '../../../Logics/DeviceSettings/Multipoint/MultipointDevice';
import { MultipointUtils } from '../../../Logics/DeviceSettings/Multipoint/MultipointUtils';
import { Page } from '../../Base/Page';
import { useLoadingOverlayWhile } from '../../Base/useLoadingOverlay';
import { useScreenBase } from '../../Base/useScreenBase';
import { AddButton, Annotation, HistoryCaption } from './listParts';
import { MultipointDeviceCell } from './MultipointDeviceCell';
import {
  askWhoDeletes,
  confirmMultipoint,
  showCannotConnect,
  showConnectionError,
} from './multipointAlerts';
import { PairingNewDeviceDialog } from './PairingNewDeviceDialog';
import { sourceFlows } from './sourceFlows';
import { useMultipointHeader } from './useMultipointHeader';
import { useMultipointUseCase } from './useMultipointUseCase';
import { usePairingDialog } from './usePairingDialog';

/** A phone may stand in both of the device's lists. */
const keyOf = ({ address, connectionType }: MultipointDevice) => address + connectionType;

export function MultipointManagementScreen() {
  useScreenBase();
  const multipoint = useMultipointUseCase();
  const { connectedDeviceList, knownDeviceList, canConnect, isEnabled } = multipoint;
  const flows = sourceFlows(multipoint);
  const pairing = usePairingDialog(multipoint);
  const [openKey, setOpenKey] = useState<string>();
  const [isEditing, setEditing] = useState(false);
  const [isMenuVisible, setMenuVisible] = useState(false);
  useLoadingOverlayWhile(multipoint.isInProgress);

  const toggleEditing = useCallback(() => setEditing((was) => !was), []);
  const headerAction = useCallback(() => {
    const device = getConnectedDevice();
    if (!device) return;
    if (isEditing || !MultipointUtils.isSupportState(device)) toggleEditing();
    else setMenuVisible(true);
  }, [isEditing, toggleEditing]);
  useMultipointHeader(isEditing, headerAction);

  /** True when it was switched. */
  async function switchMultipoint(): Promise<boolean> {
    if (!(await confirmMultipoint(isEnabled))) return false;
    return multipoint.setIsEnabled(!isEnabled).then(
      () => true,
      () => false,
    );
  }

  async function addSource(): Promise<void> {
    if (!isEnabled && !(await switchMultipoint())) return;
    const { canConnect: hasRoom, isDeviceListMax } = multipoint.roomNow();
    const deleter = hasRoom && isDeviceListMax ? await askWhoDeletes() : 'device';
    if (deleter === 'user') headerAction();
    if (deleter !== 'device') return;
    if (!multipoint.roomNow().canConnect) return showCannotConnect();
    await pairing.start();
    setOpenKey(undefined);
  }
  const add = () => addSource().catch(showConnectionError);

  if (isEditing) {
    return (
      <Page title={messages.FU_CU_18} hasHeaderText>
        <FadingChange shows={isEditing}>
          <ScrollPage>
            {[...connectedDeviceList, ...knownDeviceList].map((source) => (
              <MultipointDeviceCell
                key={keyOf(source)}
                name={source.name}
                isConnected={source.isConnected}
                isInEditing
                onPressButton={() => flows.remove(source)}
              />
            ))}
          </ScrollPage>
        </FadingChange>
      </Page>
    );
  }

  const menu = [
    {
      text: isEnabled ? messages.MULTIPOINT_OFF : messages.MULTIPOINT_ON,
      action: switchMultipoint,
    },
    { text: messages.EDIT_CONNECT_DEVICES, action: toggleEditing },
  ].map(({ text, action }, id) => ({
    id,
    text,
    bottomLine: true,
    onPress: () => {
      setMenuVisible(false);
      return action();
    },
  }));

  return (
    <Page title={messages.FU_CU_18} hasHeaderText>
      <FadingChange shows={isEditing}>
        <ScrollPage>
          {connectedDeviceList.map((source) => (
            <MultipointDeviceCell
              key={keyOf(source)}
              name={source.name}
              showActiveIcon={source.isActive}
              isConnected
              isOpen={openKey === keyOf(source)}
              connectedProfile={source.connectedProfile}
              supportProfile={source.supportedProfile}
              onPressButton={() => flows.disconnect(source)}
              onToggleA2DP={(isOn) => flows.switchA2dp(source, isOn)}
              onToggleHFP={(isOn) => flows.switchHfp(source, isOn)}
              onPressCellOpen={(isOpen) => setOpenKey(isOpen ? keyOf(source) : undefined)}
            />
          ))}
          {canConnect && (
            <Annotation isEnabled={isEnabled} onPress={isEnabled ? add : switchMultipoint} />
          )}
          <HistoryCaption />
          {knownDeviceList.map((source) => (
            <MultipointDeviceCell
              key={keyOf(source)}
              name={source.name}
              showActiveIcon={source.isActive}
              isConnected={false}
              isDisable={!canConnect || !isEnabled}
              onPressButton={() => flows.connect(source)}
              onPressCellOpen={canConnect ? undefined : showCannotConnect}
            />
          ))}
          <AddButton isFaded={!canConnect} onPress={add} />
        </ScrollPage>
      </FadingChange>
      <PairingNewDeviceDialog {...pairing.dialog} />
      <ActionSheet
        visible={isMenuVisible}
        content={menu}
        onTouchOverlayLayer={() => setMenuVisible(false)}
      />
    </Page>
  );
}
