import { useState } from 'react';
import { BackgroundImageContainer } from '../../Components/BackgroundImageContainer';
import { ScrollPage } from '../../Components/ScrollPage';
import { TabBar } from '../../Components/TabBar';
import { testId } from '../../Components/testId';
import { messages } from '../../Localization/messages';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { CustomizeTabValue } from '../../Models/HomeFunctions';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';
import { DeviceTestButton } from '../Developer/DeviceTestButton';
import { CustomizeScreenHeader } from './CustomizeScreenHeader';
import { getListItems } from './getListItems';

const tabs = () => [
  { value: CustomizeTabValue.AUDIO, title: messages.CUSTOMIZE_AUDIO, testId: testId.audioTab },
  { value: CustomizeTabValue.SYSTEM, title: messages.CUSTOMIZE_SYSTEM, testId: testId.systemTab },
];

/** Every setting that the connected model offers, with its present value. */
export function CustomizeScreen() {
  useScreenBase();
  const [tab, setTab] = useState<CustomizeTabValue>(CustomizeTabValue.AUDIO);
  const device = getConnectedDevice();
  const hasTabs = device?.modelInfo.needCustomizeTab ?? false;

  return (
    <Page title={messages.FU_CU_01}>
      <CustomizeScreenHeader />
      {hasTabs && <TabBar tabs={tabs()} tabValue={tab} onPressTab={setTab} />}
      <BackgroundImageContainer>
        {/* Each tab begins at its top. */}
        <ScrollPage key={tab}>
          {getListItems().map(({ category, isSupport, itemComponent: Item }, place) => {
            const isShown = device && (!hasTabs || category === tab) && isSupport(device);
            // biome-ignore lint/suspicious/noArrayIndexKey: the table never changes
            return isShown && <Item key={`${category}-${place}`} />;
          })}
        </ScrollPage>
        {device && <DeviceTestButton device={device} />}
      </BackgroundImageContainer>
    </Page>
  );
}
