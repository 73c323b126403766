import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { after } from '../../simulator/testing/after';
import { phone } from '../../simulator/testing/phone';
import { ActionSheet } from './ActionSheet';

test('takes one choice at a time, and can still be left after an action has failed', async () => {
  const onPress = jest.fn(() => Promise.reject(new Error('refused')));
  const leave = jest.fn();
  await render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <ActionSheet
        visible
        content={[{ id: 0, text: 'Reset', bottomLine: false, onPress }]}
        onTouchOverlayLayer={leave}
      />
    </SafeAreaInsetsContext>,
  );
  const choose = (ms: number) => after(() => fireEvent.press(screen.getByText('Reset')), ms);

  await choose(500);
  expect(onPress).not.toHaveBeenCalled();
  await choose(10);
  await choose(500);
  expect(onPress).toHaveBeenCalledTimes(1);
  await after(() => phone.back());
  expect(leave).toHaveBeenCalledTimes(1);
});
