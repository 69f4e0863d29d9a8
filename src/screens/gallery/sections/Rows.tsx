/*
 * Shows the kinds of list rows with many combinations of their props, in one group per component.
 * Most rows that can be pressed share one handler, which raises a counter shown in the first
 * group's note, so a press anywhere can be checked there. The last group works differently: its
 * rows form a radio group whose choice is held in state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { Icon } from '@/components/icons/Icon';
import { AvatarListItem } from '@/components/lists/AvatarListItem';
import { ListItem } from '@/components/lists/ListItem';
import { ListItemAdvance } from '@/components/lists/ListItemAdvance';
import { ListItemSideElement } from '@/components/lists/ListItemSideElement';
import { MenuButtonItem } from '@/components/lists/MenuButtonItem';
import { Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { Group } from '../Specimens';

const { black_400, black_500, powder } = colors.quarla.functional;
/**
 * The names are keys, titles and the values compared for selection all at once, so they must
 * differ from each other; two equal names would both appear chosen.
 */
const periods = ['This week', 'This month', 'All time'];

/**
 * Counter and period are independent: choosing a period doesn't raise the count, and pressing a
 * row doesn't change the period.
 */
export function Rows() {
  // The counter makes double handling visible. The circle on the Withdraw row and the row itself
  // call the same handler, so if one touch reached both, the note would go up by 2 instead of 1.
  const [presses, setPresses] = useState(0);
  // Starts with the first entry, 'This week', so one radio button is checked from the beginning.
  // Pressing the checked one again sets the same value and changes nothing.
  const [period, setPeriod] = useState(periods[0]);
  // Uses the updater form, so two calls before the next render add 2. With the rendered value they
  // would both write the same number.
  const press = () => setPresses((count) => count + 1);
  // Rows without onPress stand beside rows with it, to show both forms of the same component. The
  // Withdraw row passes null for numberOfLines so that its long subtitle isn't held to a line
  // limit, whereas the long title of the gift card row asks for an ellipsis. In the radio group,
  // Touchable carries the role, the checked state and the press, while the ListItem inside only
  // draws, with bold and active following the same comparison.
  return (
    <>
      <Group title="MenuButtonItem" note={`Pressed ${presses} times. A press on the circle counts once.`}>
        <View>
          <MenuButtonItem
            hasIcon
            icon="arrow-down"
            iconBackgroundColor={powder}
            title="Deposit"
            subtitle="Add cash from your bank"
            borderBottom
            onPress={press}
          />
          <MenuButtonItem
            hasIcon
            icon="arrow-up"
            title="Withdraw"
            titleInfoIcon={press}
            subtitle="To your bank, in one to three days, without a fee for all members"
            subtitleProps={{ numberOfLines: null }}
            borderBottom
            onPress={press}
          />
          <MenuButtonItem
            title="Not now"
            subtitle="Disabled"
            isDisabled
            onPress={press}
            showRightActionIcon={false}
          />
        </View>
      </Group>
      <Group title="AvatarListItem">
        <AvatarListItem
          onPress={press}
          socialAvatar={<Avatar firstName="Ada" lastName="Moss" userId="abc" size={30} />}
          leftElement={<ListItemSideElement title="Ada Moss" subtitle="Joined in March" />}
          rightElement={<ListItemSideElement align="right" title="$12.40" subtitle="Earned" />}
          styleOverride={{ container: { padding: 13, backgroundColor: black_500 } }}
        />
        <AvatarListItem
          leftElement={<ListItemSideElement title="Without an action" />}
          styleOverride={{ border: styles.ruled }}
        />
      </Group>
      <Group title="ListItemAdvance">
        <ListItemAdvance
          title="Everyday Checking"
          titleInfoAction={press}
          titleContainer={{ flexDirection: 'row' }}
          subTitle={['Bank account', 'Ending in 0000']}
          subTitleInfoAction={press}
          leftElement={<Icon type="Feather" name="home" size={22} />}
          leftElementContainer={{ marginRight: 12 }}
          rightElement={<Icon type="Feather" name="chevron-right" size={20} />}
          onPress={press}
        />
        <ListItemAdvance
          label="NEW"
          superTitle="Gift card"
          title="A title that is far too long for one line of a phone and ends in the middle"
          titleEllipsizeMode
          subTitle={['$25.00', '2.5% back']}
          message="Pending"
          superSubTitle="Bought today"
        />
        <ListItemAdvance
          horizontal
          title="Under the icon"
          subTitle="The title stands under the left element"
          leftElement={<Icon type="Feather" name="gift" size={22} />}
          TextAreaContainerStyle={{ marginLeft: 12 }}
          itemDefinition="A note under the row. Pressing it does nothing."
          itemDefinitionContainer={{ marginTop: 5 }}
          onPress={press}
        />
      </Group>
      <Group title="ListItem">
        <View accessibilityRole="radiogroup">
          {periods.map((name) => (
            <Touchable
              key={name}
              accessibilityRole="radio"
              accessibilityState={{ checked: name === period }}
              onPress={() => setPeriod(name)}
            >
              <ListItem title={name} titleIsBold={name === period} isActive={name === period} />
            </Touchable>
          ))}
        </View>
      </Group>
    </>
  );
}

/**
 * Passed as the border override of the second AvatarListItem. It draws a line along the bottom
 * edge only, and the zero radius keeps that line straight to its ends.
 */
const styles = StyleSheet.create({
  ruled: {
    borderRadius: 0,
    paddingBottom: size.fixed.extraSmall,
    borderBottomWidth: 1,
    borderBottomColor: black_400,
  },
});
