import { Fragment, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/dividers/Divider';
import { Loader } from '@/components/panels/Loader';
import { useNotificationGroup } from '@/hooks/notifications/useNotificationGroup';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { ListLoader, SomethingWentWrong } from './ListStates';
import { NotificationGroupListItem } from './NotificationGroupListItem';

const groups = [
  {
    value: 'ALL',
    displayText: 'Everything',
    description:
      'Never miss out. Get notified about promotions, giveaways, nearby offers, social updates and more.',
    iconType: 'Zelto',
    iconName: 'Bell',
  },
  {
    value: 'IMPORTANT',
    displayText: 'The Important Stuff',
    description:
      'Only get notified about my earnings, social updates / reactions and important account info. ',
    iconType: 'Zelto',
    iconName: 'Umbrella',
  },
  {
    value: 'MINIMUM',
    displayText: 'The Minimum',
    description: 'Only notify me about important account info. Period.',
    iconType: 'FontAwesome',
    iconName: 'bullseye',
  },
] as const;

/** The three levels of how much the member wants to hear. */
export function NotificationGroupList({ onLoading }: { onLoading: (isBusy: boolean) => void }) {
  const { selected, isLoading, isChanging, hasFailed, choose } = useNotificationGroup();
  useEffect(() => onLoading(isLoading || isChanging), [isLoading, isChanging]);

  if (isLoading) return <ListLoader />;
  return (
    <View>
      <View role="radiogroup" aria-label="Notifications">
        {groups.map(({ value, ...group }) => (
          <Fragment key={value}>
            <NotificationGroupListItem
              {...group}
              isSelected={value === selected}
              onPress={() => void choose(value)}
            />
            <Divider reset />
          </Fragment>
        ))}
      </View>
      {isChanging && (
        <Loader
          applyDefaultStyle={false}
          type="Circle"
          size={33}
          color={colors.green_100}
          style={styles.changing}
        />
      )}
      {hasFailed && <SomethingWentWrong />}
    </View>
  );
}

const styles = StyleSheet.create({
  changing: { alignItems: 'center', marginTop: size.fixed.regular },
});
