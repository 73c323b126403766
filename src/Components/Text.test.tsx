import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { phone } from '../../simulator/testing/phone';
import { setLanguage } from '../Localization/messages';
import { Text } from './Text';

const locale = (languageCode: string) => ({
  languageCode,
  countryCode: '',
  languageTag: '',
  isRTL: false,
});

test.each([
  [34, 'ko', { fontSize: 14, lineHeight: 10 }, 21],
  [34, 'ja', { color: 'red' }, 20],
  [34, 'zh', undefined, 20],
  [34, 'en', { lineHeight: 10 }, 10],
  [27, 'ja', undefined, undefined],
])('Android API %i, language %s, style %j: line height %s', async (api, code, style, expected) => {
  Object.assign(phone.port, { osVersion: api });
  setLanguage(locale(code));
  await render(<Text style={style}>A</Text>);
  expect(StyleSheet.flatten(screen.getByText('A').props.style)?.lineHeight).toBe(expected);
});
