/** Apart from the other screens of the equalizer: one model has them, and the QR library is large. */
export { EqualizerExportScreen } from './EqualizerExportScreen';
export { EqualizerImportScreen } from './EqualizerImportScreen';
