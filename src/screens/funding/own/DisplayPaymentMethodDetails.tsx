/*
 * Finds a funding source by the route parameters and shows its fields, with the ones that may be
 * changed leading to pages of their own. Which fields appear depends on the payment method type.
 * Removal runs through useSourceRemoval, which supplies the button's action, the progress flags
 * and the props of the confirmation sheet. The source is looked up again on render, so a changed
 * nickname or address needs no callback to show here.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Thumbnail } from '@/components/avatars/Thumbnail';
import { SocialFormEntry } from '@/components/inputs/SocialFormEntry';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { PlainPage } from '@/components/page/PlainPage';
import { plainPage } from '@/components/page/plainPage';
import { Loader } from '@/components/panels/Loader';
import { PaymentMethodType } from '@/constants/appEnums';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { expiryOf, getPaymentMethodIconFromPaymentMethod } from '@/hooks/funding/methodTitles';
import { standingOf } from '@/hooks/funding/obstacles';
import { useOwnSource } from '@/hooks/funding/useOwnSource';
import type { PaymentMethod } from '@/store/records/funding';
import { size } from '@/theme/size';
import { CategoryPreference } from './CategoryPreference';
import { ConfirmRemoveFundingSource } from './ConfirmRemoveFundingSource';
import { sourceAddress } from './sourceDetails';
import { useSourceRemoval } from './useSourceRemoval';

const { BANK_ACCOUNT, BANK_CARD, APPLE_PAY, GOOGLE_PAY, PAYPAL } = PaymentMethodType;

/** One of the member's funding sources: what it is called, what belongs to it, and its removal. */
export function DisplayPaymentMethodDetails() {
  const source = useOwnSource(useRoute<'DisplayPaymentMethodDetails'>().params);
  // With no source to show, for instance once it has been removed, an empty page is drawn.
  // Splitting off Details also lets its hooks rely on a source, since hooks cannot be called
  // conditionally.
  return source ? <Details source={source} /> : <PageSafeArea style={plainPage.page} />;
}

function Details({ source }: { source: PaymentMethod }) {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  // The Remove button is disabled both while asking and while removing, so a second request cannot
  // start. During the removal a loader replaces the fields, which keeps the member from opening an
  // edit page for a source that is going away.
  const { askToRemove, isAsking, isRemoving, sheet } = useSourceRemoval(source);
  // A source without a type is treated as a bank card, and so gets the nickname, expiry and
  // address fields.
  const { id, payment_method_type: type = BANK_CARD, title } = source;
  const isBank = type === BANK_ACCOUNT;
  const standing = standingOf(source);
  // Bank accounts carry their address directly; other types refer to a billing address.
  const address = isBank ? source.address : source.userAddressByBillingAddressId;
  // One entry for each line of the address; the field joins them and uses their count as its
  // number of lines, so nothing is cut off.
  const lines = sourceAddress(address);
  // Carries the type after its default was applied, so the pages opened with it look for the same
  // kind of source as is shown here.
  const reference = { id, payment_method_type: type };

  // The type is written after the spread so that it wins over one in the address itself. The
  // payment details likewise get the address picked above, so a card's billing address travels
  // under the same name as a bank's. Without an address the spread adds nothing and only the type
  // is passed.
  const chooseAddress = () =>
    navigation.navigate('SelectAddress', {
      addressDetails: { ...address, type: isBank ? 'BANK_ACCOUNT' : 'BILLING' },
      paymentDetails: { ...source, address },
      // The new one shows by itself; this says that the choice leads back here.
      onUpdateAddress: () => {},
    });

  return (
    <PlainPage
      alignment="center"
      buttonAction={{
        title: 'Remove',
        theme: 'orange_text',
        size: 'medium',
        disabled: isRemoving || isAsking,
        onPress: askToRemove,
      }}
    >
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + size.fixed.large }]}
      >
        <Thumbnail
          size={60}
          uri={getPaymentMethodIconFromPaymentMethod(source)}
          containerStyle={styles.picture}
        />
        {isRemoving ? (
          <Loader style={styles.loader} />
        ) : (
          <View>
            <SocialFormEntry fieldHeader="Name" value={title} touchable={false} />
            {standing && <SocialFormEntry fieldHeader="Status" value={standing} touchable={false} />}
            {(isBank || type === BANK_CARD) && (
              <SocialFormEntry
                fieldHeader="Nickname"
                value={source.nickname || '-'}
                onPress={() => navigation.navigate('UpdatePaymentMethodNickname', reference)}
              />
            )}
            {type === BANK_CARD && (
              <SocialFormEntry fieldHeader="Expires" value={expiryOf(source)} touchable={false} />
            )}
            {type !== APPLE_PAY && type !== GOOGLE_PAY && (
              <SocialFormEntry
                fieldHeader="Address"
                value={lines.join('\n')}
                numberOfLines={lines.length}
                // PayPal alone knows the address of a PayPal account.
                touchable={type !== PAYPAL}
                onPress={type === PAYPAL ? undefined : chooseAddress}
              />
            )}
            {type === BANK_CARD && source.payment_method_sub_type === 'CREDIT' && (
              <CategoryPreference
                cardId={id ?? ''}
                onPress={() => navigation.navigate('ChoosePreferredCategory', reference)}
              />
            )}
          </View>
        )}
      </ScrollView>
      <ConfirmRemoveFundingSource {...sheet} account={title} />
    </PlainPage>
  );
}

/**
 * The loader has a fixed height because it stands in a scroll view, in the place of the fields.
 */
const styles = StyleSheet.create({
  content: { padding: size.fixed.regular },
  picture: { alignSelf: 'center', marginBottom: size.fixed.regular },
  loader: { height: 180 },
});
