/** Every widget and icon of the kit on one sheet, to look at while building. */
import { getDefaultStore } from 'jotai';
import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AccordionMenu } from '../../src/Components/AccordionMenu';
import { BottomLineOptionSlider } from '../../src/Components/BottomLineOptionSlider';
import { Button } from '../../src/Components/Buttons/Button';
import { FunctionTextButton } from '../../src/Components/Buttons/FunctionTextButton';
import { FwUpdateSelectButton } from '../../src/Components/Buttons/FwUpdateSelectButton';
import { ImageButton } from '../../src/Components/Buttons/ImageButton';
import { PressableOpacity } from '../../src/Components/Buttons/PressableOpacity';
import { SelectTextButton } from '../../src/Components/Buttons/SelectTextButton';
import { SpringButton } from '../../src/Components/Buttons/SpringButton';
import { CheckBox } from '../../src/Components/CheckBox';
import { createRightArrow } from '../../src/Components/createRightArrow';
import { AppDialogs } from '../../src/Components/Dialog/AppDialogs';
import {
  DialogContent,
  DialogImageContent,
  DialogScrollTextContent,
  DialogTitle,
} from '../../src/Components/Dialog/DialogContent';
import { StyledDialog } from '../../src/Components/Dialog/StyledDialog';
import { showMessageDialog } from '../../src/Components/Dialog/showMessageDialog';
import { HalfModal } from '../../src/Components/HalfModal/HalfModal';
import { KnobType } from '../../src/Components/HalfModal/Knob';
import { BackButton } from '../../src/Components/Header/BackButton';
import { CloseButton } from '../../src/Components/Header/CloseButton';
import { HeaderMenuButton } from '../../src/Components/Header/HeaderMenuButton';
import { HeaderTitle, TypeWriterHeaderTitle } from '../../src/Components/Header/HeaderTitle';
import { HeaderDescription } from '../../src/Components/HeaderDescription';
import { RadioButton, RadioButtonGroup } from '../../src/Components/RadioButton';
import { SettingOptionCell } from '../../src/Components/SettingOptionCell';
import { CustomSlider } from '../../src/Components/Slider/CustomSlider';
import { searchResultHighlight } from '../../src/Components/searchResultHighlight';
import { Text } from '../../src/Components/Text';
import { type ToastHandle, ToastObject } from '../../src/Components/ToastObject';
import { ToggleSwitch } from '../../src/Components/ToggleSwitch/ToggleSwitch';
import {
  EqualizerSvg,
  NoiseCancelingSvg,
  SliderKnobCircleSvg,
  SliderKnobsRichSvg,
  UndoRedoSvg,
  VoicePromptSvg,
} from '../../src/Icons';
import { iconCatalogue } from '../../src/Icons/catalogue';
import { AppScreen } from '../../src/Logics/Alerts/Alerts';
import { white } from '../../src/Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../src/Logics/Theme/EStyleSheetWrapper';
import {
  getColor,
  getThemeAsset,
  setCurrentTheme,
  useAppTheme,
} from '../../src/Logics/Theme/Theme';
import { ThemeState } from '../../src/Logics/Theme/ThemeState';
import { themes } from '../../src/Logics/Theme/themes';
import { defaultHeaderStyle, deviceHomeHeaderStyle } from '../../src/Navigation/headerStyles';
import { LocalImages } from '../../src/Utils/LocalImages';
import { phone } from './install';

const nothing = () => {};

phone.facilities.setWindowSize({ width: 360, height: 740 });

/** The theme can be chosen in the address as well: `?kit=1&theme=dark`. */
const firstTheme = new URLSearchParams(location.search).get('theme');
if (firstTheme) setCurrentTheme(firstTheme);

export default function KitPage() {
  const theme = useAppTheme('KitPage');
  return (
    <SafeAreaProvider>
      {/* A new key: widgets read the theme while they draw. */}
      <View key={theme} style={styles.page}>
        <View style={styles.themes}>
          {themes.map(({ $theme }) => (
            <FunctionTextButton
              key={$theme}
              type={$theme === theme ? 'primary' : 'secondary'}
              title={$theme}
              onPress={() => setCurrentTheme($theme)}
            />
          ))}
        </View>
        <ScrollView contentContainerStyle={styles.sheet}>
          <Column>
            <Header />
            <Buttons />
            <Choices />
          </Column>
          <Column>
            <Cells />
            <Dialogs />
          </Column>
          <Column>
            <Sliders />
            <Sheet />
            <DialogParts />
          </Column>
          <Icons />
        </ScrollView>
      </View>
    </SafeAreaProvider>
  );
}

const Column = ({ children }: { children: ReactNode }) => (
  <View style={styles.column}>{children}</View>
);

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text style={styles.caption}>{title}</Text>
    {children}
  </View>
);

const Header = () => (
  <Section title="Header">
    <View style={[styles.header, defaultHeaderStyle()]}>
      <BackButton onPress={nothing} />
      <View style={styles.headerTitle}>
        <HeaderTitle title="Ambience Control" />
      </View>
      <CloseButton onPress={nothing} size={32} style={styles.headerEnd} />
    </View>
    <View style={[styles.header, deviceHomeHeaderStyle()]}>
      <HeaderMenuButton />
      <View style={styles.headerTitle}>
        <TypeWriterHeaderTitle title="Typed" />
      </View>
      <View style={styles.headerEnd} />
    </View>
    <HeaderDescription messages="What this screen is about, in a sentence or two that may run over the end of a line." />
  </Section>
);

const buttonTypes = ['primary', 'secondary', 'secondaryLowTone', 'destructive'] as const;

const Buttons = () => (
  <Section title="Buttons">
    <View style={styles.pairs}>
      {buttonTypes.map((type) => (
        <View key={type} style={styles.pair}>
          <FunctionTextButton type={type} title={type} onPress={nothing} />
          <FunctionTextButton type={type} title="disabled" enabled={false} />
        </View>
      ))}
      <View style={styles.pair}>
        <SelectTextButton type="positive" title="positive" onPress={nothing} />
        <SelectTextButton type="negative" title="negative" onPress={nothing} />
      </View>
      <View style={styles.pair}>
        {(['undo', 'redo'] as const).map((type) => (
          <SpringButton
            key={type}
            width={32}
            height={32}
            aria-label={type}
            backgroundColor={getColor('$surfacePrimary')}
            borderColor={getColor('$surfaceSecondary')}
            textColor={getColor('$textPrimary')}
            dropShadow
            disable={type === 'redo'}
            innerItem={<UndoRedoSvg type={type} />}
          />
        ))}
        {(['music_backward', 'music_play', 'music_forward'] as const).map((name) => (
          <ImageButton
            key={name}
            aria-label={name}
            imageSource={getThemeAsset(name)}
            width={32}
            height={32}
            resizeMode="contain"
            onPress={nothing}
          />
        ))}
      </View>
      <Button iconSrc={LocalImages.home_icon} onPress={nothing}>
        Row with a picture
      </Button>
    </View>
  </Section>
);

function Choices() {
  const [checked, setChecked] = useState(true);
  const [tab, setTab] = useState(0);
  return (
    <Section title="Choices">
      <View style={styles.padded}>
        <CheckBox
          checked={checked}
          text="I have read this"
          textStyle={styles.text}
          onPress={() => setChecked(!checked)}
        />
        <CheckBox text="Only shown" textStyle={styles.text} />
      </View>
      <View role="tablist" style={styles.tabs}>
        {['Low', 'Medium', 'High'].map((title, place) => (
          <PressableOpacity
            key={title}
            role="tab"
            aria-selected={tab === place}
            style={styles.tab}
            onPress={() => setTab(place)}
          >
            <Text style={styles.text}>{title}</Text>
          </PressableOpacity>
        ))}
      </View>
      <BottomLineOptionSlider optionsLength={3} optionValue={tab} highlightWidth={60} />
    </Section>
  );
}

function Cells() {
  const [isOn, setOn] = useState(true);
  const [choice, setChoice] = useState(1);
  return (
    <Section title="Cells">
      <SettingOptionCell
        title="Noise Cancelling"
        image={<NoiseCancelingSvg />}
        note="Reduces the sounds around you."
        actionElement={<ToggleSwitch isSwitchOn={isOn} onChangeSwitch={setOn} />}
      />
      <SettingOptionCell
        title="Equalizer"
        image={<EqualizerSvg />}
        actionElement={createRightArrow()}
      />
      <SettingOptionCell
        title="Not available now"
        image={<VoicePromptSvg />}
        inactive
        actionElement={<ToggleSwitch isSwitchOn={false} disable />}
      />
      <RadioButtonGroup id={choice} onValueChange={setChoice}>
        <SettingOptionCell
          title="Confirmation Tone and Voice Guidance"
          actionElement={<RadioButton id={1} />}
          hideBottomLine
        />
        <SettingOptionCell
          title="Confirmation Tone Only"
          actionElement={<RadioButton id={0} />}
          hideBottomLine
        />
        <SettingOptionCell
          title="Disabled"
          actionElement={<RadioButton id={2} disable />}
          inactive
        />
      </RadioButtonGroup>
      <AccordionMenu title="Folded section" contentSize={48}>
        <Text style={[styles.text, styles.padded]}>
          {searchResultHighlight('Its content, with a word found', 'word', styles.text)}
        </Text>
      </AccordionMenu>
    </Section>
  );
}

function Sliders() {
  const bar = {
    barColor: getColor('$surfaceSecondary'),
    barFillColor: getColor('$componentPrimary'),
    thumbTintColor: getColor('$componentPrimary'),
    step: 1,
    onChange: nothing,
    onComplete: nothing,
    'aria-label': 'Sample',
  };
  return (
    <Section title="Sliders">
      <View style={styles.sliders}>
        <CustomSlider {...bar} min={0} max={15} value={6} length={240} barWeight={4} />
        <CustomSlider
          {...bar}
          min={-100}
          max={100}
          value={30}
          length={240}
          barWeight={4}
          fillFromCenter
          hiddenCenterPoint
          thumbElement={<SliderKnobsRichSvg sliderType="Balance" hasShadow />}
        />
        <CustomSlider
          {...bar}
          min={-10}
          max={10}
          step={5}
          value={-5}
          length={240}
          barWeight={4}
          fillFromCenter
          thumbElement={<SliderKnobCircleSvg size={20} />}
        />
        <View style={styles.bands}>
          {[4, 2, 0, -3, 7].map((value, band) => (
            <CustomSlider
              {...bar}
              // biome-ignore lint/suspicious/noArrayIndexKey: five fixed bands
              key={band}
              vertical
              fillFromCenter
              min={-12}
              max={12}
              value={value}
              length={140}
              barWeight={4}
              thumbElement={<SliderKnobsRichSvg sliderType="Equalizer" hasShadow />}
            />
          ))}
          <CustomSlider
            {...bar}
            vertical
            min={0}
            max={15}
            value={9}
            length={140}
            barWeight={4}
            thumbElement={<SliderKnobsRichSvg sliderType="Volume" hasShadow />}
          />
        </View>
      </View>
    </Section>
  );
}

const LOW = 90;
const HIGH = 200;

function Sheet() {
  const [height, setHeight] = useState(LOW);
  return (
    <Section title="Half modal">
      <View style={styles.stage}>
        <HalfModal
          isShow
          height={height}
          upperLimit={HIGH + 20}
          onEndMove={(delta) => setHeight(delta > 0 ? HIGH : LOW)}
          onPressHandle={() => setHeight(height === LOW ? HIGH : LOW)}
          handleKnobType={height === LOW ? KnobType.pullingUp : KnobType.flat}
          aria-label="Sheet"
        >
          <Text style={styles.text}>Drag or press the handle</Text>
        </HalfModal>
      </View>
    </Section>
  );
}

async function showAppDialog() {
  const host = AppScreen.modalDialogView;
  if (!host?.canAcquireDialogId()) return;
  const id = await host.acquireDialogId();
  await showMessageDialog(id, {
    title: 'Firmware Update',
    message: 'A new version is available. Do you want to update now?',
    button: [
      { title: 'Update', type: 'positive' },
      { title: 'Later', type: 'negative' },
    ],
  });
  await host.dismissAndRelease(id);
}

function Dialogs() {
  const [isOpen, setOpen] = useState(false);
  const toast = useRef<ToastHandle>(null);
  return (
    <Section title="Dialogs">
      <View style={styles.stage}>
        <View style={styles.openers}>
          <FunctionTextButton title="App dialog" onPress={() => void showAppDialog()} />
          <FunctionTextButton title="Screen dialog" onPress={() => setOpen(true)} />
          <FunctionTextButton title="Toast" onPress={() => toast.current?.show()} />
        </View>
        <AppDialogs />
      </View>
      <ToastObject ref={toast} text="Saved to Library" />
      <StyledDialog
        visible={isOpen}
        title="Touch Lock"
        message="The touch sensors do not react while the lock is on."
        button={[
          { title: 'Turn Off', type: 'positive', onPress: () => setOpen(false) },
          { title: 'Close', type: 'negative', onPress: () => setOpen(false) },
        ]}
      />
    </Section>
  );
}

const DialogParts = () => (
  <Section title="Dialog parts">
    <View style={styles.card}>
      <DialogContent>
        <DialogTitle title="Title" />
        <DialogImageContent
          title="A picture"
          source={LocalImages.eq_type_geq_light}
          imageStyle={styles.picture}
        />
        <DialogScrollTextContent
          text={'A text that may be longer than the dialog. '.repeat(8)}
          scrollViewStyle={styles.scrolled}
        />
        <FwUpdateSelectButton type="positive" title="positive" onPress={nothing} />
        <FwUpdateSelectButton type="negative" title="negative" onPress={nothing} />
      </DialogContent>
    </View>
  </Section>
);

const Icons = () => (
  <View style={styles.icons}>
    {Object.entries(iconCatalogue).map(([name, Icon]) => (
      <View key={name} style={styles.icon}>
        <View style={styles.iconPlace}>
          <Icon />
        </View>
        <Text style={styles.iconName}>{name}</Text>
      </View>
    ))}
  </View>
);

// Outside the app no start choice has built the sheets yet.
setCurrentTheme(getDefaultStore().get(ThemeState));

const styles = EStyleSheetWrapper.create({
  page: { flex: 1, backgroundColor: '$backgroundPrimary' },
  themes: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
    padding: 16,
    backgroundColor: '$backgroundSecondary',
  },
  // A column fits on a phone.
  sheet: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 32,
    paddingVertical: 24,
    paddingHorizontal: 15,
  },
  column: { width: 360, gap: 24 },
  section: { gap: 12 },
  caption: { fontSize: 12, fontWeight: '600', color: '$textSecondary' },
  text: { color: '$textPrimary' },
  padded: { padding: 12 },
  header: { height: 56, flexDirection: 'row', alignItems: 'center' },
  headerTitle: { flex: 1, alignItems: 'center', overflow: 'hidden' },
  headerEnd: { width: 48, alignItems: 'center' },
  pairs: { gap: 12 },
  pair: { flexDirection: 'row', gap: 12, justifyContent: 'center' },
  tabs: { flexDirection: 'row', marginHorizontal: 20 },
  tab: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' },
  sliders: { gap: 16 },
  bands: { height: 180, flexDirection: 'row' },
  stage: { height: 260, overflow: 'hidden', backgroundColor: '$backgroundTertiary' },
  openers: { flex: 1, justifyContent: 'center', gap: 18 },
  card: { padding: 20, backgroundColor: white },
  picture: { width: 120, height: 60 },
  scrolled: { height: 64 },
  icons: { width: '100%', flexDirection: 'row', flexWrap: 'wrap' },
  icon: { width: 112, height: 96, alignItems: 'center', padding: 6, gap: 6 },
  iconPlace: { height: 56, justifyContent: 'center' },
  iconName: { fontSize: 9, textAlign: 'center', color: '$textSecondary' },
});
