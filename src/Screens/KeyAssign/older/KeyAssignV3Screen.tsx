import type { ComponentType } from 'react';
import { HeaderIconButton } from '../../../Components/Header/HeaderIconButton';
import { ManualSvg } from '../../../Icons';
import { messages, useLanguage } from '../../../Localization/messages';
import { getColor, useAppTheme } from '../../../Logics/Theme/Theme';
import { DeviceModelType } from '../../../Models/ProductIds';
import { navigate } from '../../../Utils/navigation';
import { useConnectedDevice } from '../../accessors/useConnectedDevice';
import { Page } from '../../Base/Page';
import { useHeaderRight } from '../../Base/useHeaderRight';
import { useScreenBase } from '../../Base/useScreenBase';
import { PatternPreviewScrollContainer } from '../widgets/PatternPreviewScrollContainer';
import { AssignPreview } from './AssignPreview';
import { Lun6KeyAssign, Orb8KeyAssign } from './patternPanels';

const PANELS: Readonly<Record<number, { Panel: ComponentType; rows: number }>> = {
  [DeviceModelType.NKP_ORB8]: { Panel: Orb8KeyAssign, rows: 3 },
  [DeviceModelType.NKP_LUN6]: { Panel: Lun6KeyAssign, rows: 4 },
};

function GuideButton() {
  useAppTheme('GuideButton');
  useLanguage();
  return (
    <HeaderIconButton name={messages.FU_CU_20} onPress={() => navigate('OperationGuide')}>
      <ManualSvg iconSize={36} color={getColor('$textSecondary')} />
    </HeaderIconButton>
  );
}

const guideButton = () => <GuideButton />;

export function KeyAssignV3Screen() {
  useScreenBase();
  useHeaderRight(guideButton);
  return (
    <Page title={messages.FU_CU_04}>
      <KeyAssignViewV3 />
    </Page>
  );
}

function KeyAssignViewV3() {
  const device = useConnectedDevice();
  const panel = device ? PANELS[device.modelInfo.productId] : undefined;
  return (
    <PatternPreviewScrollContainer
      childrenItemsCount={panel?.rows ?? 1}
      previewContent={<AssignPreview />}
    >
      {panel && <panel.Panel />}
    </PatternPreviewScrollContainer>
  );
}
