/*
 * Gives several articles one shape: a head with the intro beneath, a body of cards followed by the
 * panel and an optional closing, and then an optional footer. The articles supply data for the
 * cards and finished elements for the other places. Panel is the usual box for the panel slot,
 * though any element fits there.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { Text } from '@/components/primitives/Text';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import type { ThemeChoice } from '@/theme/themes';
import { typo } from '@/theme/typo';
import { ArticlePage } from './ArticlePage';
import { ArticleBody } from './articleParts';
import { HomeArticleContentCard, type HomeArticleContentCardProps } from './HomeArticleContentCard';
import { HomeArticleHeaderCard, type HomeArticleHeaderCardProps } from './HomeArticleHeaderCard';

interface TrustArticleProps {
  /** Of the bar that comes when the head has scrolled away. */
  title: string;
  /**
   * The frame fills bottomContent with the intro itself, so an article can't pass it.
   */
  head: Omit<HomeArticleHeaderCardProps, 'bottomContent'>;
  intro: string;
  pageColor?: string;
  /** White unless given. */
  bodyColor?: string;
  /**
   * The frame's buttonSize comes before the spread, so a section that sets its own wins. Titles
   * are the keys and must be unique.
   */
  sections: HomeArticleContentCardProps[];
  panel: ReactNode;
  /** The end of the body. */
  closing?: ReactNode;
  /**
   * Placed after the body and outside it, so it gets neither the body's padding nor its colour.
   */
  footer?: ReactNode;
}

/** The frame of the articles on why members can trust the app. */
export const TrustArticle = ({
  title,
  head,
  intro,
  pageColor,
  bodyColor,
  sections,
  panel,
  closing,
  footer,
}: TrustArticleProps) => (
  <ArticlePage title={title} backgroundColor={pageColor}>
    <HomeArticleHeaderCard
      {...head}
      bottomContent={
        <Text center style={typo.p3}>
          {intro}
        </Text>
      }
    />
    <ArticleBody color={bodyColor}>
      {sections.map((section) => (
        <HomeArticleContentCard key={section.title} buttonSize="button2" {...section} />
      ))}
      {panel}
      {closing}
    </ArticleBody>
    {footer}
  </ArticlePage>
);

interface PanelProps {
  theme: ThemeChoice;
  image: ImageSourcePropType;
  title: string;
  text: string;
  /**
   * Comes last, under the text, such as the disclosures link of the security article.
   */
  children?: ReactNode;
}

export const Panel = ({ theme, image, title, text, children }: PanelProps) => (
  <GradientBackground theme={theme} direction="horizontal" style={styles.panel}>
    <Image aria-hidden source={image} resizeMode="contain" style={styles.picture} />
    <Text center accessibilityRole="header" style={typo.h5}>
      {title}
    </Text>
    <Text center style={typo.p3}>
      {text}
    </Text>
    {children}
  </GradientBackground>
);

/**
 * Clipping the overflow keeps the gradient within the rounded corners. The panel sets no width or
 * height: it grows with its texts and children.
 */
const styles = StyleSheet.create({
  panel: {
    ...layout.center,
    gap: size.fixed.small,
    padding: size.fixed.large,
    borderRadius: 20,
    overflow: 'hidden',
  },
  picture: { width: 140, height: 140 },
});
