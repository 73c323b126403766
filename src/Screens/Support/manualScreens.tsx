import { useState } from 'react';
import { ScrollPage } from '../../Components/ScrollPage';
import { ContentsManager } from '../../Content/ContentsManager';
import { messages } from '../../Localization/messages';
import { getModelNameForAPI } from '../../Logics/DeviceUtils/DeviceUtils';
import { openManual, openPage } from '../../Logics/SupportContents/deviceSupport';
import { supportedModels } from '../../Logics/SupportContents/supportedModels';
import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';
import { ModelRows } from './ModelRows';

interface Props {
  title: string;
  onPress: (model: DeviceModelInfo) => void;
}

function ModelList({ title, onPress }: Props) {
  const [models] = useState(supportedModels);
  return (
    <Page title={title}>
      <ScrollPage>
        <ModelRows models={models} onPress={onPress} />
      </ScrollPage>
    </Page>
  );
}

export function UserManualViewController() {
  useScreenBase();
  return <ModelList title={messages.FU_UT_04} onPress={openManual} />;
}

const openServiceParts = ({ modelName }: DeviceModelInfo) =>
  openPage(ContentsManager.getServicePartsUrl(getModelNameForAPI(modelName)));

export function ServicePartsInformationViewController() {
  useScreenBase();
  return <ModelList title={messages.FU_UT_06} onPress={openServiceParts} />;
}
