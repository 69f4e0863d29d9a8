import { render, screen } from '@testing-library/react-native';
import { Dimensions, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { phoneLayout } from '../../sandbox/phoneLayout';
import { CircleButton } from './buttons/CircleButton';
import { Icon } from './icons/Icon';
import { PicturePage } from './page/PicturePage';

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
  expect(layout(find('Text')).height).toBeGreaterThanOrEqual(30);
});

test('the picture at the top of a page is as wide as the page, and as high as that makes it', async () => {
  const { width } = Dimensions.get('window');
  await render(
    <SafeAreaInsetsContext.Provider value={{ top: 47, bottom: 34, left: 0, right: 0 }}>
      <PicturePage picture={1} pictureRatio={1} bar={null} title="Link your bank" footer={null} />
    </SafeAreaInsetsContext.Provider>,
  );
  const layout = await phoneLayout({ width, height: 2 * width, frames: 1 });
  expect(layout(find('Image'))).toMatchObject({ width, height: width });
});
