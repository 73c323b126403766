import type { ComponentType } from 'react';
import { messages } from '../../../Localization/messages';
import { DeviceModelType } from '../../../Models/ProductIds';
import { useConnectedDevice } from '../../accessors/useConnectedDevice';
import { Page } from '../../Base/Page';
import { useScreenBase } from '../../Base/useScreenBase';
import { Cub2Guide, Lun3Guide, Lun6Guide, Orb8Guide } from './earbudGuides';
import { Nek1Guide, Nek2Guide, Opa1Guide, Wdn1Guide } from './fixedGuides';

const GUIDES: Readonly<Record<number, ComponentType>> = {
  [DeviceModelType.NKP_ORB8]: Orb8Guide,
  [DeviceModelType.NKP_LUN6]: Lun6Guide,
  [DeviceModelType.NKP_OPA1]: Opa1Guide,
  [DeviceModelType.NKP_NEK1]: Nek1Guide,
  [DeviceModelType.NKP_WDN1]: Wdn1Guide,
  [DeviceModelType.NKP_LUN3]: Lun3Guide,
  [DeviceModelType.NKP_CUB2]: Cub2Guide,
  [DeviceModelType.NKP_NEK2]: Nek2Guide,
};

/** What each press of the connected model's keys does now. */
export function OperationGuideScreen() {
  useScreenBase();
  const device = useConnectedDevice();
  const Guide = device && GUIDES[device.modelInfo.productId];
  return <Page title={messages.FU_CU_20}>{Guide && <Guide />}</Page>;
}
