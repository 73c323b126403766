import { Switch, type SwitchProps } from 'react-native';
import { doesTouchCount } from '../../Utils/oneTap';
import { readerPressed } from '../screenReader';

/** The system's switch has turned before the app hears of it; unless `value` follows, it turns back. */
export const PlatformSwitch = ({ onValueChange, 'aria-label': name, ...props }: SwitchProps) => (
  <Switch
    {...props}
    // It hands the newer word on as it is, and no phone knows that.
    accessibilityLabel={name}
    onChange={({ currentTarget }) => readerPressed(currentTarget)}
    onValueChange={(isOn) => (doesTouchCount() ? onValueChange?.(isOn) : undefined)}
  />
);
