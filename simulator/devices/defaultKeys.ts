import type { KeyEntry } from './DeviceRecord';

/** What a key does, one row per device state and one column per operation. */
const key = (states: number[], operations: number[], functions: number[][]): KeyEntry[] =>
  states.flatMap((state, row) =>
    (functions[row] ?? []).map((assigned, column) => ({
      operation: operations[column] ?? 0,
      state,
      function: assigned,
    })),
  );

type Keys = Record<string, KeyEntry[]>;

const LEFT_TOUCH = '0/0';
const LEFT_SWITCH = '0/1';
const RIGHT_TOUCH = '1/0';
const RIGHT_SWITCH = '1/1';

const LUN6_STATES = [0, 1, 2];
const LUN7_STATES = [0, 1, 2, 3];
const ORB8_STATES = [0, 2, 1];
const RTK_STATES = [16, 32, 33, 49];
const RTK_TOUCH_STATES = [32, 33, 16, 80, 48, 49, 50];
const RTK_TOUCHES = [1, 2, 3, 17];

/** Volume on the left, playback on the right, and a long press that the user may choose. */
const touchKeys = (): Keys => ({
  [LEFT_TOUCH]: key(RTK_TOUCH_STATES, RTK_TOUCHES, [
    [0, 0, 0, 53],
    [19, 20, 0, 53],
    [0, 0, 0, 53],
    [0, 0, 0, 0],
    [32, 0, 0, 33],
    [19, 20, 0, 34],
    [0, 0, 0, 35],
  ]),
  [RIGHT_TOUCH]: key(RTK_TOUCH_STATES, RTK_TOUCHES, [
    [16, 17, 18, 48],
    [16, 17, 18, 48],
    [0, 0, 0, 0],
    [49, 0, 0, 0],
    [32, 0, 0, 33],
    [0, 55, 0, 34],
    [0, 0, 0, 35],
  ]),
});

// What no reset by the app writes: the long press that ends a call or turns it away, and on some models
// the press that answers.
const ORB8_CALLS = key([1, 2], [3], [[7], [7]]);
const RTK_CALLS: KeyEntry[] = [
  { operation: 1, state: 48, function: 32 },
  { operation: 17, state: 48, function: 33 },
  { operation: 17, state: 49, function: 34 },
];

/** How the devices leave the factory, by model code. */
const FACTORY_KEYS: Record<string, () => Keys> = {
  LUN6: () => ({
    [LEFT_SWITCH]: key(
      LUN6_STATES,
      [0, 1, 2, 3],
      [
        [4, 5, 0, 8],
        [6, 0, 0, 7],
        [4, 5, 0, 7],
      ],
    ),
    [RIGHT_SWITCH]: key(
      LUN6_STATES,
      [0, 1, 2, 3],
      [
        [1, 2, 3, 9],
        [6, 0, 0, 7],
        [0, 0, 0, 7],
      ],
    ),
  }),
  LUN7: () => ({
    [LEFT_SWITCH]: key(
      LUN7_STATES,
      [0, 1, 2, 3, 4],
      [
        [0, 0, 0, 134, 0],
        [129, 130, 0, 134, 0],
        [139, 0, 0, 134, 0],
        [141, 142, 0, 134, 0],
      ],
    ),
    [RIGHT_SWITCH]: key(
      LUN7_STATES,
      [0, 1, 2, 3, 4],
      [
        [0, 0, 0, 135, 0],
        [128, 131, 132, 135, 0],
        [139, 0, 0, 140, 0],
        [0, 143, 0, 140, 0],
      ],
    ),
  }),
  ORB8: () => ({
    [LEFT_TOUCH]: key(
      ORB8_STATES,
      [0, 1, 2, 3],
      [
        [0, 8, 0, 14],
        [0, 8, 0, 0],
        [0, 8, 0, 0],
      ],
    ),
    [LEFT_SWITCH]: key(
      ORB8_STATES,
      [0, 1, 2],
      [
        [4, 5, 9],
        [4, 5, 0],
        [6, 0, 0],
      ],
    ).concat(ORB8_CALLS),
    [RIGHT_TOUCH]: key(
      ORB8_STATES,
      [0, 1, 2, 3],
      [
        [0, 0, 0, 11],
        [0, 0, 0, 0],
        [0, 0, 0, 0],
      ],
    ),
    [RIGHT_SWITCH]: key(
      ORB8_STATES,
      [0, 1, 2],
      [
        [1, 2, 3],
        [0, 12, 0],
        [6, 0, 0],
      ],
    ).concat(ORB8_CALLS),
  }),
  ORB6: () => ({
    [LEFT_TOUCH]: key(
      RTK_STATES,
      [1, 2, 17],
      [
        [0, 53, 56],
        [0, 53, 56],
        [0, 53, 56],
        [0, 0, 56],
      ],
    ),
    [LEFT_SWITCH]: key(
      RTK_STATES,
      [1, 2, 3],
      [
        [0, 0, 0],
        [0, 0, 0],
        [19, 20, 0],
        [19, 20, 0],
      ],
    ).concat(RTK_CALLS),
    [RIGHT_TOUCH]: key(
      RTK_STATES,
      [1, 2, 17],
      [
        [0, 53, 0],
        [0, 53, 48],
        [0, 53, 48],
        [0, 0, 0],
      ],
    ),
    [RIGHT_SWITCH]: key(
      RTK_STATES,
      [1, 2, 3],
      [
        [0, 0, 0],
        [16, 17, 18],
        [16, 17, 18],
        [0, 55, 0],
      ],
    ).concat(RTK_CALLS),
  }),
  'LUN3+': () => ({
    [LEFT_TOUCH]: key(RTK_STATES, RTK_TOUCHES, [
      [0, 56, 0, 0],
      [0, 56, 52, 0],
      [0, 56, 52, 22],
      [19, 20, 0],
    ]).concat(RTK_CALLS),
    [RIGHT_TOUCH]: key(RTK_STATES, RTK_TOUCHES, [
      [0, 0, 0, 0],
      [16, 17, 18, 0],
      [16, 17, 18, 21],
      [0, 55, 0],
    ]).concat(RTK_CALLS),
  }),
  LUN3: touchKeys,
  CUB2: touchKeys,
};

/** The devices whose keys cannot be assigned tell nothing of them. */
export function factoryKeys(code: string, areAssignable = false): Keys {
  const keys = FACTORY_KEYS[code];
  if (!keys && areAssignable) throw new Error(`No factory keys for ${code}`);
  return keys?.() ?? {};
}
