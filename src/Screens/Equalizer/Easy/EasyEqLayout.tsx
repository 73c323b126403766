import { type ComponentType, type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Pressable } from '../../../Components/pressables';
import { RadioButton, RadioButtonGroup } from '../../../Components/RadioButton';
import { Text } from '../../../Components/Text';
import { testId } from '../../../Components/testId';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { Coverable } from '../../../Navigation/Coverable';
import { logDebug } from '../../../Utils/log';
import { goBackSafe, useNavigation } from '../../../Utils/navigation';
import { useLoadingOverlayWhile } from '../../Base/useLoadingOverlay';
import { useScreenBase } from '../../Base/useScreenBase';
import { useEasyEq } from '../hooks/useEasyEq';
import { useEqHeader } from '../hooks/useEqHeader';
import type { EasyEqChartProps } from './EasyEqChart';
import { EasyEqHalfModal } from './EasyEqHalfModal';
import { PresetPicture } from './PresetPicture';
import { PresetDetails, PresetSummary } from './sheetContents';
import { HalfModalLayout, useSheetHeights } from './sheetLayout';

const { minimum, half, maximum } = HalfModalLayout;

/** What both easy screens begin with. */
export function useEasyEqScreen() {
  const navigation = useNavigation();
  const eq = useEasyEq();
  const [layout, setLayout] = useState(minimum);
  function moveSheet(next: HalfModalLayout): void {
    logDebug(`modalLayout: ${next}`);
    setLayout(next);
  }
  const back = () => (layout === maximum ? moveSheet(half) : goBackSafe(navigation));
  useScreenBase({ backButtonOption: { action: 'CUSTOM', customActionFunc: back } });
  useEqHeader(back);
  useLoadingOverlayWhile(eq.isLoading);
  return { eq, layout, moveSheet };
}

interface Props extends ReturnType<typeof useEasyEqScreen> {
  describe: (presetId: number) => string;
  Chart: ComponentType<EasyEqChartProps>;
  hasSheet: (presetId: number) => boolean;
  aboveList?: ReactNode;
  underFirstRow?: ReactNode;
  /** By preset id. */
  rowIds?: readonly string[];
}

/** The list of presets, and the sheet with the chosen one. */
export function EasyEqLayout(props: Props) {
  const { eq, layout, moveSheet, hasSheet } = props;
  const heights = useSheetHeights();
  const [isDragging, setDragging] = useState(false);
  const description = props.describe(eq.currentPresetId);
  const isSheetShown = hasSheet(eq.currentPresetId);
  const covered = heights[layout === half && !isDragging ? half : minimum];

  async function selectPresetId(presetId: number): Promise<void> {
    moveSheet(hasSheet(presetId) ? half : minimum);
    await eq.setEqPreset(presetId).catch(showSettingErrorPopup);
    if (!eq.isEnabled) await eq.enable().catch(showSettingErrorPopup);
  }

  return (
    <View style={styles.screen}>
      <Coverable isCovered={isSheetShown && layout === maximum}>
        {props.aboveList}
        <ScrollView
          style={{ marginBottom: isSheetShown ? covered : 0 }}
          contentContainerStyle={styles.list}
          onScrollBeginDrag={() => moveSheet(minimum)}
          testID={testId.scrollView}
        >
          <RadioButtonGroup id={eq.currentPresetId} onValueChange={(id) => void selectPresetId(id)}>
            {eq.presetList.map((preset, place) => (
              <View key={preset.presetId}>
                <Pressable
                  // Keyboards and screen readers have the radio button.
                  accessible={false}
                  tabIndex={-1}
                  onPress={() => void selectPresetId(preset.presetId)}
                  testID={props.rowIds?.[preset.presetId]}
                  style={({ pressed }) => [styles.row, pressed && styles.pressed]}
                >
                  <PresetPicture preset={preset} />
                  <Text style={styles.name}>{preset.name}</Text>
                  <RadioButton id={preset.presetId} aria-label={preset.name} />
                </Pressable>
                {place === 0 && props.underFirstRow}
              </View>
            ))}
          </RadioButtonGroup>
        </ScrollView>
      </Coverable>
      <EasyEqHalfModal
        currentLayout={layout}
        dismiss={!isSheetShown}
        backgroundImage={eq.currentPresetData.image}
        onChangeLayout={moveSheet}
        onStartMove={() => setDragging(true)}
        onEndMove={() => setDragging(false)}
        minimumContent={
          <PresetSummary
            preset={eq.currentPresetData}
            description={description}
            onPress={() => moveSheet(half)}
          />
        }
        maxContent={
          <PresetDetails
            eq={eq}
            description={description}
            Chart={layout === maximum ? props.Chart : undefined}
          />
        }
      />
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  screen: { flex: 1, backgroundColor: '$backgroundPrimary' },
  list: { paddingVertical: 8 },
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 6,
    paddingHorizontal: 20,
  },
  pressed: { backgroundColor: '$backgroundSecondary' },
  name: { flex: 1, fontSize: 15, color: '$textPrimary' },
});
