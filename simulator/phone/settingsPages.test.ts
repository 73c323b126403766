import { phone, wait } from '../testing/phone';

test('the back key leads from the settings to the app, which does not hear of it', async () => {
  const heard = jest.fn(() => true);
  phone.port.backKey.addHandler(heard);
  phone.module('PermissionsModule')?.openAppPermissionsSetting();
  await wait(10);
  expect([phone.port.app.state, phone.facilities.shown.inFront]).toEqual([
    'background',
    'settings: Permissions of Norvek',
  ]);
  phone.back();
  expect([phone.port.app.state, phone.facilities.shown.inFront]).toEqual(['active', undefined]);
  expect(heard).not.toHaveBeenCalled();
});
