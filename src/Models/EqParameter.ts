import type { EqParameter } from '../Native/modules/EqParameter';

export type { EqParameter } from '../Native/modules/EqParameter';

/** For what was read from the phone's storage. */
export const isEqParameter = (value: Partial<EqParameter> | undefined): value is EqParameter =>
  typeof value?.bandNum === 'number' && Array.isArray(value.gains) && Array.isArray(value.freq);
