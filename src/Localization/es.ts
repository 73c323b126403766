import { en } from './en';

/** Screens look for the assistant's Spanish name in these texts and put another assistant's there. */
const naming = (text: string) => text.replaceAll('Amazon Alexa', 'Alexa de Amazon');

// Not translated yet: shows the English texts. A translation replaces this file.
export const es = {
  ...en,
  BU_19_01: naming(en.BU_19_01),
  ME_100: naming(en.ME_100),
  ME_102: naming(en.ME_102),
  ME_103: naming(en.ME_103),
};
