import { Fragment } from 'react';
import { Image, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AutoScrollText } from '../../../Components/AutoScrollText';
import { BottomLineOptionSlider } from '../../../Components/BottomLineOptionSlider';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { Divider } from '../../../Components/Divider';
import { Text } from '../../../Components/Text';
import { messages } from '../../../Localization/messages';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { type LocalImageKey, LocalImages } from '../../../Utils/LocalImages';
import { useConnectedDevice } from '../../accessors/useConnectedDevice';
import { useKeyAssignPattern } from '../../accessors/useKeyAssignPattern';
import { Page } from '../../Base/Page';
import { useHeaderRight } from '../../Base/useHeaderRight';
import { useScreenBase } from '../../Base/useScreenBase';
import { KeyLine } from '../widgets/KeyLine';
import { choosePattern } from './choosePattern';
import { HelpButton } from './HelpButton';
import { PatternPicture } from './PatternPicture';

const helpButton = () => <HelpButton />;

export function KeyAssignV2Screen() {
  useScreenBase();
  useHeaderRight(helpButton);
  return (
    <Page title={messages.FU_CU_04}>
      <KeyAssignViewV2 />
    </Page>
  );
}

function KeyAssignViewV2() {
  const { bottom } = useSafeAreaInsets();
  const pattern = useKeyAssignPattern();
  const images = useConnectedDevice()?.modelInfo.supportFeatures.keyAssignImages;
  if (!images) return null;
  const [sensors, buttons] = images[pattern - 1] ?? [];

  return (
    <View style={[styles.body, { paddingBottom: bottom + 8 }]}>
      {sensors && buttons && <PatternPictures sensors={sensors} buttons={buttons} />}
      <AutoScrollText
        text={messages.KeyAssignDescriptionV2[pattern - 1] ?? ''}
        textStyle={styles.description}
        style={styles.descriptionLine}
        center
      />
      <Divider />
      <View role="radiogroup" style={styles.selector}>
        {messages.KeyAssign_Modes.slice(0, images.length).map((title, index) => (
          <PressableOpacity
            key={title}
            role="radio"
            aria-label={title}
            aria-checked={pattern === index + 1}
            onPress={() => choosePattern(index + 1)}
            style={styles.choice}
          >
            <Text style={styles.word}>{messages.OP_08}</Text>
            <Text style={styles.letter}>{title.at(-1)}</Text>
          </PressableOpacity>
        ))}
      </View>
      <BottomLineOptionSlider
        optionsLength={images.length}
        optionValue={pattern - 1}
        highlightWidth={64}
      />
    </View>
  );
}

function PatternPictures({ sensors, buttons }: Record<'sensors' | 'buttons', LocalImageKey>) {
  // The dots have the colours of the marks in the pictures.
  const kinds = [
    { name: messages.OP_21_01, color: '#f8d600', picture: sensors },
    { name: messages.OP_21_02, color: '#f38f1e', picture: buttons },
  ];
  return (
    <ScrollView contentContainerStyle={styles.pictures}>
      <Image
        source={LocalImages.keyassign_DAR6_Illust}
        resizeMode="contain"
        style={styles.earbuds}
      />
      {kinds.map(({ name, color, picture }) => (
        <Fragment key={color}>
          <View style={styles.line} />
          <KeyLine name={name} color={color} />
          <PatternPicture picture={picture} height={200} />
        </Fragment>
      ))}
    </ScrollView>
  );
}

const styles = EStyleSheetWrapper.create({
  body: { flex: 1, justifyContent: 'flex-end' },
  pictures: { alignItems: 'center', paddingHorizontal: 15, paddingVertical: 10 },
  earbuds: { width: '100%', height: 120 },
  line: { width: '80%', height: 0.5, marginTop: 10, backgroundColor: '$surfaceSecondary' },
  descriptionLine: { flexGrow: 0, flexShrink: 0, height: 30, marginHorizontal: 10 },
  description: { fontSize: 13, color: '$textPrimary' },
  selector: { height: 60, flexDirection: 'row', marginHorizontal: 20 },
  choice: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  word: { fontSize: 12, color: '$textSecondary' },
  letter: { fontSize: 20, color: '$textPrimary' },
});
