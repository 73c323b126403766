import { useEffect, useRef, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import type { CodeScannerProps } from '../../src/Native/facilities/Camera';
import type { PhoneCore } from './PhoneCore';

/** From one reading of a code to the next. */
const READING_MS = 600;

/** What the back camera sees: a desk, and on it the code that the phone is being shown. */
export default function Viewfinder({
  phone,
  codeInSight,
  onCodes,
}: CodeScannerProps & { phone: PhoneCore; codeInSight(): string | undefined }) {
  const code = useSyncExternalStore((changed) => phone.onChange(changed).remove, codeInSight);
  const latest = useRef(onCodes);
  latest.current = onCodes;

  useEffect(() => {
    if (code === undefined) return;
    const timer = phone.clock.setInterval(() => latest.current([code]), READING_MS);
    return () => phone.clock.clearInterval(timer);
  }, [phone, code]);

  return (
    <View style={[StyleSheet.absoluteFill, styles.desk]}>
      {code ? (
        <View style={styles.paper}>
          <QRCode value={code} size={150} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  desk: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#8b7a66' },
  paper: { padding: 16, backgroundColor: '#ffffff', transform: [{ rotate: '-4deg' }] },
});
