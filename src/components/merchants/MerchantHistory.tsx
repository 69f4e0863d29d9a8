/*
 * Lists the member's recent purchases at a merchant, three at first and up to twenty when
 * expanded. A visible load clears the list and brings back the loader, while the background
 * refresh swaps the list only when a new one has come. Each purchase passes through placed, which
 * may put the page's merchant in the seller's place, and then through mapTransactionDetail for its
 * row and the detail screen. Failure and an empty history are kept apart, and only failure offers
 * another try.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useKeepFresh } from '@/hooks/app/useKeepFresh';
import { useAskAgain } from '@/hooks/generic/useAskAgain';
import { useMerchant } from '@/hooks/merchants/useMerchant';
import { ISSUER } from '@/hooks/virtualCards/cardOffer';
import type { MerchantAndOffersRS, UserPurchase } from '@/store/records/merchants';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatDate } from '@/utils/dates';
import { formatCurrency } from '@/utils/money';
import { RoundedButton } from '../buttons/RoundedButton';
import { Divider } from '../dividers/Divider';
import { Label } from '../labels/Label';
import { ForwardCircle } from '../lists/ForwardCircle';
import { Row } from '../lists/Row';
import { Loader } from '../panels/Loader';
import { Text } from '../primitives/Text';
import { TransactionAvatar } from '../wallet/TransactionAvatar';
import { TransactionHistoryEmpty } from '../wallet/TransactionHistoryEmpty';
import { mapTransactionDetail } from './merchantPageTexts';

/**
 * Both the number asked of the server and the limit of the expanded list, so expanding needs no
 * further request.
 */
const MOST = 20;
const AT_FIRST = 3;

/**
 * Earnings as a percentage of the price, with one decimal: 5 earned on 40 paid gives "12.5". If
 * either is zero the result is "0.0", which also avoids dividing by zero.
 */
const rateOf = (earned: number, paid: number) => (earned && paid ? (earned / paid) * 100 : 0).toFixed(1);

/**
 * A purchase whose offering merchant is the card issuer would show the issuer's name in the row,
 * so the page's merchant takes over the id, name and logo. The seller's other fields stay. Copies
 * are made at each level, leaving the loaded purchase untouched, and any other purchase comes back
 * as it was.
 */
function placed(purchase: UserPurchase, { merchant_id, name, logo_url }: MerchantAndOffersRS): UserPurchase {
  const { offerByPurchaseOfferId: offer } = purchase;
  const seller = offer?.merchantByOfferingMerchantId;
  if (!seller || seller.name !== ISSUER) return purchase;
  const merchant = { ...seller, merchantId: merchant_id, name: name ?? '', logoUrl: logo_url ?? null };
  return { ...purchase, offerByPurchaseOfferId: { ...offer, merchantByOfferingMerchantId: merchant } };
}

/** What the member bought at a merchant lately. */
export function MerchantHistory({ merchantData }: { merchantData: MerchantAndOffersRS }) {
  const { getMerchantTransactionActivities } = useMerchant();
  // Holds three cases: undefined while waiting, an object without purchases after a failure, and
  // an object with a list, which may be empty.
  const [answer, setAnswer] = useState<{ purchases?: readonly UserPurchase[] }>();
  const [isExpanded, setIsExpanded] = useState(false);

  const ask = () => getMerchantTransactionActivities(merchantData.merchant_id, MOST);
  // Clearing the answer first brings the loader back, which suits the first load and a retry, when
  // there is no list to lose.
  const load = () => {
    setAnswer(undefined);
    void ask().then((purchases) => setAnswer({ purchases }));
  };
  // Can be passed directly because load returns nothing; an async function would hand React a
  // promise as its cleanup.
  useEffect(load, []);
  useAskAgain(!!answer && !answer.purchases, load);
  // Unlike load, this leaves the list standing while it asks and ignores a failed result. The
  // second argument is true only once a list is held, and an empty list counts too.
  useKeepFresh(async () => {
    const purchases = await ask();
    if (purchases) setAnswer({ purchases });
  }, !!answer?.purchases);

  // The fallback lets the slice and the length check work in every state. It makes waiting, failed
  // and empty look alike, so the messages below test answer itself. The toggle needs more than
  // three purchases: with three there is nothing further to show, with four there is.
  const purchases = answer?.purchases ?? [];
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={typo.h8}>
        History
      </Text>
      <Loader loading={!answer} applyDefaultStyle={false} style={styles.waiting}>
        {purchases.slice(0, isExpanded ? MOST : AT_FIRST).map((purchase) => (
          <PurchaseRow key={purchase.purchaseId} purchase={placed(purchase, merchantData)} />
        ))}
        {answer?.purchases?.length === 0 && <TransactionHistoryEmpty />}
        {answer && !answer.purchases && (
          <View style={styles.failed}>
            <Text center style={typo.cardBody1}>
              Your history could not be loaded.
            </Text>
            <RoundedButton presentation="subtle" buttonText="Try again" onPress={load} />
          </View>
        )}
        {purchases.length > AT_FIRST && (
          <RoundedButton
            presentation="subtle"
            buttonText={isExpanded ? 'See less' : 'See more'}
            onPress={() => setIsExpanded(!isExpanded)}
            style={styles.more}
          />
        )}
      </Loader>
    </View>
  );
}

function PurchaseRow({ purchase }: { purchase: UserPurchase }) {
  const navigation = useNavigation();
  const { type, transactionDate, offerByPurchaseOfferId } = purchase;
  const transaction = mapTransactionDetail(purchase);
  // The sign is dropped for both the display and the rate: an amount of -40 shows as 40, and 2
  // earned on it gives 5.0%, not -5.0%.
  const paid = Math.abs(transaction.purchaseAmount);
  const merchant = offerByPurchaseOfferId?.merchantByOfferingMerchantId;
  // The detail screen gets the whole mapped record, including a merchant that placed has put in.
  const open = () => navigation.navigate('TransactionDetail', { transaction });
  return (
    <>
      <Row
        onPress={open}
        containerStyle={styles.row}
        left={<TransactionAvatar merchant={merchant} type={type} />}
        right={
          <>
            <View style={styles.amount}>
              <Text style={typo.title5}>{formatCurrency(paid)}</Text>
              <Label
                size="label5"
                presentation="secondary"
                text={`${rateOf(transaction.earnedAmount, paid)}%`}
              />
            </View>
            <ForwardCircle />
          </>
        }
      >
        <Text numberOfLines={1} ellipsizeMode="tail" style={typo.title5}>
          {merchant?.name}
        </Text>
        <Text style={styles.date}>{transactionDate && formatDate(transactionDate, 'MMM DD, YYYY')}</Text>
      </Row>
      <Divider reset />
    </>
  );
}

const styles = StyleSheet.create({
  section: { paddingVertical: size.fixed.regular },
  waiting: { alignItems: 'center', justifyContent: 'center', height: 240 },
  row: { gap: size.fixed.small, paddingVertical: size.fixed.small },
  date: { ...typo.cardBody3, color: colors.secondaryText },
  amount: { alignItems: 'flex-end', gap: 5 },
  failed: { alignItems: 'center', gap: size.fixed.small, paddingVertical: size.fixed.regular },
  more: { alignSelf: 'center', marginTop: size.fixed.regular },
});
