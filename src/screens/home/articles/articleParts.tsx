import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** A white stretch of an article, with its sections. */
export const ArticleBody = ({ color = colors.white, children }: { color?: string; children: ReactNode }) => (
  <View style={[styles.body, { backgroundColor: color }]}>{children}</View>
);

interface PictureWithTextsProps {
  image: ImageSourcePropType;
  title: string;
  text: string;
  /** The picture's width by its height. */
  ratio?: number;
  width?: number;
  children?: ReactNode;
}

/** Centred under its picture: what an article says between its sections and at its end. */
export const PictureWithTexts = ({
  image,
  title,
  text,
  ratio = 780 / 660,
  width = 260,
  children,
}: PictureWithTextsProps) => (
  <View style={styles.centred}>
    <Image aria-hidden source={image} resizeMode="contain" style={{ width, height: width / ratio }} />
    <Text center accessibilityRole="header" style={typo.h4}>
      {title}
    </Text>
    <Text center style={typo.p3}>
      {text}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  body: { gap: size.fixed.extraLarge, paddingVertical: 40, paddingHorizontal: size.fixed.regular },
  centred: { alignItems: 'center', gap: size.fixed.small },
});
