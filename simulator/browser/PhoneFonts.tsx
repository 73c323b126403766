/*
 * Puts the font rules for the phone's first language into a style element, and rebuilds them only
 * when that language changes.
 */
import { useMemo } from 'react';
import type { SimulatedPhone } from '../phone/SimulatedPhone';
import { fontFaces } from './fonts';
import { useSimulatedPhone } from './useSimulatedPhone';

export default function PhoneFonts({ phone }: { phone: SimulatedPhone }) {
  useSimulatedPhone(phone);
  const language = phone.state.languages[0] ?? '';
  return <style>{useMemo(() => fontFaces(language), [language])}</style>;
}
