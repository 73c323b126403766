import { AppStatusFunc } from './AppStatusFunc';
import { AppStatus } from './AppStatusState';

const { setStatus, setOnAppStatusChanged } = AppStatusFunc;

test('subscribers run inside the change, in their order, and only for a change', () => {
  const seen: string[] = [];
  const end = setOnAppStatusChanged((status) => seen.push(`first ${status}`));
  setOnAppStatusChanged((status) => seen.push(`second ${status}`));

  setStatus(AppStatus.LAUNCHING);
  setStatus(AppStatus.ACTIVE);
  expect(seen.splice(0)).toEqual(['first ACTIVE', 'second ACTIVE']);

  end();
  setStatus(AppStatus.SETUP);
  expect(seen).toEqual(['second SETUP']);
});
