import type { ReactNode } from 'react';
import { View } from 'react-native';
import { PressableOpacity } from '../../Components/Buttons/PressableOpacity';
import { UnbrokenText } from '../../Components/UnbrokenText';
import { HelpSvg, ManualSvg, OpenInNewSvg, VArrowSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { ConnectionManagerFunc } from '../../Logics/ConnectionManager/ConnectionManagerFunc';
import { navigateToDeviceFaq, openManual } from '../../Logics/SupportContents/deviceSupport';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../../Logics/Theme/getColor';
import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import { OutlinedBox } from './OutlinedBox';
import { RetryLayout } from './RetryLayout';

interface RowProps {
  icon: ReactNode;
  title: string;
  opensBrowser: boolean;
  onPress: () => void;
}

const Row = ({ icon, title, opensBrowser, onPress }: RowProps) => (
  <PressableOpacity style={styles.row} onPress={onPress}>
    {icon}
    <UnbrokenText style={styles.title}>{title}</UnbrokenText>
    <View style={styles.sign}>{opensBrowser ? <OpenInNewSvg /> : <VArrowSvg rotate={270} />}</View>
  </PressableOpacity>
);

interface Props {
  modelInfo: DeviceModelInfo;
  onPressClose: () => void;
}

/** Where the user finds help for one model. */
export function NavigateToDeviceInfoFaqComponent({ modelInfo, onPressClose }: Props) {
  const color = getColor('$textTertiary');
  return (
    <RetryLayout onPressRetry={ConnectionManagerFunc.retryToDetect}>
      <OutlinedBox title={modelInfo.modelName} onPressClose={onPressClose} style={styles.box}>
        <Row
          icon={<HelpSvg color={color} />}
          title={messages.FU_UT_03}
          opensBrowser={modelInfo.hasWebFaq ?? false}
          onPress={() => navigateToDeviceFaq(modelInfo)}
        />
        <Row
          icon={<ManualSvg color={color} />}
          title={messages.FU_UT_04}
          opensBrowser
          onPress={() => openManual(modelInfo)}
        />
      </OutlinedBox>
    </RetryLayout>
  );
}

const styles = EStyleSheetWrapper.create({
  box: { paddingBottom: 32 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 70,
    marginHorizontal: 12,
    paddingHorizontal: 4,
  },
  title: { flex: 1, marginHorizontal: 10, fontSize: 16, color: '$textPrimary' },
  sign: { marginRight: 4 },
});
