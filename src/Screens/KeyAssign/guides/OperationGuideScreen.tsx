import type { ComponentType } from 'react';
import { messages } from '../../../Localization/messages';
import type { ControlGuide } from '../../../Models/DeviceModelInfo';
import { useConnectedDevice } from '../../accessors/useConnectedDevice';
import { Page } from '../../Base/Page';
import { useScreenBase } from '../../Base/useScreenBase';
import { Cub2Guide, Lun3Guide, Lun6Guide, Orb8Guide } from './earbudGuides';
import { Nek1Guide, Nek2Guide, Opa1Guide, Wdn1Guide } from './fixedGuides';

const GUIDES: Readonly<Record<ControlGuide, ComponentType>> = {
  Orb8: Orb8Guide,
  Lun6: Lun6Guide,
  Opa1: Opa1Guide,
  Nek1: Nek1Guide,
  Wdn1: Wdn1Guide,
  Lun3: Lun3Guide,
  Cub2: Cub2Guide,
  Nek2: Nek2Guide,
};

/** What each press of the connected model's keys does now. */
export function OperationGuideScreen() {
  useScreenBase();
  const guide = useConnectedDevice()?.modelInfo.ownScreens.controlGuide;
  const Guide = guide && GUIDES[guide];
  return <Page title={messages.FU_CU_20}>{Guide && <Guide />}</Page>;
}
