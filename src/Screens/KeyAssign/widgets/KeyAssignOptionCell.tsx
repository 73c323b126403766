import type { ReactNode } from 'react';
import { View } from 'react-native';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { createRightArrow } from '../../../Components/createRightArrow';
import { Text } from '../../../Components/Text';
import { ToggleSwitch } from '../../../Components/ToggleSwitch/ToggleSwitch';
import { messages } from '../../../Localization/messages';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';

/** The least height of a row. */
export const OPTION_HEIGHT = 72;

interface Option {
  title: string;
  note: string;
  disable?: boolean;
}

const KeyAssignOptionCell = ({
  title,
  note,
  actionElement,
  disable,
}: Option & { actionElement: ReactNode }) => (
  <View style={[styles.cell, disable && styles.disabled]}>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.note}>{note}</Text>
    {actionElement}
  </View>
);

interface Switchable {
  isOn: boolean;
  onChange: (isOn: boolean) => void;
  disable?: boolean;
}

export const SwitchOption = ({ isOn, onChange, ...option }: Option & Switchable) => (
  <KeyAssignOptionCell
    {...option}
    actionElement={
      <ToggleSwitch
        aria-label={option.title}
        isSwitchOn={isOn}
        onChangeSwitch={onChange}
        disable={option.disable}
      />
    }
  />
);

export const LinkOption = ({ onPress, ...option }: Option & { onPress: () => void }) => (
  <PressableOpacity disabled={option.disable} onPress={onPress}>
    <KeyAssignOptionCell {...option} actionElement={createRightArrow()} />
  </PressableOpacity>
);

// The rows that the pattern screens of two generations have

export const MusicOnlyOption = (props: Switchable) => (
  <SwitchOption title={messages.OP_41_03} note={messages.ME_166_03} {...props} />
);

export const SwapSidesOption = (props: Switchable) => (
  <SwitchOption title={messages.OP_41_02} note={messages.ME_166_02} {...props} />
);

export const SelectFunctionOption = (props: { onPress: () => void; disable?: boolean }) => (
  <LinkOption title={messages.OP_42} note={messages.ME_167} {...props} />
);

const styles = EStyleSheetWrapper.create({
  cell: {
    minHeight: OPTION_HEIGHT,
    justifyContent: 'center',
    gap: 10,
    paddingVertical: 12,
    backgroundColor: '$backgroundPrimary',
  },
  disabled: { opacity: 0.5 },
  title: { marginLeft: 20, marginRight: 110, fontSize: 15, color: '$textPrimary' },
  note: { marginLeft: 20, marginRight: 110, fontSize: 13, color: 'rgb(130,130,130)' },
});
