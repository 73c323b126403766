import { useEffect, useState } from 'react';
import type { SimulatedPhone } from '../phone/SimulatedPhone';

/** The page of the system settings that the app has opened. It lies over the app until that returns. */
export function useSettingsPage(phone: SimulatedPhone): string | undefined {
  const [page, setPage] = useState<string>();
  const { opened } = phone.facilities.shown;

  useEffect(() => {
    const { app } = phone.port;
    const subscription = app.addListener((state) => state === 'active' && setPage(undefined));
    return () => subscription.remove();
  }, [phone]);

  const count = opened.length;
  useEffect(() => {
    const latest = opened[count - 1];
    if (!latest?.startsWith('settings')) return;
    setPage(latest);
    phone.background();
  }, [phone, opened, count]);

  return page;
}
