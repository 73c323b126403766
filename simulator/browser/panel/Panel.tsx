import { useState } from 'react';
import { DEVICE_MODEL_INFO_LIST } from '../../../src/Models/DeviceModelInfoList';
import { modelCode } from '../../devices/newRecord';
import type { PermissionAnswer } from '../../phone/PhoneState';
import type { SimulatedPhone } from '../../phone/SimulatedPhone';
import { Switch } from '../Switch';
import { useSimulatedPhone } from '../useSimulatedPhone';
import { Choice } from './controls';
import { groups } from './groups';

const LANGUAGES = {
  'en-US': 'English',
  'de-DE': 'Deutsch',
  'es-ES': 'Español',
  'fr-FR': 'Français',
  'it-IT': 'Italiano',
  'ja-JP': '日本語',
  'ko-KR': '한국어',
  'pt-BR': 'Português',
  'ru-RU': 'Русский',
  'zh-Hans-CN': '简体中文',
  'zh-Hant-TW': '繁體中文',
};

const ANSWERS: Record<PermissionAnswer, string> = {
  ask: 'I answer',
  allow: 'Always allow',
  deny: 'Always refuse',
};

const MODELS = DEVICE_MODEL_INFO_LIST.getProductIdList().flatMap((id) => {
  const name = DEVICE_MODEL_INFO_LIST.get(id)?.modelName;
  return name ? { name, code: modelCode(name) } : [];
});

/** The world around the phone: earbuds, radios, the user's hands. */
export default function Panel({ phone, device }: { phone: SimulatedPhone; device: string }) {
  useSimulatedPhone(phone);
  const [code, setCode] = useState(phone.state.links.at(-1) ?? device);
  const [open, setOpen] = useState(false);
  const { state, facilities } = phone;
  const linked = state.links.includes(code);
  const opened = facilities.shown.opened.at(-1);
  const isAway = facilities.port.app.state === 'background';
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

        <h2>Phone</h2>
        <Switch label="Bluetooth" on={state.bluetooth} set={(on) => phone.setBluetooth(on)} />
        <Switch label="Location" on={state.location} set={(on) => phone.setLocation(on)} />
        <Switch label="Network" on={state.network} set={(on) => phone.setNetwork(on)} />
        <Switch label="Dark mode" on={state.dark} set={(on) => phone.setDark(on)} />
        <Choice
          label="Language"
          value={state.languages[0] ?? 'en-US'}
          onChange={(tag) => {
            phone.setLanguages(tag);
            // As a phone does with its apps.
            phone.restart();
          }}
        >
          {Object.entries(LANGUAGES).map(([tag, name]) => (
            <option key={tag} value={tag}>
              {name}
            </option>
          ))}
        </Choice>
        <Choice
          label="Permissions"
          value={state.permissionAnswer}
          onChange={(answer) => phone.setPermissions(answer as PermissionAnswer)}
        >
          {Object.entries(ANSWERS).map(([answer, text]) => (
            <option key={answer} value={answer}>
              {text}
            </option>
          ))}
        </Choice>

        <h2>App</h2>
        <div className="row">
          {phone.os === 'android' && (
            <button type="button" disabled={isAway} onClick={() => phone.back()}>
              Back
            </button>
          )}
          {isAway ? (
            <button type="button" onClick={() => phone.foreground()}>
              Foreground
            </button>
          ) : (
            <button type="button" onClick={() => phone.background()}>
              Background
            </button>
          )}
          <button type="button" onClick={() => phone.restart()}>
            Restart
          </button>
        </div>
        {groups.map((Area) => (
          <Area key={groups.indexOf(Area)} phone={phone} device={phone.device(code)} />
        ))}
        {opened && <p className="note">The app opened: {opened}</p>}
        {[...facilities.shown.notifications.values()].map(({ id, title, body }) => (
          <button
            type="button"
            className="note"
            key={id}
            onClick={() => facilities.pressNotification(id)}
          >
            {title && <strong>{title} </strong>}
            {body}
          </button>
        ))}
      </div>
    </aside>
  );
}
