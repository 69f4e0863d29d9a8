/*
 * Shows the lesson cards and plays a card's video stories when it is pressed. A card counts as
 * complete once it is opened, not once it has been watched to the end. openedCards supplies the
 * record of earlier openings: it fills the state when the page opens and is read again at each
 * press. From that state come the marks on the cards, the percentage and the banners. Once the
 * record covers all the cards, the LEARN_TO_EARN step is reported.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { Icon } from '@/components/icons/Icon';
import { challengeImages } from '@/components/images/challenges';
import { Label } from '@/components/labels/Label';
import { InfoVideos } from '@/components/media/InfoVideos';
import type { InfoVideoStory } from '@/components/media/infoVideoStory';
import { useInsets } from '@/components/modals/insets';
import { PlainPage } from '@/components/page/PlainPage';
import { Text } from '@/components/primitives/Text';
import { useReportStep } from '@/hooks/challenges/useReportStep';
import { useModal } from '@/hooks/generic/useModal';
import { SmallChallengeCard } from '@/screens/challenges/SmallChallengeCard';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { BannerComplete } from './BannerComplete';
import { learnToEarnCards, openedCards } from './learnToEarnCards';

/** The account set-up's step of watching how cashback is earned. */
export function LearnToEarn() {
  const { width } = useWindowDimensions();
  const { bottom } = useInsets();
  const reportStep = useReportStep();
  // The function form reads the record only when the page opens, not on each render. The copy
  // keeps the state apart from the set that openedCards returns, to which openVideo adds.
  const [opened, setOpened] = useState<ReadonlySet<string>>(() => new Set(openedCards()));
  // Starts out false even when cards were opened on an earlier visit. The section with the banners
  // waits for the first press on this one.
  const [showsCompleted, setShowsCompleted] = useState(false);
  const [stories, setStories] = useState<InfoVideoStory[]>([]);
  const [isWatching, startWatching, endWatching] = useModal();

  // Counts the cards and not the size of the set, so an id in the record that fits no card can't
  // lift the percentage above 100.
  const complete = learnToEarnCards.filter(({ id }) => opened.has(id));
  // One of two cards gives 50. Nothing is rounded, so one of three would show a long fraction. All
  // of them give exactly 100, which the label's gradient checks for.
  const percent = (complete.length / learnToEarnCards.length) * 100;

  // Runs for a card that is already complete as well. Adding its id again changes nothing, its
  // stories still play, and with all cards opened the step is reported once more.
  function openVideo({ id, stories: shown }: (typeof learnToEarnCards)[number]) {
    const all = openedCards().add(id);
    // A fresh copy, because React skips an update when it is handed the very object it already
    // holds.
    setOpened(new Set(all));
    setShowsCompleted(true);
    setStories(shown);
    startWatching();
    // Looks at all and not at opened, which keeps its old value until the next render and would
    // lack the card just pressed.
    if (learnToEarnCards.every((card) => all.has(card.id))) void reportStep('LEARN_TO_EARN');
  }

  return (
    <PlainPage accessoryRight={<Label presentation="primary" size="label4" text="5 of $5" />}>
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + size.fixed.regular }]}>
        <View style={styles.block}>
          <Text accessibilityRole="header" style={typo.h5}>
            Learn to earn
          </Text>
          <Text textColor={colors.quarla.functional.black_200} style={typo.p3}>
            Become a cashback expert
          </Text>
        </View>
        <View style={[styles.block, styles.cards]}>
          {learnToEarnCards.map((card) => {
            const isComplete = opened.has(card.id);
            // In a window 390 wide a card gets 160. Two of them leave 70 points for the padding at
            // the sides and the gap between them.
            return (
              <View key={card.id}>
                <SmallChallengeCard
                  theme={card.theme}
                  width={width / 2 - 35}
                  heroImage={<GiftCardPicture />}
                  challenge={{
                    title: card.title,
                    description: card.description,
                    milestones: [{ isComplete, percentComplete: isComplete ? 100 : 0 }],
                  }}
                  onPress={() => openVideo(card)}
                />
              </View>
            );
          })}
        </View>
        {showsCompleted && (
          <>
            <RuleDivider size="lg" />
            <View style={styles.block}>
              <View style={styles.heading}>
                <Text accessibilityRole="header" style={typo.title4}>
                  Completed
                </Text>
                <Label
                  theme="multi2"
                  size="label4"
                  presentation={percent === 100 ? 'horizontal-gradient' : 'primary'}
                  text={`${percent}% COMPLETE`}
                />
              </View>
              <View style={styles.banners}>
                {complete.map(({ id, title }) => (
                  <BannerComplete key={id} theme="multi2" title={title} />
                ))}
              </View>
            </View>
            <RuleDivider size="lg" />
          </>
        )}
      </ScrollView>
      {/* The stories stay while their window leaves. */}
      <InfoVideos isOpen={isWatching} videos={stories} onModalClose={endWatching} />
    </PlainPage>
  );
}

/**
 * The second view covers the first completely and centres its icon, which keeps the play sign in
 * the middle of the picture at any picture size.
 */
const GiftCardPicture = () => (
  <View style={layout.center}>
    <Image source={challengeImages.GiftCard} resizeMode="contain" style={styles.picture} />
    <View style={[StyleSheet.absoluteFill, layout.center]}>
      <Icon type="Zelto" name="PlayCircleFilled" size={32} color={colors.white} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  content: { gap: size.fixed.regular, paddingTop: size.fixed.small },
  block: { gap: size.fixed.small, paddingHorizontal: size.fixed.regular },
  cards: { ...layout.row.init },
  heading: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between' },
  banners: { gap: 20 },
  picture: { width: 110, height: 110 },
});
