import type { ReactNode } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { SmallChallengeCard } from '@/screens/challenges/SmallChallengeCard';
import type { SmallCardChallengeData } from '@/store/records/challenges';
import { size } from '@/theme/size';
import type { ThemeChoice } from '@/theme/themes';

export interface SmallChallengeEntry {
  /** The member can hold a challenge twice, so it is the id of their own run of it. */
  id: string;
  heroImage?: ReactNode;
  challenge: SmallCardChallengeData;
  theme?: ThemeChoice;
  onPress: () => void;
}

/** Challenges in a row that scrolls sideways. */
export const SmallChallengesView = ({ challenges }: { challenges: SmallChallengeEntry[] }) => (
  <FlatList
    horizontal
    // As many as a phone shows. The others follow when there is time.
    initialNumToRender={3}
    data={challenges}
    keyExtractor={({ id }) => id}
    renderItem={({ item: { id: _, ...card } }) => <SmallChallengeCard {...card} />}
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={styles.row}
  />
);

const styles = StyleSheet.create({
  row: { gap: size.fixed.extraSmall, paddingHorizontal: size.fixed.regular },
});
