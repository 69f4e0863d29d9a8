/*
 * Shows who is about to drop out of the network, with the date of the next shuffle above them and
 * an explanation below. The screen fetches nothing: both the date and the people arrive as route
 * params from MyNetwork or NetworkHeader, so it shows what was known at the moment of the press. A
 * single PagedList carries the whole page, with the header card as its top and the explanations as
 * its bottom. The grey panel around the people is put together from three separate pieces, a head,
 * the rows and a foot, that must meet without a gap.
 */
import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/components/buttons/BackButton';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { PagedList } from '@/components/lists/PagedList';
import { Page } from '@/components/page/Page';
import { PageContainer } from '@/components/page/PageContainer';
import { Text } from '@/components/primitives/Text';
import { useRoute } from '@/hooks/app/navigationHooks';
import { useByClock } from '@/hooks/app/useByClock';
import { useCloseIf } from '@/hooks/app/useCloseIf';
import type { AtRiskMember } from '@/hooks/network/useNetworkUsersAtRisk';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatDate, timeAgo } from '@/utils/dates';
import { joinNames } from '@/utils/names';
import { TimeLeft, Warning } from '../networkLabels';
import { ArticleHeaderCard } from '../royalties/ArticleHeaderCard';
import { royaltyBar } from '../royalties/RoyaltyPage';
import { AtRiskAvatar } from './AtRiskAvatar';
import { FullCard } from './networkCards';
import { atRiskLabel } from './peopleTexts';

/**
 * Both fields are optional, and each part of the page depends on its own: no date leaves out the
 * countdown card, no people leave out the panel. The explanations are shown in either case.
 */
export interface NetworkShuffleParams {
  /** When the network next closes up over those who have been inactive. */
  dateShuffle?: string | null;
  /**
   * The complete list, not the ten faces of the header, since the count in the warning label is
   * taken from its length.
   */
  maxersAtRisk?: readonly AtRiskMember[];
}

/** Who is about to lose their place in the network, and when. */
export function NetworkShuffle() {
  const { params } = useRoute<'NetworkShuffle'>();
  // Hooks must run in the same order on each render, so this call stands before the early return
  // and gets the condition as an argument.
  useCloseIf(!params);
  if (!params) return null;
  // The default covers a missing list, so the length and the rows below can be read without
  // further checks.
  const { dateShuffle, maxersAtRisk = [] } = params;
  // Head and foot of the panel hang on the same condition. With just one of them, an empty list
  // would leave half a panel on the page.
  const hasPeople = maxersAtRisk.length > 0;
  return (
    <Page>
      <PagedList
        {...royaltyBar()}
        rows={maxersAtRisk}
        keyOf={keyOf}
        renderRow={renderRow}
        top={
          <>
            <ArticleHeaderCard
              theme="dual3"
              title="Network Shuffle"
              leftButton={<BackButton />}
              hasBottomComponent={!!dateShuffle}
              bottomComponent={
                dateShuffle ? (
                  <FullCard
                    middleElement={<TimeLeft until={dateShuffle} />}
                    bottomElement={
                      <Text
                        style={typo.title4}
                      >{`Next shuffle on ${formatDate(dateShuffle, 'MM/DD/YY')}`}</Text>
                    }
                  />
                ) : null
              }
            />
            {hasPeople ? (
              <View style={[styles.panel, styles.panelHead]}>
                <Warning text={atRiskLabel(maxersAtRisk.length)} />
                <Text style={typo.title3}>Send a friendly reminder</Text>
                <Text textColor={colors.secondaryText} style={typo.cardBody1}>
                  Help these people become active this month so they don’t miss out.
                </Text>
              </View>
            ) : null}
          </>
        }
        bottom={
          <View style={styles.foot}>
            {hasPeople ? <View style={[styles.panel, styles.panelFoot]} /> : null}
            <NetworkShuffleContext
              title="What does “at risk” mean?"
              subTitle="A person is considered “at risk” if they’ve been inactive for at least 5 months."
            />
            <RuleDivider size="lg" />
            <NetworkShuffleContext
              title="What is network shuffling?"
              subTitle="When a member is inactive for 6 months, they are “shuffled” out of your network at the end of the month in order to make room for more active users."
            />
          </View>
        }
      />
    </Page>
  );
}

/**
 * Declared below the component that uses them, which works because they are read only when it
 * renders, after the module has loaded.
 */
const keyOf = ({ userId }: AtRiskMember) => userId;
/**
 * A plain function, not a component, so it calls no hooks itself; the one that is needed sits in
 * LeftElement.
 */
const renderRow = (member: AtRiskMember) => (
  <View style={[styles.panel, styles.row]}>
    <AtRiskAvatar member={member} />
    <LeftElement item={member} />
  </View>
);

/**
 * The name, with the time since the last activity beneath it. It is a component so that each row
 * can call useByClock for its own date.
 */
function LeftElement({
  item: { firstName, lastName, accountByOwnedAccountId: account },
}: {
  item: AtRiskMember;
}) {
  const exemption = account?.networkCompressionExemptionEventByNetworkCompressionExemptionEventId;
  // The exemption event's date goes first, and the day the account was made stands in for it.
  // Somebody with an account from January and an event from May is shown by the May date; without
  // an event, January counts.
  const lastActivity = exemption?.createdAt || account?.createdAt;
  // With neither date this is undefined, and the line about the last activity is left out.
  const age = useByClock(() => lastActivity && timeAgo(lastActivity));
  return (
    <View style={styles.texts}>
      <Text style={typo.title6}>{joinNames(firstName, lastName)}</Text>
      {age ? (
        <Text textColor={colors.secondaryText} style={typo.cardBody4}>
          {`Last activity ${age}`}
        </Text>
      ) : null}
    </View>
  );
}

const NetworkShuffleContext = ({ title, subTitle }: { title: string; subTitle: string }) => (
  <PageContainer style={styles.texts}>
    <Text accessibilityRole="header" style={typo.h8}>
      {title}
    </Text>
    <Text textColor={colors.secondaryText} style={typo.cardBody1}>
      {subTitle}
    </Text>
  </PageContainer>
);

/**
 * Shared by the top corners of the head and the bottom corners of the foot, so that the pieces
 * look like one panel.
 */
const ROUND = 15;

/**
 * The rows have padding above but none below, so they join without a seam, and panelFoot adds the
 * missing strip under the last one. A vertical margin on panel would split it into stripes. The
 * foot style has no gap either, as panelFoot is its first child and has to touch the last row.
 */
const styles = StyleSheet.create({
  // One grey panel, of which the rows are parts.
  panel: {
    marginHorizontal: size.fixed.regular,
    paddingHorizontal: size.fixed.small,
    backgroundColor: colors.quarla.functional.black_500,
  },
  panelHead: {
    alignItems: 'flex-start',
    gap: size.fixed.small,
    marginTop: size.fixed.regular,
    paddingTop: size.fixed.small,
    borderTopLeftRadius: ROUND,
    borderTopRightRadius: ROUND,
  },
  panelFoot: { height: size.fixed.small, borderBottomLeftRadius: ROUND, borderBottomRightRadius: ROUND },
  row: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.small, paddingTop: size.fixed.small },
  foot: { paddingBottom: size.fixed.extraLarge },
  texts: { gap: 4 },
});
