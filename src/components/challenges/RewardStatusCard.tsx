/*
 * Draws a reward status as a pressable card with a title, a picture, a progress bar and a line on
 * what comes next. cardOf first turns the stored record into display values, taking texts and
 * pictures from getPropertiesForRewardLevel, and the component then lays them out. A business sees
 * the title beside the picture, others see it above. While the status is not known, a placeholder
 * takes the card's place and leads nowhere.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useByClock } from '@/hooks/app/useByClock';
import { isRewardStatusKnown, rewardStatusMap } from '@/hooks/challenges/rewardStatus';
import type { RewardStatusUserChallenge } from '@/store/records/challenges';
import { colors } from '@/theme/colors';
import { Ground } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { PictureNotKnown } from '../notKnown/NotKnown';
import { Text } from '../primitives/Text';
import { Touchable } from '../primitives/Touchable';
import { GradientProgressBar } from '../progress/GradientProgressBar';
import { LockedPile } from './LockedPile';
import { getPropertiesForRewardLevel } from './rewardLevels';

const { black_120, black_150, black_300, white } = colors.quarla.functional;

const PILE = 66;
/**
 * Serves both the placeholder and the high card's minimum, so the page does not jump when the
 * status arrives.
 */
const HEIGHT = 214;
/**
 * Used by the placeholder alone; the low card itself takes its height from its content.
 */
const BUSINESS_HEIGHT = 146;

export interface RewardStatusCardProps {
  rewardStatusUserChallenge: RewardStatusUserChallenge;
  /** The account is a business's: its card is wide and low. */
  isBusiness: boolean;
}

/**
 * Gives undefined for a status that is not known, so the summary is worked out for known records
 * only.
 */
function cardOf(record: RewardStatusUserChallenge, isBusiness: boolean) {
  if (!isRewardStatusKnown(record)) return undefined;
  const summary = rewardStatusMap(record, isBusiness);
  // Without a milestone both values stay undefined: the text then names no amount and the bar
  // stays empty, unless the year's level is platinum.
  const { target: goal, current } = summary.milestoneInProgress ?? {};
  // The lock follows the level that is shown, the full bar the level of the current year. The two
  // can differ, so neither may stand in for the other.
  return {
    ...getPropertiesForRewardLevel({ ...summary, goal, current }),
    goal,
    current,
    isLocked: summary.currentRewardLevelName === 'no_status',
    isDone: summary.currentYearRewardLevelName === 'platinum',
  };
}

/** The reward status in short, and what is missing to the next one. */
export function RewardStatusCard({ rewardStatusUserChallenge, isBusiness }: RewardStatusCardProps) {
  const navigation = useNavigation();
  const card = useByClock(() => cardOf(rewardStatusUserChallenge, isBusiness));
  // Comes after both hooks, which have to run in the same order on each render.
  if (!card) {
    return <PictureNotKnown height={isBusiness ? BUSINESS_HEIGHT : HEIGHT} radius={20} />;
  }
  const { title, image, subTitle, nextLevelIcon, goal, current, isLocked, isDone } = card;

  const pile = <LockedPile picture={image} size={PILE} isLocked={isLocked} />;
  // A goal of 5000 with 1250 spent gives 25 percent. A missing or zero goal gives 0, which also
  // avoids a division by zero, and a finished year is full whatever the numbers.
  const bar = (
    <GradientProgressBar
      theme="dual6"
      height={2}
      backgroundColor={black_150}
      percent={isDone ? 100 : goal && current ? (current / goal) * 100 : 0}
    />
  );
  return (
    <Ground name="dark">
      <Touchable
        onPress={() => navigation.navigate('RewardStatus')}
        style={[styles.card, isBusiness ? styles.low : styles.high]}
      >
        {isBusiness ? (
          <View style={styles.ends}>
            <View style={styles.titles}>
              {!isLocked && <Text style={styles.small}>Your current status</Text>}
              <Text style={styles.businessTitle}>{title}</Text>
            </View>
            {pile}
          </View>
        ) : (
          <>
            <Text center style={styles.title}>
              {title}
            </Text>
            {pile}
          </>
        )}
        {bar}
        <NextLevel text={subTitle} coin={nextLevelIcon} isCentred={!isBusiness && !nextLevelIcon} />
      </Touchable>
    </Ground>
  );
}

interface NextLevelProps {
  text: string;
  coin?: ImageSourcePropType;
  isCentred: boolean;
}

/**
 * The text grows to fill the row, which pushes a coin to the far end. It is centred only on the
 * high card, and only when no coin shares the row.
 */
const NextLevel = ({ text, coin, isCentred }: NextLevelProps) => (
  <View style={styles.ends}>
    <Text center={isCentred} style={styles.next}>
      {text}
    </Text>
    {coin && <Image aria-hidden source={coin} style={styles.coin} />}
  </View>
);

const styles = StyleSheet.create({
  card: { borderRadius: 20, backgroundColor: black_120 },
  high: {
    flexGrow: 1,
    minHeight: HEIGHT,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: size.fixed.extraSmall,
    padding: size.fixed.small,
  },
  low: {
    gap: size.fixed.extraSmall,
    paddingHorizontal: size.fixed.regular,
    paddingVertical: size.fixed.small,
  },
  ends: {
    ...layout.row.init,
    ...layout.row.vCenter,
    alignSelf: 'stretch',
    justifyContent: 'space-between',
    gap: size.fixed.extraSmall,
  },
  titles: { flex: 1, gap: 4 },
  title: { ...typo.h8, color: white },
  businessTitle: { ...typo.h6, color: white },
  small: { ...typo.cardBody4, color: black_300 },
  next: { ...typo.cardBody4, flex: 1, color: white },
  coin: { width: 22, height: 22 },
});
