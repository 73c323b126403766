import type { ReactElement } from 'react';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { SpringButton } from '../../../Components/Buttons/SpringButton';
import { Text } from '../../../Components/Text';
import { TouchArea } from '../../../Components/TouchArea';
import { ChannelIconSvg, CurrentLocationSvg, RouteSvg } from '../../../Icons';
import { LanguageCode, language, messages } from '../../../Localization/messages';
import type { LocatorPosition } from '../../../Logics/ProductLocator/LocatorPosition';
import { openDirections } from '../../../Logics/ProductLocator/mapLinks';
import { sumi_50 } from '../../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { getColor, isDark } from '../../../Logics/Theme/Theme';
import { nameOf, type Side } from './sides';

const BUTTON_SIZE = 36;

const RoundButton = (props: { sign: ReactElement; label: string; onPress: () => void }) => (
  <SpringButton
    width={BUTTON_SIZE}
    height={BUTTON_SIZE}
    textColor={getColor('$textPrimary')}
    backgroundColor={getColor('$backgroundPrimary')}
    borderColor={sumi_50}
    dropShadow={!isDark()}
    innerItem={props.sign}
    aria-label={props.label}
    onPress={props.onPress}
  />
);

export const LocatorSpringButton = (props: { deviceType: Side; onPress: (side: Side) => void }) => (
  <RoundButton
    sign={<ChannelIconSvg type={props.deviceType} />}
    label={nameOf(props.deviceType)}
    onPress={() => props.onPress(props.deviceType)}
  />
);

export const CurrentLocationButton = ({ onPress }: { onPress: () => void }) => (
  <RoundButton sign={<CurrentLocationSvg />} label={messages.USER_BUTTON} onPress={onPress} />
);

export const RouteButton = ({ destination }: { destination: LocatorPosition }) => (
  <PressableOpacity style={styles.pill} onPress={() => openDirections(destination)}>
    <TouchArea height={BUTTON_SIZE - 2} />
    <RouteSvg iconSize={20} />
    <Text style={[styles.title, { fontSize: language === LanguageCode.Russia ? 12 : 14 }]}>
      {messages.ROUTE}
    </Text>
  </PressableOpacity>
);

const styles = EStyleSheetWrapper.create({
  pill: {
    height: BUTTON_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 10,
    paddingRight: 14,
    borderWidth: 1,
    borderRadius: BUTTON_SIZE / 2,
    borderColor: '$componentSecondary',
    backgroundColor: '$backgroundPrimary',
  },
  title: { color: '$textPrimary' },
});
