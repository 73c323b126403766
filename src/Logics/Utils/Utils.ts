export * from '../../Utils/BackgroundTimer';
export * from '../../Utils/events';
export * from '../../Utils/log';
export * from '../../Utils/storage';
