import { lazy, Suspense } from 'react';
import { View } from 'react-native';
import { Text } from '../../Components/Text';
import { ToggleSwitch } from '../../Components/ToggleSwitch/ToggleSwitch';
import { QuickHearThroughSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { TalkThroughFunc } from '../../Logics/DeviceSettings/TalkThrough/TalkThroughFunc';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { hasVariant } from '../../Logics/Theme/Theme';
import { logDebugError } from '../../Utils/log';
import { useQuickHearThroughIsOn } from '../accessors/useQuickHearThrough';
import { useTalkThroughIsOn } from '../accessors/useTalkThrough';
import { barStyles, NotificationBar } from './NotificationBar';

const FirmwareUpdateNotificationBar = lazy(async () => ({
  default: (await import('../FwUpdate')).FirmwareUpdateNotificationBar,
}));

function QuickHearThroughNotificationBar() {
  const isOn = useQuickHearThroughIsOn();
  return (
    <NotificationBar notice={isOn && messages.ME_030}>
      <QuickHearThroughSvg iconSize={32} />
      <Text style={barStyles.text}>{messages.ME_030}</Text>
    </NotificationBar>
  );
}

function TalkThroughNotificationBar() {
  const isOn = useTalkThroughIsOn();
  return (
    <NotificationBar notice={isOn && messages.ME_208}>
      <QuickHearThroughSvg iconSize={32} />
      <Text style={barStyles.text}>{messages.ME_208}</Text>
      <ToggleSwitch
        isSwitchOn
        aria-label={messages.TALK_THROUGH}
        onChangeSwitch={() => void TalkThroughFunc.mutateIsOn(false).catch(logDebugError)}
        style={styles.toggle}
      />
    </NotificationBar>
  );
}

/** Takes no room while no bar shows. */
export const DeviceHomeNotificationContents = () => (
  <View style={[styles.strip, hasVariant('replaceHomeBackground') && styles.overPattern]}>
    <Suspense>
      <FirmwareUpdateNotificationBar />
    </Suspense>
    <QuickHearThroughNotificationBar />
    <TalkThroughNotificationBar />
  </View>
);

const styles = EStyleSheetWrapper.create({
  strip: { paddingHorizontal: 16, backgroundColor: '$backgroundSecondary' },
  overPattern: { backgroundColor: 'rgba(0,0,0,0.5)' },
  toggle: { marginLeft: 8 },
});
