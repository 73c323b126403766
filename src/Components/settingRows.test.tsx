import { fireEvent, render, screen } from '@testing-library/react-native';
import { OptionList, OptionRow } from './settingRows';

test.each([OptionList, OptionRow])(
  'a tap beside the circle chooses, unless it is chosen',
  async (Options) => {
    const chosen: number[] = [];
    const options = [
      { id: 1, title: 'High' },
      { id: 2, title: 'Low' },
    ];
    const list = (disable: boolean) => (
      <Options options={options} chosen={1} onChoose={(id) => chosen.push(id)} disable={disable} />
    );
    await render(list(false));
    await fireEvent.press(screen.getByText('High'));
    await fireEvent.press(screen.getByText('Low'));
    await screen.rerender(list(true));
    await fireEvent.press(screen.getByText('Low'));
    expect(chosen).toEqual([2]);
  },
);
