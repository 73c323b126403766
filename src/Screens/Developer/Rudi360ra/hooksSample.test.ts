import { screen } from '@testing-library/react-native';
import { DOCUMENTS, toText } from '../../../../simulator/phone/fileSystem';
import { pickLinkedDevice } from '../../../../simulator/testing/connection';
import { alertMessages } from '../../../../simulator/testing/observed';
import { phone } from '../../../../simulator/testing/phone';
import { openScreen } from '../../../../simulator/testing/screen';
import { answer, click, pass, sees, tap } from '../../../../simulator/testing/user';

const { files } = phone.facilities;
const [LEFT, RIGHT] = [`${DOCUMENTS}leftear.png`, `${DOCUMENTS}rightear.png`];
const bytesOf = (uri: string) => files.get(uri) ?? new Uint8Array();

pickLinkedDevice();

async function open(): Promise<void> {
  await openScreen('Rudi360raHooksSample', 'LUN6');
  await pass(5000);
}

/** Of the HRTF panel, which comes before the optimisation's. */
async function start(ms: number): Promise<void> {
  const [button] = screen.getAllByRole('button', { name: 'START' });
  if (button) await click(button, ms);
}

describe('the sample of the 360 Reality Audio hooks', () => {
  test('has a profile calculated from its two ears, and forgets it again', async () => {
    await open();
    screen.getByText('isEnabled=true');
    const sizes = [LEFT, RIGHT].map((uri) => {
      const header = new DataView(bytesOf(uri).buffer);
      return [header.getUint32(16), header.getUint32(20)].join('x');
    });
    expect(sizes).toEqual(['568x564', '556x556']);

    await start(1000);
    await tap('CANCEL');
    expect([sees('isInProgress=false'), sees('existsHrtfFile=false')]).toEqual([true, true]);
    await start(60_000);
    expect([sees('existsHrtfFile=true'), alertMessages()]).toEqual([true, []]);

    await tap('clearAppData');
    expect(phone.storage.get('Rudi360raInfos')).toBeNull();
    await tap('reload');
    expect([sees('existsHrtfFile=false'), files.has(LEFT)]).toEqual([true, true]);
  });

  test('leaves a file alone that is there, and tells when the service refuses it', async () => {
    files.add(LEFT, 'no picture');
    await open();
    await start(60_000);
    expect([toText(bytesOf(LEFT)), alertMessages()]).toEqual(['no picture', ['失敗']]);
    await answer('Cancel');
  });
});
