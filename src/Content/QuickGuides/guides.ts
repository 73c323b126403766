/** Which pages each model has. The scripts that draw the pictures read this too, so it imports no code. */
import type { GuidePage } from './GuideTexts';

interface Guide {
  pages: readonly GuidePage[];
  /** The numbers that the names of its pictures leave out. */
  gaps?: readonly number[];
}

const speaker: Guide = {
  pages: ['charge', 'speakerOn', 'speakerPair', 'play', 'volume', 'skip', 'speakerOff'],
};

const start = ['charge', 'power', 'pair'] as const;
const keys = ['play', 'volume', 'skip', 'call'] as const;

const buds = [
  'takeOut',
  'budsPair',
  'budsWear',
  'budsPlay',
  'budsSkip',
  'budsVolume',
  'budsCall',
  'budsAssistant',
] as const;
const inCase = ['putBack', 'chargeCase'] as const;

const ambience = ['modes', 'ambience', 'presets'] as const;

const guides: Readonly<Record<string, Guide>> = {
  'NK-SPK4': speaker,
  'NK-SPK6': speaker,
  'NKP-STV1': { pages: [...start, ...keys] },
  'NKP-STV2': { pages: [...start, ...keys] },
  'NKP-DAR9': { pages: [...start, 'play', 'volume', 'call'] },
  'NKP-MEL2': { pages: [...start, 'wear', ...keys, 'assistant', 'ambience', 'hearThrough'] },
  'NKP-QEN8': { pages: [...start, 'wear', ...keys, 'assistant', ...ambience] },
  'NKP-QEN4': { pages: [...start, ...keys, 'assistant', ...ambience], gaps: [8] },
  'NKP-FLT3': { pages: [...buds, 'hearThrough', ...inCase] },
  'NKP-LUN1': { pages: [...buds, 'swapKeys', ...inCase, 'reset'] },
  'NKP-DAR1': { pages: [...buds, 'swapKeys', 'battery', ...inCase, 'reset'] },
  'NKP-QEN2': { pages: [...buds, 'swapKeys', ...ambience, ...inCase, 'reset'], gaps: [6, 8] },
  'NKP-DAR6': {
    pages: [
      ...buds,
      'modes',
      'touchNoise',
      'touchHear',
      'swapKeys',
      'earDetection',
      'equalizer',
      'battery',
      ...inCase,
      'reset',
    ],
    gaps: [7, 12, 14],
  },
};

/** The pages of a model in their order, each with the key of its picture; none for a model without a guide. */
export function pagesOf(modelName: string): { page: GuidePage; image: string }[] {
  const { pages = [], gaps = [] } = guides[modelName] ?? {};
  const code = modelName.replace(/^.*-/, '').toLowerCase();
  let number = 0;
  return pages.map((page) => {
    // The list of the modes is made of icons.
    if (page === 'modes') return { page, image: '' };
    do number++;
    while (gaps.includes(number));
    return { page, image: `${code}_quickguide_${String(number).padStart(2, '0')}` };
  });
}
