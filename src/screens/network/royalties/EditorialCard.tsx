/*
 * Shows a picture above a heading, a short text and a button, all inside one touchable card. The
 * onPress goes to the card and not to the button, which serves as a visual cue. Theme and
 * direction affect only the button.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { RoundedButton, type RoundedButtonProps } from '@/components/buttons/RoundedButton';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface EditorialCardProps {
  theme?: RoundedButtonProps['theme'];
  /** The look of the button. */
  direction?: RoundedButtonProps['presentation'];
  title: string;
  bodyText: string;
  buttonText: string;
  /**
   * May be left out, in which case the card has no ground of its own. The text block always paints
   * over it, so it shows just where neither that block nor the picture covers the card, as at
   * their rounded corners.
   */
  backgroundColor?: string;
  image: ImageSourcePropType;
  onPress: () => void;
}

/** A picture with a few words and the way to more, which the whole card is. */
export function EditorialCard({
  theme,
  direction,
  title,
  bodyText,
  buttonText,
  backgroundColor,
  image,
  onPress,
}: EditorialCardProps) {
  return (
    <Touchable onPress={onPress} style={[styles.card, { backgroundColor }]}>
      <Image source={image} resizeMode="cover" style={styles.picture} />
      <View style={styles.texts}>
        <Text accessibilityRole="header" style={typo.h7}>
          {title}
        </Text>
        <Text textColor={colors.secondaryText} style={typo.cardBody1}>
          {bodyText}
        </Text>
        <RoundedButton
          theme={theme}
          presentation={direction}
          size="button2"
          buttonText={buttonText}
          style={styles.button}
        />
      </View>
    </Touchable>
  );
}

/**
 * The texts align to the start, which also keeps the button as wide as its label needs instead of
 * stretching it across the card.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 15 },
  picture: { width: '100%', height: 210, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  texts: {
    alignItems: 'flex-start',
    gap: size.fixed.extraSmall,
    padding: size.fixed.regular,
    borderRadius: 15,
    backgroundColor: colors.quarla.functional.black_500,
  },
  button: { marginTop: 14 },
});
