/*
 * Sets out the leader bonus on a page of its own: the bonus card on top, then a card for each
 * milestone, a note and a button that leads to the network. The bonus card is the shared one with
 * its section hidden and its button replaced by an invitation. The milestones are fixed texts, so
 * nothing here shows how far the member has come.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { useInsets } from '@/components/modals/insets';
import { Page } from '@/components/page/Page';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import { Note } from '@/components/widgets/Note';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useNetworkNavigation } from '@/hooks/network/useNetworkNavigation';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { ChallengeLeaderBonus } from './ChallengeLeaderBonus';
import { ChallengeDetailHeader, ChallengeDivider, ChallengeSolidCard } from './ChallengeParts';

/**
 * Each entry is spread into ChallengeSolidCard, so its fields must bear the names of that card's
 * props, and its title doubles as the React key. The amounts add up to 10 + 20 + 50 + 100 = 180,
 * the "$180" that ChallengeLeaderBonus writes out as text. Change one and the other must follow by
 * hand.
 */
const milestones = [
  {
    title: 'High Five Milestone',
    description: 'Share Zelto with 5 friends that pay with the app at least once. ',
    footerAmount: '$10',
  },
  {
    title: 'Big Ten Milestone',
    description: 'Share Zelto with 10 friends that pay with the app at least once. ',
    footerAmount: '$20',
  },
  {
    title: 'Two-by-10 Milestone',
    description: 'Share Zelto with 10 friends that pay with the app at least twice.',
    footerAmount: '$50',
  },
  {
    title: '10 Dollar Match Milestone',
    description: 'Earn at least $10 in residual cashback from your network. ',
    footerAmount: '$100',
  },
];

/** The leader bonus and its four milestones. */
export function ChallengeDetailLeaderBonus() {
  const navigation = useNavigation();
  const navigateToNetwork = useNetworkNavigation();
  // Added as padding inside the scroll content, so that the last button can be scrolled clear of
  // the bottom edge.
  const { bottom } = useInsets();
  // The bonus card already ends in a divider. The first milestone therefore leaves its own out, or
  // two would stand together.
  return (
    <Page>
      <SmartScroll clockGround={colors.white} contentContainerStyle={{ paddingBottom: bottom }}>
        <ChallengeDetailHeader />
        <ChallengeLeaderBonus
          hasSection={false}
          footerRightElement={
            <Button
              widthAuto
              size="small"
              theme="primary1"
              title="Invite now"
              onPress={() => navigation.navigate('Invite')}
            />
          }
        />
        {milestones.map((milestone, index) => (
          <Fragment key={milestone.title}>
            <ChallengeDivider isFirst={index === 0} />
            <ChallengeSolidCard {...milestone} footerTitle="You earn" style={styles.padded} />
          </Fragment>
        ))}
        <Note
          theme="primary"
          title="Please note:"
          description="Your milestone progress is counted from April 1st onwards. "
        />
        <View style={styles.padded}>
          <Button
            theme="primary1"
            title="Track Progress"
            onPress={() => navigateToNetwork('Network', 'invites', 'totalTransactions')}
          />
        </View>
      </SmartScroll>
    </Page>
  );
}

const styles = StyleSheet.create({ padded: { padding: size.fixed.regular } });
