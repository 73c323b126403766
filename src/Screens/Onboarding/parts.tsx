/** What the screens of the onboarding are built from. */

import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  ScrollView,
  type StyleProp,
  View,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { LinkButton } from '../../Components/Buttons/LinkButton';
import { PageButton } from '../../Components/Buttons/PageButton';
import { HeaderTitle } from '../../Components/Header/HeaderTitle';
import { Text } from '../../Components/Text';
import { useAppSize } from '../../Components/useAppSize';
import { messages } from '../../Localization/messages';
import { OnboardingFunc } from '../../Logics/Onboarding/OnboardingFunc';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { range } from '../../Utils/Converters';
import { useNavigation } from '../../Utils/navigation';
import { useScreenBase } from '../Base/useScreenBase';

/** Only its own buttons lead out of a step. Gives the way on, which a second tap does not take again. */
export function useOnboardingStep(): () => void {
  useScreenBase({ backButtonOption: { action: 'NONE' } });
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused()) OnboardingFunc.navigateNext();
  };
}

export function OnboardingDots({ isFirst = false }) {
  const { len, current } = OnboardingFunc.getOnboardingProgress();
  return (
    <View style={styles.dots}>
      {len > 1 &&
        range(len).map((index) => (
          <View
            key={index}
            style={[styles.dot, isFirst ? styles.ahead : index === current && styles.current]}
          />
        ))}
    </View>
  );
}

const OnboardingHeader = ({ title }: { title: string }) => (
  <View style={styles.header}>
    <HeaderTitle title={title} />
  </View>
);

export const OnboardingStep = (props: { title: string; testId?: string; children: ReactNode }) => (
  <SafeAreaView style={styles.screen} testID={props.testId}>
    <OnboardingHeader title={props.title} />
    {props.children}
    <OnboardingDots />
  </SafeAreaView>
);

interface ButtonsProps {
  buttonText: string;
  onPressDone: () => void;
  onPressLater?: () => void;
  disablePositiveButton?: boolean;
  hideLaterButton?: boolean;
}

export function OnboardingButtons({
  buttonText,
  onPressDone,
  onPressLater,
  disablePositiveButton = false,
  hideLaterButton = false,
}: ButtonsProps) {
  const navigation = useNavigation();
  const inFront = (action: () => void) => () => {
    if (navigation.isFocused()) action();
  };
  return (
    <View style={styles.buttons}>
      <PageButton
        title={buttonText}
        enabled={!disablePositiveButton}
        onPress={inFront(onPressDone)}
      />
      {onPressLater && !hideLaterButton ? (
        <LinkButton isQuiet title={messages.BU_28} onPress={inFront(onPressLater)} />
      ) : (
        <View style={styles.noLink} />
      )}
    </View>
  );
}

interface ContentsProps {
  symbolImage: ImageSourcePropType | undefined;
  imageStyle?: StyleProp<ImageStyle>;
  children: ReactNode;
}

/** A picture over its texts. Long translations on a low phone scroll. */
export function ContentsWithSymbol({ symbolImage, imageStyle, children }: ContentsProps) {
  const height = useAppSize().height_body * 0.32;
  return (
    <ScrollView
      style={styles.fill}
      contentContainerStyle={styles.contents}
      alwaysBounceVertical={false}
    >
      <View style={[styles.symbolPlace, { height }]}>
        <Image source={symbolImage} resizeMode="contain" style={[styles.symbol, imageStyle]} />
      </View>
      {children}
    </ScrollView>
  );
}

export const Headline = ({ children }: { children: string }) => (
  <Text role="heading" style={styles.headline}>
    {children}
  </Text>
);
export const Paragraph = ({ children }: { children: string }) => (
  <Text style={styles.paragraph}>{children}</Text>
);

const styles = EStyleSheetWrapper.create({
  screen: { flex: 1, backgroundColor: '$backgroundPrimary' },
  header: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  dots: { height: 24, flexDirection: 'row', justifyContent: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '$backgroundTertiary' },
  ahead: { opacity: 0.5 },
  current: { backgroundColor: '$textPrimary' },
  buttons: { paddingTop: 12, gap: 4 },
  noLink: { height: 16 },
  fill: { flex: 1 },
  contents: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: 16,
    paddingVertical: 8,
    paddingHorizontal: 24,
  },
  symbolPlace: { alignItems: 'center', justifyContent: 'center' },
  symbol: { width: '100%', height: '100%' },
  headline: {
    fontSize: 17,
    lineHeight: 24,
    fontWeight: '600',
    textAlign: 'center',
    color: '$textPrimary',
  },
  paragraph: { fontSize: 14, lineHeight: 21, textAlign: 'center', color: '$textPrimary' },
});
