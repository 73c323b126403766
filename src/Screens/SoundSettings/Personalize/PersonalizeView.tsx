import { Image, ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LinkButton } from '../../../Components/Buttons/LinkButton';
import { PageButton } from '../../../Components/Buttons/PageButton';
import { Text } from '../../../Components/Text';
import { useAppSize } from '../../../Components/useAppSize';
import { CheckCircleoSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { confirmSetting } from '../../../Logics/Alerts/confirmSetting';
import { connectedModelName, logAnalyticsEvent } from '../../../Logics/Analytics/logAnalyticsEvent';
import { BudsInfoFunc } from '../../../Logics/DeviceSettings/BudsInfo/BudsInfoFunc';
import { NcPersonalizeFunc } from '../../../Logics/DeviceSettings/NcPersonalize/NcPersonalizeFunc';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { NcSystemResultReason } from '../../../Models/SoundTypes';
import { LocalImages } from '../../../Utils/LocalImages';
import {
  useCancelableNcPersonalized,
  useDidNcPersonalized,
} from '../../accessors/useNcPersonalize';
import { Statement } from '../Ambience/dialogParts';
import { showNcSystemErrorPopup } from '../Ambience/measuring';
import { PersonalizeDialog } from './PersonalizeDialog';
import { usePersonalization } from './usePersonalization';

interface Props {
  /** Shown as a step of the onboarding. */
  isFirstStep?: boolean;
  /** Also "Later" of the first step. */
  onPressExitButton: () => void;
  exitButtonTitle?: string;
  /** The first step's dialog has ended, well or badly. */
  onPressDialogLater?: () => void;
}

async function resetAfterAsking(): Promise<void> {
  const question = {
    title: messages.BU_29,
    message: messages.ME_154,
    yes: messages.BU_29,
    no: messages.Button_Cancel,
    isDestructive: true,
  };
  if (!(await confirmSetting(question))) return;
  await NcPersonalizeFunc.reset().catch(() => {
    const { NONE, NO_SECONDARY } = NcSystemResultReason;
    showNcSystemErrorPopup(BudsInfoFunc.getRefIsSecondaryConnected() ? NONE : NO_SECONDARY);
  });
}

function reportFirstSuccess(): void {
  const device = connectedModelName();
  if (device) logAnalyticsEvent('OnboardingNcPersonalize', { device, state: 'success' });
}

/** Lets the device measure how it sits in the user's ears, or forget what it has measured. */
export function PersonalizeView({
  isFirstStep = false,
  onPressExitButton,
  exitButtonTitle = messages.Back,
  onPressDialogLater,
}: Props) {
  const { height_body } = useAppSize();
  const { bottom } = useSafeAreaInsets();
  const isDone = useDidNcPersonalized();
  const { isOpen, status, open, close, start, cancel } = usePersonalization();

  // A dialog that fades still takes taps, which must not lead two steps on.
  function onPressFunctionButton(): void {
    if (!isOpen) return;
    if (status === 'confirm') finish();
    else start();
  }

  function finish(): void {
    close();
    if (!isFirstStep) return;
    onPressDialogLater?.();
    reportFirstSuccess();
  }

  function onPressCancel(): void {
    if (!isOpen) return;
    if (status === 'queuing') cancel();
    else close();
    if (status === 'fail') onPressDialogLater?.();
  }

  return (
    <ScrollView
      alwaysBounceVertical={false}
      contentContainerStyle={[styles.page, { paddingBottom: isFirstStep ? 0 : bottom + 30 }]}
    >
      <Image
        source={LocalImages.nc_personalize_symbol}
        resizeMode="contain"
        style={[styles.picture, { height: height_body / 3 }]}
      />
      <View style={styles.texts}>
        <Text role="heading" style={styles.title}>
          {messages.OP_35}
        </Text>
        {isDone && <CheckCircleoSvg iconSize={40} />}
        <Statement>{isDone ? messages.ME_147_02 : messages.ME_147_01}</Statement>
      </View>
      <View style={styles.buttons}>
        {isDone ? (
          <>
            <LinkButton title={messages.BU_29} onPress={() => void resetAfterAsking()} />
            <PageButton title={exitButtonTitle} onPress={onPressExitButton} />
          </>
        ) : (
          <>
            <PageButton title={messages.BU_38} onPress={open} />
            {isFirstStep && (
              <LinkButton isQuiet title={messages.BU_28} onPress={onPressExitButton} />
            )}
          </>
        )}
      </View>
      <PersonalizeDialog
        visible={isOpen}
        status={status}
        onPressFunctionButton={onPressFunctionButton}
        onPressCancel={onPressCancel}
        cancelable={useCancelableNcPersonalized()}
        isFirstStep={isFirstStep}
      />
    </ScrollView>
  );
}

const styles = EStyleSheetWrapper.create({
  page: { flexGrow: 1, paddingHorizontal: 15 },
  picture: { width: '100%', marginVertical: 15 },
  texts: { flexGrow: 1, alignItems: 'center', gap: 15, paddingHorizontal: 15 },
  title: { fontSize: 17, fontWeight: '600', textAlign: 'center', color: '$textPrimary' },
  buttons: { alignItems: 'center', gap: 4, marginTop: 20 },
});
