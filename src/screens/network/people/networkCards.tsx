/*
 * Holds three cards on the same ground: a general one with slots for content, one for a single
 * figure and one that points onward. They share the card and ends styles, so a change to either
 * shows in all three. Only FullCard handles presses itself; the other two are plain views. The
 * slots of FullCard accept text or elements, and textOr sorts out which of them need a Text around
 * them.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/icons/Icon';
import { ForwardCircle } from '@/components/lists/ForwardCircle';
import { isPlainText } from '@/components/primitives/isPlainText';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/**
 * These shades are read once, when the module loads, and serve both the texts and the stylesheet
 * below.
 */
const { black_100, black_150, black_500 } = colors.quarla.functional;

/**
 * React Native allows bare text only inside a Text, so plain content is wrapped and given the
 * look. Anything else is returned untouched, which means that an element passed to a slot must
 * bring its own styling.
 */
const textOr = (content: ReactNode, look: object) =>
  isPlainText(content) ? <Text style={look}>{content}</Text> : content;

interface FullCardProps {
  topLeftELement?: ReactNode;
  topRightElement?: ReactNode;
  middleElement?: ReactNode;
  bottomElement?: ReactNode;
  style?: StyleProp<ViewStyle>;
  topSectionStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** A card with room for two things above, and for one in its middle and at its foot. */
export function FullCard({
  topLeftELement,
  topRightElement,
  middleElement,
  bottomElement,
  style,
  topSectionStyle,
  onPress,
}: FullCardProps) {
  // The upper row exists only if one of its two corners is truthy. Without that test an empty row
  // would still count as a child of the card and add one more gap above the middle.
  return (
    <Touchable keepsTouches onPress={onPress} style={[styles.card, style]}>
      {topLeftELement || topRightElement ? (
        <View style={[styles.ends, topSectionStyle]}>
          {textOr(topLeftELement, typo.title5)}
          {textOr(topRightElement, typo.title5)}
        </View>
      ) : null}
      {textOr(middleElement, typo.title5)}
      {textOr(bottomElement, typo.cardBody3)}
    </Touchable>
  );
}

interface SmallRectangleCardProps {
  title: string;
  stat: string;
  subtitle?: string;
  hasIcon?: boolean;
}

/** One figure. A zero is dimmed. */
export function SmallRectangleCard({ title, stat, subtitle, hasIcon = false }: SmallRectangleCardProps) {
  // The dimming compares text, not a number: only exactly '0' is dimmed, while '0.00' or '$0'
  // keeps the normal colour.
  return (
    <View style={styles.card}>
      <View style={styles.ends}>
        <Text style={typo.title5}>{title}</Text>
        {hasIcon ? <Icon type="Feather" name="info" size={18} color={black_150} /> : null}
      </View>
      <Text textColor={stat === '0' ? colors.secondaryText : black_100} style={typo.h5}>
        {stat}
      </Text>
      {subtitle ? (
        <Text textColor={colors.secondaryText} style={typo.cardBody3}>
          {subtitle}
        </Text>
      ) : null}
    </View>
  );
}

interface GrayRectangleInfoCardProps {
  title: string;
  text: string;
  subtitle?: string;
}

/** A card that leads on. What it stands on takes the press. */
export const GrayRectangleInfoCard = ({ title, text, subtitle }: GrayRectangleInfoCardProps) => (
  <View style={styles.card}>
    <View style={styles.ends}>
      <Text style={typo.title4}>{title}</Text>
      <ForwardCircle isOnCard />
    </View>
    <Text textColor={black_150} style={typo.cardBody1}>
      {text}
    </Text>
    {subtitle ? (
      <Text textColor={black_150} style={typo.cardBody4}>
        {subtitle}
      </Text>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: size.fixed.extraSmall,
    padding: size.fixed.small,
    borderRadius: 10,
    backgroundColor: black_500,
  },
  ends: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    gap: size.fixed.extraSmall,
  },
});
