/** What the pages on noise cancelling and hear-through show beside their text and picture. */
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { FittingText } from '../../../Components/FittingText';
import { Text } from '../../../Components/Text';
import type { QuickGuideLayout } from '../../../Content/QuickGuides/QuickGuideScene';
import { messages } from '../../../Localization/messages';
import { LocalImages } from '../../../Utils/LocalImages';
import { useGuideSizes } from './useGuideSizes';

const Label = ({ icon, title }: { icon: ImageSourcePropType; title: string }) => (
  <View style={styles.row}>
    <Image aria-hidden source={icon} style={styles.smallIcon} />
    <FittingText style={styles.label}>{title}</FittingText>
  </View>
);

/** Lie over the lower right corner of the picture, which is left free for them. */
export function ModeLabels({ layout }: { layout: QuickGuideLayout }) {
  const { labels } = useGuideSizes();
  if (layout !== 'C' && layout !== 'D' && layout !== 'D2') return null;
  const noiseMode = layout === 'D' ? messages.Noise_Reduction : messages.Noise_Canceling;
  return (
    <View style={[styles.labels, labels]}>
      {layout !== 'C' && <Label icon={LocalImages.QG_noise_cancel} title={noiseMode} />}
      <Label icon={LocalImages.QG_hear_through} title={messages.Hear_Through} />
    </View>
  );
}

export function ModeList() {
  const { body } = useGuideSizes();
  return (
    <View style={styles.modes}>
      <View style={styles.row}>
        <Image aria-hidden source={LocalImages.QG_noise_cancel} style={styles.icon} />
        <Text style={[styles.mode, body]}>{messages.Noise_Canceling}</Text>
      </View>
      <View style={styles.row}>
        <Image aria-hidden source={LocalImages.QG_hear_through} style={styles.icon} />
        <Text style={[styles.mode, body]}>{messages.Hear_Through}</Text>
      </View>
      <Image
        accessible
        aria-label={messages.Ambience_Off}
        source={LocalImages.QG_off}
        style={styles.icon}
      />
    </View>
  );
}

const PRESETS = ['airplane', 'on_the_go', 'office_study'] as const;

export function PresetList() {
  const { body, presetsHeight } = useGuideSizes();
  return (
    <ScrollView
      nestedScrollEnabled
      persistentScrollbar
      style={[styles.presets, { height: presetsHeight }]}
    >
      {PRESETS.map((preset) => (
        <View key={preset} style={styles.preset}>
          <Text style={[styles.presetName, body]}>{messages[preset]}</Text>
          <Text style={body}>{messages[`${preset}_description`]}</Text>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  // Up to the screen's edge: some languages have one long word for a mode.
  labels: { position: 'absolute', right: 4, minWidth: 100 },
  smallIcon: { width: 20, height: 20 },
  label: { flexShrink: 1, marginLeft: 4, fontSize: 10 },
  modes: { marginHorizontal: 40, gap: 20 },
  icon: { width: 30, height: 30 },
  mode: { flexShrink: 1, marginLeft: 10 },
  presets: { marginTop: 30 },
  preset: { marginHorizontal: 40, marginBottom: 20 },
  presetName: { fontWeight: '600' },
});
