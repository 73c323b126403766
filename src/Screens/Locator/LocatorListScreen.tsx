import { useCallback, useState } from 'react';
import { Image, View } from 'react-native';
import { HeaderIconButton } from '../../Components/Header/HeaderIconButton';
import { LinkRow } from '../../Components/LinkRow';
import { FramedNoticeRow } from '../../Components/notices';
import { PageFoot } from '../../Components/PageFoot';
import { ScrollPage } from '../../Components/ScrollPage';
import { Text } from '../../Components/Text';
import { SettingIconSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { DeviceColor } from '../../Logics/DeviceSettings/DeviceColor/DeviceColor';
import {
  isInstalledBaiduMapApp,
  isNotSupportGoogleMap,
  openMapAppForChina,
} from '../../Logics/ProductLocator/mapLinks';
import type { ProductLocatorRecord } from '../../Logics/ProductLocator/ProductLocatorData';
import { ProductLocatorFunc } from '../../Logics/ProductLocator/ProductLocatorFunc';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { DEVICE_MODEL_INFO_LIST } from '../../Models/DeviceModelInfoList';
import { LocalImages } from '../../Utils/LocalImages';
import { logDebugError } from '../../Utils/log';
import { navigate, useNavigation } from '../../Utils/navigation';
import { isAndroid } from '../../Utils/Platform';
import { useProductLocatorSetting } from '../accessors/useProductLocatorSetting';
import { Page } from '../Base/Page';
import { useHeaderRight } from '../Base/useHeaderRight';
import { useScreenBase } from '../Base/useScreenBase';
import { ModelPicture } from '../StartFlow/ModelPicture';
import { CoordTypeAlertForChina, CoordTypeDialogForChina } from './China/CoordTypeForChina';
import { EarbudsDialogForChina } from './China/EarbudsDialogForChina';

const openSetting = () => navigate('LocatorSetting');

const headerRight = () => (
  <HeaderIconButton name={messages.BU_12} onPress={openSetting}>
    <SettingIconSvg iconSize={24} />
  </HeaderIconButton>
);

const usesBaiduMaps = async () =>
  isAndroid() && (await isNotSupportGoogleMap()) && isInstalledBaiduMapApp();

function Picture({ deviceId, modelType }: ProductLocatorRecord) {
  const model = DEVICE_MODEL_INFO_LIST.get(modelType);
  const colorId = DeviceColor.getColorId(deviceId);
  return (
    <View style={styles.backdrop}>
      {model && <ModelPicture modelInfo={model} colorId={colorId} style={styles.picture} />}
    </View>
  );
}

/** Every device whose place the locator has saved. */
export function LocatorListScreen() {
  const navigation = useNavigation();
  const { isEnabled } = useProductLocatorSetting();
  const [isAuthorized, setAuthorized] = useState(true);
  const [hasCoordNotice, setCoordNotice] = useState(false);
  const [selected, setSelected] = useState<ProductLocatorRecord>();
  const [dialog, setDialog] = useState<'earbuds' | 'coordType'>();

  const refresh = useCallback(() => {
    setAuthorized(ProductLocatorFunc.isAuthorized());
    if (isEnabled) usesBaiduMaps().then(setCoordNotice).catch(logDebugError);
  }, [isEnabled]);
  useScreenBase({
    navigationEvents: { viewWillFocus: refresh },
    appStateEvents: { onAppForeground: refresh },
  });
  useHeaderRight(headerRight);

  const open = async (data: ProductLocatorRecord) => {
    const isAppleMap = await isNotSupportGoogleMap();
    if (!navigation.isFocused()) return;
    if (!isAppleMap || !isAndroid()) navigate('LocatorMap', { data, isAppleMap });
    else if (DEVICE_MODEL_INFO_LIST.get(data.modelType)?.isTw) {
      setSelected(data);
      setDialog('earbuds');
    } else openMapAppForChina(data.rightPosition, data.name);
  };
  const close = () => setDialog(undefined);

  const records = ProductLocatorFunc.getSavedLocations();
  const isRecording = isEnabled && isAuthorized;
  return (
    <Page title={messages.ME_036}>
      <ScrollPage>
        <Text style={styles.heading}>{records.length > 0 ? messages.ME_035 : messages.ME_046}</Text>
        {records.map((record) => (
          <LinkRow
            key={record.deviceId}
            title={record.name}
            icon={<Picture {...record} />}
            onPress={() => void open(record).catch(logDebugError)}
          />
        ))}
      </ScrollPage>
      {!isRecording && (
        <PageFoot>
          <FramedNoticeRow
            icon={<Image source={LocalImages.firmware_available} style={styles.noticeImage} />}
            text={isAuthorized ? messages.ME_124_01 : messages.ME_124_02}
            onPress={openSetting}
          />
        </PageFoot>
      )}
      {isRecording && hasCoordNotice && (
        <PageFoot>
          <CoordTypeAlertForChina onPress={() => setDialog('coordType')} />
        </PageFoot>
      )}
      <EarbudsDialogForChina data={selected} visible={dialog === 'earbuds'} onDismiss={close} />
      <CoordTypeDialogForChina visible={dialog === 'coordType'} onDismiss={close} />
    </Page>
  );
}

const styles = EStyleSheetWrapper.create({
  heading: {
    margin: 20,
    marginTop: 24,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: '$textTertiary',
  },
  backdrop: {
    width: 64,
    height: 64,
    marginRight: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: '$surfaceTertiary',
  },
  picture: { width: 52, height: 52 },
  noticeImage: { width: 24, height: 24 },
});
