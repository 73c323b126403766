export { CallingHomeScreen } from './Calling/CallingHomeScreen';
export { HomeEditScreen } from './Edit/HomeEditScreen';
