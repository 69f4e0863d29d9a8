/*
 * Lists the member's bank cards, each with its limit and a button, and explains failed and
 * restricted ones in a single bottom sheet that the rows share. The cards are read through
 * useKnownSources, while getPaymentMethods runs on mount and again when refreshWallet changes. As
 * long as no cards are known, NotLoaded or Loader takes the place of the list. For each card
 * stateOf turns the status into the button: FAILED and BLOCKED open the sheet through explain, the
 * others navigate.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/buttons/Button';
import { MediaCard } from '@/components/cards/MediaCard';
import { Divider } from '@/components/dividers/Divider';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { Loader } from '@/components/panels/Loader';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { usePaymentMethods } from '@/hooks/funding/usePaymentMethods';
import { getLimitTypeAndValue } from '@/hooks/verification/documentStatus';
import { useKnownSources } from '@/store/known';
import type { PaymentMethod } from '@/store/records/funding';
import type { RootState } from '@/store/store';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { cardPictures } from './pictures';
import { VerifyCardListItem } from './VerifyCardListItem';

interface Explanation {
  title: string;
  description: string;
}

const tooManyAttempts: Explanation = {
  title: 'Why couldn’t I verify?',
  description:
    'Too many incorrect bank hold verification attempts were made. Please contact support to increase your limit.',
};

const restricted: Explanation = {
  title: 'Why is it restricted?',
  description:
    'If our security system places a payment method in Restricted status following review, you’re unable to use it until safe spending activity is established on your other payment methods over a period of time.',
};

/** The member's bank cards, each with a button that tells how it stands. */
export function VerifyCardVerticalList({ showLimit = true }: { showLimit?: boolean }) {
  const navigation = useNavigation();
  const bankCards = useKnownSources((sources) => sources.bankCards);
  const refreshWallet = useSelector((state: RootState) => state.payment.refreshWallet);
  const { isVerified, userVerificationsByUserIdList } = useSelector((state: RootState) => state.user.user);
  const { getPaymentMethods, loading } = usePaymentMethods();
  // Filled from the start, so that the sheet has a title to read before anything was explained.
  // Whether it shows depends on isSheetOpen.
  const [explanation, setExplanation] = useState(tooManyAttempts);
  const [isSheetOpen, setIsSheetOpen] = useState(false);

  // The void drops the result of the call, since React would take a returned value for a clean-up
  // function.
  useEffect(() => void getPaymentMethods(), [refreshWallet]);

  function explain(what: Explanation) {
    setExplanation(what);
    setIsSheetOpen(true);
  }

  // The result is spread onto Button, so its keys have to be the names of that component's props.
  function stateOf(bankCard: PaymentMethod): { title: string; theme: string; onPress: () => void } {
    switch (bankCard.bankCardStatus) {
      case 'FAILED':
        return { title: 'Failed', theme: 'primary1', onPress: () => explain(tooManyAttempts) };
      case 'BLOCKED':
        return { title: 'Details', theme: 'white', onPress: () => explain(restricted) };
      case 'PENDING':
        return {
          title: 'Pending',
          theme: 'pending',
          onPress: () => navigation.navigate('VerifyCard', { bankCard }),
        };
      case 'LIMITED':
        return {
          title: 'Details',
          theme: 'pending',
          onPress: () => navigation.navigate('PaymentMethodsLimitedList'),
        };
      case 'VERIFIED':
        return {
          title: 'Details',
          theme: 'success',
          onPress: () => navigation.navigate('PaymentMethodsVerifiedList'),
        };
      // A status not named above, or none at all, ends here: the card is handed to VerifyCard just
      // as a PENDING one is, under another title.
      default:
        return {
          title: 'Details',
          theme: 'pending',
          onPress: () => navigation.navigate('VerifyCard', { bankCard }),
        };
    }
  }

  function contactSupport() {
    // The flag is state of this list. Left true, it would show the sheet again to a member who
    // comes back from Support while the list is still mounted.
    setIsSheetOpen(false);
    navigation.navigate('Support');
  }

  // Nothing is known and nothing is on its way, so the member gets a way to ask again.
  if (!bankCards && !loading) return <NotLoaded onRetry={() => void getPaymentMethods()} />;
  // After the line above, missing cards mean that a load is running. An empty list waits for the
  // load too, but one with cards stays in view during a reload, when only its buttons show
  // isLoading.
  if (!bankCards || (loading && bankCards.length === 0))
    return <Loader onRetry={() => void getPaymentMethods()} style={styles.loader} />;
  return (
    <View>
      {bankCards.map((card, index) => {
        // Only the second value of the pair is needed here. For BLOCKED and FAILED cards the row
        // shows words in place of this number.
        const [, limit] = getLimitTypeAndValue(
          card.authChargeVerified,
          isVerified,
          userVerificationsByUserIdList,
          card.bankCardStatus === 'LIMITED',
        );
        // The divider stands before each row but the first, so three cards have two dividers.
        return (
          <View key={card.bankCardId}>
            {index > 0 && <Divider />}
            <VerifyCardListItem
              cardProcesser={card.cardProcesser}
              lastFourDigits={card.lastFourDigits}
              bankCardStatus={card.bankCardStatus}
              limit={limit}
              showLimit={showLimit}
              leftElementContainer={styles.card}
              rightElement={
                <Button
                  {...stateOf(card)}
                  hasShadow
                  size="small"
                  isLoading={loading}
                  containerStyle={styles.button}
                />
              }
            />
          </View>
        );
      })}
      <BottomSheet
        aria-label={explanation.title}
        isVisible={isSheetOpen}
        onClose={() => setIsSheetOpen(false)}
      >
        <View style={styles.sheet}>
          <MediaCard
            {...explanation}
            isTitleOneLine={false}
            thumbnail={cardPictures.limited}
            thumbnailSize={77}
          />
          <Button theme="primary3" title="Contact support" onPress={contactSupport} />
        </View>
      </BottomSheet>
    </View>
  );
}

const styles = StyleSheet.create({
  loader: { minHeight: 80 },
  // On a narrow phone the limit goes below the card.
  card: { ...layout.row.init, ...layout.row.vCenter, flexWrap: 'wrap', flexShrink: 1 },
  button: { width: 85 },
  sheet: { gap: size.fixed.regular, padding: size.fixed.regular },
});
