import { connectAnew } from '../../../simulator/testing/connection';
import { failureOf } from '../../../simulator/testing/operations';
import { wait } from '../../../simulator/testing/phone';
import { BatteryInfoFunc } from '../DeviceSettings/BatteryInfo/BatteryInfoFunc';
import { ConnectionManagerFunc } from './ConnectionManagerFunc';

test.each(['DAR6', 'LUN6', 'LUN7'])(
  'a question that %s missed while its link was dead takes no reply on the new one',
  async (code) => {
    const device = await connectAnew(code);
    ConnectionManagerFunc.pause();
    device.fault({ dropLink: 0 });
    const missed = BatteryInfoFunc.query().catch(({ message }: Error) => message);
    await wait(100);
    expect(await failureOf(ConnectionManagerFunc.reconnect())).toBeUndefined();
    expect(await missed).toMatch(/^timeout/);
    ConnectionManagerFunc.resume();
    await wait(2000);
  },
);
