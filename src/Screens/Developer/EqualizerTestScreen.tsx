import { useCallback, useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Divider } from '../../Components/Divider';
import { ScrollPage } from '../../Components/ScrollPage';
import { SwitchRow } from '../../Components/settingRows';
import { messages } from '../../Localization/messages';
import { showErrorPopup, showSettingErrorPopup } from '../../Logics/Alerts/Alerts';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { EqFunc } from '../../Logics/DeviceSettings/Equalizer/EqFunc';
import type { EqParameter } from '../../Models/EqParameter';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { useEqCurrentBank, useEqCurrentNickname, useEqCurrentParam } from '../accessors/useEq';
import { Page } from '../Base/Page';
import { useLoadingOverlayWhile } from '../Base/useLoadingOverlay';
import { useScreenBase } from '../Base/useScreenBase';
import { useEqV2State } from '../Equalizer/hooks/useEqV2State';
import { ActionButton, Block, Heading, Line, Row, TextLink } from './parts';

const BANDS = 5;

/** The gains by their names. The rocket tries a nickname beyond 16 bits. */
const TEST_SETTINGS = {
  'Original🚀': [0, 0, 0, 0, 0],
  'Broken Bass': [12, 12, -6, -6, -6],
  'Awful Treble': [-12, -12, -6, 12, 12],
  'Suppress Gain12': [-12, -12, -12, -12, -12],
};

const withGains = (gains: number[]): EqParameter => ({
  bandNum: BANDS,
  gains,
  freq: [82, 247, 1000, 4000, 12500],
  q: [0.8, 0.7, 0.7, 0.7, 0.8],
  globalGain: -6,
});

const alertOf = (message: string) => () => showErrorPopup(message);

async function readBack(device: NkDevice): Promise<void> {
  await EqFunc.queryIsEnabled(device).catch(alertOf('Failed to get EQ state'));
  await EqFunc.queryParams(device).catch(alertOf('Failed to get EQ parameters'));
  await EqFunc.queryNickname(device).catch(alertOf('Failed to get EQ nickname'));
}

async function write(name: string, gains: number[]): Promise<void> {
  try {
    await EqFunc.changeParams(withGains(gains));
  } catch {
    return showErrorPopup('Failed to set EQ parameters');
  }
  await EqFunc.mutateNickname(name).catch(alertOf('Failed to set EQ nickname'));
  await sleep_promise(50);
}

const save = () => EqFunc.saveParams().catch(alertOf('Failed to save EQ parameters'));

const listed = (values?: readonly number[]) =>
  values ? JSON.stringify(values.slice(0, BANDS)) : '';

function CurrentParameters() {
  const { gains, freq, q, globalGain } = useEqCurrentParam();
  const values = {
    'eqIndex(bank)': useEqCurrentBank(),
    nickname: useEqCurrentNickname() ?? '',
    bandNum: BANDS,
    gains: listed(gains),
    freq: listed(freq),
    q: listed(q),
    'global gain': globalGain ?? '',
  };
  return (
    <Block style={{ gap: 2, paddingTop: 0 }}>
      <Heading>Current parameters</Heading>
      {Object.entries(values).map(([name, value]) => (
        <Line key={name}>{`${name} = ${value}`}</Line>
      ))}
    </Block>
  );
}

/** Works the device's equalizer without the editors. */
export function EqualizerTestScreen() {
  useScreenBase();
  const { bottom } = useSafeAreaInsets();
  const { isEnabled, isChanging, enable, disable } = useEqV2State();
  const [isBusy, setBusy] = useState(false);
  useLoadingOverlayWhile(isBusy || isChanging);

  const busyUntil = useCallback((work: Promise<void>) => {
    setBusy(true);
    void work.finally(() => setBusy(false));
  }, []);
  const getParams = useCallback(() => {
    const device = getConnectedDevice();
    if (device) busyUntil(readBack(device));
  }, [busyUntil]);
  useEffect(getParams, [getParams]);

  return (
    <Page title="EQ Test">
      <SwitchRow
        title={`${messages.ON}/${messages.OFF}`}
        isOn={isEnabled}
        onChange={(on) => (on ? enable() : disable()).catch(showSettingErrorPopup)}
      />
      <CurrentParameters />
      <Divider />
      <ScrollPage>
        <Block style={{ gap: 0 }}>
          <Heading>Set parameters</Heading>
          {Object.entries(TEST_SETTINGS).map(([name, gains]) => (
            <TextLink
              key={name}
              title={name}
              onPress={() => busyUntil(write(name, gains))}
              isCentred
            />
          ))}
        </Block>
      </ScrollPage>
      <Divider />
      <Block style={{ marginBottom: bottom }}>
        <Row>
          <ActionButton title="Save Params" onPress={save} />
          <ActionButton title="Get Params" onPress={getParams} />
        </Row>
      </Block>
    </Page>
  );
}
