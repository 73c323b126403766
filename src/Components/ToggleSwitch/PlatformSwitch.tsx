import { Switch, type SwitchProps } from 'react-native';
import { doesTouchCount } from '../../Utils/oneTap';

/** The system's switch has turned before the app hears of it; unless `value` follows, it turns back. */
export const PlatformSwitch = ({ onValueChange, ...props }: SwitchProps) => (
  <Switch
    {...props}
    onValueChange={(isOn) => (doesTouchCount() ? onValueChange?.(isOn) : undefined)}
  />
);
