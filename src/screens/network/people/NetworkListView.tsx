/*
 * Lists everybody in the network page by page, each with their royalty level, and lets the member
 * choose the order in a sheet. Two pieces of state keep the choice apart from its effect: the
 * marked option changes with each press in SortModal, while the order given to the query changes
 * only on applying. The list from the hook is spread straight into PagedList, so paging and
 * refreshing pass between those two. Search lives on a screen of its own, reached from the bar.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PersonAvatar } from '@/components/avatars/PersonAvatar';
import { ButtonSize, CircleButton } from '@/components/buttons/CircleButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { Icon } from '@/components/icons/Icon';
import { icons } from '@/components/icons/icons';
import { PagedList } from '@/components/lists/PagedList';
import { NobodyYet } from '@/components/network/NobodyYet';
import { PlainPage } from '@/components/page/PlainPage';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { type DescendantUser, useInMyNetworkList } from '@/hooks/network/useInMyNetworkList';
import { profileOf } from '@/hooks/social/profileOf';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { joinNames } from '@/utils/names';
import { orderOf, type Sorting, sortLabels } from './networkOrder';
import { shownLevel } from './peopleTexts';
import { SortModal } from './SortModal';

/**
 * Both helpers stand outside the component, so PagedList receives the same functions on each
 * render.
 */
const keyOf = ({ userId }: DescendantUser): string => userId;
const renderRow = (user: DescendantUser): ReactNode => <UsersRoyaltyLevelCard userData={user} />;

/** Everybody in the member's network. */
export function NetworkListView() {
  const { navigate } = useNavigation();
  // In this sorting "down" runs from A to Z, as SortModal's spoken labels have it, so the page
  // opens by first name from A.
  const [option, setOption] = useState<Sorting>({ key: 'firstName', arrow: 'down' });
  // orderOf turns the marked option into the order the query understands. The initial value is
  // used on the first render alone; later changes of the option do not reach the query until
  // onApply copies them here.
  const [order, setOrder] = useState(orderOf(option));
  const [isSortOpen, setIsSortOpen] = useState(false);
  // While total is unknown or 0 an empty list is explained by NobodyYet. With a total above 0 the
  // empty space stays blank, since there are people who are merely not in the list.
  const { list, total } = useInMyNetworkList(false, order);
  return (
    <PlainPage
      title="People in my network"
      alignment="center"
      accessoryRight={
        <CircleButton
          size={ButtonSize.md}
          backgroundColor={colors.quarla.functional.black_500}
          accessibilityLabel="Search"
          onPress={() => navigate('UsersInMyNetwork')}
        >
          <Icon type="Feather" name="search" size={16} />
        </CircleButton>
      }
    >
      <PagedList
        {...list}
        keyOf={keyOf}
        renderRow={renderRow}
        top={
          <View>
            <View style={styles.sort}>
              <RoundedButton
                presentation="light"
                size="button2"
                buttonText={`Sort: ${sortLabels[option.key]}`}
                rightElement={<icons.navigation.ChevronDown width={16} height={16} />}
                onPress={() => setIsSortOpen(true)}
              />
            </View>
            <RuleDivider size="lg" />
          </View>
        }
        empty={total ? null : <NobodyYet />}
      />
      <SortModal
        visible={isSortOpen}
        option={option}
        onSelect={setOption}
        onClose={() => setIsSortOpen(false)}
        onApply={() => {
          setIsSortOpen(false);
          // Takes the option as it stood at the last render, which includes the last press,
          // because SortModal reports each press through onSelect first. This is what asks for the
          // list in the new order.
          setOrder(orderOf(option));
        }}
      />
    </PlainPage>
  );
}

/** Somebody with their royalty level. */
function UsersRoyaltyLevelCard({ userData }: { userData: DescendantUser }) {
  // Each row navigates by itself, which lets renderRow stay outside the screen component and need
  // nothing but the user.
  const { navigate } = useNavigation();
  const { userId, firstName, lastName, accountByOwnedAccountId: account } = userData;
  // Only the first membership is read. Without an account or a membership month is undefined, and
  // shownLevel is called with undefined, so the text for a missing level is decided there.
  const [month] = account?.accountNetworkMembershipsByAccountIdList ?? [];
  return (
    <Touchable onPress={() => navigate(...profileOf(userId))} style={styles.row}>
      <PersonAvatar size={40} person={userData} />
      <Text numberOfLines={1} style={[typo.title5, styles.name]}>
        {joinNames(firstName, lastName)}
      </Text>
      <Text textColor={colors.secondaryText} style={typo.cardBody3}>
        {shownLevel(month?.networkMembershipLevelByNetworkMembershipLevelId?.levelName)}
      </Text>
      <icons.navigation.ChevronRight width={20} height={20} />
    </Touchable>
  );
}

/**
 * In a row the name takes all the free width and is cut to one line, so a long name cannot push
 * the level and the chevron off the edge.
 */
const styles = StyleSheet.create({
  sort: { alignItems: 'flex-start', padding: size.fixed.regular },
  row: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.extraSmall,
    paddingHorizontal: size.fixed.regular,
    paddingVertical: size.fixed.extraSmall,
  },
  name: { flex: 1 },
});
