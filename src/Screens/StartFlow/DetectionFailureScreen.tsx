import { useState } from 'react';
import { Text } from '../../Components/Text';
import { testId } from '../../Components/testId';
import { messages } from '../../Localization/messages';
import { ConnectionManagerFunc } from '../../Logics/ConnectionManager/ConnectionManagerFunc';
import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import { phone } from '../../Native/phone';
import { useScreenParams } from '../Base/useScreenParams';
import { CompanyLogo } from './CompanyLogo';
import { NavigateToDeviceInfoFaqComponent } from './NavigateToDeviceInfoFaqComponent';
import { OutlinedRow } from './OutlinedRow';
import { RetryLayout } from './RetryLayout';
import { StartScreen } from './StartScreen';
import { SupportedDeviceListComponent } from './SupportedDeviceListComponent';
import { texts } from './texts';
import { useStartScreen } from './useStartScreen';

type View = 'default' | 'ShowDeviceList' | 'NavigationToFaq';

const CannotConnectComponent = ({
  onPressShowDeviceList,
}: {
  onPressShowDeviceList: () => void;
}) => (
  <RetryLayout onPressRetry={ConnectionManagerFunc.retryToDetect}>
    <Text style={texts.failure}>{messages.ME_242}</Text>
    <Text style={texts.explanation}>{messages.ME_236}</Text>
    <OutlinedRow title={messages.BU_56_03} leads="down" onPress={onPressShowDeviceList} />
  </RetryLayout>
);

/** No supported device was found, or the user did not find theirs in the list. */
export function DetectionFailureScreen() {
  const { isShowSupportList = false } = useScreenParams('DetectionFailure');
  const [view, setView] = useState<View>(isShowSupportList ? 'ShowDeviceList' : 'default');
  const [modelInfo, setModelInfo] = useState<DeviceModelInfo>();

  const goBack = () => {
    if (view === 'default') phone().app.exit();
    else setView(view === 'NavigationToFaq' ? 'ShowDeviceList' : 'default');
  };
  useStartScreen('CUSTOM', goBack);
  const showSupport = (model: DeviceModelInfo) => {
    setModelInfo(model);
    setView('NavigationToFaq');
  };

  return (
    <StartScreen testId={testId.detectionFailure}>
      <CompanyLogo />
      {view === 'default' && (
        <CannotConnectComponent onPressShowDeviceList={() => setView('ShowDeviceList')} />
      )}
      {view === 'ShowDeviceList' && (
        <SupportedDeviceListComponent
          isShowFaqLink
          isShowDetectButton
          isShowSupportList={isShowSupportList}
          onPressDeviceList={showSupport}
          onPressClose={() => setView('default')}
        />
      )}
      {view === 'NavigationToFaq' && modelInfo && (
        <NavigateToDeviceInfoFaqComponent
          modelInfo={modelInfo}
          onPressClose={() => setView('ShowDeviceList')}
        />
      )}
    </StartScreen>
  );
}
