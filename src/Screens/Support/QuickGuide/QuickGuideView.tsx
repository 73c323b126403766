import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TextButton } from '../../../Components/Buttons/TextButton';
import { Text } from '../../../Components/Text';
import { setPresetTestId } from '../../../Components/testId';
import type { QuickGuideScene } from '../../../Content/QuickGuides/QuickGuideScene';
import { messages } from '../../../Localization/messages';
import { black, white } from '../../../Logics/Theme/colors';
import { BackgroundLightGray } from '../../../Utils/Constants';
import { LocalImages } from '../../../Utils/LocalImages';
import { ModeLabels, ModeList, PresetList } from './ambienceParts';
import { LOWEST_PAGE, useGuideSizes } from './useGuideSizes';

interface PageProps {
  scene: QuickGuideScene;
  next: ReactNode;
}

function Header({ text }: { text: string }) {
  const { header, headerTop } = useGuideSizes();
  return (
    <Text role="heading" style={[styles.text, styles.header, header, { marginTop: headerTop }]}>
      {text}
    </Text>
  );
}

const Body = ({ text }: { text: string }) => (
  <Text style={[styles.text, styles.body, useGuideSizes().body]}>{text}</Text>
);

/** The text beside it says all that it shows. */
const Illustration = ({ image }: { image: string }) => (
  <Image aria-hidden source={LocalImages[image]} resizeMode="contain" style={styles.illustration} />
);

function TextAbove({ scene: { header, body, image, layout_type: layout }, next }: PageProps) {
  const { illustration } = useGuideSizes();
  return (
    <>
      <View style={styles.upper}>
        <Header text={header} />
        <Body text={body} />
      </View>
      <View style={styles.lower}>
        {layout === 'E' ? (
          <ModeList />
        ) : (
          <View style={illustration}>
            <Illustration image={image} />
          </View>
        )}
        <ModeLabels layout={layout} />
        {next}
      </View>
    </>
  );
}

const TextBelow = ({ scene: { header, body, image, layout_type: layout }, next }: PageProps) => (
  <>
    <View style={styles.headerPart}>
      <Header text={header} />
    </View>
    <View style={styles.picturePart}>
      <Illustration image={image} />
    </View>
    <View style={next ? styles.bodyPart : styles.bodyToEnd}>
      <Body text={body} />
      {layout === 'B2' && <PresetList />}
    </View>
    {next && <View style={styles.buttonPart}>{next}</View>}
  </>
);

interface Props {
  scene: QuickGuideScene | undefined;
  /** The page has a button for it. */
  onNext?: (() => void) | undefined;
}

/** One page of a quick guide. Its pictures are drawn for a light ground, which it keeps in every theme. */
export function QuickGuideView({ scene, onNext }: Props) {
  const { bottom } = useSafeAreaInsets();
  const page = useRef<ComponentRef<typeof ScrollView>>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each scene begins at its top
  useEffect(() => page.current?.scrollTo({ y: 0, animated: false }), [scene]);
  const next = onNext && (
    <View style={styles.next}>
      <TextButton
        title={messages.BU_22}
        width={120}
        onPress={onNext}
        bodyStyle={styles.button}
        titleStyle={styles.buttonTitle}
      />
    </View>
  );
  const Layout = scene?.layout_type.startsWith('B') ? TextBelow : TextAbove;
  return (
    <ScrollView
      ref={page}
      alwaysBounceVertical={false}
      style={styles.ground}
      contentContainerStyle={[styles.page, { paddingBottom: bottom }]}
      testID={setPresetTestId('QuickGuide')}
    >
      {scene ? (
        <Layout scene={scene} next={next} />
      ) : (
        <View style={styles.missing}>
          <Text>{' Scene is not exist '}</Text>
          {next}
        </View>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: BackgroundLightGray },
  // As high as the window, however much its parts would like: they share what there is.
  page: { flexGrow: 1, flexBasis: 0, minHeight: LOWEST_PAGE },
  text: { marginHorizontal: 40 },
  header: { fontWeight: 'bold' },
  body: { marginTop: 10 },
  illustration: { flex: 1, width: '100%' },

  upper: { flex: 2 },
  lower: { flex: 3 },

  headerPart: { flex: 2 },
  picturePart: { flex: 1 },
  bodyPart: { flex: 5 },
  buttonPart: { flex: 2 },
  bodyToEnd: { flex: 5 + 2 },

  missing: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  next: { position: 'absolute', left: 0, right: 0, bottom: 50 },
  button: { backgroundColor: black },
  buttonTitle: { color: white },
});
