import type { EqParameter } from '../../Models/EqParameter';
import { range } from '../../Utils/Converters';
import type { OperationTable } from '../CommandTransport';
import { decibels, hertz } from '../deviceFields';
import { type Field, nothing, type Reading, uint16 } from '../fields';
import { Gaiav2CommandIds as Id } from './Command';
import { standard } from './standardCommands';

const UserEqParamType = { FILTER: 0, FREQ: 1, GAIN: 2, Q: 3 } as const;
type UserEqParamType = (typeof UserEqParamType)[keyof typeof UserEqParamType];

/** Bands count from 1; band 0 with `FILTER` stands for the number of bands. */
interface Address {
  bank: number;
  band: number;
  type: UserEqParamType;
}

const buildUserEqParamId = ({ bank, band, type }: Address) => [
  bank,
  ((band & 0x0f) << 4) | (type & 0x0f),
];

const valueField: Record<UserEqParamType, Field<number>> = {
  [UserEqParamType.FILTER]: uint16,
  [UserEqParamType.FREQ]: hertz,
  [UserEqParamType.GAIN]: decibels,
  [UserEqParamType.Q]: uint16,
};

const addressed = ({ type }: Address): Reading<number> => ({
  read: (bytes) => {
    bytes.take(2);
    return valueField[type].read(bytes);
  },
});

const assignment = (address: Address, value: number) => [
  ...buildUserEqParamId(address),
  ...valueField[address.type].write(value),
];

const _getUserEqParameter = (address: Address) =>
  standard(Id.GET_USER_EQ_PARAMETER, { write: buildUserEqParamId }, addressed(address))(address);

const _setUserEqParameter = standard(
  Id.SET_USER_EQ_PARAMETER,
  { write: (address: Address, value: number) => [...assignment(address, value), 0] },
  nothing,
);

const _getUserEqParameterGroup = (addresses: Address[]) =>
  standard(
    Id.GET_USER_EQ_PARAMETER_GROUP,
    {
      write: () => [
        ...uint16.write(addresses.length),
        ...addresses.flatMap((address) => [...buildUserEqParamId(address), 0, 0]),
      ],
    },
    {
      read: (bytes) => {
        bytes.take(2);
        return addresses.map((address) => addressed(address).read(bytes));
      },
    },
  )();

const _setUserEqParameterGroup = standard(
  Id.SET_USER_EQ_PARAMETER_GROUP,
  {
    write: (addresses: Address[], values: readonly number[]) => [
      ...uint16.write(addresses.length),
      ...addresses.flatMap((address, i) => assignment(address, values[i] ?? 0)),
      0,
      0,
    ],
  },
  nothing,
);

const bandsOf = (bank: number, bandNum: number, type: UserEqParamType): Address[] =>
  range(bandNum).map((i) => ({ bank, band: i + 1, type }));

export const userEq = {
  getEqParams: async (bank: number): Promise<EqParameter> => {
    const { FILTER, FREQ, GAIN } = UserEqParamType;
    const bandNum = await _getUserEqParameter({ bank, band: 0, type: FILTER });
    const freq = await _getUserEqParameterGroup(bandsOf(bank, bandNum, FREQ));
    const gains = await _getUserEqParameterGroup(bandsOf(bank, bandNum, GAIN));
    return { bandNum, freq, gains };
  },

  /** Writes the gains only: these devices have fixed frequencies. */
  setEqParams: (bank: number, { bandNum, gains }: EqParameter) =>
    _setUserEqParameterGroup(bandsOf(bank, bandNum, UserEqParamType.GAIN), gains),

  setEqGain: (bank: number, bandIndex: number, gain: number) =>
    _setUserEqParameter({ bank, band: bandIndex + 1, type: UserEqParamType.GAIN }, gain),
} satisfies OperationTable;
