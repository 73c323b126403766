/*
 * Holds the Gaia V2 command ids and the frame that carries one of them with its payload bytes. The
 * getters read the payload by position and do not look at the id first, so a caller has to know
 * which kind of frame it holds.
 */
import { byteArray2Hex, int2Hex } from '../../Utils/Converters';

/**
 * Where both exist, a GET id is its SET id plus 0x80, as in 0x0214 and 0x0294.
 */
export const Gaiav2CommandIds = {
  DEVICE_RESET: 0x0202,
  SET_AUDIO_PROMPT_CONTROL: 0x020a,
  SET_AUDIO_PROMPT_LANGUAGE: 0x0212,
  SET_EQ_CONTROL: 0x0214,
  SET_USER_EQ_PARAMETER: 0x021a,
  SET_USER_EQ_PARAMETER_GROUP: 0x021b,
  ENTER_BLUETOOTH_PAIRING_MODE: 0x021d,
  AV_REMOTE_CONTROL: 0x021f,
  SET_USER_EQ_CONTROL: 0x0220,
  SET_DATA_END_POINT_MODE: 0x022e,
  GET_BOOT_MODE: 0x0282,
  GET_AUDIO_PROMPT_CONTROL: 0x028a,
  GET_AUDIO_PROMPT_LANGUAGE: 0x0292,
  GET_EQ_CONTROL: 0x0294,
  GET_USER_EQ_PARAMETER: 0x029a,
  GET_USER_EQ_PARAMETER_GROUP: 0x029b,
  GET_USER_EQ_CONTROL: 0x02a0,
  GET_CURRENT_BATTERY_LEVEL: 0x0302,
  GET_APPLICATION_VERSION: 0x0304,
  RETRIEVE_PS_KEY: 0x0710,
  /** Carries the maker's own commands. */
  NK_COMMAND: 0x0800,
} as const;

/** One command, reply or unsolicited frame. A reply has the id of its request and a status in front. */
export class Command {
  constructor(
    readonly id: number,
    readonly payload: number[] = [],
  ) {}

  get isNkCommand(): boolean {
    return this.id === Gaiav2CommandIds.NK_COMMAND;
  }

  /**
   * Requests and replies both keep it in the second byte; undefined if the payload is shorter.
   */
  get nkCommandId(): number | undefined {
    return this.payload[1];
  }

  /**
   * Meaningful for replies only; an empty payload counts as no success.
   */
  get isSuccessResponse(): boolean {
    return this.payload[0] === 0;
  }

  toString(): string {
    return `id: ${int2Hex(this.id)}, payload: [${byteArray2Hex(this.payload)}]`;
  }
}
