/*
 * Draws a pressable teaser and, beside it, the modal that holds the full article. One boolean
 * joins the two: a press sets it, and the modal's `close` clears it. Title and thumbnail go to
 * both, while `renderContent` goes to the article alone.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { colors } from '@/theme/colors';
import { bodyFont } from '@/theme/fonts';
import { Image, type ImageProps } from '../primitives/Image';
import { Text } from '../primitives/Text';
import { Touchable } from '../primitives/Touchable';
import { Box } from './Box';
import { ModalArticle } from './ModalArticle';

export interface CardArticleProps {
  title?: string;
  subtitle?: string;
  /** On the card, and at the head of the article. */
  thumbnail?: ImageProps['source'];
  containerStyle?: StyleProp<ViewStyle>;
  /** Without one a press opens the article. */
  onPress?: () => void;
  /**
   * Elements at the top level of this get a `close` prop from `ModalArticle`, in place of one they
   * may already have.
   */
  renderContent?: ReactNode;
}

/** A teaser that opens an article. */
export function CardArticle({
  title,
  subtitle,
  thumbnail,
  containerStyle,
  onPress,
  renderContent,
}: CardArticleProps) {
  // Stays false when the caller gives `onPress`, because that handler replaces the one that would
  // open the article.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Touchable onPress={onPress ?? (() => setIsOpen(true))} style={[styles.card, containerStyle]}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
        <Box>
          <Image source={thumbnail} style={styles.picture} resizeMode="cover" />
        </Box>
      </Touchable>
      <ModalArticle title={title} image={thumbnail} visible={isOpen} close={() => setIsOpen(false)}>
        {renderContent}
      </ModalArticle>
    </>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: '6%', marginVertical: 20 },
  title: { ...bodyFont, fontSize: 22, color: colors.black_100 },
  subtitle: {
    ...bodyFont,
    fontSize: 15,
    color: colors.gray.dark,
    marginBottom: 15,
  },
  picture: { width: '100%', height: 185 },
});
