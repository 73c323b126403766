import '../../../simulator/testing/withoutServices';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { mountScreens } from '../../../simulator/testing/mountScreens';
import { phone, wait } from '../../../simulator/testing/phone';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import {
  type ConnectionErrorInfo,
  ConnectionErrorType,
} from '../../Logics/ConnectionManager/ConnectionManagerContext';
import { ConnectionManagerFunc } from '../../Logics/ConnectionManager/ConnectionManagerFunc';
import { ORB6_MODEL_INFO } from '../../Models/records/ORB6';
import { navigate } from '../../Utils/navigation';

const targetDevice = { deviceId: 'a', modelInfo: ORB6_MODEL_INFO } as NkDevice;
const { ConnectionError, ConnectionLimitError } = ConnectionErrorType;

const HELD_ELSEWHERE = /^The product is currently connected to the Quellin app on a different/;

test.each<[string, Partial<ConnectionErrorInfo> | null, string, RegExp | string]>([
  ['that names no device', null, 'retryToDetect', 'Connection failure'],
  ['of a link', { errorType: ConnectionError, targetDevice }, 'retryToConnect', 'View FAQs'],
  [
    'over another app',
    { errorType: ConnectionLimitError, targetDevice },
    'retryToDetect',
    HELD_ELSEWHERE,
  ],
])('a failure %s leaves a way on', async (_, errorInfo, expected, shownText) => {
  // The navigation kit warns of devices in a route's parameters, in case somebody stored these.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const tried: string[] = [];
  for (const retry of ['retryToDetect', 'retryToConnect'] as const) {
    jest.spyOn(ConnectionManagerFunc, retry).mockImplementation(() => void tried.push(retry));
  }
  await mountScreens();
  await act(async () => navigate('ConnectionFailure', { errorInfo }));
  await act(() => wait(1000));

  screen.getByText(shownText);
  screen.getByTestId('jp.co.norvek.quellin:id/Menu');
  expect(screen.queryAllByText('View FAQs')).toHaveLength(shownText === 'View FAQs' ? 1 : 0);
  await fireEvent.press(screen.getByText('Try Again'));
  expect(tried).toEqual([expected]);

  await act(() => phone.back());
  await act(() => wait(10));
  expect(phone.facilities.shown.appOpen).toBe(false);
  phone.foreground();
});
