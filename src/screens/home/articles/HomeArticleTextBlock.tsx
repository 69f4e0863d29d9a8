/*
 * Sets a heading and a paragraph in a PageContainer, whose own props pass straight through.
 */
import { StyleSheet } from 'react-native';
import { PageContainer, type PageContainerProps } from '@/components/page/PageContainer';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { bodyFont } from '@/theme/fonts';
import { typo } from '@/theme/typo';

/**
 * Extending the container's props lets a caller control the spacing around a block: InviteArticle
 * sets resetTop on the paragraphs that follow another one.
 */
export interface HomeArticleTextBlockProps extends PageContainerProps {
  title?: string;
  text?: string;
}

/** A paragraph of a plain article, with or without a heading. */
export function HomeArticleTextBlock({ title, text, ...rest }: HomeArticleTextBlockProps) {
  return (
    <PageContainer {...rest}>
      <Text accessibilityRole="header" style={[typo.title3, styles.title]}>
        {title}
      </Text>
      <Text style={styles.text}>{text}</Text>
    </PageContainer>
  );
}

/**
 * The gap under the heading is its own margin and not the container's, so resetTop leaves it
 * alone.
 */
const styles = StyleSheet.create({
  title: { marginBottom: 8 },
  text: { ...bodyFont, fontSize: 18, lineHeight: 26, letterSpacing: -0.35, color: colors.black_200 },
});
