import { type ComponentRef, type RefObject, useRef } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { articleImages } from '@/components/images/home';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useScrollIntoView } from '@/components/scrolling/scrollIntoView';
import { INVITE_BONUS_CONDITION } from '@/constants/inviteBonus';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { colors } from '@/theme/colors';
import { Ground } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { ArticleFooter } from './ArticleFooter';
import { ArticlePage } from './ArticlePage';
import { ArticleBody, PictureWithTexts } from './articleParts';
import { HomeArticleContentCard } from './HomeArticleContentCard';
import { HomeArticleHeaderCard } from './HomeArticleHeaderCard';

type SectionName = 'bonus' | 'invite' | 'network';
type Sections = Record<SectionName, RefObject<ComponentRef<typeof View> | null>>;

const { beige, black_500 } = colors.quarla.functional;

/** How to earn more than the cashback of ordinary purchases. */
export function HomeArticleMaximize() {
  const navigation = useNavigation();
  const sections: Sections = { bonus: useRef(null), invite: useRef(null), network: useRef(null) };
  return (
    <ArticlePage title="Maximize Your Earn" showHeaderAfter={50} backgroundColor={colors.primary_500}>
      <HomeArticleHeaderCard
        splash={articleImages.maximizeSplash}
        theme="dual4"
        title={'MAXIMIZE \nYOUR EARN'}
        bottomTitle="Flex your money further. And further. And..."
        bottomContent={<BottomContent sections={sections} />}
      />
      <ArticleBody>
        <View ref={sections.bonus}>
          <HomeArticleContentCard
            hasButton
            title="Bonus time, baby"
            subtitle="The more you use Zelto, the more boosts and bonuses come your way: for sharing with friends, joining parties and reaching spending goals."
            image={articleImages.bonusHero}
            buttonSize="button2"
            buttonText="See boosts"
            pressEvent={() => navigation.navigate('TabVoucher')}
          />
        </View>
        <View ref={sections.invite}>
          <HomeArticleContentCard
            hasButton
            title="The easiest $5 you'll ever make"
            subtitle={`When a friend joins on your invitation and makes ${INVITE_BONUS_CONDITION}, you both have earned $5. Bring another friend, and it adds up.`}
            image={articleImages.inviteHero}
            buttonSize="button2"
            buttonText="Invite friends"
            pressEvent={() => navigation.navigate('Invite')}
          />
        </View>
        <View ref={sections.network}>
          <HomeArticleContentCard
            hasButton
            title="Earn together. Win together."
            subtitle="You share the referral reward when friends join. And whenever the people you invited earn cashback, you earn royalties. For good."
            image={articleImages.networkHero}
            buttonSize="button2"
            buttonText="Earn royalties"
            pressEvent={() => navigation.navigate('TabMaximize')}
          />
        </View>
      </ArticleBody>
      <ArticleFooter>
        <PictureWithTexts
          image={articleImages.zeltoDove2}
          title="No downside"
          text="No sign-up fees. No membership fees. No break-even point."
        >
          <Ground name="light">
            <RoundedButton
              size="button2"
              presentation="subtle"
              buttonText="Browse deals"
              textColor={colors.quarla.functional.black_100}
              style={{ backgroundColor: beige }}
              onPress={() => navigation.navigate('TabPay')}
            />
          </Ground>
        </PictureWithTexts>
      </ArticleFooter>
    </ArticlePage>
  );
}

interface Tile {
  section: SectionName;
  image: ImageSourcePropType;
  width: number;
  title: string;
  subtitle: string;
}

const tiles: Tile[] = [
  {
    section: 'bonus',
    image: articleImages.tileRibbon,
    width: 53,
    title: 'Bonuses',
    subtitle: 'for normal spending',
  },
  {
    section: 'invite',
    image: articleImages.tileCherry,
    width: 53,
    title: 'An easy $5',
    subtitle: 'when inviting friends',
  },
  {
    section: 'network',
    image: articleImages.tileMilkshake,
    width: 34,
    title: 'Win together',
    subtitle: 'with your network',
  },
];

/** Each picture leads to its section. */
function BottomContent({ sections }: { sections: Sections }) {
  const scrollIntoView = useScrollIntoView();
  return (
    <View style={styles.tiles}>
      {tiles.map(({ section, image, width, title, subtitle }) => (
        <View key={section} style={styles.tile}>
          <View style={styles.box}>
            <Touchable accessibilityLabel={title} onPress={() => scrollIntoView(sections[section])}>
              <Image source={image} resizeMode="contain" style={{ width, height: 53 }} />
            </Touchable>
          </View>
          <Text center style={typo.s5}>
            {title}
          </Text>
          <Text center textColor={colors.black_200} style={typo.c5}>
            {subtitle}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tiles: { ...layout.row.init, ...layout.row.hCenter, gap: size.fixed.small },
  tile: { flex: 1, maxWidth: 100, gap: 4 },
  box: {
    ...layout.center,
    marginBottom: 4,
    paddingVertical: size.fixed.small,
    borderRadius: 15,
    backgroundColor: black_500,
  },
});
