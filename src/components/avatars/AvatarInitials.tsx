/*
 * Draws the initials of a name on a pale square, hidden from screen readers.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';
import { IS_IOS } from '@/utils/device';
import { getNameInitials } from '@/utils/names';
import { Text } from '../primitives/Text';

interface Props {
  name: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Stands for a person without a picture. */
export function AvatarInitials({ name, containerStyle, textStyle }: Props) {
  return (
    <View aria-hidden style={[styles.box, containerStyle]}>
      <Text center style={[styles.initials, textStyle]}>
        {getNameInitials(name)}
      </Text>
    </View>
  );
}

/**
 * Height is fixed, so the top padding moves the letters down without making the box taller; iOS
 * gets 3 more than the others. The caller's styles come later in both arrays and win over these.
 */
const styles = StyleSheet.create({
  box: { width: 50, height: 50, paddingTop: IS_IOS ? 7 : 4, backgroundColor: colors.pastel.pale },
  initials: { ...typo.title1, color: colors.black_100 },
});
