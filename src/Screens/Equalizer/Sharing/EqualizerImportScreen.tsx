import { Suspense, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SelectTextButton } from '../../../Components/Buttons/SelectTextButton';
import { Pressable } from '../../../Components/pressables';
import { Text } from '../../../Components/Text';
import { ToastObject } from '../../../Components/ToastObject';
import { useAppSize } from '../../../Components/useAppSize';
import { useMountEffect } from '../../../Components/useMountEffect';
import { messages } from '../../../Localization/messages';
import {
  isGrantedCameraPermission,
  requestCameraPermission,
} from '../../../Logics/Permissions/Permissions';
import { black, white } from '../../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { phone } from '../../../Native/phone';
import { logDebugError } from '../../../Utils/log';
import { hasCameraDevice } from '../../../Utils/Platform';
import { Page } from '../../Base/Page';
import { useScreenBase } from '../../Base/useScreenBase';
import { ImportDialog } from './ImportDialog';
import { SharingFooter } from './SharingFooter';
import { useEqImport } from './useEqImport';

/** Reads a setting that another phone has exported: with the camera, or from a picture. */
export function EqualizerImportScreen() {
  const { checkCode, openPicker, dialog, toast } = useEqImport();
  const [isPermitted, setPermitted] = useState(false);
  const follow = (ask: () => Promise<boolean>) => () => {
    if (hasCameraDevice) ask().then(setPermitted).catch(logDebugError);
  };
  useMountEffect(follow(requestCameraPermission));
  useScreenBase({ appStateEvents: { onAppForeground: follow(isGrantedCameraPermission) } });

  const side = useAppSize().width - 80;
  const { CodeScanner } = phone().camera;

  return (
    <Page title={messages.ME_131_04}>
      <View style={[styles.body, isPermitted && styles.behindCamera]}>
        <Suspense>{isPermitted && <CodeScanner onCodes={checkCode} />}</Suspense>
        <View style={[styles.cover, styles.above]}>
          <Text style={styles.explanation}>{messages.ME_176}</Text>
        </View>
        <View style={[styles.middle, { height: side }]}>
          <View style={styles.cover} />
          <View style={[styles.window, { width: side }]}>
            {!isPermitted && hasCameraDevice && (
              <Pressable
                role="button"
                onPress={follow(requestCameraPermission)}
                style={[StyleSheet.absoluteFill, styles.request]}
              >
                <Text style={styles.requestText}>{messages.CAMERA_PERMISSION_REQUEST}</Text>
              </Pressable>
            )}
          </View>
          <View style={styles.cover} />
        </View>
        <View style={[styles.cover, styles.below]} />
      </View>
      <SharingFooter>
        <SelectTextButton
          type="negative"
          title={messages.BU_43}
          onPress={() => void openPicker()}
        />
      </SharingFooter>
      <ToastObject ref={toast} text={messages.ME_130_04} />
      {dialog && <ImportDialog {...dialog} />}
    </Page>
  );
}

const styles = EStyleSheetWrapper.create({
  body: { flex: 1, overflow: 'hidden' },
  behindCamera: { backgroundColor: black },
  cover: { flex: 1, backgroundColor: 'rgba(0,0,0,0.76)' },
  above: { minHeight: 72, justifyContent: 'center' },
  below: { minHeight: 12 },
  explanation: {
    marginHorizontal: 20,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: white,
  },
  // A square, where the window is high enough.
  middle: { flexShrink: 1, flexDirection: 'row' },
  window: { borderWidth: 1, borderColor: 'rgba(255,255,255,0.8)' },
  request: { justifyContent: 'center', paddingHorizontal: 24 },
  requestText: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: '$textPrimary' },
});
