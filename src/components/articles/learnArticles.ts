/*
 * Holds the content of the how-it-works cards as plain data: words, style names, ground, picture
 * and target route. The order of the array is the order on screen. Style names, gradients and
 * routes are typed as names, so a misspelt one fails the type check.
 */
import type { ImageSourcePropType, TextStyle } from 'react-native';
import { colors } from '@/theme/colors';
import type { ThemeChoice } from '@/theme/themes';
import type { TextStyleName } from '@/theme/typo';

/**
 * Expands to five full route names: `HomeArticle` and `Earn` give `HomeArticleEarn`. A new article
 * needs its ending added here first.
 */
type ArticleRoute = `HomeArticle${'Earn' | 'Maximize' | 'Privacy' | 'Security' | 'Money'}`;

interface LearnArticle {
  id: number;
  title: string;
  titleStyle: TextStyleName;
  subtitle?: string;
  subtitleStyle?: TextStyleName;
  /** How long it takes to read. */
  time: string;
  timeStyle?: TextStyle;
  /**
   * The type demands neither ground. Where a record has both, the card draws `color` and ignores
   * this.
   */
  gradient?: ThemeChoice;
  /** In place of the gradient. */
  color?: string;
  image: ImageSourcePropType;
  navTo: ArticleRoute;
}

/**
 * For records without a subtitle. The card puts an empty view 22 high in the subtitle's place, so
 * a margin of -20 leaves the time 2 below the title.
 */
const raised = { marginTop: -20 };

/** The how-it-works articles, each with its card. */
export const learnArticles: LearnArticle[] = [
  {
    id: 1,
    title: 'OVERVIEW',
    titleStyle: 'label2',
    subtitle: 'HOW TO EARN',
    subtitleStyle: 'h3',
    time: '3 min.',
    gradient: 'multi3',
    image: require('../../../assets/images/quarla/illustrations/home-articles/drawerArticleEarn.png'),
    navTo: 'HomeArticleEarn',
  },
  {
    id: 2,
    title: 'MAXIMIZE',
    titleStyle: 'h3',
    subtitle: 'YOUR EARNINGS',
    subtitleStyle: 'label2',
    time: '2 min.',
    gradient: 'dual4',
    image: require('../../../assets/images/quarla/illustrations/home-articles/drawerArticleMaximize.png'),
    navTo: 'HomeArticleMaximize',
  },
  {
    id: 3,
    title: 'PRIVACY',
    titleStyle: 'h3',
    time: '3 min.',
    timeStyle: raised,
    gradient: 'multi2',
    image: require('../../../assets/images/quarla/illustrations/home-articles/drawerArticleYourEyesOnly.png'),
    navTo: 'HomeArticlePrivacy',
  },
  {
    id: 4,
    title: 'MORE SECURE',
    titleStyle: 'h3',
    subtitle: 'THAN EVER',
    subtitleStyle: 'label2',
    time: '2 min.',
    color: colors.quarla.functional.black_100,
    image: require('../../../assets/images/quarla/illustrations/home-articles/drawerArticleSecure.png'),
    navTo: 'HomeArticleSecurity',
  },
  {
    id: 5,
    title: 'MONEY, NOW\nOPEN-MINDED',
    titleStyle: 'h3',
    time: '3 min.',
    timeStyle: raised,
    gradient: 'multi10',
    image: require('../../../assets/images/quarla/illustrations/home-articles/moneySplash.png'),
    navTo: 'HomeArticleMoney',
  },
];
