/*
 * Lists how a card was paid for, its value, dates and cashback, and below that the shop's terms.
 * Purchase data goes through paymentRows, which decides the rows and their order, and pictureOf
 * then picks the image for each of them. The dates come from getDates, which keeps a bad end date
 * from breaking the page. Both parts sit in a Section that folds by itself, so opening one leaves
 * the other as it is.
 */
import type { GiftCardPurchase } from '@zelto/backend-constants/giftCardAnswer';
import { type ReactNode, useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { RISKIFIED_VIEW, riskifiedLogRequest } from '@/api/fraudBeacon';
import { logError } from '@/api/logger';
import { VerifyCardCardThumbnail } from '@/components/cards/VerifyCardCardThumbnail';
import { Divider } from '@/components/dividers/Divider';
import { Icon } from '@/components/icons/Icon';
import { PageContainer } from '@/components/page/PageContainer';
import { Collapse } from '@/components/panels/Collapse';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { bankPicture } from '@/hooks/funding/paymentPictures';
import type { GiftCard } from '@/store/records/giftCards';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { typo } from '@/theme/typo';
import { formatPlainCurrency } from '@/utils/money';
import { lastDay, shortDate } from './cardDates';
import { GiftCardText } from './GiftCardText';
import { type PaymentRow, paymentRows } from './paymentRows';

/**
 * Keeps the two dates apart: shortDate answers a bad moment with an empty text, whereas lastDay
 * throws when there is no date to read.
 */
function getDates({ startDate, endDate }: GiftCard) {
  try {
    // The end date is the first day on which the card no longer counts, so 2025-03-01 is shown as
    // 28 February 2025.
    return { purchased: shortDate(startDate), expires: lastDay(endDate) };
  } catch (error) {
    logError(error, { fileName: 'PurchasedDetails', functionName: 'getDates' });
    // The purchase date survives a bad end date. An undefined expiry also comes from lastDay
    // itself, for a card with a far year, but that one is not logged.
    return { purchased: shortDate(startDate), expires: undefined };
  }
}

/** How the card was paid for, what it earned, and the shop's terms. */
export function PurchasedDetails({ selectedGiftCardInWallet: card }: { selectedGiftCardInWallet: GiftCard }) {
  // Without a purchase record the fields read below are undefined, where reading them from null
  // would throw.
  const purchase: Partial<GiftCardPurchase> = card.userPurchaseByPurchasedGiftCardId ?? {};
  const { purchaseDisplayId } = purchase;
  const dates = getDates(card);
  useEffect(() => {
    // Runs after the first render, so folding a section or drawing the page anew does not report
    // the view again.
    if (purchaseDisplayId) riskifiedLogRequest(RISKIFIED_VIEW.GIFT_CARD(purchaseDisplayId));
  }, []);

  return (
    <>
      <Section title="Payment Details" startsOpen>
        <GiftCardText title="Order #" text={purchaseDisplayId} />
        {paymentRows(purchase).map((row) => (
          <GiftCardText
            key={row.title + row.text}
            title={row.title}
            text={row.text}
            thumbnail={() => pictureOf(row)}
          />
        ))}
        <GiftCardText title="Value" text={formatPlainCurrency(card.purchaseValue)} />
        <GiftCardText title="Purchase Date" text={dates.purchased} />
        <GiftCardText title="Expires" text={dates.expires} />
        <GiftCardText cashback title="Cashback Earned" text={formatPlainCurrency(purchase.seatRewardValue)} />
      </Section>
      <Divider reset borderType={7} />
      <Section title="Terms">
        <Text style={[typo.p5, styles.terms]}>{card.offerByOfferId?.termsAndConditions}</Text>
      </Section>
    </>
  );
}

/**
 * The network goes first, then the bank's logo. A row with neither, such as Apple Pay, gets no
 * picture.
 */
function pictureOf({ network, bankLogo }: PaymentRow) {
  if (network) return <VerifyCardCardThumbnail cardProcesser={network} />;
  // Compared with undefined on purpose: bankRows gives an empty text for a bank without a logo,
  // and that row still goes to bankPicture.
  if (bankLogo === undefined) return null;
  return <Image aria-hidden source={bankPicture(bankLogo)} style={styles.bank} />;
}

interface SectionProps {
  title: string;
  startsOpen?: boolean;
  children: ReactNode;
}

function Section({ title, startsOpen = false, children }: SectionProps) {
  // startsOpen counts for the first render alone; from then on the presses decide.
  const [isOpen, setIsOpen] = useState(startsOpen);
  return (
    <PageContainer verticalSpacingType="small">
      <Touchable
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.title}
      >
        <Text style={typo.title4}>{title}</Text>
        <Icon type="Feather" name={isOpen ? 'chevron-up' : 'chevron-down'} size={22} />
      </Touchable>
      <Collapse collapsed={!isOpen}>
        <View style={styles.content}>{children}</View>
      </Collapse>
    </PageContainer>
  );
}

/**
 * The radius of the bank's picture is half its side of 33, which makes it a circle.
 */
const styles = StyleSheet.create({
  title: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between', minHeight: 32 },
  content: { paddingTop: 5 },
  bank: { width: 33, height: 33, borderRadius: 16.5 },
  terms: { color: colors.secondaryText },
});
