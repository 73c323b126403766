import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';

export interface FaqEntry {
  /** The same question has the same id in every language of a model; analytics reports it. */
  id: number;
  question: string;
  /** Plain lines, each with a line break at its end. */
  answer: string;
}

export interface FaqQuestionItem extends FaqEntry {
  modelInfo: DeviceModelInfo;
}
