import { View } from 'react-native';
import { FwUpdateSelectButton } from '../../Components/Buttons/FwUpdateSelectButton';
import { DialogContent, DialogMessage, DialogTitle } from '../../Components/Dialog/DialogContent';
import { type DialogPage, drawDialog } from '../../Components/Dialog/drawDialog';
import { Text } from '../../Components/Text';
import { testId } from '../../Components/testId';
import { black } from '../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { Busy } from './dialogKit';
import { texts } from './updateMessages';

export interface FwUpdateProgressDialogParams {
  message: string;
  /** Percent. */
  progress: number;
  enableIndicator: boolean;
  cancelable: boolean;
  /** The dialog stays: it is the handler's to close. */
  onCanceled?: () => void;
}

export const toTenths = (percent: number) => Math.round(percent * 10) / 10;

export function FwUpdateProgressDialog(params: FwUpdateProgressDialogParams) {
  const { message, progress, enableIndicator, cancelable, onCanceled } = params;
  const percent = toTenths(progress);
  return (
    <DialogContent>
      <DialogTitle title={texts.MESSAGE_FW_UPDATE} />
      <DialogMessage message={message} />
      {enableIndicator && <Busy below={10} />}
      <View
        style={styles.progress}
        accessible
        role="progressbar"
        aria-label={texts.MESSAGE_FW_UPDATE}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={Math.floor(percent)}
      >
        <Text style={styles.percent}>{`${percent}%`}</Text>
        <View style={styles.track}>
          <View style={[styles.fill, { width: `${progress}%` }]} />
        </View>
      </View>
      {cancelable && onCanceled && (
        <FwUpdateSelectButton
          type="negative"
          title={texts.MESSAGE_CANCEL}
          noNeedMarginBottom
          testId={testId.fwUpdateCancel}
          onPress={onCanceled}
        />
      )}
    </DialogContent>
  );
}

/** The views of a transfer share its page. One that stands alone names its dialog. */
type Place = DialogPage | number;

/** Each call draws the dialog anew in its place. */
export function showFwUpdateProgressDialog(
  place: Place,
  params: FwUpdateProgressDialogParams,
): Promise<void> {
  const content = <FwUpdateProgressDialog {...params} />;
  return typeof place === 'number' ? drawDialog(place, content) : place.draw(content);
}

const showWaiting = (place: Place, message: string, progress: number) =>
  showFwUpdateProgressDialog(place, {
    message,
    progress,
    enableIndicator: true,
    cancelable: false,
  });

export const showUpdatePreparing = (place: Place) => showWaiting(place, texts.MESSAGE_PREPARING, 0);

export const showUpdateProgressCommiting = (place: Place, progress: number) =>
  showWaiting(place, texts.MESSAGE_UPDATING, progress);

export const showUpdateProgressRebooting = (place: Place, progress: number) =>
  showWaiting(place, texts.MESSAGE_REBOOTING, progress);

export const showUpdateProgress = (
  place: Place,
  progress: number,
  onCanceled: () => void,
  isLinkLost = false,
) =>
  showFwUpdateProgressDialog(place, {
    message: isLinkLost ? texts.MESSAGE_BT_WARN : texts.MESSAGE_UPDATING,
    progress,
    enableIndicator: false,
    cancelable: true,
    onCanceled,
  });

const styles = EStyleSheetWrapper.create({
  progress: { width: '100%', marginBottom: 24 },
  percent: { marginBottom: 6, fontSize: 15, fontVariant: ['tabular-nums'], color: black },
  track: { height: 3, backgroundColor: '#C8C8C8' },
  fill: { height: 3, backgroundColor: black },
});
