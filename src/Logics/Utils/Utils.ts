export * from '../../Utils/BackgroundTimer';
export * from '../../Utils/events';
export * from '../../Utils/log';
export * from '../../Utils/Platform';
export * from '../../Utils/storage';
export * from '../Alerts/Alerts';
