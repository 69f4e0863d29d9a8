import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { IPHONE_X_HEIGHT, size } from '@/theme/size';
import { typo } from '@/theme/typo';

export interface InformationProps {
  image?: ImageSourcePropType;
  title: string;
  description?: string;
  extraContent?: ReactNode;
  /** Moves the texts down, in points of a screen as high as an iPhone X. */
  offset?: number;
  /** On a dark page. */
  light?: boolean;
  /** A smaller, grey description that begins at the left. */
  condense?: boolean;
}

/** A step's picture and words, as wide as the screen. */
export function GenericFiveDollarInformation({
  image,
  title,
  description,
  extraContent,
  offset = 0,
  light = false,
  condense = false,
}: InformationProps) {
  const { width, height } = useWindowDimensions();
  const textColor = light ? colors.white : undefined;
  return (
    <View style={[styles.block, { width }]}>
      {image && <Image aria-hidden source={image} resizeMode="contain" style={styles.image} />}
      <View style={[styles.texts, { marginTop: (offset * height) / IPHONE_X_HEIGHT }]}>
        <Text center accessibilityRole="header" textColor={textColor} style={typo.h3}>
          {title}
        </Text>
        <Text
          center={!condense}
          textColor={condense ? colors.secondaryText : textColor}
          style={condense ? typo.cardBody2 : typo.p2}
        >
          {description}
        </Text>
        {extraContent}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flex: 1, justifyContent: 'center', gap: size.fixed.regular, padding: size.fixed.regular },
  // On a low phone it gives way to the words.
  image: { alignSelf: 'center', flexShrink: 1, width: 260, height: 260, minHeight: 0 },
  texts: { alignItems: 'center', gap: size.fixed.small },
});
