import { isIOS } from '../../Native/facts';
import { connectionManagerAndroid } from './Android/connectionManagerAndroid';
import { ConnectionManagerFunc } from './ConnectionManagerFunc';
import { connectionManagerIos } from './Ios/connectionManagerIos';

/** For the entry, which joins the areas of the app. */
export const provideConnectionManager = (): void =>
  ConnectionManagerFunc.provide(isIOS ? connectionManagerIos : connectionManagerAndroid);
