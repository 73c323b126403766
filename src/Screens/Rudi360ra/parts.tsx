/** What the screens of 360 Reality Audio share. */
import type { ReactNode } from 'react';
import { Image, type ImageStyle, type StyleProp, View } from 'react-native';
import { LinkButton } from '../../Components/Buttons/LinkButton';
import { PageFoot } from '../../Components/PageFoot';
import { Text } from '../../Components/Text';
import { useAppSize } from '../../Components/useAppSize';
import { messages } from '../../Localization/messages';
import { confirmSetting } from '../../Logics/Alerts/confirmSetting';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { getThemeAsset } from '../../Logics/Theme/Theme';
import { phone } from '../../Native/phone';

/** The same in every language. */
export const TITLE = '360 Reality Audio';

export const mirrored = { transform: [{ scaleX: -1 }] };

/** As large as on a phone, also in a wide window. */
export const useLogoSize = () => Math.min(useAppSize().width - 200, 230);

export function Logo() {
  const size = useLogoSize();
  return (
    <Image
      source={getThemeAsset('rudi_360ra_logo')}
      resizeMode="contain"
      style={[styles.logo, { width: size, height: size }]}
    />
  );
}

/** As in a mirror, which is how users know their face. The file itself is not mirrored. */
export function Photo({ uri, style }: { uri: string; style: StyleProp<ImageStyle> }) {
  const { Picture } = phone().pictures;
  return <Picture uri={uri} style={[style, mirrored]} />;
}

export function AppIcon({ uri, size }: { uri: string | undefined; size: number }) {
  const { Picture } = phone().pictures;
  const square = { width: size, height: size };
  return uri ? <Picture uri={uri} style={square} /> : <View style={square} />;
}

interface TouchTextProps {
  message: string;
  onPress: () => void;
  testId?: string;
  /** A 'link' leads out of the app. */
  role?: 'button' | 'link';
  isCentered?: boolean;
}

export const TouchText = ({ message, testId = '', isCentered, ...link }: TouchTextProps) => (
  <LinkButton
    {...link}
    isQuiet
    title={message}
    testID={testId}
    align={isCentered ? 'center' : 'left'}
    style={styles.link}
  />
);

export const Heading = ({ children }: { children: string }) => (
  <Text role="heading" style={styles.heading}>
    {children}
  </Text>
);

export const Body = ({ children, isCentered }: { children: string; isCentered?: boolean }) => (
  <Text style={[styles.body, isCentered && styles.centered]}>{children}</Text>
);

export const Note = ({ children }: { children: string }) => (
  <Text style={styles.note}>{children}</Text>
);

/** The buttons at the foot of a screen. */
export const Footer = ({ children }: { children: ReactNode }) => (
  <PageFoot>
    <View style={styles.footer}>{children}</View>
  </PageFoot>
);

/** Asks before a step back that loses photos. */
export function afterDiscardQuestion(goBack: () => void): void {
  void confirmSetting({ message: messages.RA_120, yes: messages.RA_121, isDestructive: true }).then(
    (isAgreed) => isAgreed && goBack(),
  );
}

const styles = EStyleSheetWrapper.create({
  logo: { alignSelf: 'center', marginVertical: 20 },
  link: { paddingVertical: 8 },
  centered: { textAlign: 'center' },
  heading: {
    fontSize: 17,
    lineHeight: 24,
    fontWeight: '600',
    textAlign: 'center',
    color: '$textPrimary',
  },
  body: { fontSize: 14, lineHeight: 21, color: '$textPrimary' },
  note: { fontSize: 12, lineHeight: 18, color: '$textSecondary' },
  footer: { gap: 4, paddingTop: 12, paddingBottom: 11 },
});
