import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Divider } from '../../Components/Divider';
import { ScrollPage } from '../../Components/ScrollPage';
import { showErrorPopup } from '../../Logics/Alerts/Alerts';
import { documentPath } from '../../Logics/AppService/fileUtils';
import { TouchSensorRegisterFunc } from '../../Logics/DeveloperSettings/TouchSensorRegisterFunc';
import { phone } from '../../Native/phone';
import { byte2Hex, getDateTimeString } from '../../Utils/Converters';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';
import { ActionButton, Block, HexField, Line, Row } from './parts';
import { useCsvSharing } from './useCsvSharing';

const { readRegisterValue, writeRegisterValue, startToMesure, stopToMeasure } =
  TouchSensorRegisterFunc;

const now = () => new Date(phone().timers.now());

/** Reads as far as the digits go, so that "3g" is 3. A text without any is refused in an alert. */
function readField(name: 'Address' | 'Value', text: string): number | undefined {
  const digits = /^\s*[+-]?[\da-f]+/i.exec(text)?.[0];
  if (digits) return Number.parseInt(digits, 16);
  showErrorPopup(`${name}が不正値です`);
  return undefined;
}

function recordedLine(value: number): string {
  const time = now();
  return `${time.getHours()}:${time.getMinutes()}:${time.getSeconds()}.${time.getMilliseconds()},${value}`;
}

async function writeLines(lines: string[]): Promise<string> {
  const uri = documentPath(`touch_sensor_values_${getDateTimeString(now())}.csv`);
  await phone().files.write(uri, lines.join('\n'));
  return uri;
}

function useRecording() {
  const [isRecording, setRecording] = useState(false);
  const [canSave, setCanSave] = useState(false);
  const lines = useRef<string[]>([]);
  const share = useCsvSharing('touch sensor values');
  useEffect(() => stopToMeasure, []);

  const toggle = () => {
    if (isRecording) stopToMeasure();
    else {
      lines.current = [];
      startToMesure((value) => lines.current.push(recordedLine(value)));
    }
    setCanSave(isRecording && lines.current.length > 0);
    setRecording(!isRecording);
  };
  return { isRecording, canSave, toggle, save: () => share(() => writeLines(lines.current)) };
}

interface FieldProps {
  name: string;
  value: string;
  onChangeText: (text: string) => void;
}

const ByteField = ({ name, ...field }: FieldProps) => (
  <Row>
    <Line style={styles.label}>{`${name}: 0x`}</Line>
    <HexField aria-label={name} maxLength={2} style={styles.field} {...field} />
  </Row>
);

export function TouchRegisterSettingScreen() {
  useScreenBase();
  const [addressText, setAddressText] = useState('36');
  const [valueText, setValueText] = useState('');
  const { isRecording, canSave, toggle, save } = useRecording();
  const fail = () => showErrorPopup();

  const get = () => {
    const address = readField('Address', addressText);
    if (address === undefined) return;
    readRegisterValue(address).then((value) => setValueText(byte2Hex(value, false)), fail);
  };
  const set = () => {
    const address = readField('Address', addressText);
    if (address === undefined) return;
    const value = readField('Value', valueText);
    if (value === undefined) return;
    writeRegisterValue(address, value).then(() => phone().toast('成功'), fail);
  };

  return (
    <Page title="タッチセンサー レジスタ設定">
      <ScrollPage>
        <Block style={styles.block}>
          <ByteField name="Address" value={addressText} onChangeText={setAddressText} />
          <ByteField name="Value" value={valueText} onChangeText={setValueText} />
          <Row>
            <ActionButton title="GET" enabled={!isRecording} onPress={get} />
            <ActionButton title="SET" enabled={!isRecording} onPress={set} />
          </Row>
        </Block>
        <Divider />
        <Block style={styles.block}>
          <ActionButton
            title={isRecording ? 'STOP RECORDING' : 'SATRT RECORDING'}
            width={256}
            onPress={toggle}
          />
          <ActionButton title="SAVE" width={256} enabled={canSave} onPress={save} />
        </Block>
      </ScrollPage>
    </Page>
  );
}

const styles = StyleSheet.create({
  block: { gap: 20, paddingVertical: 28 },
  label: { width: 120, fontSize: 18, lineHeight: 24, textAlign: 'right' },
  field: { width: 120 },
});
