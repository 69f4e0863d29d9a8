/*
 * Lets the user search their network by name and open the profile of whoever they press. The text
 * handed over by SearchInput is kept in filter, which goes into useInMyNetworkList; the list that
 * comes back is spread into PagedList, which draws each person as a NetworkUserRow. The same
 * hook's loading flag drives the searching state of the input, and its total decides what an empty
 * list shows. Pressing a row sends its user id back up to openProfile.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { SearchInput } from '@/components/inputs/SearchInput';
import { PagedList } from '@/components/lists/PagedList';
import { NobodyYet } from '@/components/network/NobodyYet';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { plainPage } from '@/components/page/plainPage';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { type DescendantUser, useInMyNetworkList } from '@/hooks/network/useInMyNetworkList';
import { profileOf } from '@/hooks/social/profileOf';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { NoResults } from '../contacts/contactStates';
import { NetworkUserRow } from './UsersNetworkList';

/**
 * Declared outside the component, so PagedList gets the same function on each render.
 */
const keyOf = ({ userId }: DescendantUser): string => userId;

/** Finds somebody of the network by name. */
export function UsersInMyNetwork() {
  const navigation = useNavigation();
  // Changes only through onSubmit of the input. It starts empty, so the first request goes out
  // with an empty filter.
  const [filter, setFilter] = useState('');
  const { list, total, loading } = useInMyNetworkList(false, 'FIRST_NAME_ASC', filter);
  // profileOf gives the arguments of navigate as a list, hence the spread.
  const openProfile = (userId: string) => navigation.navigate(...profileOf(userId));
  return (
    <PageSafeArea style={plainPage.page}>
      <View style={styles.bar}>
        <View style={styles.search}>
          <SearchInput
            autoFocus={false}
            returnKeyType="search"
            placeholder="Search name or username"
            searching={loading}
            onSubmit={setFilter}
          />
        </View>
        <RoundedButton
          presentation="dynamic"
          size="button3"
          backgroundColor={colors.white}
          textColor={colors.secondaryText}
          buttonText="Cancel"
          onPress={() => navigation.goBack()}
        />
      </View>
      <PagedList
        {...list}
        keyOf={keyOf}
        renderRow={(user) => <NetworkUserRow user={user} onPress={openProfile} />}
        empty={total ? <NoResults /> : <NobodyYet />}
        contentContainerStyle={styles.list}
      />
    </PageSafeArea>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.extraSmall,
    paddingHorizontal: size.fixed.regular,
    paddingVertical: size.fixed.extraSmall,
  },
  search: { flex: 1 },
  list: { paddingHorizontal: size.fixed.regular },
});
