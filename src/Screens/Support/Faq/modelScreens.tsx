/** The first step of the FAQ: finding one's model. */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinkRow } from '../../../Components/LinkRow';
import { ScrollPage } from '../../../Components/ScrollPage';
import { useMountEffect } from '../../../Components/useMountEffect';
import { EnvelopeSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { logAnalyticsEvent } from '../../../Logics/Analytics/logAnalyticsEvent';
import { navigateToDeviceFaq, openInquiry } from '../../../Logics/SupportContents/deviceSupport';
import { supportedModels } from '../../../Logics/SupportContents/supportedModels';
import { navigate } from '../../../Utils/navigation';
import { Page } from '../../Base/Page';
import { useScreenBase } from '../../Base/useScreenBase';
import { useScreenParams } from '../../Base/useScreenParams';
import { ModelRows } from '../ModelRows';
import { useCloseButton } from '../useCloseButton';
import { Band, NoMatch, reportedDevice, searchCaption } from './parts';
import { SearchBar } from './SearchBar';
import { isMatchWithSearch } from './search';

export function FAQStep1ViewController() {
  useScreenBase();
  const [models] = useState(supportedModels);
  useMountEffect(() => logAnalyticsEvent('OpenFAQTop', { device: reportedDevice() }));
  return (
    <Page title={messages.FU_UT_03}>
      <SearchBar
        placeHolder={messages.ME_049}
        isAsciiKeyboard
        onSearch={(query) => navigate('FAQSearchResult', { query })}
      />
      <ScrollPage>
        <ModelRows models={models} onPress={navigateToDeviceFaq} />
        <LinkRow
          title={messages.FU_UT_05}
          icon={
            <View style={styles.envelope}>
              <EnvelopeSvg iconSize={30} />
            </View>
          }
          onPress={openInquiry}
        />
      </ScrollPage>
    </Page>
  );
}

export function FAQSearchResultViewController() {
  useScreenBase();
  // Itself and the list of all models.
  useCloseButton(2);
  const { query } = useScreenParams('FAQSearchResult');
  const [models] = useState(supportedModels);
  const found = models.filter(({ modelName }) => isMatchWithSearch(modelName, query));
  return (
    <Page title={messages.FU_UT_03}>
      <Band text={searchCaption(query)} />
      <ScrollPage>
        <ModelRows models={found} highlight={query} onPress={navigateToDeviceFaq} />
        {found.length === 0 && <NoMatch text={messages.ME_051} />}
      </ScrollPage>
    </Page>
  );
}

const styles = StyleSheet.create({
  envelope: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
});
