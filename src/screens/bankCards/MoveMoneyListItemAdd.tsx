import { View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { ListItemAdvance, type ListItemAdvanceProps } from '@/components/lists/ListItemAdvance';

interface Props extends Omit<ListItemAdvanceProps, 'disabled'> {
  onPress: () => void;
  /** The row takes no presses while what it started is going on. */
  loading?: boolean;
  isDisabled?: boolean;
}

/** The row that adds one more account to a list. */
export const MoveMoneyListItemAdd = ({ onPress, loading = false, isDisabled = false, ...row }: Props) => (
  <ListItemAdvance
    {...row}
    disabled={isDisabled}
    onPress={loading ? undefined : onPress}
    rightElement={
      // The row does the same, and is found as one thing.
      <View aria-hidden>
        <Button
          focusable={false}
          isRound
          size="small"
          theme="black"
          icon={{ type: 'AntDesign', name: 'plus' }}
          accessibilityLabel="Add"
          disabled={isDisabled}
          isLoading={loading}
          onPress={onPress}
        />
      </View>
    }
  />
);
