import { supportFwUpdateV2 } from '../Logics/DeviceUtils/DeviceUtils';
import { ProtocolType } from '../Models/ProductIds';
import { FwUpdateSequenceAiroha } from './Airoha/FwUpdateSequenceAiroha';
import { FwUpdateSequenceGaiaV2 } from './GaiaV2/FwUpdateSequenceGaiaV2';
import { FwUpdateSequenceGaiaV3 } from './GaiaV3/FwUpdateSequenceGaiaV3';
import { FwUpdateSequenceRtk } from './Rtk/FwUpdateSequenceRtk';
import type { FwUpdateSequence, FwUpdateSequenceParams } from './run/FwUpdateSequence';
import { FwUpdateSequenceV1 } from './V1/FwUpdateSequenceV1';

/** The firmware update of the device's protocol. */
export function createSequence(params: FwUpdateSequenceParams): FwUpdateSequence {
  switch (params.device.modelInfo.protocolType) {
    case ProtocolType.RTK:
      return new FwUpdateSequenceRtk({ ...params, workMode: 'NORMAL' });
    case ProtocolType.GAIA_V3:
      return new FwUpdateSequenceGaiaV3(params);
    case ProtocolType.AIROHA:
      return new FwUpdateSequenceAiroha(params);
    case ProtocolType.GAIA_V2:
      return supportFwUpdateV2(params.device)
        ? new FwUpdateSequenceGaiaV2(params)
        : new FwUpdateSequenceV1(params);
  }
}
