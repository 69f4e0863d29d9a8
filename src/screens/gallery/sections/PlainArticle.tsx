/*
 * Puts an article together from the home screen's header, text blocks and cards, with fixed texts
 * and two bundled pictures. It covers the variants too: a block without a heading and a card
 * without a picture or button.
 */
import { ScrollView } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { HomeArticleHeader } from '@/screens/home/articles/HomeArticleHeader';
import { HomeArticleTextBlock } from '@/screens/home/articles/HomeArticleTextBlock';
import { HomeCard } from '@/screens/home/articles/HomeCard';
import { colors } from '@/theme/colors';
import { WithRoutes } from '../WithRoutes';

/**
 * The paths are written out as literals because the bundler resolves require while building and
 * can't follow a computed one.
 */
const heart = require('../../../../assets/images/quarla/illustrations/home-articles/heartGlobeHero.png');
const booklets = require('../../../../assets/images/quarla/illustrations/home-articles/saleskit-booklets.jpg');

/**
 * The white ground is set on the scroll view itself, so it also fills the space below short
 * content.
 */
const Page = () => (
  <ScrollView style={{ backgroundColor: colors.white }}>
    <HomeArticleHeader
      image={heart}
      color={colors.pastel.aliceBlue}
      title="Invite"
      text="Tell a friend, and both of you get something out of it."
    />
    <HomeArticleTextBlock title="Why" text="Because a table for two is better than a table for one." />
    <HomeArticleTextBlock resetTop text="A block without a heading follows closely." />
    <HomeCard
      image={booklets}
      title="Something to hand out"
      subtitle="Printed, folded and ready."
      actionElement={<RoundedButton presentation="heavy" buttonText="Order" onPress={() => {}} />}
    />
    <HomeCard title="Without a picture" />
  </ScrollView>
);

/**
 * Page is passed as a component, so the route wrapper decides when to render it.
 */
export const PlainArticle = () => <WithRoutes Page={Page} />;
