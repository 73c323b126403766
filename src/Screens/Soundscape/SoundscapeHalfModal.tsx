import { type ReactNode, useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HalfModal } from '../../Components/HalfModal/HalfModal';
import { KnobType } from '../../Components/HalfModal/Knob';
import { messages } from '../../Localization/messages';
import { spoken } from '../../Localization/spoken';
import { logDeviceEvent } from '../../Logics/Analytics/logAnalyticsEvent';

export const COLLAPSED_HEIGHT = 150;
const EXPANDED_HEIGHT = 300;
const HALF_WAY = (COLLAPSED_HEIGHT + EXPANDED_HEIGHT) / 2;

interface Props {
  isShow: boolean;
  isLocked: boolean;
  /** Collapses the sheet when it turns on. */
  shouldCollapse: boolean;
  collapsed: ReactNode;
  expanded: ReactNode;
}

export function SoundscapeHalfModal({ isShow, isLocked, shouldCollapse, ...contents }: Props) {
  const { bottom } = useSafeAreaInsets();
  const [height, setHeight] = useState(COLLAPSED_HEIGHT);
  /** Changes in the middle of a drag, before the height does. */
  const [isExpanded, setExpanded] = useState(false);

  useEffect(() => {
    if (!shouldCollapse) return;
    setHeight(COLLAPSED_HEIGHT);
    setExpanded(false);
  }, [shouldCollapse]);

  function settle(expands: boolean): void {
    setHeight(expands ? EXPANDED_HEIGHT : COLLAPSED_HEIGHT);
    setExpanded(expands);
    if (expands) logDeviceEvent('ShowSoundscapeMaxModal', { isShowMaxModal: 'true' });
  }

  return (
    <HalfModal
      isShow={isShow}
      height={height + bottom}
      upperLimit={EXPANDED_HEIGHT + bottom}
      lockPanResponder={isLocked}
      onMove={(up) => setExpanded(height + up > HALF_WAY)}
      onEndMove={(up) => settle(height + up > HALF_WAY)}
      handleKnobType={isExpanded ? KnobType.flat : KnobType.pullingUp}
      onPressHandle={() => settle(!isExpanded)}
      aria-label={`${spoken(isExpanded ? 'hide' : 'show')}: ${messages.SOUNDSCAPE}`}
    >
      {isExpanded ? contents.expanded : contents.collapsed}
    </HalfModal>
  );
}
