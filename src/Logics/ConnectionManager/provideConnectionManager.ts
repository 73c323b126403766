import { isIOS } from '../../Native/facts';
import { connectionManagerAndroid } from './Android/connectionManagerAndroid';
import { ConnectionManagerFunc } from './ConnectionManagerFunc';

/**
 * For the entry, which joins the areas of the app. The iPhone's manager will take its place here; until
 * then the app finds no device there.
 */
export function provideConnectionManager(): void {
  if (!isIOS) ConnectionManagerFunc.provide(connectionManagerAndroid);
}
