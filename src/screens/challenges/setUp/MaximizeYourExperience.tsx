import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { DarkPage } from '@/components/page/DarkPage';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { type IdentityFlow, identityFlowOf } from '@/hooks/verification/identityFlow';
import { colors } from '@/theme/colors';
import { AnimatedBackground } from './AnimatedBackground';
import { GenericFiveDollarChallengeLayout } from './GenericFiveDollarChallengeLayout';
import { GenericFiveDollarInformation } from './GenericFiveDollarInformation';
import { maximizePages } from './maximizePages';
import { PagerDots } from './PagerDots';

/** The check ends in the account set-up, unless `fiveDollarChallenge` is false. */
export type MaximizeYourExperienceParams = IdentityFlow;

/** The account set-up's step of proving who one is: why it is worth it, and its beginning. */
export function MaximizeYourExperience() {
  const navigation = useNavigation();
  const params = useRoute<'MaximizeYourExperience'>().params ?? {};
  const { width } = useWindowDimensions();
  const position = useSharedValue(0);
  const follow = useAnimatedScrollHandler(({ contentOffset }) => {
    position.set(contentOffset.x / width);
  });

  const goToKYC = () =>
    navigation.navigate('SelectAddress', {
      nextRoute: 'VerifyCIPLegalNameConfirmation',
      nextRouteParams: identityFlowOf({
        ...params,
        fiveDollarChallenge: params.fiveDollarChallenge ?? true,
      }),
      // The page's own: whoever comes back has begun the same check.
      returnRoute: { route: 'MaximizeYourExperience', params },
      addressDetails: { type: 'LEGAL', isCIPFlow: true },
    });

  return (
    <DarkPage style={styles.page}>
      <AnimatedBackground pages={maximizePages} position={position} />
      <GenericFiveDollarChallengeLayout
        stepNumber={params.fiveDollarChallenge === false ? undefined : 5}
        withBackground={false}
        withClouds={false}
        bottomContent={
          <>
            <PagerDots light animatedValue={position} numberOfPages={maximizePages.length} />
            <RoundedButton
              isFullWidth
              theme="multi2"
              size="button1"
              presentation="gradient-horizontal"
              buttonText="Get verified"
              onPress={goToKYC}
            />
          </>
        }
      >
        <Animated.ScrollView
          horizontal
          pagingEnabled
          // A browser scrolls it by keyboard.
          tabIndex={0}
          bounces={false}
          decelerationRate="fast"
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={follow}
        >
          {maximizePages.map((page) => (
            <View key={page.title} style={[styles.pagerPage, { width }]}>
              <GenericFiveDollarInformation {...page} />
            </View>
          ))}
        </Animated.ScrollView>
      </GenericFiveDollarChallengeLayout>
    </DarkPage>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.black },
  // A browser's pager puts each page into a box of its own, which is as high as the pager.
  pagerPage: { flexGrow: 1, maxHeight: '100%' },
});
