/** The product id that a device reports. `None` stands for "no device connected". */
export const DeviceModelType = {
  None: 0,
  NKP_LUN2: 1,
  NK_SPK4: 2,
  NK_SPK6: 3,
  NKP_FLT3: 4,
  NKP_DAR1: 5,
  NKP_STV1: 6,
  NKP_QEN8: 7,
  NKP_MEL2: 8,
  NKP_LUN1: 9,
  NKP_DAR9: 10,
  NKP_QEN2: 11,
  NKP_QEN4: 12,
  NKP_STV2: 13,
  NKP_DAR6: 14,
  NKP_OPA1: 15,
  NKP_ORB8: 16,
  NKP_LUN6: 17,
  NKP_NEK1: 18,
  NKP_LUN3: 19,
  NKP_WDN1: 20,
  NKP_CUB2: 21,
  NKP_ORB6: 22,
  NKP_LUN7: 23,
  NKP_LUN3plus: 25,
  NKP_NEK2: 26,
  NKQZ_PLT1: 29,
} as const;
export type DeviceModelType = (typeof DeviceModelType)[keyof typeof DeviceModelType];

const LEFT_CHANNEL = 0x8000;

/** An advertised id carries the side of the advertising bud in bit 15; the rest is the model. */
export const splitAdvertisedId = (advertisedId: number) => ({
  productId: advertisedId & ~LEFT_CHANNEL,
  channel: advertisedId & LEFT_CHANNEL ? ('L' as const) : ('R' as const),
});

/** The command protocol of a model's chip family. */
export const ProtocolType = { GAIA_V2: 0, GAIA_V3: 1, RTK: 2, AIROHA: 3 } as const;
export type ProtocolType = (typeof ProtocolType)[keyof typeof ProtocolType];
