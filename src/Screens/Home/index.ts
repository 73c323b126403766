export { CallingHomeScreen } from './Calling/CallingHomeScreen';
export { DeviceHomeScreen } from './DeviceHomeScreen';
export { HomeEditScreen } from './Edit/HomeEditScreen';
