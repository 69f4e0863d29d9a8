/*
 * Shows how far the verification of a card has come and offers the next step. The card from the
 * route is only a start: the record in the store with the same id takes its place, and its status
 * picks the texts, picture and buttons. The main button then contacts support, opens the amount
 * page or first asks for a hold. The payment methods are fetched on mount and around each request,
 * and once the store calls the card verified, an effect moves on to the confirmation page.
 */
import { useEffect } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { HelpCenterArticle, intercom } from '@/api/helpCentre';
import { reasonOf } from '@/api/isRefusal';
import { logError, logErrorMessage } from '@/api/logger';
import { failureJson } from '@/api/redact';
import { tellFailureInDialog } from '@/api/tellFailure';
import { Button } from '@/components/buttons/Button';
import { HeaderIcon } from '@/components/cards/HeaderIcon';
import { VerifyCardCardThumbnail } from '@/components/cards/VerifyCardCardThumbnail';
import { VerifyCardVerticalContent } from '@/components/cards/VerifyCardVerticalContent';
import { PageHeader } from '@/components/headers/PageHeader';
import { StatusLabel } from '@/components/labels/StatusLabel';
import { Page } from '@/components/page/Page';
import { Text } from '@/components/primitives/Text';
import { MessageBox } from '@/components/widgets/MessageBox';
import { replacePages } from '@/hooks/app/closePages';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { requestHold, verificationPages } from '@/hooks/bankCards/cardVerification';
import { usePaymentMethods } from '@/hooks/funding/usePaymentMethods';
import { useOneAtATime } from '@/hooks/generic/useOneAtATime';
import { callZelto } from '@/hooks/support/contactZelto';
import { useKnownSources } from '@/store/known';
import type { PaymentMethod } from '@/store/records/funding';
import { store } from '@/store/store';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { soon } from '@/utils/within';
import { CardMark } from './CardMark';
import { cardPictures } from './pictures';

export interface VerifyCardParams {
  /**
   * The card as it was when the page was opened. Its bankCardId has to be right, since the newer
   * record is looked up by it.
   */
  bankCard: PaymentMethod;
}

/** What the page says and offers, by how far the card has come. */
const states = {
  new: {
    title: 'Please verify your card.',
    description:
      'Zelto will place a small temporary hold on your bank account. Verify the amount so we know you’re the card owner.',
    main: { title: 'Proceed with verification', theme: 'primary2' },
    secondary: undefined,
  },
  PENDING: {
    title: 'Proceed with pending bank hold verification.',
    description: undefined,
    main: { title: 'Continue', theme: 'primary2' },
    secondary: 'Later',
  },
  FAILED: {
    title: "Your card couldn't be verified",
    description:
      'You entered the wrong amount too many times and can no longer verify this card. Please contact support to resolve this issue.',
    main: { title: 'Contact Support', theme: undefined },
    secondary: 'Okay',
  },
};

/** Explains how a card is proven to be the member's own, and begins it. */
export function VerifyCard() {
  const navigation = useNavigation();
  const { bankCard: opened } = useRoute<'VerifyCard'>().params;
  // Gives undefined while the store doesn't hold the card; the page then works with the one from
  // the route.
  const held = useKnownSources(({ bankCards }) =>
    bankCards.find(({ bankCardId }) => bankCardId === opened.bankCardId),
  );
  const { getPaymentMethods, loading } = usePaymentMethods();
  const [isRequesting, run] = useOneAtATime();
  const bankCard = held ?? opened;
  const { bankCardStatus } = bankCard;
  // A status other than PENDING or FAILED, a missing one included, counts as 'new', so the lookup
  // in states can't come up empty. A card without a status thus gets 'Proceed with verification'
  // and no second button.
  const status = bankCardStatus === 'PENDING' || bankCardStatus === 'FAILED' ? bankCardStatus : 'new';
  const { title, description, main, secondary } = states[status];

  // An effect may return only a cleanup function or nothing, and void keeps the promise from being
  // returned.
  useEffect(() => void getPaymentMethods(), []);

  // The right amount may have been taken although its answer got lost.
  const isVerified = !!held?.authChargeVerified;
  // Runs on mount as well, so a card already verified goes straight on. While the amount page lies
  // on top, this page isn't focused and leaves the move to that page's own show; without the test
  // both could replace the pages.
  useEffect(() => {
    if (!isVerified || !navigation.isFocused()) return;
    replacePages(navigation, verificationPages, 'VerifyCardConfirmation', { bankCard });
  }, [isVerified]);

  // Passes the card as this render knows it. The amount page takes its first count of failed
  // attempts from this record and later looks the card up in the store by its id.
  const enterAmount = () => navigation.navigate('VerifyCardEnterAmount', { bankCard });

  // Asks for the hold and opens the amount page. An error is logged and told to the member but not
  // thrown on, so both outcomes reach the refresh at the end.
  async function submitRequest() {
    try {
      await requestHold(bankCard.bankCardId ?? '');
      // Comes before the move, to give the store a chance to learn of the new hold while the
      // member is still here.
      await soon(getPaymentMethods());
      // The member may have left during the two waits, and the amount page would then open over
      // whatever they went to.
      if (navigation.isFocused()) enterAmount();
    } catch (error) {
      const loggerMsg = `requestVerification failed for ${bankCard.bankCardId}`;
      logError(`${loggerMsg} ${failureJson(error)}`);
      // Whoever left would close another page with the dialog.
      if (navigation.isFocused()) {
        // The general sentence stands in only when reasonOf gives null or undefined. OK leaves
        // this page, which is why the dialog is kept for members who are still on it.
        tellFailureInDialog(
          error,
          'Verification request failed',
          reasonOf(error) ?? 'This card is not valid, or your data is out of sync.',
          [{ text: 'OK', onPress: () => navigation.goBack() }],
        );
      }
      logErrorMessage({ fileName: 'VerifyCard', functionName: 'submitRequest', loggerMsg: `${loggerMsg}.` });
    }
    // Also needed after a failure: a request can fail on the way back although the hold was
    // placed, and the fresh list then turns this page to PENDING.
    store.dispatch({ type: 'REFRESH_CARD' });
    await soon(getPaymentMethods());
  }

  // Only 'new' asks for a hold. A PENDING card already has one and goes straight to its amount,
  // and a FAILED card has no tries left to use.
  function goOn() {
    if (status === 'FAILED') void callZelto();
    else if (status === 'PENDING') enterAmount();
    else void run(submitRequest);
  }

  // The main button also shows as loading while the payment methods are fetched, because the
  // status that goOn acts on may be about to change. The secondary button waits for the hold
  // request alone. A state without a secondary title has the main button by itself, without the
  // narrower width.
  return (
    <Page>
      <PageHeader isGoBack hasDrawer={false} hasFiveDollar={false} />
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <VerifyCardVerticalContent
          headerElement={
            status === 'FAILED' ? (
              <HeaderIcon thumbnail={cardPictures.failed} size={152} />
            ) : (
              <VerifyCardCardThumbnail {...bankCard} />
            )
          }
          title={title}
          description={description}
        />
        {status === 'FAILED' ? (
          <CardMark bankCard={bankCard} isVerified={false} />
        ) : (
          <Image
            role="img"
            aria-label="A bank statement with a hold of $0.72"
            resizeMode="contain"
            source={cardPictures.statement}
            style={styles.statement}
          />
        )}
        {status === 'PENDING' && <PendingNotice />}
      </ScrollView>
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        {!!secondary && (
          <Button
            outline
            theme="primary3"
            title={secondary}
            isLoading={isRequesting}
            onPress={() => navigation.goBack()}
            containerStyle={styles.secondary}
          />
        )}
        <Button
          {...main}
          isLoading={isRequesting || loading}
          onPress={goOn}
          containerStyle={secondary ? styles.beside : undefined}
        />
      </SafeAreaView>
    </Page>
  );
}

/**
 * Shown for PENDING alone. The link is a Text inside a Text, so it runs on in the same line, and
 * the explicit space is needed because JSX drops the line break before it.
 */
function PendingNotice() {
  return (
    <View style={styles.notice}>
      <MessageBox theme="note" style={styles.box}>
        <StatusLabel theme="orange" isLessRounded size="extraSmall" value="Pending" />
        <Text center style={typo.p3}>
          A temporary hold has been placed on your account. Please proceed with verification as soon as
          possible to avoid failure.
        </Text>
      </MessageBox>
      <Text center style={typo.p3}>
        Having trouble?{' '}
        <Text
          role="link"
          onPress={() => intercom.showArticle(HelpCenterArticle.COMPLETE_BANK_HOLD_VERIFICATION)}
          style={styles.link}
        >
          Read this article
        </Text>
      </Text>
    </View>
  );
}

/**
 * With two buttons the row is shared as 25% and 60%, and space-between puts the remaining 15%
 * between them. The narrow one gives up its side padding to leave room for its title.
 */
const styles = StyleSheet.create({
  content: { padding: size.fixed.regular, gap: size.fixed.regular },
  statement: { width: '100%', height: 76 },
  notice: { gap: size.fixed.regular },
  box: { alignItems: 'center', gap: size.fixed.extraSmall },
  link: { textDecorationLine: 'underline' },
  footer: { ...layout.row.init, justifyContent: 'space-between', padding: size.fixed.regular },
  secondary: { width: '25%', paddingLeft: 0, paddingRight: 0 },
  beside: { width: '60%' },
});
