/*
 * Takes the card number, the first step of adding a card, and shows the profile's name as the
 * holder. Number and name live in the newCard slice, where CardDetails finds the number after
 * navigation. The slice is reset when this page mounts and again when it is removed, so the entry
 * lasts as long as this page is on the stack. A long absence removes the card pages altogether.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { parseError } from '@/api/parseError';
import { Divider } from '@/components/dividers/Divider';
import { RowInput, type RowInputHandle } from '@/components/inputs/RowInput';
import { Text } from '@/components/primitives/Text';
import type { PaymentMethodType, PaymentPreferenceOption } from '@/constants/appEnums';
import { ClientErrorCode, RozazEzuzodError } from '@/errors';
import type { AddressFlow } from '@/hooks/addresses/addressFlow';
import { removePages } from '@/hooks/app/closePages';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { LONGEST_ABSENCE_MS, useLongAbsence } from '@/hooks/app/useLongAbsence';
import { cardPages } from '@/hooks/bankCards/useAddBankCard';
import { type RootState, store } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { joinNames } from '@/utils/names';
import { CardEntryPage } from './CardEntryPage';
import { formatCardNumber, isCardNumberValid } from './cardFormat';

/** What a card is added for. It is handed on to the step that adds it. */
export interface CardEntryParams extends AddressFlow {
  /**
   * This and paymentOption aren't read here; they travel with the other params to CardDetails,
   * which spreads them into the next route.
   */
  allowedPaymentMethodTypes?: readonly PaymentMethodType[];
  paymentOption?: PaymentPreferenceOption;
}

/** A card that was entered and not added belongs to nobody's next address. */
function forgetCard(): void {
  // Both slices are cleared together, since the address form fills newAddress for the same card.
  store.dispatch({ type: 'RESET_CARD_STATES' });
  store.dispatch({ type: 'RESET_ADDRESS_STATES' });
}

export function CardNumber() {
  const navigation = useNavigation();
  const { params } = useRoute<'CardNumber'>();
  const profile = useSelector((state: RootState) => state.user.user);
  const { cardNumber, firstName, lastName } = useSelector((state: RootState) => state.newCard);
  const numberRow = useRef<RowInputHandle>(null);
  const isValid = isCardNumberValid(cardNumber);
  const name = joinNames(firstName, lastName);

  // Must stay ahead of the two name effects: effects run in the order they are declared, so the
  // names are written after the reset and not wiped by it.
  useEffect(() => {
    store.dispatch({ type: 'RESET_CARD_STATES' });
    // The event fires when this page leaves the stack, not when CardDetails is pushed on top, so
    // the number survives the following steps. The returned function unsubscribes on unmount.
    return navigation.addListener('beforeRemove', forgetCard);
  }, []);
  // Runs again when the profile changes, so a name added in AccountInfo shows up here on return. A
  // missing name is stored as an empty string.
  useEffect(() => {
    store.dispatch({ type: 'SET_FIRST_NAME', firstName: profile.firstName ?? '' });
  }, [profile.firstName]);
  useEffect(() => {
    store.dispatch({ type: 'SET_LAST_NAME', lastName: profile.lastName ?? '' });
  }, [profile.lastName]);

  // A card's number and code lie open here, and whoever adds one has it at hand.
  useLongAbsence(LONGEST_ABSENCE_MS, () => removePages(navigation, cardPages));

  // The keyboard's submit key gets here with an invalid number too, although Next is disabled
  // then; that is when the error is raised.
  function goToDetails() {
    if (isValid) return navigation.navigate('CardDetails', params);
    parseError(new RozazEzuzodError(ClientErrorCode.Card.INVALID_CARD_NUMBER), {
      loggerDetails: { fileName: 'CardNumber', functionName: 'goToDetails' },
    });
  }

  // Next needs a name as well as a valid number. The name can't be edited here, so without one the
  // link to AccountInfo appears.
  return (
    <CardEntryPage isReady={isValid && !!name} onNext={goToDetails}>
      <RowInput
        title="Name"
        value={name}
        editable={false}
        shouldRenderClear={false}
        returnKeyType="next"
        autoComplete="name"
        onSubmitEditing={() => numberRow.current?.focus()}
      />
      {!name && (
        <Text accessibilityRole="link" style={styles.link} onPress={() => navigation.navigate('AccountInfo')}>
          Add your name in Account Info first
        </Text>
      )}
      <Divider />
      <RowInput
        ref={numberRow}
        autoFocus
        title="Card number"
        keyboardType="number-pad"
        autoComplete="cc-number"
        value={cardNumber}
        onChangeText={(text) =>
          store.dispatch({ type: 'SET_CARD_NUMBER', cardNumber: formatCardNumber(text) })
        }
        onSubmitEditing={goToDetails}
      />
      <Divider />
    </CardEntryPage>
  );
}

const styles = StyleSheet.create({
  link: { ...typo.p3Bold, color: colors.linkText, paddingVertical: size.fixed.extraSmall },
});
