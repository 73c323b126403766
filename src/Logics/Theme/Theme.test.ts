import { phone } from '../../../simulator/testing/phone';
import { LocalImages } from '../../Utils/LocalImages';
import { EStyleSheetWrapper } from './EStyleSheetWrapper';
import {
  getColor,
  getCurrentBaseTheme,
  getThemeAsset,
  hasVariant,
  isDark,
  setCurrentTheme,
  setOnThemeChanged,
} from './Theme';

test.each([
  ['light', 'light', '#FFFFFF', '#4a4d4d', 'dark'],
  ['dark', 'dark', '#191a1a', '#9EA3A3', 'light'],
  ['zizazazu', 'light', '#FFFFFF', '#51A950', 'dark'],
  ['galaxionQ4', 'dark', '#191a1a', '#9EA3A3', 'light'],
  ['unknown', 'light', '#00000000', '#00000000', 'dark'],
])('theme %s', (name, base, background, component, letters) => {
  setCurrentTheme(name);
  expect(getCurrentBaseTheme()).toBe(base);
  expect(isDark()).toBe(base === 'dark');
  expect(getColor('$backgroundPrimary')).toBe(background);
  expect(getColor('$componentTertiary')).toBe(component);
  expect(phone.facilities.shown.statusBar).toBe(letters);
});

test('edition flags hold for their editions only', () => {
  const flags = ['replaceHomeImage', 'changeBatteryTextColor', 'needCodecTextShadow'] as const;
  const inTheme = (name: string) => {
    setCurrentTheme(name);
    return flags.map(hasVariant);
  };
  expect(inTheme('dark')).toEqual([false, false, false]);
  expect(inTheme('galaxionQ1')).toEqual([true, false, true]);
  expect(inTheme('galaxionQ2')).toEqual([true, true, false]);
});

test('a style set keeps its identity and takes new styles before anybody draws again', () => {
  setCurrentTheme('light');
  const styles = EStyleSheetWrapper.create({
    panel: { flex: 1, backgroundColor: '$backgroundPrimary' },
  });
  const light = styles.panel;
  expect(light).toEqual({ flex: 1, backgroundColor: '#FFFFFF' });

  const seen: unknown[] = [];
  const stop = setOnThemeChanged(() => seen.push(styles.panel.backgroundColor));
  setCurrentTheme('dark');
  setCurrentTheme('dark');
  stop();
  expect(seen).toEqual(['#191a1a']);
  // The browser's kit remembers what it made of a style, so the old one must stay as it was.
  expect(light).toEqual({ flex: 1, backgroundColor: '#FFFFFF' });
});

test('pictures come for the theme, else for its family', () => {
  setCurrentTheme('galaxionQ2');
  expect(getThemeAsset('music_pause')).toBe(LocalImages.pause_enabled_d);
  expect(getThemeAsset('lun7_gx_icon')?.props).toEqual({ color: '#f2f2f2', iconSize: 36 });
  setCurrentTheme('zizazazu');
  expect(getThemeAsset('music_pause')).toBe(LocalImages.pause_enabled);
  expect(getThemeAsset('lun7_gx_image')).toBeUndefined();
});
