/*
 * Shows a sample article page with a header card above two content cards, wrapped by WithRoutes.
 * The content is fixed and there is no state: text, pictures and the press handler are constants
 * passed down as props. One content card passes a button's text and size, the other sets
 * imageTouchableOpacity, and both hand over the same handler.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/primitives/Text';
import { ArticlePage } from '@/screens/home/articles/ArticlePage';
import { HomeArticleContentCard } from '@/screens/home/articles/HomeArticleContentCard';
import { HomeArticleHeaderCard } from '@/screens/home/articles/HomeArticleHeaderCard';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { WithRoutes } from '../WithRoutes';

/**
 * Each path is written out as a literal because the React Native bundler resolves require while
 * building; a path put together at run time would not be found.
 */
const pictures = {
  splash: require('../../../../assets/images/quarla/illustrations/home-articles/maximizeSplash.png'),
  bonus: require('../../../../assets/images/quarla/illustrations/home-articles/bonusHero.png'),
  invite: require('../../../../assets/images/quarla/illustrations/home-articles/inviteHero.png'),
};
/**
 * Does nothing, so a press leaves the page as it is.
 */
const press = () => {};

const Page = () => (
  <ArticlePage title="How to brew" showHeaderAfter={120}>
    <HomeArticleHeaderCard
      splash={pictures.splash}
      theme="dual4"
      title={'BREW \nYOUR OWN'}
      bottomTitle="Good coffee is no secret."
      bottomContent={
        <Text center style={typo.p3}>
          Three steps, five minutes, one cup.
        </Text>
      }
    />
    <View style={styles.sections}>
      <HomeArticleContentCard
        title="Grind it fresh"
        subtitle="Beans lose their scent within minutes, so grind only what you need."
        image={pictures.bonus}
        hasButton
        buttonText="See grinders"
        buttonSize="button2"
        pressEvent={press}
      />
      <HomeArticleContentCard
        title="Share a cup"
        subtitle="It tastes better in company."
        image={pictures.invite}
        imageTouchableOpacity
        pressEvent={press}
      />
    </View>
  </ArticlePage>
);

/**
 * Page is passed as a component, not as an element, so WithRoutes decides where it is rendered.
 */
export const Article = () => <WithRoutes Page={Page} />;

const styles = StyleSheet.create({ sections: { gap: size.fixed.large, padding: size.fixed.regular } });
