import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AllowCircularButton } from '../../../Components/Buttons/AllowCircularButton';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { ControlNameContext } from '../../../Components/controlName';
import { Divider } from '../../../Components/Divider';
import { Folding } from '../../../Components/Folding';
import { Text } from '../../../Components/Text';
import { TouchArea } from '../../../Components/TouchArea';
import { SettingIconSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { hasVariant } from '../../../Logics/Theme/Theme';

/** Over the pattern of an edition, cards and buttons have a ground of their own. */
export const editionGround = () => hasVariant('needSettingCardBackground') && styles.ground;

export const CardFrame = ({ testId, children }: { testId?: string; children: ReactNode }) => (
  <View style={[styles.frame, editionGround()]} testID={testId}>
    {children}
  </View>
);

interface GearProps {
  /** The setting that it opens. */
  title: string;
  disabled?: boolean;
  onPress?: () => void;
  testId?: string;
}

export const GearButton = ({ title, disabled, onPress, testId }: GearProps) => (
  <PressableOpacity
    aria-label={`${messages.BU_12}: ${title}`}
    disabled={disabled}
    onPress={onPress}
    testID={testId}
    style={[styles.gear, disabled && styles.dimmed]}
  >
    <TouchArea width={GEAR} height={GEAR} />
    <SettingIconSvg iconSize={24} />
  </PressableOpacity>
);

/** With the id of its card. */
export const FooterTitle = ({ title, testId }: { title: string; testId?: string }) => (
  <Text numberOfLines={2} style={styles.text} testID={testId && `${testId}CloseText`}>
    {title}
  </Text>
);

interface Props {
  icon?: ReactNode;
  title: string;
  toggle?: ReactNode;
  isOpen?: boolean;
  /** Stands for the body while the card is closed. */
  footerTitle?: ReactNode;
  onPressOpenClose?: (isOpen: boolean) => void;
  onPressSetting?: () => void;
  /** Dims the card and locks the gear; what body and toggle accept is their own business. */
  disabled?: boolean;
  testId?: string;
  children?: ReactNode;
}

/** The frame of a card on the home. Without children it is its header alone. */
export function SettingCard(props: Props) {
  const { icon, title, toggle, isOpen = false, footerTitle, disabled, testId, children } = props;
  const idOf = (control: string) => testId && testId + control;

  return (
    <CardFrame testId={testId}>
      <View style={styles.header}>
        <View style={styles.icon}>{icon}</View>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <View style={disabled && styles.dimmed}>
          <ControlNameContext value={title}>{toggle}</ControlNameContext>
        </View>
      </View>
      {children !== undefined && (
        <>
          <View style={styles.divider}>
            <Divider />
          </View>
          <Folding>
            {isOpen && <View style={[styles.body, disabled && styles.dimmed]}>{children}</View>}
          </Folding>
          <View style={styles.footer}>
            <AllowCircularButton
              arrowRotate={isOpen ? 180 : 0}
              aria-label={title}
              aria-expanded={isOpen}
              onPress={() => props.onPressOpenClose?.(!isOpen)}
              testId={idOf('Allow')}
            />
            <View style={styles.summary}>
              {!isOpen &&
                (typeof footerTitle === 'string' ? (
                  <FooterTitle title={footerTitle} testId={testId} />
                ) : (
                  footerTitle
                ))}
            </View>
            <GearButton
              title={title}
              disabled={disabled}
              onPress={props.onPressSetting}
              testId={idOf('Setting')}
            />
          </View>
        </>
      )}
    </CardFrame>
  );
}

const GEAR = 32;

const styles = EStyleSheetWrapper.create({
  frame: { borderWidth: 1, borderRadius: 10, borderColor: '$textSecondary' },
  ground: { backgroundColor: 'rgba(0,0,0,0.5)' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 6,
    paddingLeft: 8,
    paddingRight: 16,
  },
  icon: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, fontSize: 14, color: '$textPrimary' },
  divider: { marginHorizontal: 16 },
  body: { paddingTop: 8, paddingHorizontal: 16 },
  footer: { flexDirection: 'row', alignItems: 'center', paddingLeft: 6, paddingRight: 12 },

  summary: { flex: 1, minHeight: 36, marginHorizontal: 6, justifyContent: 'center' },
  text: { fontSize: 14, color: '$textPrimary' },
  gear: { width: GEAR, height: GEAR, alignItems: 'center', justifyContent: 'center' },
  dimmed: { opacity: 0.4 },
});
