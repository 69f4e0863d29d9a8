import { Image, StyleSheet } from 'react-native';
import { rewardDollars, rewardText } from '@/hooks/challenges/challengeDisplay';
import type { EarnBadge } from '@/store/records/challenges';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';
import { boosts } from '../images/boosts';
import { Label, type LabelProps } from '../labels/Label';
import { Text } from '../primitives/Text';

const { black_200, black_400 } = colors.quarla.functional;

type EarnLabelProps = EarnBadge & Pick<LabelProps, 'size' | 'hasBorder' | 'borderColor'>;

function lookOf({ rewardType, isTall, isCompleted, isExpired, hasBorder }: EarnLabelProps) {
  if (rewardType === 'VOUCHER') {
    if (isTall) return isCompleted || isExpired ? 'tall-gradient' : 'tall';
    if (!isCompleted) return hasBorder ? 'primary' : 'borderless';
  }
  return isCompleted ? 'horizontal-gradient' : 'primary';
}

const boostsWord = (reward: number) => (reward > 1 ? 'BOOSTS' : 'BOOST');

function textOf({ rewardType, reward, isCompleted, isExpired, isTall }: EarnLabelProps) {
  const dollars = rewardDollars(reward);
  const start = isCompleted || isExpired ? '' : 'EARN ';
  const end = isCompleted ? ' EARNED' : isExpired ? ' EXPIRED' : '';
  if (rewardType === 'CASH') return `${start}${dollars}${end}`;
  if (rewardType === 'GIFT_CARD_PREPAYMENT') return `${start}${dollars} BONUS${end}`;
  return `${start}${rewardText(reward)}${isTall ? '' : ` ${boostsWord(reward ?? 0)}`}${end}`;
}

/** What a challenge or milestone pays, or has paid. One that pays nothing has no badge. */
export function EarnLabel(props: EarnLabelProps) {
  return props.reward ? <Badge {...props} /> : null;
}

function Badge(props: EarnLabelProps) {
  const { theme, rewardType, reward, size = 'label3', isExpired, hasBorder, borderColor } = props;
  const isBoost = rewardType === 'VOUCHER';
  const isTall = isBoost && props.isTall;
  const look = lookOf(props);
  // The number then stands beside the rocket.
  const isNumberAbove = look === 'tall-gradient';
  return (
    <Label
      theme={theme}
      size={size}
      presentation={look}
      hasBorder={hasBorder}
      borderColor={borderColor}
      backgroundColor={isExpired || look === 'borderless' ? black_400 : undefined}
      leftIcon={isBoost && !hasBorder && <Image source={boosts.Rocket} style={styles.rocket} />}
      leftElement={isNumberAbove && <Text style={typo.title3}>{rewardText(reward)}</Text>}
      isFlexofLeftItems={isNumberAbove}
      rightElement={isTall ? boostsWord(reward ?? 0) : undefined}
      text={isNumberAbove ? '' : textOf({ ...props, isTall })}
      textStyle={[isExpired && styles.expired, isTall && typo.label4]}
      innerLabelStyle={isTall && styles.tall}
    />
  );
}

const styles = StyleSheet.create({
  rocket: { width: '100%', height: '100%' },
  expired: { color: black_200 },
  tall: { width: 64, height: 72, alignItems: 'center', justifyContent: 'center' },
});
