import { useState } from 'react';
import type { QuickGuideScene } from '../../../Content/QuickGuides/QuickGuideScene';
import { tutorials } from '../../../Content/QuickGuides/tutorials';
import { language, messages } from '../../../Localization/messages';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { getModelNameForAPI } from '../../../Logics/DeviceUtils/DeviceUtils';
import { goBackSafe, useNavigation } from '../../../Utils/navigation';
import { useHeaderBack } from '../../Base/useHeaderBack';
import { useHeaderTitle } from '../../Base/useHeaderTitle';
import { useScreenBase } from '../../Base/useScreenBase';
import { useCloseButton } from '../useCloseButton';
import { QuickGuideView } from './QuickGuideView';

function getTutorialFromModelName(): QuickGuideScene[] {
  const key = getModelNameForAPI(getConnectedDevice()?.modelInfo.modelName ?? '');
  return [...(tutorials.devices[key]?.[language] ?? [])];
}

/** The illustrated instructions of the connected device, page by page. */
export function QuickGuideScreen() {
  useScreenBase({ backButtonOption: { action: 'NONE' } });
  useHeaderTitle(messages.FU_CU_07);
  useCloseButton(1);
  const navigation = useNavigation();
  const [index, setIndex] = useState(0);
  useHeaderBack(() => (index === 0 ? goBackSafe(navigation) : setIndex(index - 1)));

  const scenes = getTutorialFromModelName();
  const isLast = index === scenes.length - 1;
  return (
    <QuickGuideView scene={scenes[index]} onNext={isLast ? undefined : () => setIndex(index + 1)} />
  );
}
