/*
 * Draws one challenge as a card: an optional numbered heading, the media card with its status and
 * footer, an optional arrow and a closing divider. One accent colour, resolved from the theme,
 * runs through the number, border, dot, button and arrow. Nearly everything comes in as props.
 * Only the end date may come from the store, where it is read under LEADER_BONUS whichever
 * challenge is drawn.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import type { ThumbnailProps } from '@/components/avatars/Thumbnail';
import { Button } from '@/components/buttons/Button';
import { MediaCard } from '@/components/cards/MediaCard';
import { TitleGroup } from '@/components/cards/TitleGroup';
import { StatusLabel } from '@/components/labels/StatusLabel';
import { Text } from '@/components/primitives/Text';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { type DateInput, formatDate } from '@/utils/dates';
import { ChallengeDivider } from './ChallengeParts';

/**
 * The names a theme can take. A new entry here also widens the type of the theme prop.
 */
const accents = {
  primary: colors.primary_100,
  green: colors.green_100,
  purple: colors.purple_100,
  orange: colors.orange_100,
  blue: colors.blue_100,
  yellow: colors.yellow_100,
};

/** Under this key the store would hold the leader bonus, whose milestones the app itself describes. */
export const LEADER_BONUS = '2k_challenge';

/**
 * Defaults apply to props that are absent or undefined, so a caller can pass undefined to get the
 * standard text, such as "See details" for actionTitle.
 */
export interface ChallengeProps {
  /** The accent's colour. */
  theme?: keyof typeof accents | (string & Record<never, never>);
  /** A number and titles above the card. */
  hasSection?: boolean;
  /**
   * Drawn only with hasSection, as are its two styles and the section titles. The container style
   * is applied after the accent and can replace the background.
   */
  orderNumber?: number;
  orderNumberContainerStyle?: StyleProp<ViewStyle>;
  orderNumberStyle?: StyleProp<TextStyle>;
  sectionTitle?: string;
  sectionSubtitle?: string;
  thumbnail?: ThumbnailProps['uri'];
  title?: string;
  subtitle?: string;
  /**
   * Null and undefined both fall back to the end date in the store, so neither of them hides the
   * label. With no date in either place there is no label.
   */
  expireIn?: DateInput | null;
  /**
   * Wins over the expiry: a completed challenge shows COMPLETED even when an end date is known.
   */
  isComplete?: boolean;
  footerSubtitle?: string;
  footerTitle?: string;
  /** Takes the place of the button. */
  footerRightElement?: ReactNode;
  /**
   * This, action and isLoading reach only the built-in button. They have no effect once
   * footerRightElement is given.
   */
  actionTitle?: string;
  action?: () => void;
  isLoading?: boolean;
  /** Points to what stands under the card. */
  showArrow?: boolean;
}

/** A challenge on a dark card, with what it pays and a button. */
export function Challenge({
  theme = 'primary',
  hasSection = true,
  orderNumber = 0,
  orderNumberContainerStyle,
  orderNumberStyle,
  sectionTitle,
  sectionSubtitle,
  thumbnail,
  title,
  subtitle,
  expireIn,
  isComplete = false,
  footerSubtitle = 'You earn:',
  footerTitle,
  footerRightElement,
  actionTitle = 'See details',
  action,
  isLoading = false,
  showArrow = false,
}: ChallengeProps) {
  // The theme may be any string, so it is looked up with care: "green" gives green_100, while an
  // unknown "pink" gives primary_100. Object.hasOwn keeps out inherited names. A plain lookup of
  // "toString" would find a function instead of a colour.
  const accent = Object.hasOwn(accents, theme) ? accents[theme as keyof typeof accents] : accents.primary;
  // The record may be missing from the list, in which case this is undefined and only expireIn can
  // supply a date.
  const storedEnd = useSelector(({ challenges }: RootState) => challenges.list[LEADER_BONUS]?.endDate);
  const expiry = expireIn ?? storedEnd;
  return (
    <View>
      {hasSection && (
        <View style={styles.section}>
          <View style={[styles.number, { backgroundColor: accent }, orderNumberContainerStyle]}>
            <Text style={[styles.digits, orderNumberStyle]}>{orderNumber}</Text>
          </View>
          <TitleGroup title={sectionTitle} subTitle={sectionSubtitle} />
        </View>
      )}
      <MediaCard
        thumbnail={thumbnail}
        thumbnailSize={82}
        thumbnailStyle={styles.square}
        title={title}
        titleStyle={styles.white}
        subTitle={subtitle}
        subTitleStyle={styles.white}
        containerStyle={[styles.card, { borderColor: accent }]}
        footerElement={
          <>
            {isComplete ? (
              <StatusLabel
                isLessRounded
                size="extraSmall"
                theme="primary2"
                value="COMPLETED"
                style={styles.status}
                textStyle={styles.dark}
              />
            ) : (
              expiry && (
                <StatusLabel
                  isLessRounded
                  size="extraSmall"
                  theme="grayDark"
                  value={`EXP. ${formatDate(expiry, 'MMM Do').toUpperCase()}`}
                  style={styles.status}
                />
              )
            )}
            <View style={styles.footer}>
              <View>
                <Text style={styles.small}>{footerSubtitle}</Text>
                <View style={styles.reward}>
                  <View style={[styles.dot, { backgroundColor: accent }]} />
                  <Text style={[typo.title3, styles.white]}>{footerTitle}</Text>
                </View>
              </View>
              {footerRightElement ?? (
                <Button
                  widthAuto
                  size="small"
                  title={actionTitle}
                  onPress={action}
                  isLoading={isLoading}
                  style={[styles.button, { backgroundColor: accent }]}
                />
              )}
            </View>
          </>
        }
      />
      {showArrow && <View style={[styles.arrow, { borderTopColor: accent }]} />}
      <ChallengeDivider style={styles.end} />
    </View>
  );
}

const { black_100, black_300, white } = colors;

/**
 * The circles have a radius of half their side: 20 for the number's 40, 4 for the dot's 8. Keep
 * each pair in step. The arrow is a view without content, made of borders alone. Its sides are
 * transparent and its top takes the accent, which leaves a triangle pointing down, 24 wide and 12
 * high.
 */
const styles = StyleSheet.create({
  section: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.small,
    padding: size.fixed.regular,
  },
  number: { ...layout.center, width: 40, height: 40, borderRadius: 20 },
  digits: { ...typo.title3, color: white },
  card: {
    minHeight: 295,
    justifyContent: 'space-between',
    marginHorizontal: size.fixed.regular,
    padding: size.fixed.regular,
    borderWidth: 2,
    borderRadius: 6,
    backgroundColor: black_100,
  },
  square: { borderRadius: 0 },
  white: { color: white },
  dark: { color: black_100 },
  status: { alignSelf: 'center', marginVertical: size.fixed.small },
  footer: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between' },
  small: { ...typo.cardBody3, color: black_300 },
  reward: { ...layout.row.init, ...layout.row.vCenter, gap: 6 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  button: { minWidth: 100 },
  arrow: {
    alignSelf: 'center',
    borderTopWidth: 12,
    borderLeftWidth: 12,
    borderRightWidth: 12,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  end: { marginTop: size.fixed.regular },
});
