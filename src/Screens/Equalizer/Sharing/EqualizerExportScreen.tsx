import { type ComponentRef, useRef } from 'react';
import { ActivityIndicator, Image, ScrollView, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { SelectTextButton } from '../../../Components/Buttons/SelectTextButton';
import { FittingText } from '../../../Components/FittingText';
import { Text } from '../../../Components/Text';
import { useAppSize } from '../../../Components/useAppSize';
import { messages } from '../../../Localization/messages';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { black, white } from '../../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { EqMode } from '../../../Models/Equalizer';
import { phone } from '../../../Native/phone';
import { LocalImages } from '../../../Utils/LocalImages';
import { logDebug, logDebugError } from '../../../Utils/log';
import { goBackSafe, useNavigation } from '../../../Utils/navigation';
import { useEqCurrentNickname, useEqCurrentParam } from '../../accessors/useEq';
import { Page } from '../../Base/Page';
import { useScreenBase } from '../../Base/useScreenBase';
import { useEqV2Mode } from '../hooks/useEqV2Mode';
import { useIsReady } from '../hooks/useIsReady';
import { encodeQrParam } from './qrPayload';
import { SharingFooter } from './SharingFooter';

const CODE_SIZE = 200;

/** The current setting as a QR code on a card, which can be shared as a picture. */
export function EqualizerExportScreen() {
  useScreenBase();
  const navigation = useNavigation();
  const { eqMode = EqMode.GEQ } = useEqV2Mode();
  const name = useEqCurrentNickname() ?? '';
  const param = useEqCurrentParam();
  const device = getConnectedDevice();
  const text = device ? encodeQrParam({ name, param }, device.modelType, eqMode) : '';
  const isReady = useIsReady();
  const isSmallPhone = useAppSize().height_body < 600;
  const card = useRef<ComponentRef<typeof View>>(null);
  const isSharing = useRef(false);

  async function onCapture(): Promise<void> {
    if (isSharing.current || !card.current) return;
    isSharing.current = true;
    try {
      const url = await phone().pictures.capture(card.current);
      await phone().share({ url, type: 'image/jpeg', title: 'title' });
      logDebug(`shared: ${url}`);
    } catch (error) {
      logDebugError(error);
    } finally {
      isSharing.current = false;
    }
  }

  return (
    <Page title={messages.ME_131_03}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.explanation}>{messages.ME_175}</Text>
        <View style={styles.corners}>
          <View
            ref={card}
            collapsable={false}
            style={[styles.card, isSmallPhone && styles.lowCard]}
          >
            <View accessible role="img" aria-label={messages.BU_46} style={styles.code}>
              {isReady && text ? (
                <>
                  <QRCode
                    value={text}
                    size={CODE_SIZE}
                    ecl="M"
                    color={black}
                    backgroundColor={white}
                  />
                  <Image source={LocalImages.home_icon} style={styles.icon} />
                </>
              ) : (
                <ActivityIndicator size="large" color="grey" />
              )}
            </View>
            <FittingText style={styles.name}>{name}</FittingText>
          </View>
        </View>
      </ScrollView>
      <SharingFooter>
        <SelectTextButton
          type="negative"
          title={messages.Back}
          onPress={() => goBackSafe(navigation)}
        />
        <SelectTextButton
          type="positive"
          title={messages.BU_46}
          enabled={isReady}
          onPress={() => void onCapture()}
        />
      </SharingFooter>
    </Page>
  );
}

const styles = EStyleSheetWrapper.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'space-evenly', gap: 8 },
  explanation: {
    marginTop: 8,
    marginHorizontal: 20,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: '$textPrimary',
  },
  // Outside the captured view: a JPEG would fill round corners with black.
  corners: {
    overflow: 'hidden',
    borderRadius: 10,
    borderWidth: 1,
    borderColor: '$surfaceSecondary',
  },
  card: { width: 280, alignItems: 'center', gap: 24, paddingVertical: 40, backgroundColor: white },
  lowCard: { gap: 10, paddingTop: 24, paddingBottom: 12 },
  code: { width: CODE_SIZE, height: CODE_SIZE, alignItems: 'center', justifyContent: 'center' },
  icon: {
    position: 'absolute',
    width: 50,
    height: 50,
    borderRadius: 12,
    backgroundColor: white,
  },
  name: { maxWidth: 240, fontSize: 32, textAlign: 'center', color: black },
});
