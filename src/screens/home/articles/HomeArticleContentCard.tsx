import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { RoundedButton, type RoundedButtonProps } from '@/components/buttons/RoundedButton';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { deviceWidth, size } from '@/theme/size';
import { typo } from '@/theme/typo';

export interface HomeArticleContentCardProps {
  title: string;
  subtitle: string;
  image: ImageSourcePropType;
  hasButton?: boolean;
  /** The button's, and the picture's when that can be pressed. */
  pressEvent?: () => void;
  buttonText?: string;
  imageTouchableOpacity?: boolean;
  /** Lies over a picture that can be pressed, and says what that does. */
  cue?: ImageSourcePropType;
  buttonSize?: RoundedButtonProps['size'];
}

/** A section of an article. */
export function HomeArticleContentCard({
  title,
  subtitle,
  image,
  hasButton = false,
  pressEvent,
  buttonText,
  imageTouchableOpacity = false,
  cue,
  buttonSize,
}: HomeArticleContentCardProps) {
  const picture = <Image aria-hidden source={image} resizeMode="cover" style={styles.picture} />;
  return (
    <View style={styles.column}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text style={typo.p3}>{subtitle}</Text>
      {imageTouchableOpacity ? (
        <Touchable accessibilityLabel={title} onPress={pressEvent}>
          {picture}
          {cue && <Image aria-hidden source={cue} resizeMode="contain" style={styles.cue} />}
        </Touchable>
      ) : (
        picture
      )}
      {hasButton && (
        <RoundedButton presentation="heavy" size={buttonSize} buttonText={buttonText} onPress={pressEvent} />
      )}
    </View>
  );
}

const width = deviceWidth - 2 * size.fixed.regular;

const styles = StyleSheet.create({
  column: { gap: size.fixed.small },
  title: { ...typo.inboxTitle, fontSize: 28, lineHeight: 28 },
  picture: { width, height: 0.919 * width, borderRadius: 15 },
  cue: { position: 'absolute', alignSelf: 'center', bottom: size.fixed.regular, width: 120, height: 40 },
});
