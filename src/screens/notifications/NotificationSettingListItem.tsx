import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { LabelledSwitch } from '@/components/inputs/LabelledSwitch';
import { ListItemAdvance } from '@/components/lists/ListItemAdvance';
import { Loader } from '@/components/panels/Loader';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface NotificationSettingListItemProps {
  name: string;
  description?: string;
  subscribed: boolean;
  showSubtitle: boolean;
  disabled?: boolean;
  /** The switch cannot be used at all. */
  locked?: boolean;
  loading?: boolean;
  error?: boolean;
  onPress: (subscribed: boolean) => void;
}

const { black_150 } = colors.quarla.functional;

export function NotificationSettingListItem({
  name,
  description,
  subscribed,
  showSubtitle,
  disabled = false,
  locked = false,
  loading = false,
  error = false,
  onPress,
}: NotificationSettingListItemProps) {
  return (
    <ListItemAdvance
      title={name}
      titleStyle={[styles.title, showSubtitle && styles.lowered]}
      subTitle={description}
      subTitleStyle={styles.subTitle}
      subTitleEllipsizeMode={false}
      showSubtitle={showSubtitle}
      containerStyle={styles.row}
      rightElement={
        <View style={styles.controls}>
          {loading && <Loader applyDefaultStyle={false} type="Circle" size={18} color={colors.black_300} />}
          {error && (
            <View accessible role="img" aria-label="Not changed">
              <Icon type="Zelto" name="AlertTriangleOutline" size={20} color={colors.red_100} />
            </View>
          )}
          <View>
            <LabelledSwitch
              label={name}
              value={subscribed}
              disabled={disabled || locked}
              onChange={onPress}
              color={colors.green_100}
              style={[styles.switch, locked && styles.locked]}
            />
            {locked && (
              <View style={styles.lock}>
                <Icon type="Zelto" name="Lock" size={16} color={black_150} />
              </View>
            )}
          </View>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 54 },
  title: { ...typo.subtitle3, paddingBottom: 0 },
  lowered: { marginTop: 6 },
  subTitle: { ...typo.cardBody2, color: colors.secondaryText },
  controls: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.extraSmall,
    marginLeft: size.fixed.small,
  },
  switch: { transform: [{ scale: 0.93 }] },
  locked: { opacity: 0.4 },
  lock: { ...layout.absolute, ...layout.center, pointerEvents: 'none' },
});
