import { useState } from 'react';
import { DEVICE_MODEL_INFO_LIST } from '../../../src/Models/DeviceModelInfoList';
import { modelCode } from '../../devices/newRecord';
import type { SimulatedPhone } from '../../phone/SimulatedPhone';
import { useSimulatedPhone } from '../useSimulatedPhone';
import { Choice, Group } from './controls';
import { things } from './groups';
import { AppButtons } from './PhoneGroup';

const MODELS = DEVICE_MODEL_INFO_LIST.getAll().map(({ modelName: name }) => ({
  name,
  code: modelCode(name),
}));

/** The world around the phone: earbuds, radios, the user's hands. */
export default function Panel({ phone, device }: { phone: SimulatedPhone; device: string }) {
  useSimulatedPhone(phone);
  const [code, setCode] = useState(phone.state.links.at(-1) ?? device);
  const [open, setOpen] = useState(false);
  const { state, facilities } = phone;
  const linked = state.links.includes(code);
  const opened = facilities.shown.opened.at(-1);
  return (
    <aside className={open ? 'panel open' : 'panel'} aria-label="Control panel">
      <button type="button" className="fold" aria-expanded={open} onClick={() => setOpen(!open)}>
        {open ? 'Close' : 'Simulator'}
      </button>
      <div className="controls">
        <h2>Earbuds nearby</h2>
        <Choice label="Model" value={code} onChange={setCode}>
          {MODELS.map((model) => (
            <option key={model.code} value={model.code}>
              {model.name}
            </option>
          ))}
        </Choice>
        <button
          type="button"
          className="main"
          onClick={() => (linked ? phone.unlink(code) : phone.link(code))}
        >
          {linked ? 'Unlink' : 'Link to the phone'}
        </button>

        <AppButtons phone={phone} />
        <div className="things">
          {things.map(({ title, groups }) => (
            <Group key={title} title={title}>
              {groups.map((Area) => (
                <Area key={groups.indexOf(Area)} phone={phone} device={phone.device(code)} />
              ))}
            </Group>
          ))}
        </div>
        {opened && <p className="note">The app opened: {opened}</p>}
        {[...facilities.shown.notifications.values()].map(({ id, body }) => (
          <button
            type="button"
            className="note"
            key={id}
            onClick={() => facilities.pressNotification(id)}
          >
            {body}
          </button>
        ))}
      </div>
    </aside>
  );
}
