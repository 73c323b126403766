import { useEffect } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { Divider } from '../../../Components/Divider';
import { ScrollPage } from '../../../Components/ScrollPage';
import { searchResultHighlight } from '../../../Components/searchResultHighlight';
import { Text } from '../../../Components/Text';
import type { FaqQuestionItem } from '../../../Content/Faq/FaqEntry';
import { logAnalyticsEvent } from '../../../Logics/Analytics/logAnalyticsEvent';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { phone } from '../../../Native/phone';
import { Page } from '../../Base/Page';
import { useScreenBase } from '../../Base/useScreenBase';
import { useScreenParams } from '../../Base/useScreenParams';
import { useCloseButton } from '../useCloseButton';
import { Band, reportedDevice, searchCaption } from './parts';

/** Reports on leaving, however that happens, how long the answer was open. */
function useReadingReport({ id, answer, modelInfo }: FaqQuestionItem, isDetect: boolean): void {
  const { modelName } = modelInfo;
  useEffect(() => {
    const { now } = phone().timers;
    const openedAt = now();
    return () =>
      logAnalyticsEvent('OpenFAQQuestion', {
        device: reportedDevice(),
        faqDevice: modelName,
        questionId: id,
        isDetect,
        browsingTime: (now() - openedAt) / 1000,
        answerLength: answer.length,
      });
  }, [id, answer, modelName, isDetect]);
}

/** One question with its answer. */
export function FAQStep3ViewController() {
  const params = useScreenParams('FAQStep3');
  const { question, answer, modelInfo } = params.question;
  useScreenBase();
  useCloseButton(params.popNum);
  useReadingReport(params.question, params.isDetect);

  const marked = (text: string, style: StyleProp<TextStyle>) =>
    params.isDetect ? searchResultHighlight(text, params.query, style) : text;

  return (
    <Page title={modelInfo.modelName}>
      <Band text={params.isDetect ? searchCaption(params.query) : modelInfo.modelName} />
      <View style={styles.block}>
        <Text role="heading" style={styles.question}>
          {marked(question, styles.question)}
        </Text>
      </View>
      <Divider />
      <ScrollPage>
        <View style={styles.block}>
          {answer
            .trimEnd()
            .split('\n')
            .map((line) => (
              <Text key={line} selectable style={styles.answer}>
                {marked(line, styles.answer)}
              </Text>
            ))}
        </View>
      </ScrollPage>
    </Page>
  );
}

const styles = EStyleSheetWrapper.create({
  block: { paddingVertical: 16, paddingHorizontal: 20, gap: 10 },
  question: { fontSize: 16, lineHeight: 23, fontWeight: 'bold', color: '$textPrimary' },
  answer: { fontSize: 15, lineHeight: 22, color: '$textPrimary' },
});
