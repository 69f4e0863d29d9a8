/*
 * Decides from the route's params and two maps in the store which of four views a merchant gets: a
 * loader, the full page, a retry or a dead end. Opening the page asks for the merchant's rates in
 * a batch, and the answer comes back through the store rather than as a return value. The
 * merchantsAndOffersRSLoaded entry of an id steers the choice: false is under way, true is
 * answered, and no entry means that nothing is under way. The full page then gets its offers and
 * colours from hooks and shares them among its sections.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shallowEqual, useSelector } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Divider } from '@/components/dividers/Divider';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { CreateCard, CreateCardStickyFooter } from '@/components/merchants/CreateCard';
import { HowItWorks } from '@/components/merchants/HowItWorks';
import { MerchantDetailAbout } from '@/components/merchants/MerchantDetailAbout';
import { MerchantDetailHeader } from '@/components/merchants/MerchantDetailHeader';
import { MerchantDetailHeaderNavBar } from '@/components/merchants/MerchantDetailHeaderNavBar';
import { MerchantHistory } from '@/components/merchants/MerchantHistory';
import { StackRewards } from '@/components/merchants/StackRewards';
import { Page } from '@/components/page/Page';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { getMerchantsAndOffersRSBatched, renewRates, useFreshRates } from '@/hooks/merchants/rateBatches';
import { useEarnRS } from '@/hooks/merchants/useEarn';
import type { MerchantAndOffersRS } from '@/store/records/merchants';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { getColorThemeFromID, validateHexValue } from '@/utils/colorTheme';

/** Whoever opens the page may know more than the id, to be shown while the rates are on their way. */
interface KnownMerchant {
  /**
   * Wins over the merchantId that stands beside merchantData in the params.
   */
  merchantId?: string;
  /**
   * Without a name the loading view draws the bare navigation bar in place of the merchant's
   * header.
   */
  name?: string | null;
  logoUrl?: string | null;
  type?: string | null;
  /**
   * Used only if validateHexValue accepts it. Otherwise the colour from the theme stays.
   */
  primaryColor?: string | null;
}

/**
 * All of it is optional, and the params themselves may be missing. With no id from either source
 * the page ends at NotFound, once it no longer counts as loading.
 */
export interface MerchantDetailsParams {
  /** Whose page it is, as long as nothing else is known of the merchant. */
  merchantId?: string | null;
  /** Null when nobody knows the merchant. */
  merchantData?: KnownMerchant | null;
  /** The merchant is still to come. */
  isLoading?: boolean;
  isChallengeMerchant?: boolean;
}

/**
 * Shared by the point at which the header bar appears and the offset of the sticky footer, so that
 * the two change together.
 */
const BAR_AFTER = 200;

/** One merchant: what buying there earns, and what the member has done there. */
export function MerchantDetails() {
  const navigation = useNavigation();
  const { params } = useRoute<'MerchantDetails'>();
  const { merchantData, isLoading } = params ?? {};
  // The empty string stands for no id. It keeps the lookups below valid and is tested as false
  // wherever a request would be made.
  const merchantId = merchantData?.merchantId ?? params?.merchantId ?? '';
  // The selector builds a new object on each run, so without shallowEqual every change of the
  // store would draw the page again. The mark is compared with false and true strictly, because a
  // missing entry must count as neither waiting nor answered.
  const { merchant, isWaiting, hasAnswer } = useSelector(
    ({ merchants }: RootState) => ({
      merchant: merchants.merchantsAndOffersRS[merchantId],
      isWaiting: merchants.merchantsAndOffersRSLoaded[merchantId] === false,
      hasAnswer: !merchantId || merchants.merchantsAndOffersRSLoaded[merchantId] === true,
    }),
    shallowEqual,
  );
  // Its turn may be far down the directory, which loads in the background.
  const load = () => void (merchantId && getMerchantsAndOffersRSBatched([merchantId]));
  // A layout effect runs before the screen is painted, so whatever the request marks in the store
  // at once is drawn in place of a brief NotAnswered. The void in load matters too: React would
  // take a returned value for a clean-up function.
  useLayoutEffect(load, [merchantId]);
  // A merchant that the member did not wait for may never come. Whoever returns needs a way on.
  const [left, setLeft] = useState<typeof params>();
  // Remembers the params object that was current when the page lost focus. addListener returns its
  // own unsubscribe function, which the effect passes on as clean-up, so new params replace the
  // listener instead of adding one.
  useEffect(() => navigation.addListener('blur', () => setLeft(params)), [params]);

  // The params are compared by identity. With isLoading set and no id, the first visit shows the
  // loader, and a return with the same object falls through to NotFound and its button. If the
  // opener sets new params, the objects differ and the loader is back. isWaiting is tested before
  // the merchant, so a request under way hides even a merchant that is already stored.
  if ((isLoading && params !== left) || isWaiting)
    return <StillLoading {...merchantData} merchantId={merchantId} />;
  // Whatever a section has loaded belongs to its merchant.
  if (merchant) return <MerchantPage key={merchantId} merchant={merchant} />;
  // Reached only without a stored merchant. An answer that brought none, or a missing id, cannot
  // be helped by asking again, so only the case without an answer offers a retry.
  return hasAnswer ? <NotFound /> : <NotAnswered onRetry={load} />;
}

/**
 * Draws the header from what the opener knew, with the id that the page settled on in place of the
 * one in merchantData. The loader offers a retry only when there is an id to renew the rates for.
 */
function StillLoading({ merchantId = '', name, logoUrl, type, primaryColor }: KnownMerchant) {
  // Hooks must run on each render, so the colours are worked out even when no name is there to use
  // them.
  const shown = useColors({ merchant_id: merchantId, primary_color: primaryColor });
  return (
    <Page>
      {name ? (
        <MerchantDetailHeader
          merchantId={merchantId}
          merchantName={name}
          merchantLogoUrl={logoUrl}
          type={type}
          {...shown}
        />
      ) : (
        <MerchantDetailHeaderNavBar />
      )}
      <View style={styles.loading}>
        <Loader
          onRetry={merchantId ? () => void renewRates(merchantId) : undefined}
          applyDefaultStyle={false}
        />
      </View>
    </Page>
  );
}

/**
 * The retry runs the same load as the opening of the page. Once the store marks the id as false,
 * the loader takes over.
 */
const NotAnswered = ({ onRetry }: { onRetry: () => void }) => (
  <Page>
    <MerchantDetailHeaderNavBar />
    <View style={styles.loading}>
      <NotLoaded onRetry={onRetry} />
    </View>
  </Page>
);

/**
 * Offers no retry, only the way back.
 */
function NotFound() {
  const navigation = useNavigation();
  return (
    <Page>
      <MerchantDetailHeaderNavBar />
      <View style={styles.notFound}>
        <Text center style={typo.p1}>
          Failed to find merchant.
        </Text>
        <RoundedButton
          size="button3"
          presentation="heavy"
          buttonText="Go back"
          onPress={() => navigation.goBack()}
        />
      </View>
    </Page>
  );
}

/** The merchant's own colour comes first. The theme is a copy, which nobody else sees. */
function useColors({
  merchant_id,
  primary_color,
}: Pick<MerchantAndOffersRS, 'merchant_id' | 'primary_color'>) {
  const userId = useSelector(({ user }: RootState) => user.user?.userId);
  // With an empty merchant id the theme follows the member's id instead. If neither gives a theme,
  // the gradient is missing and the primary colour falls back to white.
  const theme = getColorThemeFromID(merchant_id || userId);
  // Changes the first colour only and leaves the others of the gradient alone. It must come before
  // the return, which reads the same colours[0] as the primary colour.
  if (theme && primary_color && validateHexValue(primary_color)) theme.colors[0] = primary_color;
  return { customGradient: theme, primaryColor: theme?.colors[0] ?? colors.white };
}

/**
 * Mounted under a key of the merchant's id, so its state and that of its sections starts afresh
 * when the id changes.
 */
function MerchantPage({ merchant }: { merchant: MerchantAndOffersRS }) {
  useFreshRates(merchant.merchant_id);
  const earnData = useEarnRS(merchant);
  const offer = earnData.bestGCOfferWithStock;
  // Made a boolean because it is used with && in the markup, where a length of 0 would itself be
  // handed on to be drawn.
  const hasGiftCards = !!merchant.mappedRateServiceOffers?.giftCardOffers?.length;
  // Looks at the first setting only. An empty list or a gap anywhere along the path gives
  // undefined, and StackRewards then gets undefined for all three of its props.
  const category = merchant.merchant_settings?.[0]?.cc_gateway_merchant_account?.mcc_code;
  // One set of props for two headers: the large one that scrolls with the page, and the one
  // without a gradient that SmartScroll shows after BAR_AFTER.
  const header = {
    merchantId: merchant.merchant_id,
    merchantName: merchant.name,
    merchantLogoUrl: merchant.logo_url,
    type: merchant.type ?? null,
    ...useColors(merchant),
  };
  return (
    <Page>
      <SmartScroll
        header={<MerchantDetailHeader {...header} hideGradient />}
        showHeaderAfter={BAR_AFTER}
        stickyFooter={hasGiftCards && <CreateCardStickyFooter merchantData={merchant} earnData={earnData} />}
        showStickyFooterAfter={500}
        stickyFooterOffset={BAR_AFTER}
      >
        <MerchantDetailHeader {...header} />
        <View style={styles.sections}>
          {hasGiftCards && (
            <>
              {offer && <HowItWorks key={offer.offer?.offer_id} giftCardOffer={offer} />}
              <CreateCard merchantData={merchant} earnData={earnData} />
              <Divider reset style={styles.wide} />
            </>
          )}
          <StackRewards
            isVisible={category?.is_visible}
            logoUrl={category?.logo_url}
            displayDescription={category?.display_description}
          />
          <MerchantDetailAbout merchantId={merchant.merchant_id} />
          <Divider reset />
          <MerchantHistory merchantData={merchant} />
        </View>
      </SmartScroll>
    </Page>
  );
}

/**
 * The negative margin of wide undoes the side padding of sections, so that its divider runs from
 * edge to edge. Both must use the same size.
 */
const styles = StyleSheet.create({
  loading: { ...layout.center, flex: 1 },
  notFound: { ...layout.center, flex: 1, gap: size.fixed.regular },
  wide: { marginHorizontal: -size.fixed.regular },
  // The last rows must not end below the footer.
  sections: { paddingTop: size.fixed.extraSmall, paddingHorizontal: size.fixed.regular, paddingBottom: 120 },
});
