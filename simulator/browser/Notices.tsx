/*
 * Draws the phone's notifications as a stack of buttons that report a press back to the phone by
 * the notice's id. The list is read from the phone at each render, while each button times its own
 * banner. A banner that has run out only stops being drawn; its notice stays in the phone's map.
 */
import { useEffect, useState } from 'react';
import type { LocalNotification } from '../../src/Native/facilities/Notifications';
import type { SimulatedPhone } from '../phone/SimulatedPhone';

const BANNER_MS = 6000;

interface NoticeProps {
  phone: SimulatedPhone;
  notice: LocalNotification;
  staysLong: boolean;
}

function Notice({ phone, notice, staysLong }: NoticeProps) {
  const [seen, setSeen] = useState<LocalNotification>();
  useEffect(() => {
    const timer = setTimeout(() => setSeen(notice), BANNER_MS);
    return () => clearTimeout(timer);
  }, [notice]);
  // Compared by identity, so a new notice object under the same id counts as unseen and shows for
  // another six seconds.
  if (seen === notice && !staysLong) return null;
  return (
    <button type="button" onClick={() => phone.facilities.pressNotification(notice.id)}>
      <strong>Norvek</strong>
      {notice.body}
    </button>
  );
}

/** Over the app a new notice shows for a while; the phone's home screen lists them all. */
export function Notices({ phone, isHome }: { phone: SimulatedPhone; isHome: boolean }) {
  const { notifications, foregroundService } = phone.facilities.shown;
  const service = isHome && foregroundService ? [{ id: 'service', body: foregroundService }] : [];
  return (
    <div className="notices" aria-live="polite">
      {[...service, ...notifications.values()].map((notice) => (
        <Notice key={notice.id} phone={phone} notice={notice} staysLong={isHome} />
      ))}
    </div>
  );
}
