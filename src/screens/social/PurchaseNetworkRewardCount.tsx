/*
 * Draws an icon that can be tapped, with the number beside it once there is at least one earner.
 */
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { Touchable, type TouchableProps } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { useGround } from '@/theme/ground';
import { reaction } from './reaction';

/**
 * A caller's accessibilityLabel replaces the one built here, but a style does not, since
 * reaction.row is set after the spread.
 */
export interface PurchaseNetworkRewardCountProps extends Omit<TouchableProps, 'children'> {
  count?: number | null;
}

/** How many others earned on the same purchase. */
export function PurchaseNetworkRewardCount({ count, ...rest }: PurchaseNetworkRewardCountProps) {
  const { secondaryText } = useGround();
  // null and undefined count as 0, which is still read out in the label though no number is drawn.
  const earners = count ?? 0;
  return (
    <Touchable accessibilityLabel={`Who’s earning, ${earners}`} {...rest} style={reaction.row}>
      <Icon type="MaterialIcons" name="toll" size={22} color={colors.black_300} />
      {earners > 0 && (
        <Text textColor={secondaryText} style={reaction.count}>
          {earners}
        </Text>
      )}
    </Touchable>
  );
}
