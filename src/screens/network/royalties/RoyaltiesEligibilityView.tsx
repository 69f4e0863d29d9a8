/*
 * Puts together the page on a member's eligibility: the card with its dates, what to do this
 * month, common questions and an invitation to refer friends. One useRoyalty call feeds it all,
 * and mapRoyalty turns the answer into the flat record that the card and MoreInfo read. MoreInfo
 * then picks ToQualify or ToExtend by the money spent so far. Whether the eligibility has run out
 * decides the wording and where the invitation stands.
 */
import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/buttons/BackButton';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { ReferBannerCard } from '@/components/cards/ReferBannerCard';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { Accordion, type AccordionItem } from '@/components/lists/Accordion';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { SmallBoxContainer } from '@/components/network/SmallBoxContainer';
import { PageContainer } from '@/components/page/PageContainer';
import { Text } from '@/components/primitives/Text';
import { ProgressCircle } from '@/components/progress/ProgressCircle';
import { settings } from '@/constants/settings';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { useByClock } from '@/hooks/app/useByClock';
import { type MappedRoyalty, mapRoyalty } from '@/hooks/network/royalty';
import { useRoyalty } from '@/hooks/network/useRoyalty';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatDate, monthAfter } from '@/utils/dates';
import { formatCurrency } from '@/utils/money';
import { toCapitalCase } from '@/utils/text';
import { newYorkMonthStart } from '@/utils/wallClock';
import { ArticleHeaderCard } from './ArticleHeaderCard';
import { hasLostNetwork } from './eligibility';
import { RoyaltiesEligibilityCard } from './RoyaltiesEligibilityCard';
import { LearnButton, RoyaltyPage } from './RoyaltyPage';

/** What an account has to spend and buy before it counts as qualified. */
const QUALIFYING_DOLLARS = 15;
/**
 * The box below writes "purchase" in the singular, so its wording fits a count of one.
 */
const QUALIFYING_PURCHASES = 1;

/**
 * The titles double as React keys in the list below, so no two may be alike.
 */
const questions: readonly AccordionItem[] = [
  {
    title: 'What does it mean to be network-eligible?',
    body: 'Eligibility allows you to keep your network, and earn referral royalties if your monthly requirement is met.',
  },
  {
    title: 'How do I maintain my network-eligibility?',
    body: 'Your eligibility will remain active if you are a qualified user that has made a purchase or invite within six (6) months from your last activity.',
  },
  {
    title: 'What happens when my network-eligibility expires?',
    body: 'You can still earn cashback\u00a0 on your Zelto purchases,\u00a0 but you will have to rebuild your network to receive referral royalties again.',
  },
  {
    title: 'What happens when someone in my network loses network-eligibility?',
    body: 'They will be shuffled out of your network, but their referrals will remain. The newly-opened\u00a0 spot in your network will be filled by the next invite.',
  },
];

/** Whether the member keeps their network, and what to do for it this month. */
export function RoyaltiesEligibilityView() {
  // The start of the month goes through useByClock so that an open page can move on to the new
  // month. It is reckoned in New York time, whatever zone the phone is in.
  const { data, loading, failed, royaltyData, refetchRoyalty } = useRoyalty(1, useByClock(newYorkMonthStart));
  const royalty = mapRoyalty(royaltyData);
  // False without an end date too, so a newcomer gets "Launch your network" below the questions.
  // "Rebuild your royalties network" stands above them and asks for loaded data as well, so nobody
  // is told of a loss before their record is there.
  const isExpired = useByClock(() => hasLostNetwork(royalty.user_event_exemption_valid_until));
  const learnUrl = settings.royaltyArticlesUrl;
  // The loader takes the page only while there is no data; asking again later leaves the content
  // in place. Should there be neither data nor a running or failed request, the head comes without
  // its card and NotLoaded takes the place of MoreInfo.
  return (
    <RoyaltyPage
      loading={loading && !data}
      hasFailed={failed}
      onRetry={() => void refetchRoyalty()}
      rightButton={<LearnButton url={learnUrl} />}
    >
      <ArticleHeaderCard
        theme="dual7"
        title="Network Eligibility"
        leftButton={<BackButton />}
        rightButton={<LearnButton url={learnUrl} />}
        hasBottomComponent={!!data}
        bottomComponent={
          <RoyaltiesEligibilityCard
            userExemptionValidUntil={royalty.user_event_exemption_valid_until}
            userExemptionCreatedAt={royalty.user_event_exemption_created_at}
            levelName={royalty.user_membership_level_name}
          />
        }
      />
      {data ? <MoreInfo {...royalty} /> : <NotLoaded onRetry={() => void refetchRoyalty()} />}
      {data && isExpired ? (
        <>
          <Invitation
            title="Rebuild your royalties network"
            text="Invite friends to earn referral royalties again."
          />
          <RuleDivider size="lg" />
        </>
      ) : null}
      <PageContainer>
        <Text accessibilityRole="header" style={typo.h7}>
          Things to know
        </Text>
        {questions.map((item) => (
          <Accordion key={item.title} item={item} />
        ))}
      </PageContainer>
      {isExpired ? null : (
        <>
          <RuleDivider size="lg" />
          <Invitation
            title="Launch your network"
            text="Invite friends to join Zelto and become part of your referral network."
          />
        </>
      )}
    </RoyaltyPage>
  );
}

/**
 * Both invitations share this frame, and only one of them shows at a time, as they hang on
 * opposite values of isExpired.
 */
const Invitation = ({ title, text }: { title: string; text: string }) => (
  <PageContainer style={styles.section}>
    <Text accessibilityRole="header" style={typo.h7}>
      {title}
    </Text>
    <Text textColor={colors.secondaryText} style={typo.cardBody1}>
      {text}
    </Text>
    <ReferBannerCard title="Refer a friend. Get $5" />
  </PageContainer>
);

/**
 * Serves for display and for comparing. The year is part of it, so May 2024 and May 2025 do not
 * pass for the same month.
 */
const monthOf = (date: Date | string) => formatDate(date, 'MMMM YYYY');

/** Without a date it starts from today, and so does one that ran out long ago: nobody is promised a month that is over. */
function monthToGain(validUntil: string | null | undefined): string {
  // Only months are compared, not days. On 10 June 2024 an end in April leads to May, which is
  // over, so the count starts from today and gives July 2024. An end in May leads to June, which
  // still runs and is kept, and an end in August gives September.
  const isOver = !validUntil || monthAfter(validUntil).isBefore(new Date(), 'month');
  return monthOf(monthAfter(isOver ? new Date() : validUntil).toDate());
}

/** What extends the eligibility, or brings it back. Nothing once this month's part is done. */
function MoreInfo({
  user_event_exemption_valid_until: validUntil,
  user_event_exemption_created_at: createdAt,
  lifetime_spent,
  lifetime_purchase_count,
}: MappedRoyalty) {
  // An eligibility given in the current month means that the month's part is done. One created on
  // 3 June hides this section until the end of June, and on 1 July it is back. Without a creation
  // date nothing counts as done.
  const isDone = useByClock(() => !!createdAt && monthOf(createdAt) === monthOf(new Date()));
  const isExpired = useByClock(() => hasLostNetwork(validUntil));
  // The order matters: an expired date is truthy as well, so it has to be asked about before
  // "extend" is chosen. The word stands in the sentence as it is and in the heading with a
  // capital.
  const verb = isExpired ? 'reactivate' : validUntil ? 'extend' : 'activate';
  // The month depends on today's date as well as on the end date, hence useByClock; as a hook it
  // has to come before the return below.
  const through = useByClock(() => monthToGain(validUntil));
  if (isDone) return null;
  // Exactly $15 is enough. The sum therefore has to be free of floating-point remainders, or
  // somebody who has just reached it would be asked to qualify again.
  const isQualified = lifetime_spent >= QUALIFYING_DOLLARS;
  return (
    <>
      <PageContainer style={styles.section}>
        <Text accessibilityRole="header" style={typo.h7}>
          {`${toCapitalCase(verb)} your eligibility`}
        </Text>
        <Text textColor={colors.secondaryText} style={typo.cardBody1}>
          {`We’ll ${verb} your eligibility through ${through} when you `}
          {isQualified ? 'complete ' : 'qualify your account:'}
          {isQualified ? <Text textColor={colors.quarla.functional.black_100}>either</Text> : null}
          {isQualified ? ' of the following this month:' : null}
        </Text>
        <View style={styles.boxes}>
          {isQualified ? (
            <ToExtend />
          ) : (
            <ToQualify spent={lifetime_spent} purchases={lifetime_purchase_count} />
          )}
        </View>
      </PageContainer>
      <RuleDivider size="lg" />
    </>
  );
}

/**
 * Both counts are written as 0 because MoreInfo renders nothing once the month's part is done.
 * Either button is enough to get there, which is why the two boxes stand side by side as equals.
 */
function ToExtend() {
  const { navigate } = useNavigation();
  // The union of route names keeps the buttons to these two screens at compile time.
  const button = (buttonText: string, route: 'TabPay' | 'Invite') => (
    <RoundedButton
      presentation="heavy"
      size="button3"
      buttonText={buttonText}
      onPress={() => navigate(route)}
    />
  );
  return (
    <>
      <SmallBoxContainer
        style={styles.box}
        topElement="Make a purchase"
        middleElement={<Text style={typo.title3}>0 / 1 purchase</Text>}
        bottomElement={button('Spend', 'TabPay')}
      />
      <SmallBoxContainer
        style={styles.box}
        topElement="Invite a friend"
        middleElement={<Text style={typo.title3}>0 / 1 invite</Text>}
        bottomElement={button('Refer', 'Invite')}
      />
    </>
  );
}

/**
 * Shown only while less than $15 has been spent. With $9 the first ring stands at 60 per cent and
 * the line below it reads the two amounts, $9 of $15.
 */
function ToQualify({ spent, purchases }: { spent: number; purchases: number }) {
  // Capped so that three purchases read "1 / 1" and fill the ring to 100, not to 300.
  const bought = Math.min(purchases, QUALIFYING_PURCHASES);
  const wanted = formatCurrency(QUALIFYING_DOLLARS);
  return (
    <>
      <SmallBoxContainer
        style={styles.box}
        topElement={<ProgressCircle size={40} thickness={5} progress={(spent / QUALIFYING_DOLLARS) * 100} />}
        middleElement={<Text style={typo.title3}>{`Spend ${wanted}`}</Text>}
        bottomElement={`${formatCurrency(Math.min(spent, QUALIFYING_DOLLARS))} / ${wanted} spent`}
      />
      <SmallBoxContainer
        style={styles.box}
        topElement={
          <ProgressCircle size={40} thickness={5} progress={(bought / QUALIFYING_PURCHASES) * 100} />
        }
        middleElement={<Text style={typo.title3}>{`Make ${QUALIFYING_PURCHASES} purchase`}</Text>}
        bottomElement={`${bought} / ${QUALIFYING_PURCHASES} purchase`}
      />
    </>
  );
}

/**
 * Two boxes of 48 per cent leave 4 per cent between them, which space-between turns into the gap.
 */
const styles = StyleSheet.create({
  section: { gap: size.fixed.small },
  boxes: { ...layout.row.init, justifyContent: 'space-between' },
  box: { width: '48%' },
});
