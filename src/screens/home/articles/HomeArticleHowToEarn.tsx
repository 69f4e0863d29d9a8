import { type ComponentRef, type RefObject, useRef, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { openExternal } from '@/api/openExternal';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { articleImages } from '@/components/images/home';
import { giftCardStories } from '@/components/media/giftCardStories';
import { InfoVideos } from '@/components/media/InfoVideos';
import type { InfoVideoStory } from '@/components/media/infoVideoStory';
import { PictureBackground } from '@/components/primitives/PictureBackground';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useScrollIntoView } from '@/components/scrolling/scrollIntoView';
import { withScheme } from '@/components/web/siteAddress';
import { settings } from '@/constants/settings';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useModal } from '@/hooks/generic/useModal';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { ArticleFooter } from './ArticleFooter';
import { ArticlePage } from './ArticlePage';
import { ArticleBody, PictureWithTexts } from './articleParts';
import { boostsStory, partiesStory } from './earnStories';
import { HomeArticleContentCard } from './HomeArticleContentCard';
import { HomeArticleHeaderCard } from './HomeArticleHeaderCard';

type Section = RefObject<ComponentRef<typeof View> | null>;

/** The ways of earning cashback, each with its story. */
export function HomeArticleHowToEarn() {
  const navigation = useNavigation();
  const giftCards: Section = useRef(null);
  const boosts: Section = useRef(null);
  const parties: Section = useRef(null);
  const [story, setStory] = useState<InfoVideoStory[]>([]);
  const [isWatching, startWatching, endWatching] = useModal();
  const watch = (chosen: InfoVideoStory[]) => {
    setStory(chosen);
    startWatching();
  };
  const watchable = { imageTouchableOpacity: true, cue: articleImages.watchThisButton };
  return (
    <>
      <ArticlePage title="4 Ways to Earn">
        <HomeArticleHeaderCard
          splash={articleImages.coinSplash}
          theme="multi3"
          title={'4 WAYS \nTO EARN'}
          bottomTitle="Where cashback gets better and better..."
          bottomContent={
            <View style={styles.tiles}>
              <Tile
                rate="10%"
                theme="multi3"
                caption="Gift cards"
                image={articleImages.coinstack2}
                section={giftCards}
              />
              <Tile
                rate="25%"
                theme="multi1"
                caption="Boosts"
                image={articleImages.coinstack3}
                section={boosts}
              />
              <Tile
                rate="50%"
                theme="multi12"
                caption="Zelto Parties"
                image={articleImages.coinstack4}
                section={parties}
              />
            </View>
          }
        />
        <ArticleBody>
          <View ref={giftCards}>
            <HomeArticleContentCard
              {...watchable}
              title="10% cashback at the biggies"
              subtitle="Pay with a gift card at the stores you love anyway, and earn more on the same shopping."
              image={articleImages.giftCardVideoHero}
              pressEvent={() => watch(giftCardStories)}
            />
          </View>
          <View ref={boosts}>
            <HomeArticleContentCard
              {...watchable}
              title="25% Boosts. Boom."
              subtitle="You earn boosts when you sign up and when you reach milestones. Put one on your next purchase and watch your cashback grow."
              image={articleImages.boostVideoHero}
              pressEvent={() => watch(boostsStory)}
            />
          </View>
          <View ref={parties}>
            <HomeArticleContentCard
              {...watchable}
              title="Earn up to 50% at exclusive parties"
              subtitle="Parties are live cashback events. The more people shop, the more everybody earns."
              image={articleImages.partyVideoHero}
              pressEvent={() => watch(partiesStory)}
            />
          </View>
          <GradientBackground theme="dual4" style={styles.stacking}>
            <PictureBackground source={articleImages.stackingPromo} style={StyleSheet.absoluteFill} />
            <Text center accessibilityRole="header" style={typo.h4}>
              Stack High. Save Big.
            </Text>
            <Text center style={typo.p3}>
              Use Zelto on top of coupons, promos, points and store cards.
            </Text>
            <RoundedButton
              size="button2"
              presentation="subtle"
              buttonText="Learn more"
              accessibilityLabel="Learn more about stacking"
              style={{ backgroundColor: colors.quarla.functional.beige }}
              onPress={() => void openExternal(withScheme(`${settings.siteHost}/stacking`))}
            />
          </GradientBackground>
          <PictureWithTexts
            image={articleImages.pointlessHero}
            title="Completely pointless"
            text="No points to collect and convert. You get cash, instantly."
          >
            <RoundedButton
              size="button2"
              presentation="heavy"
              buttonText="Browse deals"
              onPress={() => navigation.navigate('TabPay')}
            />
          </PictureWithTexts>
        </ArticleBody>
        <ArticleFooter>
          <PictureWithTexts
            image={articleImages.tripwireFreeHero}
            title="Trip-wire free"
            text="Keep your bank. No credit check, no hidden fees, and no money to pay in before you earn."
          />
        </ArticleFooter>
      </ArticlePage>
      {/* The story stays while its window leaves. */}
      <InfoVideos isOpen={isWatching} videos={story} onModalClose={endWatching} />
    </>
  );
}

interface TileProps {
  rate: string;
  theme: string;
  caption: string;
  image: ImageSourcePropType;
  /** What a tap brings into view. */
  section: Section;
}

const ABOVE_SECTION = 30;

function Tile({ rate, theme, caption, image, section }: TileProps) {
  const scrollIntoView = useScrollIntoView();
  return (
    <Touchable onPress={() => scrollIntoView(section, ABOVE_SECTION)} style={styles.tile}>
      <View style={styles.box}>
        <Image aria-hidden source={image} resizeMode="contain" style={styles.coins} />
      </View>
      <View style={styles.rate}>
        <RoundedButton size="button4" presentation="gradient" theme={theme} buttonText={rate} />
      </View>
      <Text center style={typo.title5}>
        {caption}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tiles: { ...layout.row.init, gap: size.fixed.extraSmall },
  tile: { flex: 1, gap: size.fixed.extraSmall, paddingTop: size.fixed.small },
  box: {
    ...layout.center,
    paddingTop: size.fixed.large,
    paddingBottom: size.fixed.small,
    borderRadius: 15,
    backgroundColor: colors.quarla.functional.black_500,
  },
  coins: { width: 80, height: 64 },
  // Across the upper edge of the box.
  rate: { position: 'absolute', top: 0, alignSelf: 'center' },
  stacking: {
    ...layout.center,
    gap: size.fixed.small,
    minHeight: 380,
    padding: size.fixed.regular,
    borderRadius: 20,
    overflow: 'hidden',
  },
});
