/*
 * Fetches the featured members, keeps those meant for the giveaway page and shows them as a
 * sideways row of cards that stops card by card. The answer has no type that can be relied on, so
 * winnersAmong first turns whatever came into a sorted list. While it is loading, after an error
 * or with nobody left, the section draws nothing, not even the divider that closes it.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { Label } from '@/components/labels/Label';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { useFetch } from '@/hooks/generic/useFetch';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';

/** A member of whom the content server tells. It may leave out anything. */
interface FeaturedMember {
  name?: string | null;
  /**
   * Without it a plain circle of the same size stands in the portrait's place.
   */
  thumbnailUrl?: string | null;
  description?: string | null;
  /**
   * Only null or undefined drops the label; an amount of 0 is still shown.
   */
  amountEarned?: number | null;
  amountEarnedTimePeriod?: string | null;
  /**
   * Has to be exactly true: a member without it is left out.
   */
  isActive?: boolean | null;
  /**
   * Has to be a list that contains 'giveaway_page', or the member is left out.
   */
  showIn?: string[] | null;
  /**
   * Lowest first. Without it a member counts as 0 and so stands before 1; equal ones keep the
   * order in which they came.
   */
  order?: number | null;
}

/** What is no list says that the server could not answer. */
const winnersAmong = (answer: unknown): FeaturedMember[] =>
  Array.isArray(answer)
    ? answer
        .filter(
          (member: FeaturedMember) =>
            member?.isActive === true &&
            Array.isArray(member.showIn) &&
            member.showIn.includes('giveaway_page'),
        )
        .sort((one, other) => (one.order ?? 0) - (other.order ?? 0))
    : [];

const WIDTH = 185;
/**
 * From the start of one card to the start of the next, which is also the distance between stops.
 * If it differed from the card's width plus the gap, the row would stop further off with each
 * card.
 */
const STEP = WIDTH + size.fixed.extraSmall;

/** Who won before. Without anybody to show the section is not there. */
export function PastWinners() {
  const { width } = useWindowDimensions();
  const { response, isLoading, error } = useFetch('/featured-member');
  const winners = winnersAmong(response);
  // This has to stay below the hooks, which must run on every render, also on those that show
  // nothing.
  if (isLoading || error || winners.length === 0) return null;
  return (
    <>
      <View style={styles.section}>
        <Text accessibilityRole="header" style={styles.title}>
          Past winners
        </Text>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          snapToInterval={STEP}
          decelerationRate="fast"
          // The last card, too, can come to the left edge.
          contentContainerStyle={[styles.cards, { paddingRight: width - STEP - size.fixed.regular }]}
        >
          {winners.map((winner, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: they have no id, and never change their places
            <Winner key={index} {...winner} />
          ))}
        </ScrollView>
      </View>
      <RuleDivider size="lg" />
    </>
  );
}

/**
 * Missing texts leave their lines empty, so a card can be drawn from an entry with no details at
 * all.
 */
const Winner = ({
  thumbnailUrl,
  name,
  amountEarned,
  description,
  amountEarnedTimePeriod,
}: FeaturedMember) => (
  <View style={styles.card}>
    {thumbnailUrl ? (
      <Image source={{ uri: thumbnailUrl }} style={styles.portrait} />
    ) : (
      <View style={styles.portrait} />
    )}
    <Text center style={typo.title5}>
      {name}
    </Text>
    {amountEarned != null && (
      <Label theme="multi11" size="label4" text={`${formatCurrency(amountEarned)} WINNER`} />
    )}
    <Text center style={typo.cardBody3}>
      {description}
    </Text>
    <Text center style={styles.period}>
      {amountEarnedTimePeriod}
    </Text>
  </View>
);

const { black_200, black_400, black_500 } = colors.quarla.functional;

/**
 * The gap is taken back out of STEP, so cards and stops cannot drift apart when the spacing is
 * changed.
 */
const styles = StyleSheet.create({
  section: { gap: size.fixed.small, paddingVertical: size.fixed.large },
  title: { ...typo.h6, paddingHorizontal: size.fixed.regular },
  cards: { gap: STEP - WIDTH, paddingLeft: size.fixed.regular },
  card: {
    width: WIDTH,
    alignItems: 'center',
    gap: size.fixed.extraSmall,
    padding: size.fixed.small,
    borderRadius: 20,
    backgroundColor: black_500,
  },
  portrait: { width: 80, height: 80, borderRadius: 40, backgroundColor: black_400 },
  period: { ...typo.cardBody4, color: black_200 },
});
