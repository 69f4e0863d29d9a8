import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { Touchable, type TouchableProps } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { useGround } from '@/theme/ground';
import { reaction } from './reaction';

export interface PurchaseNetworkRewardCountProps extends Omit<TouchableProps, 'children'> {
  count?: number;
}

/** How many others earned on the same purchase. */
export function PurchaseNetworkRewardCount({ count = 0, ...rest }: PurchaseNetworkRewardCountProps) {
  const { secondaryText } = useGround();
  return (
    <Touchable accessibilityLabel={`Who’s earning, ${count}`} {...rest} style={reaction.row}>
      <Icon type="MaterialIcons" name="toll" size={22} color={colors.black_300} />
      {count > 0 && (
        <Text textColor={secondaryText} style={reaction.count}>
          {count}
        </Text>
      )}
    </Touchable>
  );
}
