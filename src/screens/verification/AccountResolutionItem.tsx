/*
 * Draws one matter from the resolution list: a warning with headline and explanation, and below it
 * a row that starts the way to settle it. It keeps no state and takes its texts, colour and
 * handlers from the item. The list passes its own onPress, which goes through a throttle shared by
 * all rows, whereas the help link calls its handler directly.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { MenuButtonItem } from '@/components/lists/MenuButtonItem';
import { Text } from '@/components/primitives/Text';
import type { ResolutionActionItem } from '@/store/records/standing';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** Something that keeps the member from using the service fully, and the way to settle it. */
export function AccountResolutionItem({
  headlineTitleText,
  headlineSubtitleText,
  headlineSubtitleHelpText,
  headlineSubtitleHelpOnPress,
  actionTitle,
  actionSubtitle,
  accentColor = colors.black_100,
  onPress,
}: ResolutionActionItem) {
  // Built on each render because the colour belongs to the item. The help link, the dot and the
  // action title share it, and an item without a colour gets black.
  const accent = { color: accentColor };
  return (
    <View style={styles.item}>
      <Icon type="Zelto" name="AlertTriangle" size={27} color={accentColor} />
      <Text accessibilityRole="header" numberOfLines={1} style={styles.headline}>
        {headlineTitleText}
      </Text>
      <Text numberOfLines={3} style={styles.explanation}>
        {headlineSubtitleText}
        {headlineSubtitleHelpText && headlineSubtitleHelpOnPress && (
          <>
            {' '}
            <Text role="link" onPress={headlineSubtitleHelpOnPress} style={accent}>
              {headlineSubtitleHelpText}
            </Text>
          </>
        )}
      </Text>
      <MenuButtonItem
        borderBottom
        title={
          <>
            <Text style={accent}>· </Text>
            {actionTitle}
          </>
        }
        titleStyle={[typo.title2, accent]}
        subtitle={actionSubtitle}
        subtitleStyle={styles.actionSubtitle}
        subtitleProps={{ numberOfLines: 2 }}
        onPress={onPress}
      />
    </View>
  );
}

/**
 * Aligning to the start keeps icon and texts at their own width instead of stretching them.
 */
const styles = StyleSheet.create({
  item: { alignItems: 'flex-start', gap: size.fixed.extraSmall },
  headline: { ...typo.h7, color: colors.black_100 },
  explanation: { ...typo.p5, color: colors.black_200 },
  actionSubtitle: { ...typo.p5, color: colors.black_200, maxWidth: 250 },
});
