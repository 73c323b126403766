/** The second step of the FAQ: one model's questions. Other areas of the app enter here. */
import { useMemo } from 'react';
import { LinkRow } from '../../../Components/LinkRow';
import { ScrollPage } from '../../../Components/ScrollPage';
import { useMountEffect } from '../../../Components/useMountEffect';
import type { FaqQuestionItem } from '../../../Content/Faq/FaqEntry';
import { messages } from '../../../Localization/messages';
import { logAnalyticsEvent } from '../../../Logics/Analytics/logAnalyticsEvent';
import { navigate } from '../../../Utils/navigation';
import { Page } from '../../Base/Page';
import { useScreenBase } from '../../Base/useScreenBase';
import { useScreenParams } from '../../Base/useScreenParams';
import { useInUtilityMenu } from '../../Menu/useInUtilityMenu';
import { useCloseButton } from '../useCloseButton';
import { Band, NoMatch, reportedDevice, searchCaption } from './parts';
import { SearchBar } from './SearchBar';
import { questionsOf, searchQuestions } from './search';

interface RowsProps {
  items: readonly FaqQuestionItem[];
  highlight?: string;
  onPress: (item: FaqQuestionItem) => void;
}

const QuestionRows = ({ items, highlight, onPress }: RowsProps) =>
  items.map((item) => (
    <LinkRow
      key={item.id}
      title={item.question}
      highlight={highlight}
      onPress={() => onPress(item)}
    />
  ));

export function FAQStep2Screen() {
  const { title, modelInfo, popNum } = useScreenParams('FAQStep2');
  useScreenBase();
  useInUtilityMenu();
  useCloseButton(popNum);
  const items = useMemo(() => questionsOf(modelInfo), [modelInfo]);
  const { modelName } = modelInfo;
  useMountEffect(() =>
    logAnalyticsEvent('OpenFAQDevice', { device: reportedDevice(), faqDevice: modelName }),
  );

  const search = (query: string) =>
    navigate('FAQSearchResultDetail', { title: modelName, query, modelInfo, popNum: popNum + 1 });
  const open = (question: FaqQuestionItem) =>
    navigate('FAQStep3', { question, isDetect: false, popNum: popNum + 1 });

  return (
    <Page title={title}>
      <SearchBar placeHolder={messages.ME_050} onSearch={search} />
      <ScrollPage>
        <QuestionRows items={items} onPress={open} />
      </ScrollPage>
    </Page>
  );
}

export function FAQSearchResultDetailScreen() {
  const { title, query, modelInfo, popNum } = useScreenParams('FAQSearchResultDetail');
  useScreenBase();
  useInUtilityMenu();
  useCloseButton(popNum);
  const items = useMemo(() => searchQuestions(modelInfo, query), [modelInfo, query]);
  const search = { faqDevice: modelInfo.modelName, word: query };
  useMountEffect(() => logAnalyticsEvent('FaqSearchWord', { ...search, hit: items.length }));

  const open = (question: FaqQuestionItem) => {
    logAnalyticsEvent('FaqSearchResultSelected', { ...search, questionId: question.id });
    navigate('FAQStep3', { question, isDetect: true, query, popNum: popNum + 1 });
  };

  return (
    <Page title={title}>
      <Band text={searchCaption(query)} />
      <ScrollPage>
        <QuestionRows items={items} highlight={query} onPress={open} />
        {items.length === 0 && (
          <NoMatch text={messages.ME_052} hints={[messages.ME_052_02, messages.ME_052_03]} />
        )}
      </ScrollPage>
    </Page>
  );
}
