import { useFocusEffect } from '@react-navigation/native';
import { type ReactElement, useCallback, useRef, useState } from 'react';
import { LinkButton } from '../../../Components/Buttons/LinkButton';
import { PageButton } from '../../../Components/Buttons/PageButton';
import { CheckBox } from '../../../Components/CheckBox';
import { StyledDialog } from '../../../Components/Dialog/StyledDialog';
import { OptimizedSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import {
  getDeviceAppSetting,
  saveDeviceAppSetting,
} from '../../../Logics/ConnectedDevice/DeviceAppSettings';
import { NcOptimizationFunc } from '../../../Logics/DeviceSettings/NcOptimization/NcOptimizationFunc';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { NcSystemResult } from '../../../Models/SoundTypes';
import { logDebugError } from '../../../Utils/log';
import { Column, Spinner, Statement } from './dialogParts';
import { outcomeOf, useFailureReport, useIsAmbienceSuspended } from './measuring';

type Phase = 'Prepare' | 'Queuing' | 'Complete';

/**
 * The state of a screen's optimization dialog. Only `open` and the start button begin a run, never a
 * drawing, and the phase stays as it is while the dialog fades.
 */
export function useOptimization() {
  const [isOpen, setIsOpen] = useState(false);
  const [phase, setPhase] = useState<Phase>('Prepare');
  const isRunning = useRef(false);
  const isSuspended = useIsAmbienceSuspended();
  const reportFailure = useFailureReport();
  const close = useCallback(() => setIsOpen(false), []);

  useFocusEffect(useCallback(() => close, [close]));
  if (isOpen && isSuspended) close();

  async function run(): Promise<void> {
    setPhase('Queuing');
    if (isRunning.current) return;
    isRunning.current = true;
    const [result, reason] = await outcomeOf(NcOptimizationFunc);
    isRunning.current = false;
    if (result === NcSystemResult.SUCCESS) return setPhase('Complete');
    close();
    if (result !== NcSystemResult.CANCELED) await reportFailure(reason);
  }

  function open(): void {
    if (isSuspended) return;
    setIsOpen(true);
    if (isRunning.current || getDeviceAppSetting('optimizedPrepareSkip') === 'true')
      run().catch(logDebugError);
    else setPhase('Prepare');
  }

  function start(skipsNextTime: boolean): void {
    if (!isOpen) return;
    if (skipsNextTime) saveDeviceAppSetting('optimizedPrepareSkip', 'true').catch(logDebugError);
    run().catch(logDebugError);
  }

  return { isOpen, phase, open, start, close };
}

/** Lets the device measure the noise around it, and tells how that went. */
export function OptimizedDialog({
  isOpen,
  phase,
  start,
  close,
}: ReturnType<typeof useOptimization>) {
  const [isTicked, setIsTicked] = useState(false);
  const pages: Record<Phase, ReactElement> = {
    Prepare: (
      <>
        <Statement>{messages.ME_032_06}</Statement>
        <PageButton title={messages.BU_38} onPress={() => start(isTicked)} />
        <LinkButton isQuiet title={messages.Button_Cancel} onPress={close} />
        <CheckBox
          checked={isTicked}
          onPress={() => setIsTicked(!isTicked)}
          size={24}
          text={messages.ME_155}
          textStyle={styles.tickText}
          style={styles.tick}
        />
      </>
    ),
    Queuing: (
      <>
        <Statement>{messages.ME_156_01}</Statement>
        <Spinner />
      </>
    ),
    Complete: (
      <>
        <Statement>{messages.ME_156_02}</Statement>
        <PageButton title={messages.Button_Close} onPress={close} />
      </>
    ),
  };

  return (
    <StyledDialog
      visible={isOpen}
      title={messages.FU_CU_17}
      contents={
        <Column>
          <OptimizedSvg iconSize={64} />
          {pages[phase]}
        </Column>
      }
    />
  );
}

const styles = EStyleSheetWrapper.create({
  tick: { marginBottom: 0 },
  tickText: { color: '$textPrimary' },
});
