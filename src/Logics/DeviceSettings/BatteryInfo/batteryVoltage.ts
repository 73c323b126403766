/** At which voltage 5 %, 10 % and so on up to 100 % begin, in the unit of the device's own reply. */
const byModel: Readonly<Record<string, readonly number[]>> = {
  NK_SPK4: [
    3690, 3815, 3865, 3890, 3915, 3935, 3945, 3955, 3960, 3965, 3980, 3995, 4010, 4030, 4045, 4060,
    4085, 4115, 4145, 4200,
  ],
  NK_SPK6: [
    904, 921, 943, 955, 963, 969, 974, 979, 985, 990, 996, 1005, 1016, 1030, 1045, 1060, 1075, 1092,
    1110, 1144,
  ],
  NKP_LUN1: [
    3500, 3547, 3575, 3603, 3631, 3659, 3687, 3715, 3743, 3770, 3798, 3826, 3854, 3882, 3910, 3938,
    3966, 3994, 4022, 4050,
  ],
  NKP_DAR9: [
    3500, 3555, 3583, 3610, 3638, 3665, 3693, 3720, 3748, 3775, 3803, 3830, 3858, 3885, 3913, 3940,
    3968, 3995, 4023, 4050,
  ],
};

const neckbands = [
  3500, 3560, 3600, 3625, 3650, 3675, 3700, 3725, 3750, 3775, 3800, 3825, 3850, 3875, 3900, 3925,
  3950, 3975, 4000, 4050,
];
const firstEarbuds = [
  3350, 3392, 3428, 3464, 3500, 3536, 3571, 3607, 3643, 3679, 3714, 3750, 3786, 3821, 3857, 3893,
  3929, 3964, 4000, 4050,
];

const stepsByModel: typeof byModel = {
  ...byModel,
  NKP_QEN8: neckbands,
  NKP_MEL2: neckbands,
  NKP_STV1: neckbands,
  NKP_FLT3: firstEarbuds,
  NKP_DAR1: firstEarbuds,
};

/** 1 for the lowest voltages, and for a model that is not listed. */
export function batteryVoltageToPercent(voltage: number, modelName: string): number {
  const steps = stepsByModel[modelName.replace('-', '_')] ?? [];
  return 5 * steps.filter((start) => voltage >= start).length || 1;
}
