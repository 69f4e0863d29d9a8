/*
 * Lays out one article from its content record: head, paragraphs, a picture, further paragraphs
 * and a button to the Invite screen. The three exported components differ only in the record they
 * pick, so a change to the frame reaches all of them, and a change to one article belongs in
 * inviteArticles.
 */
import { Image, StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Page } from '@/components/page/Page';
import { PageContainer } from '@/components/page/PageContainer';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { colors } from '@/theme/colors';
import { HomeArticleHeader } from './HomeArticleHeader';
import { HomeArticleTextBlock } from './HomeArticleTextBlock';
import { type InviteArticleContent, inviteArticles } from './inviteArticles';

/** The frame of the articles that end in an invitation. */
function InviteArticle({ article }: { article: InviteArticleContent }) {
  const navigation = useNavigation();
  // Only the first paragraph before the picture keeps its top spacing, which parts it from the
  // head; at index 1 and beyond, resetTop is true. Each paragraph's text is its React key, so the
  // same text can't appear twice on one side of the picture.
  const { title, lead, color, image, beforePicture, picture, afterPicture } = article;
  return (
    <Page>
      <SmartScroll
        clockGround={colors.white}
        head={<HomeArticleHeader title={title} text={lead} color={color} image={image} />}
      >
        {beforePicture.map((paragraph, index) => (
          <HomeArticleTextBlock key={paragraph.text} resetTop={index > 0} {...paragraph} />
        ))}
        <PageContainer resetTop>
          <Image aria-hidden source={picture} resizeMode="cover" style={styles.picture} />
        </PageContainer>
        {afterPicture.map((paragraph) => (
          <HomeArticleTextBlock key={paragraph.text} resetTop {...paragraph} />
        ))}
        <PageContainer resetTop bottomSpacingType="extraLarge">
          <Button size="large" title="Invite Now" onPress={() => navigation.navigate('Invite')} />
        </PageContainer>
      </SmartScroll>
    </Page>
  );
}

/**
 * Each takes no props, so it can serve directly as a screen.
 */
export const HomeArticleWePayYou = () => <InviteArticle article={inviteArticles.wePayYou} />;
export const HomeArticleNoFees = () => <InviteArticle article={inviteArticles.noFees} />;
export const HomeArticleResidualIncome = () => <InviteArticle article={inviteArticles.residualIncome} />;

const styles = StyleSheet.create({ picture: { width: '100%', height: 287 } });
