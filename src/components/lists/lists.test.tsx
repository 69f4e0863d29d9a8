/*
 * Renders the list rows and checks what a member sees and can press: which parts of a row react,
 * how a title is cut, which texts join or disappear. The presses are counted on one mock that the
 * tests share, so its count has to start at zero each time.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { AvatarListItem } from './AvatarListItem';
import { ListItemAdvance, type ListItemAdvanceProps } from './ListItemAdvance';
import { ListItemSideElement } from './ListItemSideElement';
import { MenuButtonItem } from './MenuButtonItem';

const onPress = jest.fn();
// Without this the exact counts below would include presses from earlier tests.
beforeEach(() => onPress.mockClear());

describe('ListItemAdvance', () => {
  // Each case gives a name, the props, the text to press and the number of calls expected. The
  // handler is passed in every case, so a zero means that the row held the press back.
  test.each<[string, ListItemAdvanceProps, string, number]>([
    ['a row', { title: 'Bank' }, 'Bank', 1],
    ['a selected row', { title: 'Bank', isSelected: true }, 'Bank', 0],
    ['a disabled row', { title: 'Bank', disabled: true }, 'Bank', 0],
    ['the note under it', { title: 'Bank', itemDefinition: 'Note' }, 'Note', 0],
  ])('a press on %s', async (_name, props, target, times) => {
    await render(<ListItemAdvance {...props} onPress={onPress} />);
    await userEvent.press(screen.getByText(target));
    expect(onPress).toHaveBeenCalledTimes(times);
  });

  // Left out, the title may take two lines and is cut at its end; `true` stands for one line cut
  // in the middle, and a named mode is used as it is, also on one line.
  test.each<[ListItemAdvanceProps['titleEllipsizeMode'], object]>([
    [undefined, { numberOfLines: 2, ellipsizeMode: 'tail' }],
    [true, { numberOfLines: 1, ellipsizeMode: 'middle' }],
    ['head', { numberOfLines: 1, ellipsizeMode: 'head' }],
  ])('a title with the ellipsis %s', async (titleEllipsizeMode, lines) => {
    await render(<ListItemAdvance title="Bank" titleEllipsizeMode={titleEllipsizeMode} />);
    expect(screen.getByText('Bank').props).toMatchObject(lines);
  });

  test('entries of a subtitle stand on one line, and each has the message under it', async () => {
    const { rerender } = await render(<ListItemAdvance subTitle={['Checking', '0000']} />);
    expect(screen.getByText('Checking • 0000')).toBeOnTheScreen();
    await rerender(<ListItemAdvance subTitle={['Checking', '0000']} message="Pending" />);
    // Two entries, so the message is there twice; without a message they were joined into one
    // text.
    expect(screen.getAllByText('Pending')).toHaveLength(2);
    await rerender(
      <ListItemAdvance
        title="Bank"
        subTitle="Checking"
        message="Pending"
        superSubTitle="Today"
        showSubtitle={false}
      />,
    );
    // `queryByText` gives null where `getByText` would throw, so it can prove absence. The title
    // is looked up next, since a row that drew nothing would pass this line too.
    expect(screen.queryByText(/Checking|Pending|Today/)).toBeNull();
    expect(screen.getByText('Bank')).toBeOnTheScreen();
  });

  test('a horizontal row shows its title once', async () => {
    await render(<ListItemAdvance horizontal title="Bank" />);
    expect(screen.getAllByText('Bank')).toHaveLength(1);
  });
});

test('a row and its circle are one button', async () => {
  await render(<AvatarListItem onPress={onPress} leftElement={<ListItemSideElement title="Ada" />} />);
  // The circle must not count as a button of its own, yet a press on its text has to reach the
  // row's handler, once.
  expect(screen.getAllByRole('button')).toHaveLength(1);
  await userEvent.press(screen.getByText('Ada'));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a menu row ignores presses when it is disabled', async () => {
  const { rerender } = await render(<MenuButtonItem title="Deposit" isDisabled onPress={onPress} />);
  await userEvent.press(screen.getByText('Deposit'));
  expect(onPress).not.toHaveBeenCalled();
  // The same row enabled: this shows that the silence before came from `isDisabled` and not from a
  // press that missed.
  await rerender(<MenuButtonItem title="Deposit" onPress={onPress} />);
  await userEvent.press(screen.getByText('Deposit'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
