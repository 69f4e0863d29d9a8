/*
 * Holds the pieces that the leader bonus screens share: a page header, a divider and a plain card
 * for a milestone. They keep no state and draw only what their props give them.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { PageHeader } from '@/components/headers/PageHeader';
import { type LabelStatus, StatusLabel } from '@/components/labels/StatusLabel';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { fontFamilies } from '@/theme/fonts';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

export const ChallengeDetailHeader = () => <PageHeader isGoBack theme="white" hasDrawer={false} />;

interface ChallengeDividerProps {
  /** Nothing stands before it. */
  isFirst?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * With isFirst it draws nothing at all, so a list can render one before every item and still not
 * open with a bar. The given style comes last and can override the bar's own.
 */
export const ChallengeDivider = ({ isFirst = false, style }: ChallengeDividerProps) =>
  isFirst ? null : <View style={[styles.divider, style]} />;

/**
 * Being ViewProps, whatever the card does not use itself goes to its outer View. That is how a
 * caller's style, such as padding, takes effect, since the card sets none there.
 */
export interface ChallengeSolidCardProps extends ViewProps {
  title?: string;
  description?: string;
  note?: string;
  /** Takes the place of the footer's title and amount. */
  footerElement?: ReactNode;
  footerTitle?: string;
  /**
   * Without an amount the label is left out and the footer title stands alone.
   */
  footerAmount?: string;
  footerLabelTheme?: LabelStatus;
}

/** A milestone in words, and what it pays. */
export function ChallengeSolidCard({
  title,
  description,
  note,
  footerElement,
  footerTitle,
  footerAmount,
  footerLabelTheme = 'primary',
  ...rest
}: ChallengeSolidCardProps) {
  // Title, description and note each vanish when missing or empty. The footer is replaced only by
  // an element that is neither null nor undefined, so passing false removes the footer altogether.
  return (
    <View {...rest}>
      {!!title && <Text style={typo.title3}>{title}</Text>}
      {!!description && <Text style={styles.description}>{description}</Text>}
      {!!note && <Text style={[styles.description, styles.note]}>{note}</Text>}
      {footerElement ?? (
        <View style={styles.footer}>
          <Text style={typo.title6}>{footerTitle}</Text>
          {!!footerAmount && (
            <StatusLabel isLessRounded size="extraSmall" theme={footerLabelTheme} value={footerAmount} />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  divider: { width: '100%', height: 8, backgroundColor: colors.black_500 },
  description: { ...typo.cardBody1, marginTop: 6, color: colors.black_200 },
  // A font of its own: iPhones do not slant an upright one.
  note: { fontFamily: fontFamilies.area.italic },
  footer: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    marginTop: size.fixed.small,
  },
});
