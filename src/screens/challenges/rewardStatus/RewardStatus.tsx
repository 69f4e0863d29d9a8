import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { BackButton } from '@/components/buttons/BackButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { rewardStatusImages } from '@/components/images/challenges';
import { Awaited } from '@/components/lists/Awaited';
import { useInsets } from '@/components/modals/insets';
import { PictureNotKnown } from '@/components/notKnown/NotKnown';
import { Page } from '@/components/page/Page';
import { Image } from '@/components/primitives/Image';
import { PictureBackground } from '@/components/primitives/PictureBackground';
import { Text } from '@/components/primitives/Text';
import { SmartScroll, type SmartScrollHandle } from '@/components/scrolling/SmartScroll';
import { ZeltoWebView } from '@/components/web/ZeltoWebView';
import { settings } from '@/constants/settings';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { isRewardStatusKnown, rewardStatusMap } from '@/hooks/challenges/rewardStatus';
import { useChallenges } from '@/hooks/challenges/useChallenges';
import { useRewardStatus } from '@/hooks/challenges/useRewardStatus';
import { useQuery } from '@/hooks/generic/useQuery';
import { MERCHANT_BY_NAME } from '@/hooks/merchants/merchantDocuments';
import { useMerchant } from '@/hooks/merchants/useMerchant';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { type Benefit, type LearnMore, programOf, UBER } from './benefits';
import { RewardStatusCardWithDropdown, RewardSubCard } from './StatusCards';
import { StatusInfoTabs } from './StatusInfoTabs';

const { black_150, black_120, white } = colors.quarla.functional;

const ABOVE_BENEFIT = 12;

/** The yearly reward status: what the member has, what is missing to the next level, and what each level gives. */
export function RewardStatus() {
  // The home page's card, which leads here, has counted the last purchases.
  const { askAtOnce } = useChallenges();
  const { top, bottom } = useInsets();
  const { rewardStatusUserChallenge, isBusiness } = useRewardStatus();
  const summary = rewardStatusMap(rewardStatusUserChallenge, isBusiness);
  const { learnMore, webPage } = useLearnMore();
  const { benefits } = programOf(isBusiness);

  const page = useRef<SmartScrollHandle>(null);
  const places = useRef({ list: 0, benefits: [] as number[] });
  function scrollTo(position: number) {
    const { list, benefits } = places.current;
    // The page begins under the clock.
    page.current?.scrollTo({ y: list + (benefits[position] ?? 0) - top - ABOVE_BENEFIT, animated: true });
  }

  return (
    <Page>
      <SmartScroll
        clockGround={colors.white}
        head={<Hero />}
        ref={page}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom }}
      >
        <View style={styles.cards}>
          {isRewardStatusKnown(rewardStatusUserChallenge) ? (
            <>
              <RewardStatusCardWithDropdown {...summary} />
              <RewardSubCard {...summary} />
            </>
          ) : (
            <Awaited onRetry={askAtOnce}>
              <PictureNotKnown height={300} radius={20} />
            </Awaited>
          )}
        </View>
        <RuleDivider size="lg" />
        <StatusInfoTabs isBusiness={isBusiness} onBenefitPress={scrollTo} />
        <RuleDivider size="lg" />
        <Text accessibilityRole="header" style={styles.heading}>
          Explore the benefits
        </Text>
        <View
          onLayout={({ nativeEvent }) => {
            places.current.list = nativeEvent.layout.y;
          }}
        >
          {benefits.map((benefit, position) => (
            <View
              key={benefit.title}
              onLayout={({ nativeEvent }) => {
                places.current.benefits[position] = nativeEvent.layout.y;
              }}
            >
              <Benefits
                {...benefit}
                onLearnMore={benefit.learnMore && (() => learnMore(benefit.learnMore))}
              />
            </View>
          ))}
        </View>
      </SmartScroll>
      {webPage}
    </Page>
  );
}

function useLearnMore() {
  const navigation = useNavigation();
  const { selectMerchant } = useMerchant();
  const { data } = useQuery(MERCHANT_BY_NAME, { variables: { name: UBER }, fetchPolicy: 'cache-first' });
  const [path, setPath] = useState('');
  const [isShown, setIsShown] = useState(false);

  function learnMore(target?: LearnMore) {
    if (!target) return;
    if ('path' in target) {
      setPath(target.path);
      setIsShown(true);
    } else if ('merchant' in target) {
      if (data?.merchantByName) selectMerchant(data.merchantByName, true, true);
      else navigation.navigate('TabPay', { screen: 'Shop' });
    } else if (target.route === 'PartyLanding') {
      navigation.navigate('TabParty', { screen: target.route });
    } else navigation.navigate(target.route);
  }

  // Its address stays while it slides away.
  const webPage = (
    <ZeltoWebView url={path && settings.siteHost + path} visible={isShown} close={() => setIsShown(false)} />
  );
  return { learnMore, webPage };
}

function Hero() {
  const { top } = useInsets();
  return (
    <PictureBackground
      source={rewardStatusImages.RewardHero}
      pictureStyle={styles.rounded}
      style={[styles.hero, styles.rounded, { paddingTop: top + size.fixed.extraSmall }]}
    >
      <BackButton backgroundColor={black_120} />
      <Text accessibilityRole="header" style={styles.title}>
        Rewards status
      </Text>
    </PictureBackground>
  );
}

interface BenefitsProps extends Omit<Benefit, 'learnMore'> {
  onLearnMore?: () => void;
}

function Benefits({ title, text, picture, onLearnMore }: BenefitsProps) {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.benefit}>
      <Text accessibilityRole="header" style={typo.h6}>
        {title}
      </Text>
      <Text style={styles.text}>{text}</Text>
      {onLearnMore && (
        <RoundedButton size="button3" presentation="heavy" buttonText="Learn more" onPress={onLearnMore} />
      )}
      <Image source={picture} resizeMode="contain" style={{ width: '100%', height: width - 80 }} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Lets the picture show its coins beside the title.
  hero: { minHeight: 250, justifyContent: 'space-between', padding: size.fixed.regular },
  rounded: { borderBottomLeftRadius: 20, borderBottomRightRadius: 20, overflow: 'hidden' },
  title: { ...typo.h3, width: '50%', color: white },
  cards: { gap: size.fixed.regular, padding: size.fixed.regular, paddingBottom: size.fixed.large },
  heading: { ...typo.h5, padding: size.fixed.regular, paddingTop: size.fixed.large },
  benefit: { gap: size.fixed.small, padding: size.fixed.regular, alignItems: 'flex-start' },
  text: { ...typo.cardBody1, color: black_150 },
});
