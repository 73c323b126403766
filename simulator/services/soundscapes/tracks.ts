/** What the stand-in of the app service offers to listen to. */
import { type Recipe, recipes } from './sounds';

type Texts = Record<string, string>;

export interface Track {
  info: { id: string; name: Texts; description: Texts; group: string[]; model: string[] };
  recipe: Recipe;
  /** Of its icon: a hue, and lines on a grid of 24. */
  hue: number;
  lines: string;
}

export const GROUPS = [
  { key: 'nature', groupName: { en: 'Nature', de: 'Natur', jp: '自然', fr: 'Nature' } },
  { key: 'relax', groupName: { en: 'Relax', de: 'Entspannung', jp: 'リラックス', fr: 'Détente' } },
  { key: 'collab', groupName: { en: 'Galaxion' } },
];

export const TRACKS: readonly Track[] = [
  {
    info: {
      id: 'rain',
      name: { en: 'Summer Rain', de: 'Sommerregen', jp: '夏の雨', fr: 'Pluie d’été' },
      description: {
        en: 'Steady rain on the leaves outside an open window.',
        de: 'Gleichmäßiger Regen auf den Blättern vor dem offenen Fenster.',
        jp: '開けた窓の外で、木の葉に降り続く雨。',
      },
      group: ['nature'],
      model: [],
    },
    recipe: recipes.rain,
    hue: 215,
    lines:
      'M7.5 14a3.5 3.5 0 0 1 0-7 5 5 0 0 1 9.4 1 3 3 0 0 1 0 6zM9 17l-1 3M13 17l-1 3M17 17l-1 3',
  },
  {
    info: {
      id: 'surf',
      name: { en: 'Evening Surf', de: 'Abendbrandung', jp: '夕暮れの波', fr: 'Ressac du soir' },
      description: {
        en: 'Long waves roll up a flat beach after the last bathers have gone home. Each one gathers far out, breaks softly and draws back over the sand. They come about as often as a sleeper breathes, so let your own breath follow them: in while the water rises, out while it runs away.',
        de: 'Lange Wellen laufen auf einen flachen Strand. Atmen Sie mit ihnen ein und aus.',
        jp: '遠浅の浜に寄せる長い波。波に合わせて、ゆっくり呼吸してみましょう。',
      },
      group: ['nature', 'relax'],
      model: [],
    },
    recipe: recipes.surf,
    hue: 190,
    lines: 'M8 11a4 4 0 0 1 8 0M4 14q2-2 4 0t4 0 4 0 4 0M4 18q2-2 4 0t4 0 4 0 4 0',
  },
  {
    info: {
      id: 'wind',
      name: { en: 'Highland Wind', de: 'Hochlandwind', jp: '高原の風' },
      description: {
        en: 'Gusts rise and fall over open grassland.',
        de: 'Böen ziehen über offenes Grasland.',
      },
      group: ['nature'],
      model: [],
    },
    recipe: recipes.wind,
    hue: 95,
    lines:
      'M4 9h8a2.2 2.2 0 1 0-2.2-2.2M4 12.5h13.5a2.5 2.5 0 1 0-2.5-2.5M4 16h9a2.2 2.2 0 1 1-2.2 2.2',
  },
  {
    info: {
      id: 'strm',
      name: { en: 'Forest Stream', de: 'Waldbach', jp: '森の小川' },
      description: {
        en: 'Clear water finds its way between mossy stones.',
        de: 'Klares Wasser sucht seinen Weg zwischen moosigen Steinen.',
      },
      group: ['nature'],
      model: [],
    },
    recipe: recipes.stream,
    hue: 160,
    lines:
      'M12 4c3.5 4.5 5.5 7 5.5 10.5a5.5 5.5 0 0 1-11 0C6.5 11 8.5 8.5 12 4zM9.5 14.5A2.5 2.5 0 0 0 12 17',
  },
  {
    info: {
      id: 'fire',
      name: { en: 'Fireside', de: 'Am Kamin', jp: '暖炉のそば', fr: 'Au coin du feu' },
      description: {
        en: 'Dry logs crackle in a stone hearth.',
        de: 'Trockene Scheite knistern im Kamin.',
      },
      group: ['relax'],
      model: [],
    },
    recipe: recipes.fire,
    hue: 22,
    lines:
      'M12 4c1 4 5.5 5.5 5.5 10.5a5.5 5.5 0 0 1-11 0c0-2 1-3.5 2-4.5.3 1.5 1 2 1.7 2.2C9.8 9 10.3 6.3 12 4z',
  },
  {
    info: {
      id: 'chrd',
      name: { en: 'Slow Chord', de: 'Langsamer Akkord', jp: 'ゆるやかな和音' },
      description: {
        en: 'One warm chord whose voices come and go.',
        de: 'Ein warmer Akkord, dessen Stimmen kommen und gehen.',
      },
      group: ['relax'],
      model: [],
    },
    recipe: recipes.chord,
    hue: 275,
    lines: 'M9 17V7l9-2v10a2 2 0 1 1-2-2h2M9 17a2 2 0 1 1-2-2h2M9 10l9-2',
  },
  {
    info: {
      id: 'chim',
      name: { en: 'Garden Chimes', de: 'Windspiel', jp: '庭の風鈴' },
      description: { en: 'Six chimes in a light breeze, tuned for the NKP-ORB6.' },
      group: ['relax'],
      model: ['NKP-ORB6'],
    },
    recipe: recipes.chimes,
    hue: 45,
    lines: 'M12 3v3M5 6h14M7 9v7M10.3 9v11M13.7 9v9M17 9v5',
  },
  {
    info: {
      id: 'gxdr',
      name: { en: 'Galaxion Drift', jp: 'ギャラクシオン・ドリフト' },
      description: { en: 'The hum of the ship on a long night between two stars.' },
      group: ['collab'],
      model: ['NKP-LUN7_Q1', 'NKP-LUN7_Q2', 'NKP-LUN7_Q3', 'NKP-LUN7_Q4'],
    },
    recipe: recipes.drift,
    hue: 320,
    lines: 'M12 4l2 6 6 2-6 2-2 6-2-6-6-2 6-2z',
  },
];
