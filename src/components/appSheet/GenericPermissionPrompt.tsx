/*
 * Lays out a sheet with a picture, a title, a description and up to three buttons on a gradient.
 * It keeps no state and closes nothing: the caller hands in texts and callbacks, and has to close
 * the sheet in them where that is wanted.
 */
import { type ImageSourcePropType, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { GradientBackground, type GradientBackgroundProps } from '@/components/gradients/GradientBackground';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/**
 * The theme and the custom gradient are handed on unchanged to the background.
 */
interface GenericPermissionPromptProps extends Pick<GradientBackgroundProps, 'theme' | 'customGradient'> {
  title?: string;
  description?: string;
  /**
   * Without a source no space is kept for the picture.
   */
  imageSource?: ImageSourcePropType;
  /**
   * Goes to the primary button alone; the other buttons are not told of it.
   */
  loading?: boolean;
  primaryButtonText?: string;
  onEnablePress?: () => void;
  /**
   * An absent or empty text leaves out the second button together with its margin.
   */
  secondaryButtonText?: string;
  secondaryButtonAction?: () => void;
  declineButtonText?: string;
  /**
   * Runs on a press of the decline button. A sheet dismissed by a drag or a tap outside does not
   * come through here.
   */
  onClose?: () => void;
}

/**
 * Height over width: a window 335 wide gets a picture 154 high, one 390 wide about 179.
 */
const PICTURE_SHAPE = 154 / 335;

/** One picture, one question: the layout of all sheets that ask the member for something. */
export function GenericPermissionPrompt({
  title,
  description,
  imageSource,
  theme,
  customGradient,
  loading = false,
  primaryButtonText,
  onEnablePress,
  secondaryButtonText,
  secondaryButtonAction,
  declineButtonText,
  onClose,
}: GenericPermissionPromptProps) {
  // Read by hook, so the picture is measured again when the window changes its size.
  const { width } = useWindowDimensions();
  // The bottom padding is the larger of this inset and the small size, so phones without an inset
  // still get a margin.
  const { bottom } = useSafeAreaInsets();
  return (
    <GradientBackground theme={theme} customGradient={customGradient}>
      {imageSource && (
        <Image source={imageSource} resizeMode="cover" style={{ width, height: width * PICTURE_SHAPE }} />
      )}
      <View style={[styles.content, { paddingBottom: Math.max(bottom, size.fixed.small) }]}>
        <Text center accessibilityRole="header" style={typo.h6}>
          {title}
        </Text>
        <Text center style={[typo.p4, styles.description]}>
          {description}
        </Text>
        <RoundedButton
          isFullWidth
          size="button1"
          presentation="heavy"
          buttonText={primaryButtonText}
          fullLoading={loading}
          onPress={onEnablePress}
        />
        {!!secondaryButtonText && (
          <View style={styles.second}>
            <RoundedButton
              isFullWidth
              size="button1"
              presentation="light-no-border"
              buttonText={secondaryButtonText}
              onPress={secondaryButtonAction}
            />
          </View>
        )}
        <RoundedButton
          isFullWidth
          size="button3"
          presentation="light-no-border"
          textColor={colors.quarla.functional.black_100}
          style={styles.decline}
          buttonText={declineButtonText}
          onPress={onClose}
        />
      </View>
    </GradientBackground>
  );
}

const styles = StyleSheet.create({
  content: { padding: size.fixed.regular },
  description: { marginTop: size.fixed.extraSmall, marginBottom: size.fixed.regular },
  second: { marginTop: 8 },
  decline: { marginTop: 6, backgroundColor: 'transparent' },
});
