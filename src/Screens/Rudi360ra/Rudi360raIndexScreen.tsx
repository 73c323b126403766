import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { Image, type ImageSourcePropType, View } from 'react-native';
import { LinkButton } from '../../Components/Buttons/LinkButton';
import { PageButton } from '../../Components/Buttons/PageButton';
import { PressableOpacity } from '../../Components/Buttons/PressableOpacity';
import { createRightArrow } from '../../Components/createRightArrow';
import { StyledDialog } from '../../Components/Dialog/StyledDialog';
import { ScrollPage } from '../../Components/ScrollPage';
import { Text } from '../../Components/Text';
import { testId } from '../../Components/testId';
import { useMountEffect } from '../../Components/useMountEffect';
import { CheckCircleoSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { logAnalyticsEvent } from '../../Logics/Analytics/logAnalyticsEvent';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { OnboardingFunc } from '../../Logics/Onboarding/OnboardingFunc';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../../Logics/Theme/Theme';
import { LocalImages } from '../../Utils/LocalImages';
import { goBack, navigate, useNavigation } from '../../Utils/navigation';
import { Page } from '../Base/Page';
import { useLoadingOverlayWhile } from '../Base/useLoadingOverlay';
import { useScreenBase } from '../Base/useScreenBase';
import { useScreenParams } from '../Base/useScreenParams';
import { use360raHrtf } from './hooks/use360raHrtf';
import { use360raMusicApp } from './hooks/use360raMusicApp';
import { Body, Footer, Heading, Logo, Note, TITLE, TouchText } from './parts';

const EXPLANATIONS = {
  captureReason: ['RA_101', 'RA_104'],
  handlingPhoto: ['RA_102', 'RA_105'],
  transInform: ['RA_103', 'RA_106'],
} as const;

interface TextDialogProps {
  title: string;
  message: string;
  visible: boolean;
  dismissDialog: () => void;
}

const TextDialog = ({ dismissDialog, ...props }: TextDialogProps) => (
  <StyledDialog
    {...props}
    button={[{ title: messages.BU_23, type: 'positive', onPress: dismissDialog }]}
  />
);

function ExplanationLink({ topic }: { topic: keyof typeof EXPLANATIONS }) {
  const [isShown, setShown] = useState(false);
  const [title, message] = EXPLANATIONS[topic];
  return (
    <View style={styles.explanation}>
      <TouchText message={messages[title]} testId={testId[topic]} onPress={() => setShown(true)} />
      <TextDialog
        title={messages[title]}
        message={messages[message]}
        visible={isShown}
        dismissDialog={() => setShown(false)}
      />
    </View>
  );
}

interface StepCellProps {
  icon: ImageSourcePropType;
  title: string;
  isEnabled: boolean;
  isFaded?: boolean;
  onPress: () => void;
  /** What has been done so far. */
  children: ReactNode;
}

const StepCell = ({ icon, title, isEnabled, isFaded, onPress, children }: StepCellProps) => (
  <PressableOpacity
    disabled={!isEnabled}
    aria-disabled={!isEnabled}
    onPress={onPress}
    style={[styles.cell, isFaded && styles.faded]}
  >
    <Image source={icon} resizeMode="contain" style={styles.icon} />
    <View style={styles.texts}>
      <Text style={styles.title}>{title}</Text>
      {children}
    </View>
    {isEnabled && createRightArrow()}
  </PressableOpacity>
);

/** The two steps: the ears are measured, then the result goes to music apps. */
export function Rudi360raIndexScreen() {
  useScreenBase({ backButtonOption: { action: 'NONE' } });
  const navigation = useNavigation();
  const { isDeviceGuide = false, exitDeviceGuide } = useScreenParams('Rudi360raIndex');
  const { existsHrtfFile } = use360raHrtf();
  const { optimizedApps, isLoading } = use360raMusicApp();
  const isGuideComplete = isDeviceGuide && existsHrtfFile && optimizedApps.length > 0;

  // A returning network starts a reload also while the camera is in front.
  useLoadingOverlayWhile(useIsFocused() && isLoading);
  useMountEffect(() => OnboardingFunc.saveDoneUserSetting('OnboardingRudi360ra'));

  function leaveGuide(): void {
    if (!navigation.isFocused()) return;
    goBack();
    exitDeviceGuide?.();
  }

  function completeGuide(): void {
    const device = getConnectedDevice();
    if (!device || !navigation.isFocused()) return;
    logAnalyticsEvent('Rudi360raCompleteOnboarding', { device: device.modelInfo.modelName });
    leaveGuide();
  }

  return (
    <Page title={TITLE}>
      <ScrollPage>
        <Logo />
        {isGuideComplete && (
          <View style={styles.thanks}>
            <Heading>{messages.RA_68}</Heading>
            <Body isCentered>{messages.RA_69}</Body>
          </View>
        )}
        <StepCell
          icon={LocalImages.ear_calibration}
          title={messages.RA_11}
          isEnabled={!isGuideComplete}
          onPress={() => navigate('Rudi360raHrtf', { isDeviceGuide })}
        >
          {existsHrtfFile && (
            <View style={styles.configured}>
              <CheckCircleoSvg iconSize={14} color={getColor('$textSecondary')} />
              <Note>{messages.RA_70}</Note>
            </View>
          )}
        </StepCell>
        {!isGuideComplete && (
          <>
            <ExplanationLink topic="captureReason" />
            <ExplanationLink topic="handlingPhoto" />
          </>
        )}
        <View style={styles.gap} />
        <StepCell
          icon={LocalImages.smartphone}
          title={messages.RA_12}
          isEnabled={existsHrtfFile && !isGuideComplete}
          isFaded={!existsHrtfFile}
          onPress={() => navigate('Rudi360raServiceList', { isDeviceGuide })}
        >
          {optimizedApps.length > 0 && (
            <Note>{[messages.RA_72, optimizedApps.length].join(' : ')}</Note>
          )}
        </StepCell>
        {!isGuideComplete && <ExplanationLink topic="transInform" />}
      </ScrollPage>
      {isDeviceGuide && (
        <Footer>
          {isGuideComplete ? (
            <PageButton title={messages.OP_27} onPress={completeGuide} />
          ) : (
            <LinkButton isQuiet title={messages.BU_28} onPress={leaveGuide} />
          )}
        </Footer>
      )}
    </Page>
  );
}

const styles = EStyleSheetWrapper.create({
  thanks: { gap: 8, paddingHorizontal: 24, paddingBottom: 24 },
  cell: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 12,
    paddingLeft: 16,
    paddingRight: 40,
    backgroundColor: '$backgroundSecondary',
  },
  faded: { opacity: 0.5 },
  icon: { width: 44, height: 44 },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 16, lineHeight: 22, color: '$textPrimary' },
  configured: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  explanation: { paddingLeft: 76, paddingRight: 16 },
  gap: { height: 10 },
});
