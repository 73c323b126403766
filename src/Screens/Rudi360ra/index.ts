export { Rudi360raCameraScreen } from './EarPhoto/Rudi360raCameraScreen';
export { Rudi360raCertifiedAndroidScreen } from './Rudi360raCertifiedAndroidScreen';
export { Rudi360raHrtfScreen } from './Rudi360raHrtfScreen';
export { Rudi360raIndexScreen } from './Rudi360raIndexScreen';
export { Rudi360raServiceListScreen } from './Rudi360raServiceListScreen';
