import { useLayoutEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { ActionSheet } from '../../../Components/ActionSheet';
import { DotsButton } from '../../../Components/Header/DotsButton';
import { EqMode } from '../../../Models/Equalizer';
import { goBack, navigate, useNavigation } from '../../../Utils/navigation';
import { useScreenBase } from '../../Base/useScreenBase';
import { useEqHeader } from '../hooks/useEqHeader';
import { useIsReady } from '../hooks/useIsReady';
import { EqGround } from '../parts/EqGround';
import { VolumeRow } from '../parts/VolumeRow';
import { EqV2SecondaryWarnDialog, useIsBudMissing } from './EqV2SecondaryWarnDialog';
import { GraphicEqualizerView } from './GraphicEqualizerView';
import { ParametricEqualizerView } from './Parametric/ParametricEqualizerView';
import { PresetIntroductionDialog } from './PresetIntroductionDialog';
import { useEqV2Actions } from './useEqV2Actions';
import { usePresetIntroduction } from './usePresetIntroduction';

/** The second generation: the editor of the chosen mode, with its menu. */
export function EqualizerV2Screen() {
  const { mode, leave, getMenuContent } = useEqV2Actions();
  useScreenBase({ backButtonOption: { action: 'CUSTOM', customActionFunc: leave } });
  useEqHeader(leave);
  const isReady = useIsReady();
  const introduction = usePresetIntroduction();

  const navigation = useNavigation();
  const [isMenuOpen, setMenuOpen] = useState(false);
  const closeMenu = () => setMenuOpen(false);
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <DotsButton onPress={() => setMenuOpen(true)} /> });
  }, [navigation]);

  const isBudMissing = useIsBudMissing();
  const [hasGivenUp, setGivenUp] = useState(false);
  function giveUp(): void {
    if (hasGivenUp) return;
    setGivenUp(true);
    // The warning also lies over the library and whatever else was opened from here.
    navigate('EqualizerV2');
    goBack();
  }

  return (
    <EqGround>
      {isReady ? (
        <>
          {mode === EqMode.PEQ ? <ParametricEqualizerView /> : <GraphicEqualizerView />}
          <VolumeRow />
        </>
      ) : (
        <ActivityIndicator size="large" color="grey" style={styles.waiting} />
      )}
      <ActionSheet
        visible={isMenuOpen}
        content={getMenuContent(closeMenu)}
        onTouchOverlayLayer={closeMenu}
      />
      {introduction.isOpen && (
        <PresetIntroductionDialog visible mode={mode} onPressClose={introduction.close} />
      )}
      <EqV2SecondaryWarnDialog visible={isBudMissing && !hasGivenUp} onPressBack={giveUp} />
    </EqGround>
  );
}

const styles = StyleSheet.create({ waiting: { flex: 1 } });
