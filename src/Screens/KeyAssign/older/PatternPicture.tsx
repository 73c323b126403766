import { Image } from 'react-native';
import { messages } from '../../../Localization/messages';
import { spoken } from '../../../Localization/spoken';
import {
  type KeyOperations,
  type KeySign,
  patternPictures,
} from '../../../Models/keyTables/patternPictures';
import { type LocalImageKey, LocalImages } from '../../../Utils/LocalImages';

/** The signs in the pictures of the patterns. */
const SIGNS = {
  playPause: 'GU_PLAY_PAUSE',
  next: 'GU_SKIP_FORWARD',
  previous: 'GU_SKIP_BACK',
  volumeUp: 'GU_VOLUME_UP',
  volumeDown: 'GU_VOLUME_DOWN',
  call: 'GU_ANSWER_CALL',
  speech: 'OP_23_01',
  noiseCanceling: 'Noise_Canceling',
  hearThrough: 'Hear_Through',
  quickHearThrough: 'OP_03',
  earDetection: 'FU_CU_13',
} as const satisfies Record<KeySign, keyof typeof messages>;

const sideText = (side: string, operations: KeyOperations) =>
  [
    side,
    ...operations.map(
      ([press, sign]) =>
        `${press === 'hold' ? spoken('hold') : `× ${press}`}: ${messages[SIGNS[sign]]}`,
    ),
  ].join(', ');

function textOf(picture: string): string | undefined {
  const sides = new Map(Object.entries(patternPictures)).get(picture);
  return sides && [sideText('L', sides[0]), sideText('R', sides[1])].join('. ');
}

interface Props {
  picture: LocalImageKey;
  height: number | '100%';
}

/** What the keys do in a pattern, which a screen reader hears from the table that the picture is drawn from. */
export const PatternPicture = ({ picture, height }: Props) => (
  <Image
    accessible
    role="img"
    aria-label={textOf(picture)}
    source={LocalImages[picture]}
    resizeMode="contain"
    style={{ width: '100%', height }}
  />
);
