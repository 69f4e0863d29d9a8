/*
 * Checks how the overlays open, close, measure themselves and wait for one another. The tests run
 * on a fake clock: they render, let time pass with wait, then look at which texts are on the
 * screen and how often the callbacks ran. Visibility is mostly a prop, so closing is played by
 * rendering again with the prop turned off, as a real caller would do. Layout heights are handed
 * in by hand, because nothing is measured here.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { createRef } from 'react';
import { Dimensions, Platform, StyleSheet, Text, TextInput } from 'react-native';
import { BottomModal } from './BottomModal';
import { BottomSheet } from './BottomSheet';
import { Dialog } from './Dialog';
import { Modal } from './Modal';
import { ModalPopup } from './ModalPopup';
import { ModalTurns } from './ModalTurns';
import { ModalWindow } from './ModalWindow';
import { ZeltoDrawerModal, type ZeltoDrawerModalHandle } from './ZeltoDrawerModal';

// Must be in place before a test renders, or the timers and animations started there would run on
// the real clock.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Inside act, so that state changes set off by the timers are rendered before the next line of the
 * test looks at the screen.
 */
const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
type TestInstance = Parameters<typeof fireEvent>[0];
/**
 * TapArea has no onPress; it answers the release of the responder, so that is the event to send.
 */
const touch = async (element: TestInstance) => fireEvent(element, 'responderRelease');
const body = <Text>Body</Text>;

test('a sheet reports the wish to close at once, and again when it has left', async () => {
  const onClose = jest.fn();
  const { rerender } = await render(
    <BottomSheet aria-label="Sheet" isVisible onClose={onClose}>
      {body}
    </BottomSheet>,
  );
  await wait(500);
  await touch(screen.getByTestId('backdrop'));
  // One call, and the body is still there: the sheet has only asked, and stays until isVisible
  // changes.
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Body')).toBeOnTheScreen();

  await rerender(
    <BottomSheet aria-label="Sheet" isVisible={false} onClose={onClose}>
      {body}
    </BottomSheet>,
  );
  await wait(500);
  // The second call comes without a touch, from the sheet having left.
  expect(onClose).toHaveBeenCalledTimes(2);
  expect(screen.queryByText('Body')).toBeNull();
});

/**
 * Heights below are shares of this: in a window 1000 high, 0.5 would report 500 and 0.9 would
 * report 900.
 */
const { height } = Dimensions.get('window');
/** What the sheet measures. */
const sheetBody = () =>
  screen.container
    .queryAll((node) => node.props.onLayout && StyleSheet.flatten(node.props.style)?.maxHeight)
    .at(-1) as TestInstance;

// Columns: name, extra props, share of the window height that the content reports, and whether a
// scrolling element is expected. The same 0.9 scrolls in a plain sheet, but not with coverScreen
// or setFixedView.
test.each([
  ['short content', {}, 0.5, false],
  ['content up to the limit', {}, 0.9, true],
  ['the same with the whole window', { coverScreen: true }, 0.9, false],
  ['content that must not scroll', { setFixedView: true }, 0.9, false],
])('a sheet with %s scrolls as it must', async (_case, props, share, scrolls) => {
  await render(
    <BottomSheet aria-label="Sheet" isVisible onClose={() => {}} {...props}>
      {body}
    </BottomSheet>,
  );
  await fireEvent(sheetBody(), 'layout', { nativeEvent: { layout: { height: share * height } } });
  const lists = screen.container.queryAll((node) => node.props.scrollEnabled === true);
  expect(lists.length > 0).toBe(scrolls);
});

test('a sheet that scrolls may be given another height', async () => {
  await render(
    <BottomSheet isVisible containerStyle={{ height: 300 }} onClose={() => {}}>
      {body}
    </BottomSheet>,
  );
  // Looked up before the event and checked after it, so the height is read from the very element
  // that reported its layout.
  const measured = sheetBody();
  await fireEvent(measured, 'layout', { nativeEvent: { layout: { height } } });
  expect(measured).toHaveStyle({ height: 300 });
});

test('what was typed in a sheet stays when it grows until it scrolls', async () => {
  await render(
    <BottomSheet aria-label="Sheet" isVisible onClose={() => {}}>
      <TextInput aria-label="Note" />
    </BottomSheet>,
  );
  // The field has no value prop, so the text lives in the mounted field alone. If the sheet
  // remounted its content on starting to scroll, the note would be lost.
  await fireEvent.changeText(screen.getByLabelText('Note'), 'Lunch');
  await fireEvent(sheetBody(), 'layout', { nativeEvent: { layout: { height } } });
  expect(screen.getByLabelText('Note')).toHaveDisplayValue('Lunch');
});

test('an Android window tells that it has gone, which the phone does not', async () => {
  // Replaced before rendering, because the window reads the platform while it renders and in its
  // effects.
  const os = jest.replaceProperty(Platform, 'OS', 'android');
  const onDismiss = jest.fn();
  const { rerender } = await render(<ModalWindow visible onDismiss={onDismiss} />);
  await wait(1000);
  // A window that is open from its first render has not closed yet, so nothing may be reported.
  expect(onDismiss).not.toHaveBeenCalled();
  await rerender(<ModalWindow visible={false} onDismiss={onDismiss} />);
  // Longer than the 300 ms that ModalWindow lets pass on Android between closing and the report.
  await wait(1000);
  expect(onDismiss).toHaveBeenCalledTimes(1);
  os.restore();
});

test('a sheet that follows another appears once the first has gone', async () => {
  const sheets = (open: 'first' | 'second') => (
    <ModalTurns>
      <BottomModal aria-label="Sheet" visible={open === 'first'} onBackgroundPress={() => {}}>
        <Text>First</Text>
      </BottomModal>
      <BottomModal aria-label="Sheet" visible={open === 'second'} onBackgroundPress={() => {}}>
        <Text>Second</Text>
      </BottomModal>
    </ModalTurns>
  );
  const shown = () => ['First', 'Second'].filter((text) => screen.queryByText(text));
  const { rerender } = await render(sheets('first'));
  await wait(500);
  await rerender(sheets('second'));
  // The second sheet is already wanted, but the first still holds the turn while it leaves.
  expect(shown()).toEqual(['First']);
  // Two waits, since a timer that an effect starts exists only after the act before it has
  // rendered. The second one outlasts the 700 ms after which a turn ends even if no dismissal is
  // reported.
  await wait(500);
  await wait(1000);
  expect(shown()).toEqual(['Second']);
});

// In the second case the inner window's own prop stays true; it must close because the outer one
// is no longer staying.
test.each([
  ['both are closed', false],
  ['only the outer one is closed', true],
])('of two windows, one in the other, the inner one goes first when %s', async (_case, inner) => {
  const windows = (isOuterOpen: boolean, isInnerOpen: boolean) => (
    <ModalTurns>
      <ModalWindow visible={isOuterOpen}>
        <Text>Outer</Text>
        <ModalWindow visible={isInnerOpen}>
          <Text>Inner</Text>
        </ModalWindow>
      </ModalWindow>
    </ModalTurns>
  );
  const shown = () => ['Outer', 'Inner'].filter((text) => screen.queryByText(text));
  const { rerender } = await render(windows(true, true));
  await wait(500);
  // Both can be open at once, because a ModalWindow gives its children a queue of their own.
  expect(shown()).toEqual(['Outer', 'Inner']);
  await rerender(windows(false, inner));
  // The outer window is no longer wanted, yet stands until the inner one has given up its turn.
  expect(shown()).toEqual(['Outer']);
  await wait(1000);
  expect(shown()).toEqual([]);
});

test('a drawer opens and closes through its reference, and tells when it has closed', async () => {
  const drawer = createRef<ZeltoDrawerModalHandle>();
  const onModalHide = jest.fn();
  await render(
    <ZeltoDrawerModal
      aria-label="Drawer"
      ref={drawer}
      height={300}
      contentComponent={body}
      onModalHide={onModalHide}
    />,
  );
  expect(screen.queryByText('Body')).toBeNull();
  await act(async () => drawer.current?.show());
  // Outlasts the 300 ms that the drawer takes to slide, as does the wait after hide.
  await wait(500);
  expect(screen.getByText('Body')).toBeOnTheScreen();
  await act(async () => drawer.current?.hide());
  await wait(500);
  expect([screen.queryByText('Body'), onModalHide.mock.calls.length]).toEqual([null, 1]);
});

test('a tap on the content of a modal or dialog closes it, a tap on a button in it does not', async () => {
  // User events pause between their steps; without this the pauses would never end on the fake
  // clock.
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  const close = jest.fn();
  const action = jest.fn();
  await render(
    <>
      <Dialog visible onClose={close}>
        <Text>In the dialog</Text>
      </Dialog>
      <Modal visible onBackgroundPress={close}>
        <Text>In the modal</Text>
      </Modal>
      <ModalPopup visible onCancel={close} actions={[{ title: 'Remove', style: 'danger', action }]} />
    </>,
  );
  // No ModalTurns surrounds the three windows, so none waits for another. The time also outlasts
  // the 500 ms of their shields.
  await wait(2000);
  await user.press(screen.getByText('Remove'));
  // The row took the tap, so it did not reach the backdrop as well.
  expect([action.mock.calls.length, close.mock.calls.length]).toEqual([1, 0]);
  for (const text of ['Cancel', 'In the dialog', 'In the modal']) await user.press(screen.getByText(text));
  // One call per press: Cancel through its row, the two texts through the surface around them.
  expect(close).toHaveBeenCalledTimes(3);
});
