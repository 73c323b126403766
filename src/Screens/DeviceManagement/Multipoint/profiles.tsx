/** The two profiles of a source on classic Bluetooth: music and calls. */
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { Text } from '../../../Components/Text';
import { ToggleSwitch } from '../../../Components/ToggleSwitch/ToggleSwitch';
import { useAppSize } from '../../../Components/useAppSize';
import type { IconProps } from '../../../Icons/icon';
import { A2dpIconSvg, HfpIconSvg } from '../../../Icons/sound';
import { messages } from '../../../Localization/messages';
import { hasProfile } from '../../../Logics/DeviceSettings/Multipoint/MultipointDevice';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../../../Logics/Theme/getColor';
import { BtProfile } from '../../../Models/DeviceSettingTypes';

interface SwitchProps {
  isOn: boolean;
  onChange: () => void;
}

interface RowProps {
  Icon: ComponentType<IconProps>;
  title: string;
  text: string;
  toggle?: SwitchProps | undefined;
}

const ProfileRow = ({ Icon, title, text, toggle }: RowProps) => (
  <View style={styles.row}>
    <Icon iconSize={30} color={getColor('$textTertiary')} />
    <View style={styles.texts}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{text}</Text>
    </View>
    {toggle && (
      <ToggleSwitch
        aria-label={title}
        isSwitchOn={toggle.isOn}
        onChangeSwitch={toggle.onChange}
        style={styles.toggle}
      />
    )}
  </View>
);

export const A2dpProfileDescription = ({ toggle }: Pick<RowProps, 'toggle'>) => (
  <ProfileRow
    Icon={A2dpIconSvg}
    title={messages.OP_39_01}
    text={messages.ME_159_02}
    toggle={toggle}
  />
);

export const HfpProfileDescription = ({ toggle }: Pick<RowProps, 'toggle'>) => (
  <ProfileRow
    Icon={HfpIconSvg}
    title={messages.OP_39_02}
    text={messages.ME_159_01}
    toggle={toggle}
  />
);

export const A2dpProfileController = (toggle: SwitchProps) => (
  <A2dpProfileDescription toggle={toggle} />
);
export const HfpProfileController = (toggle: SwitchProps) => (
  <HfpProfileDescription toggle={toggle} />
);

const NARROW_WIDTH = 325;

/** Under a source's name: the profiles that are connected. */
export function ProfileMarks({ profiles }: { profiles: BtProfile }) {
  const isNarrow = useAppSize().width < NARROW_WIDTH;
  const marks = [
    { profile: BtProfile.A2DP, Icon: A2dpIconSvg, word: messages.OP_38_01 },
    { profile: BtProfile.HFP, Icon: HfpIconSvg, word: messages.OP_38_02 },
  ].filter(({ profile }) => hasProfile(profiles, profile));
  return (
    <View style={styles.marks}>
      {marks.map(({ profile, Icon, word }) => (
        <View key={profile} role="img" aria-label={word} style={styles.mark}>
          <Icon color={getColor('$textSecondary')} />
          {!isNarrow && (
            <Text numberOfLines={1} style={styles.word}>
              {word}
            </Text>
          )}
        </View>
      ))}
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 8 },
  texts: { flex: 1, gap: 2 },
  title: { fontSize: 15, color: '$textPrimary' },
  text: { fontSize: 12, lineHeight: 17, color: '$textSecondary' },
  toggle: { flexShrink: 0 },
  marks: { height: 18, flexDirection: 'row', gap: 12 },
  mark: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  word: { flexShrink: 1, fontSize: 12, color: '$textSecondary' },
});
