/*
 * Shows one challenge large, with its remaining time, texts, picture and progress. The record is
 * first mapped to display details, and these feed every part of the card. How the challenge pays
 * decides the progress: a single bar inside the pressable area when it pays at its end, otherwise
 * a row of milestone cards below that area which scrolls sideways.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { CircleButton } from '@/components/buttons/CircleButton';
import { ProgressCard } from '@/components/challenges/ProgressCard';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { Icon } from '@/components/icons/Icon';
import { Label } from '@/components/labels/Label';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useByClock } from '@/hooks/app/useByClock';
import { type ChallengeDetails, mapChallengeDetails } from '@/hooks/challenges/mapChallengeDetails';
import { MilestoneProgressCard } from '@/screens/challenges/MilestoneProgressCard';
import type { UserChallenge } from '@/store/records/challenges';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface LargeChallengeCardProps {
  /**
   * The raw record from the store. It is used only for the mapping, and the card draws from the
   * result.
   */
  topChallenge: UserChallenge;
  onPressChallengeCard: (userChallengeId: string) => void;
}

/** The challenge that matters most to the member now. */
export function LargeChallengeCard({ topChallenge, onPressChallengeCard }: LargeChallengeCardProps) {
  // The mapping runs through useByClock because its result depends on the time as well as on the
  // record: challengeLeftDate is shown as a label. Mapping once and keeping the result would let
  // that label go stale.
  const challenge = useByClock(() => mapChallengeDetails(topChallenge));
  const { theme, userChallengeId, imageUrl, challengeLeftDate, payoutOnChallengeComplete } = challenge;
  // A press does nothing while the details have no userChallengeId, so the handler never receives
  // an empty id. Exactly one of the two kinds of progress is considered, by
  // payoutOnChallengeComplete.
  return (
    <GradientBackground theme={theme} style={styles.card}>
      <Touchable
        onPress={() => userChallengeId && onPressChallengeCard(userChallengeId)}
        style={styles.challenge}
      >
        <View style={styles.row}>
          <View style={styles.texts}>
            {!!challengeLeftDate && (
              <Label theme={theme} presentation="borderless" size="label3" text={challengeLeftDate} />
            )}
            <Text style={typo.h5}>{challenge.challengeDisplayName}</Text>
            <Text style={typo.cardBody1}>{challenge.challengeShortDescription}</Text>
          </View>
          <CircleButton size="sm" backgroundColor={colors.quarla.functional.white}>
            <Icon type="Zelto" name="ChevronRight" size={12} />
          </CircleButton>
        </View>
        <View style={styles.hero}>
          {!!imageUrl && <Image source={{ uri: imageUrl }} resizeMode="contain" style={styles.picture} />}
        </View>
        {payoutOnChallengeComplete && <WholeProgress challenge={challenge} />}
      </Touchable>
      {!payoutOnChallengeComplete && <MilestoneSlider challenge={challenge} />}
    </GradientBackground>
  );
}

/**
 * Both kinds of progress take the mapped details, not the raw record. The slider marks its ends by
 * index: of three milestones, index 0 is the first and index 2 the last, while a single milestone
 * is both at once.
 */
interface ProgressProps {
  challenge: ChallengeDetails;
}

/** Of a challenge that pays at its end. Pressed, it opens the challenge like the rest of the card. */
function WholeProgress({ challenge: { theme, smallCardMilestones } }: ProgressProps) {
  // Only the first entry is read, as the whole challenge has one bar. With an empty list it is
  // undefined, and no bar is drawn.
  const [whole] = smallCardMilestones;
  if (!whole) return null;
  // A lone bar is the first and the last of its row at the same time, hence both flags.
  return (
    <ProgressCard
      isSlider
      isFirst
      isLast
      theme={theme}
      progress={whole.percentComplete}
      rightLabel={whole.ToYouMilestoneCard}
      isCompleted={whole.isComplete}
    />
  );
}

/** Outside of what opens the challenge: a screen reader finds no button inside another. */
const MilestoneSlider = ({ challenge: { mappedList, userChallengeId } }: ProgressProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false}>
    {mappedList.map((milestone, index) => (
      <MilestoneProgressCard
        key={milestone.id}
        isSlider
        isFirst={index === 0}
        isLast={index === mappedList.length - 1}
        milestone={milestone}
        userChallengeId={userChallengeId}
      />
    ))}
  </ScrollView>
);

/**
 * The hero keeps its height of 135 even without a picture, so the progress stands at the same
 * distance below the texts either way. The side padding belongs to the row and not to the card,
 * which lets the picture and the slider use the full width. Hidden overflow cuts them off at the
 * rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: size.fixed.regular,
    marginBottom: size.fixed.large,
    paddingBottom: size.fixed.regular,
    borderRadius: 20,
    overflow: 'hidden',
  },
  challenge: { paddingTop: size.fixed.regular },
  row: { ...layout.row.init, gap: size.fixed.small, paddingHorizontal: size.fixed.regular },
  texts: { flex: 1, gap: 6 },
  hero: { ...layout.center, height: 135, marginVertical: size.fixed.extraSmall },
  picture: { width: '100%', height: '100%' },
});
