/*
 * Shows a prepaid card with its digital token ready to copy or, as long as hasCode finds none,
 * with CodeOnItsWay, which gets askForCode to ask for it. PrepaidCard keeps no state, so the
 * change from waiting to token comes with a new GCCodeObj from its parent. Amount, shop and days
 * stand above in both cases. Once there is a code, PrepaidCardAccess offers it for copying and
 * opens the activation link just as it came, so the member has to carry the token over.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { openOrTell } from '@/api/openExternal';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { PageDivider } from '@/components/dividers/PageDivider';
import { Jumbotron } from '@/components/panels/Jumbotron';
import { spelled } from '@/components/primitives/spelled';
import { Text } from '@/components/primitives/Text';
import { replayPrivate } from '@/components/replayPrivacy';
import { copySecret } from '@/hooks/app/copySecret';
import { type GCCode, hasCode } from '@/hooks/giftCards/useRevealedCard';
import { removeIdempotencyKey } from '@/hooks/payments/useIdempotentTransaction';
import type { GiftCard } from '@/store/records/giftCards';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { CodeOnItsWay } from './CodeOnItsWay';

/**
 * Stands in when the answer tells no daysLeft, so that the card still shows a number of days.
 */
const USUAL_DAYS = 180;

interface Props {
  selectedGiftCardInWallet: GiftCard;
  /**
   * Decides which half of the page is drawn, and gives the days left even before there is a code.
   */
  GCCodeObj: GCCode;
  askForCode: () => Promise<void>;
}

/** A card that becomes a virtual debit card on the bank's own page. */
export function PrepaidCard({ selectedGiftCardInWallet, GCCodeObj, askForCode }: Props) {
  const { currentValue, merchantByOfferingMerchantId: merchant } = selectedGiftCardInWallet;
  // Whoever sees the card has bought it, so the next purchase is another one.
  useEffect(() => removeIdempotencyKey(), []);

  // Zero days stay zero, since ?? replaces just null and undefined. The fraction is cut off, not
  // rounded: 179.9 reads as 179 days, and a missing value as 180.
  const daysLeft = Math.trunc(Number(GCCodeObj.daysLeft ?? USUAL_DAYS));
  return (
    <>
      {/* The page's header has kept clear of the status bar already. */}
      <Jumbotron theme="gray" edges={[]} contentContainerStyle={styles.top}>
        <Text style={[typo.caption1, styles.online]}>ONLINE</Text>
        <Text style={typo.title1}>{`${formatCurrency(currentValue) ?? ''} at ${merchant?.name ?? ''}`}</Text>
        <Text style={[typo.p4, styles.quiet]}>{`Valid for ${daysLeft} days`}</Text>
      </Jumbotron>
      {hasCode(GCCodeObj) ? (
        <PrepaidCardAccess
          link={GCCodeObj.manualActivationLink}
          code={GCCodeObj.code}
          storeName={merchant?.name}
        />
      ) : (
        <CodeOnItsWay ask={askForCode} />
      )}
    </>
  );
}

interface AccessProps {
  link?: string | null;
  storeName?: string | null;
  code?: string | null;
}

/**
 * The row with the token spreads replayPrivate, so whatever else shows the code belongs inside
 * that row too.
 */
function PrepaidCardAccess({ link, storeName, code }: AccessProps) {
  return (
    <View style={styles.access}>
      <Text style={typo.title5}>
        Copy the digital token and tap the link below to access your virtual debit card.
      </Text>
      <Text style={[typo.p4, styles.quiet]}>
        {`You will be redirected to a secure webpage. Follow the instructions to access your virtual debit card and use it as your payment method at checkout on ${storeName ?? ''}.`}
      </Text>
      <View {...replayPrivate} style={styles.token}>
        <View style={styles.tokenText}>
          <Text style={[typo.caption1, styles.quiet]}>Digital Token</Text>
          <Text selectable {...spelled(code)} style={typo.title3}>
            {code}
          </Text>
        </View>
        <RoundedButton
          presentation="light"
          size="button4"
          buttonText="Copy"
          aria-label="Copy token"
          onPress={() => copySecret(code ?? '')}
        />
      </View>
      <RoundedButton
        isFullWidth
        presentation="heavy"
        buttonText="Access Virtual Debit Card"
        onPress={() => {
          // The link may be null or undefined, and a press then ends here without a call. The
          // promise is not awaited, as a press handler has nothing to do after it.
          if (link) void openOrTell(link, 'your virtual debit card');
        }}
      />
      <PageDivider />
    </View>
  );
}

/**
 * The text of the token takes the spare width of its row, which leaves the copy button at the end.
 */
const styles = StyleSheet.create({
  top: { gap: 5, paddingVertical: size.fixed.regular },
  online: { color: colors.primary.color1 },
  quiet: { color: colors.secondaryText },
  access: { gap: size.fixed.small, padding: size.fixed.regular },
  token: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.small,
    padding: size.fixed.small,
    borderRadius: 12,
    backgroundColor: colors.black_500,
  },
  tokenText: { flex: 1 },
});
