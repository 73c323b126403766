export * from '../ConnectedDevice/ConnectedDevice';
