import { StyleSheet, View } from 'react-native';
import { CircleButton } from '@/components/buttons/CircleButton';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { icons } from '@/components/icons/icons';
import { MerchantAvatar } from '@/components/merchants/MerchantAvatar';
import { Text } from '@/components/primitives/Text';
import { cashbackRate } from '@/components/wallet/transactionTexts';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { DateCell, DetailHeading, DetailRow } from './detailParts';
import type { BodyProps } from './moneyBodies';

/** Where a virtual card was used, as the card network tells it. */
export function TransactionDetailMerchantDetails({ transaction: { merchant } }: BodyProps) {
  const { descriptor, merchantPhoneNumber, merchantStreetAddress, merchantCity } = merchant ?? {};
  const city = merchantCity ? `${merchantCity}, ` : '';
  const place = `${city}${merchant?.merchantState ?? ''} ${merchant?.merchantPostalCode ?? ''}`;
  return (
    <>
      <RuleDivider size="lg" style={styles.rule} />
      <DetailHeading title="Merchant Details" />
      {descriptor ? <DetailRow title="Info" right={descriptor} /> : null}
      {merchantPhoneNumber ? <DetailRow title="Store Phone" right={merchantPhoneNumber} /> : null}
      {merchantStreetAddress || place.trim() ? (
        <DetailRow
          title="Address"
          right={
            <View>
              <Text right style={typo.p3Bold}>
                {merchantStreetAddress}
              </Text>
              <Text right style={styles.place}>
                {place.trim() ? place : ''}
              </Text>
            </View>
          }
        />
      ) : null}
    </>
  );
}

/** The purchase of somebody in the network that paid a royalty. */
export function TransactionDetailRoyalty({
  transaction,
  onMerchant,
}: BodyProps & { onMerchant?: () => void }) {
  const { merchant, inviteType } = transaction;
  return (
    <>
      <DetailHeading title="Merchant" />
      <DetailRow
        onPress={onMerchant}
        leftElement={
          <MerchantAvatar merchantLogoUrl={merchant?.logoUrl} merchantName={merchant?.name} size={40} />
        }
        title={merchant?.name ?? ''}
        subTitle={`Premium royalty • ${cashbackRate(transaction)}%`}
        right={
          onMerchant && (
            <CircleButton
              size="sm"
              hasBackground
              accessibilityLabel="About this merchant"
              onPress={onMerchant}
            >
              <icons.navigation.Info width={14} height={14} color={colors.quarla.functional.black_100} />
            </CircleButton>
          )
        }
      />
      <DetailRow title="Date" right={<DateCell date={transaction.dateTime} />} />
      <DetailRow title="Last updated" right={<DateCell date={transaction.updatedAt} />} />
      <DetailRow title="Invite type" right={inviteType} />
    </>
  );
}

const styles = StyleSheet.create({
  // Across the page, whatever the details keep free at their sides.
  rule: { width: 'auto', marginHorizontal: -size.fixed.regular },
  place: { ...typo.p5, color: colors.quarla.functional.black_150 },
});
