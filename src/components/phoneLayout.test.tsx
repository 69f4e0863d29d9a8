/*
 * Renders components, has phoneLayout work out their boxes, and compares the resulting numbers
 * with what a phone should show. Each test renders first, then awaits phoneLayout and asks the
 * function it returns for the box of one element. The cases cover icons, pictures, header titles
 * and the room above the keyboard.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Dimensions, Keyboard, Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { SafeAreaBelow } from '@/platform/safeArea';
import { store } from '@/store/store';
import { phoneLayout } from '../../sandbox/phoneLayout';
import { CircleButton } from './buttons/CircleButton';
import { HeaderNavigation } from './headers/HeaderNavigation';
import { NavBarTop } from './headers/NavBarTop';
import { Icon } from './icons/Icon';
import { KeyboardRoom } from './page/KeyboardRoom';
import { PicturePage } from './page/PicturePage';
import { PartyCard, partyCardSize } from './parties/PartyCard';
import { Image } from './primitives/Image';
import { DepositEntry } from './wallet/DepositEntry';

const noop = () => {};

/**
 * Takes the first element of that host type. With no match it falls back to the container, so a
 * missing element shows up as a wrong measure and not as an error here.
 */
const find = (type: string) =>
  screen.container.queryAll((element) => element.type === type)[0] ?? screen.container;

test('an icon that is larger than the room in its round button is drawn whole', async () => {
  await render(
    <View style={{ flexDirection: 'row' }}>
      <CircleButton size="xl">
        <Icon type="FontAwesome" name="apple" size={30} />
      </CircleButton>
    </View>,
  );
  const layout = await phoneLayout({ frames: 1 });
  // A text box squeezed into the room the button leaves would be lower than the icon's size of 30.
  expect(layout(find('Text')).height).toBeGreaterThanOrEqual(30);
});

test('the picture at the top of a page is as wide as the page, and as high as that makes it', async () => {
  const { width } = Dimensions.get('window');
  await render(
    <SafeAreaInsetsContext.Provider value={{ top: 47, bottom: 34, left: 0, right: 0 }}>
      <PicturePage picture={1} pictureRatio={1} bar={null} title="Link your bank" footer={null} />
    </SafeAreaInsetsContext.Provider>,
  );
  // The window is twice as high as wide, so a square picture fits without being cut by the height.
  // With a ratio of 1 its height has to equal the width, and the top inset of 47 must not be added
  // to it.
  const layout = await phoneLayout({ width, height: 2 * width, frames: 1 });
  expect(layout(find('Image'))).toMatchObject({ width, height: width });
});

test('a picture of the app’s own stands where its style puts it, and is read out if it has words', async () => {
  const picture = require('../../assets/images/session/login-graphic.jpg');
  await render(
    <View style={{ width: 200, height: 100 }}>
      <Image
        source={picture}
        accessibilityLabel="The limits"
        style={{ position: 'absolute', right: 10, width: '50%', height: '100%' }}
      />
    </View>,
  );
  const layout = await phoneLayout({ frames: 1 });
  // Half of the parent's 200 is a width of 100. With 10 kept free on the right, the left edge lies
  // at 200 - 100 - 10 = 90.
  expect(layout(find('ViewManagerAdapter_ExpoImage'))).toEqual({ left: 90, top: 0, width: 100, height: 100 });
  expect(screen.getByRole('img', { name: 'The limits' })).toBeOnTheScreen();
});

// Each case brings the frame its picture has to fill. The row counts as 390 by 80 including its
// padding, so a picture that stopped at the padding would come out smaller.
test.each([
  ['of a party', <PartyCard key="" backgroundImg="https://pictures.test/party.png" />, partyCardSize],
  [
    'behind a padded row',
    <DepositEntry key="" isKycVerified={false} closeModal={noop} onDeposit={noop} />,
    { width: 390, height: 80 },
  ],
])('the picture %s covers its whole frame', async (_, card, { width, height }) => {
  await render(<NavigationContainer>{card}</NavigationContainer>);
  const layout = await phoneLayout({ frames: 1 });
  expect(layout(find('Image'))).toMatchObject({ width, height });
});

test.each([
  ['a page', <NavBarTop key="" alignment="center" title="Network" />],
  ['a page with its own margins', <HeaderNavigation key="" isGoBack title="Network" />],
])('the title of %s stands beside the middle of the back button', async (_, header) => {
  await render(
    <Provider store={store}>
      <NavigationContainer>{header}</NavigationContainer>
    </Provider>,
  );
  const layout = await phoneLayout({ frames: 1 });
  // Title and button differ in height, so their tops say nothing about alignment; only the middles
  // can be compared.
  const middle = ({ top, height }: ReturnType<typeof layout>) => top + height / 2;
  const title = middle(layout(screen.getByText('Network')));
  // One point of difference is allowed, as halving an odd height gives half points and boxes may
  // be rounded.
  expect(Math.abs(title - middle(layout(screen.getByLabelText('Back'))))).toBeLessThanOrEqual(1);
});

test('what stands at the foot of a page stays above the keyboard, also when the page begins further down', async () => {
  // The spy has to be in place before the render, because a listener added while mounting would
  // otherwise go unrecorded.
  const listen = jest.spyOn(Keyboard, 'addListener');
  await render(
    <SafeAreaInsetsContext.Provider value={{ top: 47, bottom: 34, left: 0, right: 0 }}>
      <SafeAreaBelow top={100}>
        {/* As each page lies in a box of the navigator. */}
        <View style={{ flex: 1 }}>
          <KeyboardRoom style={{ justifyContent: 'flex-end' }}>
            <Text>Next</Text>
          </KeyboardRoom>
        </View>
      </SafeAreaBelow>
    </SafeAreaInsetsContext.Provider>,
  );
  // A first layout without the keyboard, so that anything the page measures of itself is known
  // before the event arrives.
  await phoneLayout({ height: 844, frames: 1 });
  // 508 + 336 = 844, so the keyboard reaches exactly to the bottom of the window.
  const keyboard = { screenX: 0, screenY: 508, width: 390, height: 336 };
  // Each recorded call holds the event's name and its handler. If nobody listens for this event,
  // the optional call below does nothing and the text is measured as if no keyboard had come.
  const show = listen.mock.calls.find(([event]) => event === 'keyboardWillShow')?.[1];
  await act(async () => show?.({ duration: 0, easing: 'keyboard', endCoordinates: keyboard }));
  const layout = await phoneLayout({ height: 844, frames: 1 });
  const { top, height } = layout(screen.getByText('Next'));
  // The lower edge of the text has to meet the keyboard at 508 exactly. Counting the 100 above the
  // page or the bottom inset of 34 once too often would leave a gap or hide the text.
  expect(top + height).toBe(keyboard.screenY);
});
