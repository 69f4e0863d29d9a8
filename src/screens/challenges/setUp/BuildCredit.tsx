/*
 * Lets the member opt in or out of credit reporting, and completes the matching step of the
 * five-dollar challenge. The switch saves through useMemberSwitch as soon as it is changed, while
 * "Got it" runs leave, which confirms the current value if the step is still open and then goes
 * back. Both ways announce the result with tell and reload the challenges. The shared state is the
 * store's challenge list, which decides whether the step counts as open.
 */
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { showAlert } from '@/api/alerts';
import { HelpCenterArticle, intercom } from '@/api/helpCentre';
import { logError } from '@/api/logger';
import { tellFailure } from '@/api/tellFailure';
import { CircleButton } from '@/components/buttons/CircleButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { Icon } from '@/components/icons/Icon';
import { challengeImages } from '@/components/images/challenges';
import { LabelledSwitch } from '@/components/inputs/LabelledSwitch';
import { useInsets } from '@/components/modals/insets';
import { Page } from '@/components/page/Page';
import { Spinner } from '@/components/panels/Spinner';
import { Text } from '@/components/primitives/Text';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import { ZeltoNotificationLevel } from '@/constants/appEnums';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useAccountSetupData } from '@/hooks/challenges/accountSetup';
import { reloadChallenges, useChallenges } from '@/hooks/challenges/useChallenges';
import { useOneAtATime } from '@/hooks/generic/useOneAtATime';
import { useMemberSwitch } from '@/hooks/members/useMemberSwitch';
import { confirmSwitch } from '@/hooks/members/useUpdateAccountInfo';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

const { black_150, black_500, infoYellow } = colors.quarla.functional;
const { green_100 } = colors.quarla.gradient;

interface InfoCard {
  title: string;
  description: string;
  picture: ImageSourcePropType;
}

/**
 * The titles are the keys of the cards and have to stay distinct; the pictures may repeat.
 */
const infoCards: InfoCard[] = [
  {
    title: 'No SSN required',
    description: 'Get your credit building started right away, as smoothly as possible.',
    picture: challengeImages.Globe,
  },
  {
    title: 'Build credit with debit.',
    description: 'All you need is a linked bank account or debit card. You pay no interest.',
    picture: challengeImages.CoinBenefit,
  },
  {
    title: 'No inquiries. Ever.',
    description: 'Zelto will never run hard or soft pulls on your credit report.',
    picture: challengeImages.LockHeart,
  },
  {
    title: 'All scores welcome',
    description: 'Start wherever you are and we’ll build it up together.',
    picture: challengeImages.CoinBenefit,
  },
  {
    title: 'Fee-free credit building.',
    description: 'Zelto won’t charge you a fee to build your score. As it should be.',
    picture: challengeImages.CoinBenefit,
  },
];

/**
 * Shared by the switch and by leave, so both report a choice in the same words.
 */
const tell = (isAllowed: boolean) =>
  showAlert({
    level: ZeltoNotificationLevel.INFO,
    title: isAllowed ? 'Credit Building On' : 'Credit Building Off',
    message: isAllowed
      ? 'You are set to build credit on every purchase!'
      : 'You can always come back later to opt back into building credit with Zelto.',
  });

/** Whether the member's spending is reported to the credit agencies. */
export function BuildCredit() {
  const navigation = useNavigation();
  const { top, bottom } = useInsets();

  // Its result is not used here; the selector below reads the challenges from the store.
  useChallenges();
  const { fiveDollar } = useAccountSetupData();
  // An empty list counts as not known yet. The selector returns a boolean, so its subscription
  // causes a render only when that answer flips, not on each change to a challenge.
  const areChallengesKnown = useSelector(
    ({ challenges }: RootState) => Object.keys(challenges.list).length > 0,
  );
  // As long as nobody knows, it may be.
  const isStepOpen =
    !areChallengesKnown ||
    (fiveDollar.status === 'IN_PROGRESS' &&
      fiveDollar.challengeMilestonesByChallengeIdList?.some(
        ({ type, status }) => type === 'BUILD_CREDIT' && status !== 'COMPLETED',
      ));
  // The callback may get undefined, and then no notice is given, since there is no choice to name.
  // The challenges are reloaded in either case.
  const preference = useMemberSwitch('allowCreditReporting', (allowed) => {
    if (allowed !== undefined) tell(allowed);
    void reloadChallenges('BUILD_CREDIT');
  });
  // Taken out for leave and the button; the whole object goes on to Preference.
  const { isOn, isSaving } = preference;

  // leave is started through runAlone, and isLeaving keeps the button in its loading state
  // meanwhile.
  const [isLeaving, runAlone] = useOneAtATime();
  // Has three outcomes. With the step open, the value is confirmed, announced, and the page left.
  // If confirming fails, the member stays. With the step already done, nothing is saved or
  // announced, and the page just closes.
  async function leave() {
    // Either choice takes the step, and so does leaving the switch as it was.
    if (isStepOpen) {
      try {
        // Sends the value even if the switch was never touched, because the step needs an explicit
        // answer and "off" is one. It has to be awaited: the notice and the reload below are right
        // only once it has succeeded.
        await confirmSwitch('allowCreditReporting', isOn);
      } catch (error) {
        // The return after this skips the notice, the reload and the way back, so the member can
        // press "Got it" again.
        logError(error, { fileName: 'BuildCredit', functionName: 'leave' });
        return tellFailure(error);
      }
      // Only for an open step. Once it is done, the switch has its own notice, and a second one on
      // leaving would say nothing new.
      tell(isOn);
    }
    // Not awaited, so a slow reload does not hold the member on the page.
    void reloadChallenges('BUILD_CREDIT');
    // The back button stays usable while the value is being confirmed. If the member has already
    // left by then, another goBack would close the screen they went to.
    if (navigation.isFocused()) navigation.goBack();
  }

  return (
    <Page>
      <SmartScroll
        clockGround={colors.white}
        head={
          <GradientBackground
            theme="multi2"
            direction="horizontal"
            style={[styles.band, { height: 290 + top }]}
          >
            <Image
              aria-hidden
              source={challengeImages.BuildCredit}
              resizeMode="contain"
              style={[styles.hero, { marginTop: top }]}
            />
            <View style={[styles.back, { top: top + size.fixed.extraSmall }]}>
              <CircleButton size="sm" onPress={() => navigation.goBack()} />
            </View>
          </GradientBackground>
        }
        contentContainerStyle={[styles.content, { paddingBottom: bottom + size.fixed.regular }]}
      >
        <View style={styles.texts}>
          <Text accessibilityRole="header" style={typo.h5}>
            Set your credit building preferences
          </Text>
          <Text textColor={black_150} style={typo.p3}>
            Opt in to send your monthly Zelto spend to the credit agencies and improve your score, bit by bit.
            Opt out to spend without credit reporting. Collect your $5 bonus either way.
          </Text>
        </View>
        <Preference {...preference} />
        <ScrollView
          horizontal
          // A browser scrolls it by keyboard.
          tabIndex={0}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.cards}
          style={styles.rail}
        >
          {infoCards.map(({ title, description, picture }) => (
            <GradientBackground key={title} theme="multi2" direction="horizontal" style={styles.card}>
              <View style={styles.cardTexts}>
                <Text style={typo.h8}>{title}</Text>
                <Text style={typo.cardBody4}>{description}</Text>
              </View>
              <Image aria-hidden source={picture} resizeMode="contain" style={styles.picture} />
            </GradientBackground>
          ))}
        </ScrollView>
        <View style={styles.note}>
          <Text style={typo.cardBody2}>
            Only transactions funded with your bank account or debit card will help build your credit score.{' '}
            <Text
              role="link"
              style={styles.link}
              onPress={() => void intercom.showArticle(HelpCenterArticle.RECOMMENDED_FUNDING_SOURCE)}
            >
              Learn More
            </Text>
          </Text>
        </View>
        <View style={styles.footer}>
          <RoundedButton
            isFullWidth
            theme="multi2"
            size="button1"
            presentation="gradient-horizontal"
            buttonText="Got it"
            loading={isSaving || isLeaving}
            onPress={() => void runAlone(leave)}
          />
        </View>
      </SmartScroll>
    </Page>
  );
}

/**
 * Takes exactly what useMemberSwitch returns, so its props follow the hook. The spinner shows only
 * while the switch itself saves; the confirmation in leave shows on the "Got it" button instead.
 * The result of change is dropped here because the page handles it in the callback given to the
 * hook.
 */
function Preference({ isOn, isSaving, change }: ReturnType<typeof useMemberSwitch>) {
  return (
    <View style={styles.preference}>
      <View style={styles.cardTexts}>
        <View style={styles.question}>
          <Text style={typo.title6}>Set your preference</Text>
          <Icon
            type="Zelto"
            name="InfoOutline"
            size={16}
            aria-label="About building credit"
            onPress={() => void intercom.showArticle(HelpCenterArticle.BUILDING_CREDIT_WITH_ZELTO)}
          />
        </View>
        <Text textColor={black_150} style={typo.cardBody3}>
          Opt in or out. (You get $5 no matter what.)
        </Text>
      </View>
      {isSaving && <Spinner type="Circle" size={20} color={green_100} />}
      <LabelledSwitch
        label="Build credit"
        value={isOn}
        color={green_100}
        onChange={(allow) => void change(allow)}
      />
    </View>
  );
}

/**
 * The band has no height here, as it depends on the top inset and is set inline. A ScrollView
 * grows by default, so rail turns that off to keep the cards from taking the free height of the
 * page. cardTexts serves both the info cards and the preference row; in each it takes the width
 * that the picture or the switch leaves.
 */
const styles = StyleSheet.create({
  content: { gap: size.fixed.regular },
  band: layout.center,
  hero: { width: 220, height: 210 },
  back: { position: 'absolute', left: size.fixed.regular },
  texts: { gap: size.fixed.small, paddingHorizontal: size.fixed.regular },
  preference: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.small,
    marginHorizontal: size.fixed.regular,
    paddingVertical: size.fixed.small,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: black_500,
  },
  question: { ...layout.row.init, ...layout.row.vCenter, gap: 6 },
  rail: { flexGrow: 0 },
  cards: { gap: 10, paddingHorizontal: 20 },
  card: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.small,
    width: 309,
    padding: size.fixed.regular,
    borderRadius: 20,
    overflow: 'hidden',
  },
  cardTexts: { flex: 1, gap: 6 },
  picture: { width: 46, height: 46 },
  note: {
    marginHorizontal: size.fixed.regular,
    padding: size.fixed.small,
    borderRadius: 15,
    backgroundColor: infoYellow,
  },
  link: { textDecorationLine: 'underline' },
  footer: { paddingHorizontal: size.fixed.regular },
});
