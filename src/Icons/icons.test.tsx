import { render } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import type { ReactElement } from 'react';
import { ThemeState } from '../Logics/Theme/ThemeState';
import { iconCatalogue } from './catalogue';
import { GuideIconsSvg, StackedLevelSvg, VArrowSvg } from './index';

const drawn = async (icon: ReactElement) => JSON.stringify((await render(icon)).toJSON());
const shapes = (markup: string) => markup.match(/"type":"RNSVG(Path|Circle|Rect)"/g) ?? [];

test.each(Object.entries(iconCatalogue))('%s draws', async (_name, Icon) => {
  const markup = await drawn(<Icon />);
  expect(shapes(markup)).not.toHaveLength(0);
  expect(markup).not.toMatch(/NaN|undefined/);
});

test('the colour follows the theme at the next draw unless the caller gives one', async () => {
  const own = <VArrowSvg rotate={90} />;
  const given = <VArrowSvg rotate={90} color="#123456" />;
  const light = { own: await drawn(own), given: await drawn(given) };
  getDefaultStore().set(ThemeState, 'dark');
  expect(await drawn(own)).not.toBe(light.own);
  expect(await drawn(given)).toBe(light.given);
});

test('a type or level without a picture leaves the space empty', async () => {
  for (const empty of [
    <GuideIconsSvg key="guide" type="constructor" size={20} />,
    <StackedLevelSvg key="level" level={0} />,
  ]) {
    const markup = await drawn(empty);
    expect(markup).toContain('RNSVGSvgView');
    expect(shapes(markup)).toHaveLength(0);
  }
});
