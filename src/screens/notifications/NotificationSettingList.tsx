import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/dividers/Divider';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import type { SettingCategory, SettingRow } from '@/hooks/notifications/settingRows';
import type { NotificationMedium } from '@/hooks/notifications/useNotificationSettings';
import { useSettingList } from '@/hooks/notifications/useSettingList';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';
import { ListLoader, SomethingWentWrong } from './ListStates';
import { NotificationSettingListItem } from './NotificationSettingListItem';

export function NotificationSettingList({ notificationMedium }: { notificationMedium: NotificationMedium }) {
  const { categories, isLoading, hasFailed, subscribe } = useSettingList(notificationMedium);
  if (isLoading) return <ListLoader />;
  if (hasFailed) return <SomethingWentWrong />;
  return (
    <View style={styles.list}>
      {categories.map((category) => (
        <Section key={category.title} {...category} onChange={subscribe} />
      ))}
    </View>
  );
}

interface SectionProps extends SettingCategory {
  onChange: (row: SettingRow, subscribed: boolean) => void;
}

function Section({ title, rows, onChange }: SectionProps) {
  const [showsDescriptions, setShowsDescriptions] = useState(false);
  return (
    <View>
      <View style={styles.header}>
        <Text accessibilityRole="header" style={typo.h7}>
          {title}
        </Text>
        <Icon
          type="Feather"
          name="info"
          size={16}
          color={colors.quarla.functional.black_150}
          aria-label={`${showsDescriptions ? 'Hide' : 'Show'} what ${title} are about`}
          onPress={() => setShowsDescriptions(!showsDescriptions)}
          containerStyle={styles.info}
        />
      </View>
      {rows.map((row) => (
        <Fragment key={row.name}>
          <NotificationSettingListItem
            name={row.name}
            description={row.description}
            subscribed={!!row.subscribed}
            showSubtitle={showsDescriptions}
            disabled={row.loading}
            locked={row.locked}
            loading={row.loading}
            error={row.error}
            onPress={(subscribed) => onChange(row, subscribed)}
          />
          <Divider reset />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 55, paddingTop: 24, paddingBottom: 75 },
  header: { ...layout.row.init, ...layout.row.vCenter },
  /** A finger needs more room than the small icon. */
  info: { width: 44, height: 44 },
});
