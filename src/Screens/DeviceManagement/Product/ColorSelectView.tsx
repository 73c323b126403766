import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RadioButton, RadioButtonGroup, RadioRow } from '../../../Components/RadioButton';
import { ScrollPage } from '../../../Components/ScrollPage';
import { SettingOptionCell } from '../../../Components/SettingOptionCell';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { DeviceColorUtils } from '../../../Logics/DeviceSettings/ColorId/DeviceColorUtils';
import { DeviceColor } from '../../../Logics/DeviceSettings/DeviceColor/DeviceColor';
import { imageSource } from '../../../Logics/DeviceUtils/imageSource';
import { range } from '../../../Utils/Converters';
import { logDebugError } from '../../../Utils/log';
import { useConnectedDevice } from '../../accessors/useConnectedDevice';
import { colorAt, colorName } from './colors';
import { ProductPicture } from './ProductPicture';

/** For models that do not know their own colour. Each choice is stored at once, on the phone alone. */
export function ColorSelectView() {
  const device = useConnectedDevice();
  const [colors] = useState(() => range(DeviceColorUtils.getNumOfColorOptions()).map(colorAt));
  const [chosen, setChosen] = useState(() => colorAt(DeviceColorUtils.getConnectedDeviceColorId()));

  const choose = (colorId: number) => {
    const deviceId = getConnectedDevice()?.deviceId;
    if (deviceId === undefined) return;
    DeviceColor.save({ deviceId, colorId, isFirstSetting: false }).catch(logDebugError);
    setChosen(colorId);
  };

  return (
    <View style={styles.view}>
      <ProductPicture device={device} colorId={chosen} />
      <ScrollPage>
        <RadioButtonGroup id={chosen} onValueChange={choose}>
          {device &&
            colors.map((colorId) => (
              <RadioRow key={colorId} id={colorId}>
                <SettingOptionCell
                  title={colorName(colorId)}
                  image={imageSource(device.modelInfo, colorId)}
                  cellIconImageStyle={styles.sample}
                  actionElement={<RadioButton id={colorId} />}
                  hideBottomLine
                />
              </RadioRow>
            ))}
        </RadioButtonGroup>
      </ScrollPage>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, width: '100%' },
  sample: { marginLeft: 16, marginRight: 12 },
});
