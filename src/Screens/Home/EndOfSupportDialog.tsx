import { useState } from 'react';
import { CheckBox } from '../../Components/CheckBox';
import { StyledDialog } from '../../Components/Dialog/StyledDialog';
import { testId } from '../../Components/testId';
import { messages } from '../../Localization/messages';
import { logAnalyticsEvent } from '../../Logics/Analytics/logAnalyticsEvent';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import {
  type EosDateInfo,
  getEosDateInfo,
  saveDialogCheckValue,
} from '../../Logics/DeviceUtils/EndOfSupport';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../../Logics/Theme/Theme';
import { logDebugError } from '../../Utils/log';
import { useConnectedDevice } from '../accessors/useConnectedDevice';

function messageOf({ endOfSupportDate, isExceeded }: EosDateInfo, modelName: string): string {
  const [year = '', month = ''] = endOfSupportDate.split('-');
  return (isExceeded ? messages.END_OF_SUPPORT_POST_MESSAGE : messages.END_OF_SUPPORT_PRE_MESSAGE)
    .replace('[xxx]', () => modelName)
    .replace('[yyyy]', year)
    .replace('[mm]', String(Number(month)));
}

interface Props {
  testDevice?: NkDevice | undefined;
}

/** Comes with each new home screen until the user wants no more of it. */
export function EndOfSupportDialog({ testDevice }: Props) {
  const { modelName = '' } = (useConnectedDevice() ?? testDevice)?.modelInfo ?? {};
  const [info] = useState(() => getEosDateInfo(modelName));
  const [visible, setVisible] = useState(info?.needAnnounce ?? false);
  const [neverShow, setNeverShow] = useState(false);
  if (!info) return null;

  const close = () => {
    if (neverShow) saveDialogCheckValue(info.isExceeded).catch(logDebugError);
    setVisible(false);
    logAnalyticsEvent('ShowEpsDialog', { device: modelName, neverShow });
  };

  return (
    <StyledDialog
      visible={visible}
      title={messages.END_OF_SUPPORT_TITLE}
      message={messageOf(info, modelName)}
      contents={
        <CheckBox
          checked={neverShow}
          text={messages.ME_155}
          textStyle={styles.choice}
          color={getColor('$textPrimary')}
          isOverButtons
          onPress={() => setNeverShow(!neverShow)}
        />
      }
      button={[{ title: messages.BU_23, type: 'positive', onPress: close }]}
      testId={testId.endOfSupportDialog}
    />
  );
}

const styles = EStyleSheetWrapper.create({ choice: { color: '$textPrimary' } });
