import type { ModuleFactory, SimulatedPhone } from '../phone/SimulatedPhone';
import { airohaEqModule, airohaModule } from './airohaFront';
import { Device } from './Device';
import { gaiaV2Module } from './gaiaV2Front';
import { gaiaV3Module } from './gaiaV3Front';
import { rtkDfuModule, rtkEqModule, rtkModule } from './rtkFront';
import type { SimulatedDevice } from './SimulatedDevice';
import { airohaDfuModule } from './update/airohaUpdate';
import { gaiaV3DfuModule } from './update/gaiaV3Update';

/** A device of any model in the catalogue, by its code, such as "LUN6". */
export const makeDevice = (phone: SimulatedPhone, code: string): SimulatedDevice =>
  new Device(phone, code);

/** The native modules of the four chip protocols. */
export const protocolModules: Record<string, ModuleFactory> = {
  AirohaDfuModule: airohaDfuModule,
  AirohaEqModule: airohaEqModule,
  AirohaModule: airohaModule,
  GaiaV2Module: gaiaV2Module,
  GaiaV3DfuModule: gaiaV3DfuModule,
  GaiaV3Module: gaiaV3Module,
  RtkDfuModule: rtkDfuModule,
  RtkEqModule: rtkEqModule,
  RtkModule: rtkModule,
};
