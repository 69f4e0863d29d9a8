import { StyleSheet, View } from 'react-native';
import { Icon, markOf, type NamedIcon } from '@/components/icons/Icon';
import { ListItemAdvance } from '@/components/lists/ListItemAdvance';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';

type NotificationGroupListItemProps = NamedIcon & GroupRow;

interface GroupRow {
  displayText: string;
  description: string;
  isSelected: boolean;
  onPress: () => void;
}

export function NotificationGroupListItem({
  displayText,
  description,
  isSelected,
  iconType,
  iconName,
  onPress,
}: NotificationGroupListItemProps) {
  return (
    <ListItemAdvance
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      activeOpacity={0.8}
      onPress={onPress}
      title={displayText}
      subTitle={description}
      subTitleEllipsizeMode={false}
      containerStyle={styles.row}
      leftElementContainer={styles.icon}
      leftElement={
        <Icon
          {...markOf({ iconType, iconName } as NamedIcon)}
          size={30}
          color={isSelected ? colors.green_100 : colors.black_300}
        />
      }
      rightElementContainer={styles.mark}
      rightElement={
        isSelected ? (
          <Icon type="Zelto" name="RadioButtonOn" size={25} color={colors.green_100} />
        ) : (
          <View style={styles.empty} />
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: size.fixed.regular },
  icon: { width: 30, marginRight: size.fixed.small },
  mark: { width: 25, marginLeft: size.fixed.small, ...layout.center },
  empty: {
    width: 20,
    height: 20,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: colors.black_300,
    backgroundColor: colors.black_500,
  },
});
