import type { ComponentType } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { IconProps } from '../../Icons/icon';
import { showSecondaryStateError } from '../../Logics/Alerts/Alerts';
import { darkTheme } from '../../Logics/Theme/themes';
import { ServiceType } from '../../Models/ServiceType';
import { navigate } from '../../Utils/navigation';
import type { PlainRoute } from '../../Utils/RouteName';
import { useSecondaryBudError } from '../accessors/useSecondaryBudError';
import { useShouldSetList } from '../accessors/useShouldSetList';
import { CustomizeListCell } from './CustomizeListCell';

/** The same grey in every theme. */
const iconColor = darkTheme.$textSecondary;

interface Props {
  title: string;
  icon: ComponentType<IconProps> | ImageSourcePropType;
  value?: string;
  /** Some models need both earbuds for it. */
  service?: ServiceType;
  /** Says why the setting cannot be opened now; false while it can. */
  refusal?: (() => void) | false;
  isInActive?: boolean;
  /** The row carries a dot while this onboarding setting is still to be made. */
  onboardingName?: string;
  opens: PlainRoute | (() => void);
  testId?: string;
}

const isIcon = (icon: Props['icon']): icon is ComponentType<IconProps> =>
  typeof icon === 'function';

/** What all rows of the menu do alike: they open their setting, or say why they cannot. */
export function CustomizeRow({
  icon: Icon,
  service = ServiceType.None,
  refusal = false,
  onboardingName = '',
  opens,
  ...cell
}: Props) {
  const explain = useSecondaryBudError(service) ? showSecondaryStateError : refusal;
  const open = typeof opens === 'string' ? () => navigate(opens) : opens;
  return (
    <CustomizeListCell
      {...cell}
      image={isIcon(Icon) ? <Icon color={iconColor} /> : Icon}
      isDisable={!!explain}
      needIndicator={useShouldSetList().includes(onboardingName)}
      onPress={() => (explain || open)()}
    />
  );
}
