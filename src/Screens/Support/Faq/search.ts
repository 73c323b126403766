import { ContentsManager } from '../../../Content/ContentsManager';
import type { FaqQuestionItem } from '../../../Content/Faq/FaqEntry';
import { language } from '../../../Localization/messages';
import { getModelNameForAPI } from '../../../Logics/DeviceUtils/DeviceUtils';
import type { DeviceModelInfo } from '../../../Models/DeviceModelInfo';
import { escapeRegExp } from '../../../Utils/Converters';

/** The query as it was typed, blanks included, in either case: the same rule that marks it. */
export const isMatchWithSearch = (text: string, query: string): boolean =>
  new RegExp(escapeRegExp(query), 'i').test(text);

export const questionsOf = (modelInfo: DeviceModelInfo): FaqQuestionItem[] =>
  ContentsManager.getFaqDatas(getModelNameForAPI(modelInfo.modelName), language).map((entry) => ({
    ...entry,
    modelInfo,
  }));

export const searchQuestions = (modelInfo: DeviceModelInfo, query: string): FaqQuestionItem[] =>
  questionsOf(modelInfo).filter(
    ({ question, answer }) =>
      isMatchWithSearch(question, query) || isMatchWithSearch(answer, query),
  );
