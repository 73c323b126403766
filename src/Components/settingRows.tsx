/** The rows that settings screens are made of. */
import type { ComponentType, ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import type { IconProps } from '../Icons/icon';
import { EStyleSheetWrapper } from '../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../Logics/Theme/Theme';
import { RadioButton, RadioButtonGroup, RadioRow } from './RadioButton';
import { SettingOptionCell } from './SettingOptionCell';
import { Text } from './Text';
import { ToggleSwitch } from './ToggleSwitch/ToggleSwitch';

type Icon = ComponentType<IconProps>;

const greyIcon = (Icon?: Icon): ReactElement | undefined =>
  Icon && <Icon color={getColor('$textSecondary')} />;

interface SwitchRowProps {
  title: string;
  icon?: Icon;
  note?: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
  disable?: boolean;
  testId?: string;
}

export const SwitchRow = ({ title, icon, note, isOn, onChange, ...toggle }: SwitchRowProps) => (
  <SettingOptionCell
    title={title}
    image={greyIcon(icon)}
    note={note}
    actionElement={
      <ToggleSwitch isSwitchOn={isOn} onChangeSwitch={(on) => void onChange(on)} {...toggle} />
    }
    hideBottomLine
  />
);

export interface Option {
  id: number;
  title: string;
  icon?: Icon;
  note?: string | undefined;
  testId?: string;
}

interface OptionsProps {
  options: readonly Option[];
  chosen: number;
  /** Not called for the one that is chosen already. */
  onChoose: (id: number) => void;
  disable?: boolean;
}

/** One under the other. */
export const OptionList = ({ options, chosen, onChoose, disable }: OptionsProps) => (
  <RadioButtonGroup id={chosen} onValueChange={(id) => void onChoose(id)}>
    {options.map(({ id, title, icon, note, testId }) => (
      <RadioRow key={id} id={id} disable={disable}>
        <SettingOptionCell
          title={title}
          image={greyIcon(icon)}
          note={note}
          actionElement={<RadioButton id={id} testId={testId} disable={disable} />}
          hideBottomLine
        />
      </RadioRow>
    ))}
  </RadioButtonGroup>
);

const RadioCell = ({ text, id, disable }: { text: string; id: number; disable?: boolean }) => (
  <RadioRow id={id} disable={disable} style={styles.radioCell}>
    <Text style={styles.radioText}>{text}</Text>
    <RadioButton id={id} aria-label={text} disable={disable} />
  </RadioRow>
);

/** Side by side, for two or three short words. */
export const OptionRow = ({ options, chosen, onChoose, disable }: OptionsProps) => (
  <RadioButtonGroup id={chosen} onValueChange={(id) => void onChoose(id)}>
    <View style={styles.optionRow}>
      {options.map(({ id, title }) => (
        <RadioCell key={id} text={title} id={id} disable={disable} />
      ))}
    </View>
  </RadioButtonGroup>
);

interface SectionProps {
  label?: string;
  description?: string;
  /** It hangs on a switch that is off. */
  isDimmed?: boolean;
  children?: ReactNode;
}

export const Section = ({ label, description, isDimmed = false, children }: SectionProps) => (
  <View style={isDimmed && styles.dimmed}>
    {label && (
      <Text role="heading" style={styles.label}>
        {label}
      </Text>
    )}
    {description && <Text style={[styles.description, !label && styles.first]}>{description}</Text>}
    {children}
  </View>
);

/** Parts one list from the next. */
export const BandHeading = ({ children }: { children: string }) => (
  <Text role="heading" style={styles.band}>
    {children}
  </Text>
);

const styles = EStyleSheetWrapper.create({
  optionRow: { minHeight: 60, flexDirection: 'row', marginHorizontal: 20 },
  radioCell: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
  },
  radioText: {
    flexShrink: 1,
    fontSize: 15,
    textAlign: 'right',
    color: '$textPrimary',
  },
  band: {
    paddingVertical: 10,
    paddingHorizontal: 20,
    fontSize: 13,
    color: '$textTertiary',
    backgroundColor: '$backgroundSecondary',
  },
  dimmed: { opacity: 0.4 },
  first: { marginTop: 16 },
  label: {
    marginTop: 20,
    marginHorizontal: 20,
    fontSize: 15,
    fontWeight: '600',
    color: '$textPrimary',
  },
  description: {
    marginTop: 8,
    marginHorizontal: 20,
    fontSize: 13,
    lineHeight: 18,
    color: '$textSecondary',
  },
});
