import type { PermissionAnswer } from '../../phone/PhoneState';
import { Buttons, Choice, Group, type GroupProps, Switch } from './controls';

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

export function AppButtons({ phone }: Pick<GroupProps, 'phone'>) {
  const isAway = phone.port.app.state === 'background';
  return (
    <Buttons
      actions={{
        ...(phone.os === 'android' && { Back: !isAway && (() => phone.back()) }),
        ...(isAway
          ? { Foreground: () => phone.foreground() }
          : { Background: () => phone.background() }),
        Restart: () => phone.restart(),
      }}
    />
  );
}

export function SettingsGroup({ phone }: GroupProps) {
  const { state } = phone;
  return (
    <Group title="Settings and language">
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
    </Group>
  );
}
