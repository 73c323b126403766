import { type ComponentType, useId } from 'react';
import { View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { AllowCircularButton } from '../../../Components/Buttons/AllowCircularButton';
import { Pressable } from '../../../Components/pressables';
import { Text } from '../../../Components/Text';
import { useAppSize } from '../../../Components/useAppSize';
import { LanguageCode, language, messages } from '../../../Localization/messages';
import { spoken } from '../../../Localization/spoken';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../../../Logics/Theme/Theme';
import type { EasyEqPreset } from '../../../Models/Equalizer';
import type { EasyEq } from '../hooks/useEasyEq';
import { TextOptionSlider } from '../parts/TextOptionSlider';
import type { EasyEqChartProps } from './EasyEqChart';
import { PresetPicture } from './PresetPicture';

const FADE_HEIGHT = 24;

function FadeOut() {
  const id = useId();
  const color = getColor('$surfacePrimary');
  return (
    <View style={styles.fade}>
      <Svg aria-hidden width="100%" height={FADE_HEIGHT}>
        <Defs>
          <LinearGradient id={id} x1={0} x2={0} y1={0} y2={1}>
            <Stop offset={0} stopColor={color} stopOpacity={0} />
            <Stop offset={1} stopColor={color} />
          </LinearGradient>
        </Defs>
        <Rect width="100%" height={FADE_HEIGHT} fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}

interface SummaryProps {
  preset: EasyEqPreset;
  description: string;
  onPress: () => void;
}

/** What the lowered sheet shows. */
export const PresetSummary = ({ preset, description, onPress }: SummaryProps) => (
  <Pressable role="button" onPress={onPress} style={styles.summary}>
    <PresetPicture preset={preset} />
    <View style={styles.summaryTexts}>
      <Text style={styles.summaryName}>{preset.name}</Text>
      <Text style={styles.description}>{description}</Text>
      <FadeOut />
    </View>
  </Pressable>
);

interface DetailsProps {
  eq: EasyEq;
  description: string;
  /** In place of the picture. */
  Chart: ComponentType<EasyEqChartProps> | undefined;
}

/** In a smaller chart the names of its corners would lie over each other. */
const SMALLEST_CHART = 110;
const SMALLEST_PICTURE = 40;

/** What the raised sheet shows. A preset without a picture has its name between the arrows. */
export function PresetDetails({ eq, description, ...details }: DetailsProps) {
  const { width, height_body } = useAppSize();
  const preset = eq.currentPresetData;
  // In half of a split screen, what the rest of the sheet leaves.
  const size = Math.min((width / 2) * 1.05, height_body - 216);
  const Chart = size < SMALLEST_CHART ? undefined : details.Chart;
  const hasPicture = preset.image !== undefined && size >= SMALLEST_PICTURE;
  const name = (
    <Text role="heading" style={styles.name}>
      {preset.name}
    </Text>
  );
  const picture = hasPicture ? <PresetPicture preset={preset} size={size} /> : name;

  return (
    <View style={styles.details}>
      <View style={styles.arrows}>
        <AllowCircularButton
          arrowRotate={90}
          aria-label={spoken('previous')}
          onPress={() => void eq.setPrevPreset().catch(showSettingErrorPopup)}
        />
        {Chart ? <Chart size={size} eqParam={preset.param} /> : picture}
        <AllowCircularButton
          arrowRotate={270}
          aria-label={messages.BU_22}
          onPress={() => void eq.setNextPreset().catch(showSettingErrorPopup)}
        />
      </View>
      {(hasPicture || Chart) && name}
      <Text style={[styles.description, styles.centred]}>{description}</Text>
      <Text style={[styles.intensity, { marginTop: height_body / (hasPicture ? 16 : 24) }]}>
        {messages.OP_69_01}
      </Text>
      <TextOptionSlider
        isFilled
        isEnabledBorder={!hasPicture}
        options={eq.parameterOptions}
        currentOption={eq.currentParameterId}
        onChangeIndex={(id) =>
          void eq.setEqPreset(eq.currentPresetId, id).catch(showSettingErrorPopup)
        }
        fontSize={language === LanguageCode.Russia ? 12 : 14}
      />
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  summary: { height: 70, flexDirection: 'row', gap: 16, paddingHorizontal: 20 },
  summaryTexts: { flex: 1, overflow: 'hidden' },
  summaryName: { fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: '$textPrimary' },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  description: { fontSize: 13, lineHeight: 18, color: '$textTertiary' },
  details: { paddingHorizontal: 20, gap: 8 },
  arrows: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: -8,
  },
  name: {
    flexShrink: 1,
    fontSize: 18,
    fontWeight: 'bold',
    textAlign: 'center',
    color: '$textPrimary',
  },
  centred: { textAlign: 'center' },
  intensity: { fontSize: 14, color: '$textPrimary' },
});
