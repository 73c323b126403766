import { StyleSheet, View } from 'react-native';
import { LinkButton } from '../../Components/Buttons/LinkButton';
import { PageButton } from '../../Components/Buttons/PageButton';
import { ScrollPage } from '../../Components/ScrollPage';
import { CheckCircleoSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { getColor } from '../../Logics/Theme/Theme';
import { goBackSafe, useNavigation } from '../../Utils/navigation';
import { Page } from '../Base/Page';
import { useHeaderBack } from '../Base/useHeaderBack';
import { useScreenBase } from '../Base/useScreenBase';
import { useScreenParams } from '../Base/useScreenParams';
import { use360raCertifiedAndroid } from './hooks/use360raCertifiedAndroid';
import { Body, Footer, Heading, Logo, TITLE } from './parts';

/** In place of the entry screen, on a phone that measures the ears itself. */
export function Rudi360raCertifiedAndroidScreen() {
  useScreenBase({ backButtonOption: { action: 'NONE' } });
  const navigation = useNavigation();
  const { isDeviceGuide, exitDeviceGuide } = useScreenParams('Rudi360raCertifiedAndroid');
  const { isOptimized, isInProgress, optimizationResult, optimize } = use360raCertifiedAndroid();
  const isGuideFinished = isDeviceGuide && optimizationResult === 'SUCCESS';

  function leave(): void {
    if (!navigation.isFocused()) return;
    goBackSafe(navigation);
    if (isGuideFinished) exitDeviceGuide?.();
  }
  useHeaderBack(leave);

  return (
    <Page title={TITLE}>
      <ScrollPage>
        <Logo />
        <View style={styles.texts}>
          <Heading>{messages.RA_11}</Heading>
          {!isGuideFinished && <Body isCentered>{messages.RA_80}</Body>}
          {isOptimized && (
            <>
              <CheckCircleoSvg iconSize={50} color={getColor('$textPrimary')} />
              <Body isCentered>{messages.RA_81}</Body>
            </>
          )}
        </View>
      </ScrollPage>
      <Footer>
        {isGuideFinished ? (
          <PageButton title={messages.OP_27} enabled={!isInProgress} onPress={leave} />
        ) : (
          <>
            <PageButton
              title={isOptimized ? messages.RA_82 : messages.RA_08}
              enabled={!isInProgress}
              onPress={() => void optimize()}
            />
            <LinkButton isQuiet title={messages.BU_08} onPress={leave} />
          </>
        )}
      </Footer>
    </Page>
  );
}

const styles = StyleSheet.create({
  texts: { alignItems: 'center', gap: 16, paddingHorizontal: 24 },
});
