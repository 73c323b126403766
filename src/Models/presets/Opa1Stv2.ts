/*
 * Exposes the shared headphone presets with a global gain of -4.
 */
import { headphonePresets } from './headphones';

export const { geq: GEQ_PRESET, peq: PEQ_PRESET } = headphonePresets(-4);
