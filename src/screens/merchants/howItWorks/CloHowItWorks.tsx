/*
 * Explains earning with a one-time card and, when the route's params describe a running promotion,
 * shows how far the member has got with it. HowItWorksPage receives the stories and the notice and
 * gives back watchStories, which the video player calls to open them. Amounts and rates come with
 * the params, so the page shows them as they were when it was opened.
 */
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/dividers/Divider';
import { type CardLinkedOffer, cloCapTypeMapper } from '@/components/merchants/merchantPageTexts';
import { Text } from '@/components/primitives/Text';
import { GradientProgressBar } from '@/components/progress/GradientProgressBar';
import { CardLinkedOfferPromoStatus } from '@/constants/appEnums';
import { useRoute } from '@/hooks/app/navigationHooks';
import { useCardStories } from '@/hooks/campaigns/useCardStories';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { HowItWorksPage } from './HowItWorksPage';
import { HowToVideoPlayer } from './HowToVideoPlayer';

export interface CloHowItWorksParams {
  merchantName?: string;
  /**
   * Supplies both the notice at the top and the terms of the promotion. Without it the general
   * explanation is still drawn.
   */
  cardLinkedOffers?: CardLinkedOffer | null;
  /** The offer holds for this member. */
  activeClo?: boolean;
  /** Per cent. */
  cloRate?: number;
  /**
   * Counted against the promotion's cap. When missing it is taken as 0, which gives an empty bar.
   */
  cloTotalUserSpent?: number;
}

/** How one earns with a one-time card, and how much of a merchant's promotion is left. */
export function CloHowItWorks() {
  // The params may be missing altogether, and then the page has neither a notice nor a promotion.
  const params = useRoute<'CloHowItWorks'>().params ?? {};
  const stories = useCardStories();
  // Undefined unless the offer holds for the member. The divider below depends on it as well, so
  // that no line is drawn under an absent notice.
  const notice = params.activeClo ? params.cardLinkedOffers?.highlightedRequirements : undefined;
  return (
    <HowItWorksPage notice={notice} stories={stories}>
      {(watchStories) => (
        <>
          {!!notice && <Divider />}
          <HowToVideoPlayer
            hasVideo
            title="Earn with 1-time cards"
            VideoIcon={require('../../../../assets/images/clo-card.png')}
            backgroundColor={colors.black_500}
            playVideo={watchStories}
          />
          <Promotion {...params} />
          <Divider />
          <View style={styles.section}>
            <Text accessibilityRole="header" style={typo.h8}>
              Other exclusions
            </Text>
            <Text style={typo.cardBody1}>1. Valid only at official in-store locations and online.</Text>
            <Text style={typo.cardBody1}>
              2. Offers are redeemable as long as they are available in the Zelto app. Check the app before
              making a purchase.
            </Text>
          </View>
        </>
      )}
    </HowItWorksPage>
  );
}

function Promotion({
  merchantName = '',
  cardLinkedOffers: offer,
  activeClo,
  cloRate = 0,
  cloTotalUserSpent = 0,
}: CloHowItWorksParams) {
  // Converted to a number for the comparison and the division below. A missing cap becomes 0, and
  // a text that is no number becomes NaN; both count as no cap.
  const cap = Number(offer?.promoMaxCap ?? 0);
  const spent = Number(cloTotalUserSpent);
  // Each condition hides the whole section, its divider included. Ruling out a cap of 0 keeps the
  // division below valid, and spent > cap keeps the bar from passing 100. With a cap of 200, a
  // member who spent exactly 200 still sees a full bar, while one who spent 201 sees nothing.
  if (!activeClo || offer?.promoStatus !== CardLinkedOfferPromoStatus.ON || !cap || spent > cap) return null;
  const period = cloCapTypeMapper(offer.capType);
  // With a cap of 200 and 50 spent the bar stands at 25 per cent. A promoBaseReward of 2 adds ',
  // then 2% cashback afterwards'. Only null or undefined leaves that part out, so a reward of 0 is
  // still spelled out.
  return (
    <>
      <Divider />
      <View style={styles.section}>
        <Text accessibilityRole="header" style={typo.h7}>{`Earn up to ${cloRate}%`}</Text>
        <Text style={typo.cardBody1}>
          {`* on the first $${cap} of your ${period} spent at ${merchantName}${offer.promoBaseReward == null ? '' : `, then ${offer.promoBaseReward}% cashback afterwards`}.`}
        </Text>
        <GradientProgressBar percent={(spent / cap) * 100} />
        <View style={styles.captions}>
          <Text style={styles.caption}>{`Spent so far: ${formatCurrency(spent)}`}</Text>
          <Text style={styles.caption}>{`$${cap}`}</Text>
        </View>
      </View>
    </>
  );
}

/**
 * The captions are pushed to the two ends of the bar, with the amount spent on the left and the
 * cap on the right.
 */
const styles = StyleSheet.create({
  section: { gap: size.fixed.extraSmall },
  captions: { ...layout.row.init, justifyContent: 'space-between' },
  caption: { ...typo.cardBody3, color: colors.secondaryText },
});
