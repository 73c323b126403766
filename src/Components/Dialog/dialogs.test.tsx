import '../../../simulator/testing/withoutServices';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { AccessibilityInfo, Keyboard } from 'react-native';
import { wait } from '../../../simulator/testing/phone';
import { AppScreen } from '../../Logics/Alerts/Alerts';
import type { ModalDialogHost } from '../../Logics/Alerts/ModalDialogHost';
import { AppNavigationContainer } from '../../Navigation/AppNavigationContainer';
import { isBackButtonDisabled } from '../../Navigation/backLock';
import type { Screens } from '../../Navigation/MainNavigation';
import { Pressable } from '../pressables';
import { Text } from '../Text';
import { PlatformSwitch } from '../ToggleSwitch/PlatformSwitch';
import { AppDialogs } from './AppDialogs';
import { StyledDialog } from './StyledDialog';
import { showMessageDialog } from './showMessageDialog';

const host = (): ModalDialogHost => {
  if (!AppScreen.modalDialogView) throw new Error('No dialog host');
  return AppScreen.modalDialogView;
};
const pass = (ms: number) => act(() => wait(ms));

/** What a promise has come to: nothing yet, its value, or its error's text. */
function outcome(promise: Promise<unknown>) {
  const now: { value?: unknown } = {};
  promise.then(
    (value) => {
      now.value = value;
    },
    (error: Error) => {
      now.value = error.message;
    },
  );
  return now;
}

const question = {
  title: 'Update',
  button: [
    { title: 'Now', type: 'positive' },
    { title: 'Later', type: 'negative' },
  ],
} as const;

/** Runs inside `act`, since a dialog draws at once. */
async function start(flow: () => Promise<unknown>) {
  let now: ReturnType<typeof outcome> = {};
  await act(async () => {
    now = outcome(flow());
  });
  return now;
}

async function ask() {
  const id = await host().acquireDialogId();
  const answer = await start(() => showMessageDialog(id, question));
  await pass(300);
  return { id, answer };
}

async function release(id: number) {
  await act(async () => void host().dismissAndRelease(id));
  await pass(1300);
}

beforeEach(async () => {
  await render(<AppDialogs />);
});

test('the answer is the index of the first button pressed, and the dialog stays', async () => {
  const { id, answer } = await ask();
  await fireEvent.press(screen.getByText('Later'));
  await fireEvent.press(screen.getByText('Now'));
  expect(answer.value).toBe(1);
  screen.getByText('Update');
  await release(id);
  expect(screen.queryByText('Update')).toBeNull();
});

test('the keyboard goes before a dialog comes, and may stay for the next page of it', async () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  dismiss.mockImplementation(() => expect(screen.queryByText('Update')).toBeNull());
  const { id } = await ask();
  expect(dismiss).toHaveBeenCalledTimes(1);
  await start(() => showMessageDialog(id, { ...question, title: 'Name' }));
  expect(dismiss).toHaveBeenCalledTimes(1);
  await release(id);
});

function TwoDialogs() {
  const [page, setPage] = useState(0);
  const button = (testId: string, next: number) => [
    { title: testId, type: 'positive', testId, onPress: () => setPage(next) },
  ];
  return (
    <>
      <Pressable testID="opener" onPress={() => setPage(1)} />
      <StyledDialog visible={page === 1} title="First" button={button('next', 2)} />
      <StyledDialog visible={page === 2} title="Second" button={button('end', 0)} />
    </>
  );
}

describe('a screen reader', () => {
  const readerIsAt = () => {
    const [view, event] = jest.mocked(AccessibilityInfo.sendAccessibilityEvent).mock.lastCall ?? [];
    return event === 'focus' ? (view as { props?: { children?: unknown } }).props?.children : event;
  };
  /** Inside the navigator, which the lock of the back key draws anew when the dialog goes. */
  const show = (children: ReactNode) =>
    screen.rerender(
      <AppNavigationContainer screens={{ Splash: () => null } as unknown as Screens}>
        {children}
        <AppDialogs />
      </AppNavigationContainer>,
    );
  async function touch(testID: string, event = 'click') {
    const control = { props: { children: testID }, setNativeProps() {} };
    const touched = { currentTarget: control, target: control, nativeEvent: { value: false } };
    await fireEvent(screen.getByTestId(testID), event, touched);
    await pass(500);
  }

  test.each([
    { opens: 'the button', event: 'click' },
    { opens: 'the switch', event: 'change' },
  ])('goes to what is new in a dialog, and back to $opens that opened it', async (control) => {
    await show(
      <>
        <Pressable testID="the button" onPress={() => {}} />
        <PlatformSwitch testID="the switch" />
      </>,
    );
    await touch(control.opens, control.event);
    const { id } = await ask();
    expect(readerIsAt()).toBe('Update');
    await start(() => showMessageDialog(id, { ...question, title: 'Restart' }));
    await pass(300);
    expect(readerIsAt()).toBe('Restart');
    await release(id);
    await pass(1);
    expect(readerIsAt()).toBe(control.opens);
  });

  test('goes back to what opened the first of two dialogs that follow each other', async () => {
    await show(<TwoDialogs />);
    await touch('opener');
    await touch('next');
    expect(readerIsAt()).toBe('Second');
    await touch('end');
    await pass(1);
    expect(readerIsAt()).toBe('opener');
  });
});

test('flows take turns, a second apart', async () => {
  const first = await host().acquireDialogId();
  const second = outcome(host().acquireDialogId());
  const third = outcome(host().acquireDialogId());
  await act(async () => void host().dismissAndRelease(first));
  await pass(900);
  expect([host().canAcquireDialogId(), second.value]).toEqual([false, undefined]);
  await pass(200);
  expect([second.value, third.value]).toEqual([first + 1, undefined]);
  await expect(host().show(first)).rejects.toThrow('Invalid dialogId');
  await expect(showMessageDialog(first, question)).rejects.toThrow('invalid dialog id');
});

test.each([
  ['before it is drawn', 0],
  ['while it opens', 50],
  ['after its answer was awaited for long', 5000],
])('released from outside %s, a dialog goes and its wait ends as cancelled', async (_when, ms) => {
  const id = await host().acquireDialogId();
  const answer = await start(() => {
    const asked = showMessageDialog(id, question);
    if (ms === 0) void host().dismissAndRelease(id);
    return asked;
  });
  await pass(ms);
  await release(id);
  expect(answer.value).toBe(-1);
  expect(screen.queryByText('Update')).toBeNull();
  expect(isBackButtonDisabled()).toBe(false);
  expect(host().canAcquireDialogId()).toBe(true);
});

test("a flow's callback does not run for the next flow", async () => {
  const former = jest.fn();
  const first = await host().acquireDialogId();
  host().setOnDismissCallback(first, former);
  await release(first);
  const second = await start(() => host().acquireAndShow(<Text>Next</Text>));
  await pass(300);
  await release(second.value as number);
  expect(former).not.toHaveBeenCalled();
});

test('the back key stays locked until the last dialog has gone', async () => {
  const button = [{ title: 'Close', type: 'negative', onPress: () => {} }];
  const view = await render(<StyledDialog visible title="Notice" button={button} />);
  const { id } = await ask();
  await view.rerender(<StyledDialog visible={false} title="Notice" button={button} />);
  await pass(300);
  expect(screen.queryByText('Notice')).toBeNull();
  expect(isBackButtonDisabled()).toBe(true);
  await release(id);
  expect(isBackButtonDisabled()).toBe(false);
});

test('screens that go take the waiting flows with them', async () => {
  const { answer } = await ask();
  const waiting = outcome(host().acquireDialogId());
  await screen.unmount();
  await pass(0);
  expect([answer.value, waiting.value]).toEqual([-1, 'dialog was forcibly closed.']);
  expect(AppScreen.modalDialogView).toBeUndefined();
  expect(isBackButtonDisabled()).toBe(false);
});

test('a flow that goes on without screens shows its newest dialog on the next ones', async () => {
  const { id } = await ask();
  host().outliveScreens(id);
  await screen.unmount();
  const result = { title: 'Complete', button: [{ title: 'Close', type: 'positive' }] } as const;
  const answer = await start(() => showMessageDialog(id, result));
  await render(<AppDialogs />);
  await pass(300);
  expect([answer.value, host().canAcquireDialogId()]).toEqual([undefined, false]);
  await fireEvent.press(screen.getByText('Close'));
  expect(answer.value).toBe(0);

  await screen.unmount();
  await host().dismissAndRelease(id);
  await render(<AppDialogs />);
  expect([screen.queryByText('Complete'), host().canAcquireDialogId()]).toEqual([null, true]);
});

test('a dialog that closes shows what it showed, and takes no touch', async () => {
  const pressed: string[] = [];
  const dialog = (visible: boolean, title: string) => (
    <>
      <AppDialogs />
      <StyledDialog
        visible={visible}
        title="Calculation"
        button={[{ title, type: 'negative', onPress: () => pressed.push(title) }]}
      />
    </>
  );
  const view = await render(dialog(true, 'Cancel'));
  await pass(300);
  await view.rerender(dialog(false, 'Next'));
  expect(screen.queryByText('Next')).toBeNull();
  await fireEvent.press(screen.getByText('Cancel'));
  await pass(100);
  expect(screen.queryByText('Next')).toBeNull();
  await fireEvent.press(screen.getByText('Cancel'));
  expect(pressed).toEqual([]);
  await pass(100);
  expect(screen.queryByText('Cancel')).toBeNull();
});

test('of a screen’s dialogs the one that opened last lies in front', async () => {
  const dialogs = (isWarned: boolean) => (
    <>
      <StyledDialog visible={isWarned} title="Warning" />
      <StyledDialog visible title="Name" />
      <AppDialogs />
    </>
  );
  await screen.rerender(dialogs(false));
  await pass(300);
  await screen.rerender(dialogs(true));
  await pass(300);
  const titles = screen.getAllByText(/Warning|Name/, { includeHiddenElements: true });
  expect(titles.map(({ props }) => props.children)).toEqual(['Name', 'Warning']);
});
