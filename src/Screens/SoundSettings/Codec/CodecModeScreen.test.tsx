import { after } from '../../../../simulator/testing/after';
import { alertMessages } from '../../../../simulator/testing/observed';
import { phone } from '../../../../simulator/testing/phone';
import { openScreen } from '../../../../simulator/testing/screen';
import { answer, choose, isChosen, sees, tap } from '../../../../simulator/testing/user';
import { ConnectionStatusFunc } from '../../../Logics/ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { StreamingCodecFunc } from '../../../Logics/DeviceSettings/StreamingCodec/StreamingCodecFunc';
import { StreamingCodecType } from '../../../Models/DeviceSettingTypes';
import { modelSwitches } from '../../../Models/modelSwitches';
import { CodecModeType } from '../../../Models/SoundTypes';
import { goBack } from '../../../Utils/navigation';

const { AUTO, AAC, SBC } = CodecModeType;
const { shown } = phone.facilities;
const onAac = { codec: { mode: AAC, streaming: StreamingCodecType.AAC } };

let statuses: string[] = [];
ConnectionStatusFunc.setOnStatusChanged((status) => statuses.push(status));

afterEach(() => {
  modelSwitches.limitedFeatures = false;
});

async function open(...[code, patch]: [string, Parameters<typeof openScreen>[2]]) {
  const opened = await openScreen('CodecMode', code, patch);
  statuses = [];
  return opened;
}

test('a device without a restart is sent to its case', async () => {
  const { device } = await open('DAR6', onAac);
  await choose('SBC');
  expect(alertMessages()).toEqual([
    expect.stringContaining('return the product to the charging case'),
  ]);
  expect([device.state.codec.mode, statuses]).toEqual([SBC, []]);
  await answer('Close');
});

test('a device is restarted once the user agrees, and found again with its new codec', async () => {
  const { device } = await open('QEN8', onAac);
  await choose('SBC');
  await answer('Cancel');
  expect(device.state.codec.mode).toBe(AAC);
  await choose('SBC');
  await answer('Restart', 15_000);
  expect([statuses[0], statuses.at(-1), shown.loading]).toEqual(['PAUSED', 'SYNCHRONIZED', false]);
  expect(StreamingCodecFunc.getRefStreamingCodec()).toBe(StreamingCodecType.SBC);
});

test.each([
  { code: 'OPA1', firmware: 0x1002, lowLatency: false, row: 'LDAC', yes: undefined },
  { code: 'WDN1', firmware: 0x1006, lowLatency: false, row: 'AUTO', yes: undefined },
  { code: 'WDN1', firmware: 0x1006, lowLatency: true, row: 'AUTO', yes: 'Yes' },
  { code: 'ORB6', firmware: 0x0514, lowLatency: true, row: 'LDAC', yes: 'Change to LDAC' },
])(
  '$code reconnects by itself, low latency $lowLatency',
  async ({ code, firmware, lowLatency, row, yes }) => {
    // The first firmware of OPA1 offers its codecs to developers only.
    modelSwitches.limitedFeatures = code === 'OPA1';
    const { device } = await open(code, { ...onAac, lowLatency, firmware: { primary: firmware } });
    await choose(row);
    if (yes) await tap(yes);
    expect(shown.loading).toBe(true);
    await after(() => {}, 5000);
    expect([statuses, shown.loading, isChosen(row)]).toEqual([
      ['PAUSED', 'SYNCHRONIZED'],
      false,
      true,
    ]);
    expect(device.state).toMatchObject({ lowLatency: false, codec: { mode: AUTO, isNew: false } });
  },
);

test('a refused codec leaves neither a pause nor the overlay', async () => {
  const { device } = await open('STV2', onAac);
  device.fault({ refuse: ['setCodecMode'] });
  await choose('LDAC', 3000);
  expect([alertMessages(), isChosen('AAC'), shown.loading]).toEqual([
    ['Failed to change settings.'],
    true,
    false,
  ]);
  expect(statuses).toEqual(['PAUSED', 'SYNCHRONIZED']);
  await answer('Cancel');
});

test('the question on LDAC goes with its screen', async () => {
  await open('ORB6', { ...onAac, lowLatency: false });
  await choose('LDAC');
  expect(sees('Change to LDAC')).toBe(true);
  await after(goBack, 2000);
  await after(() => {});
  expect(sees('Change to LDAC')).toBe(false);
});

test('LDAC with the equalizer on tells of its limit, until the equalizer is off', async () => {
  const { device } = await open('ORB6', {
    codec: { mode: AUTO, streaming: StreamingCodecType.LDAC },
    eq: { on: true },
  });
  await tap('Disable EQ', 6000);
  expect([device.state.eq.on, sees(/limited to 48 kHz/)]).toEqual([false, false]);
});

test.each([
  { code: 'LUN6', mode: AUTO, offersHelp: true },
  { code: 'LUN6', mode: SBC, offersHelp: false },
  { code: 'QEN8', mode: AUTO, offersHelp: false },
])(
  '$code streaming SBC while set to $mode offers help: $offersHelp',
  async ({ code, mode, offersHelp }) => {
    await open(code, { codec: { mode, streaming: StreamingCodecType.SBC } });
    expect(sees('FAQ')).toBe(offersHelp);
  },
);
