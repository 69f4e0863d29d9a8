/*
 * Takes the expiry date and security code for the card number already in the newCard slice, and
 * keeps both in that slice. Typed text is filtered or formatted before it is dispatched, and an
 * effect on the stored date then moves the focus on or clears the field. SelectAddress opens only
 * once both values are valid.
 */
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { logErrorMessage } from '@/api/logger';
import { Divider } from '@/components/dividers/Divider';
import { RowInput, type RowInputHandle } from '@/components/inputs/RowInput';
import { useUserAddress } from '@/hooks/addresses/useUserAddress';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { type RootState, store } from '@/store/store';
import { CardEntryPage } from './CardEntryPage';
import { canBecomeExpiry, cvvLength, digitsOf, formatDate, isCvvValid, isExpiryValid } from './cardFormat';

const setExpiry = (exp: string) => store.dispatch({ type: 'SET_EXP', exp });

export function CardDetails() {
  const navigation = useNavigation();
  const { params } = useRoute<'CardDetails'>();
  const { cardNumber, exp, cvv } = useSelector((state: RootState) => state.newCard);
  const { fetchUserAddress } = useUserAddress();
  const cvvRow = useRef<RowInputHandle>(null);
  // Set by onKeyPress and read by the onChangeText that follows it. A ref is enough, as nothing is
  // drawn from it and the new value must be there before the next render.
  const isErasing = useRef(false);
  const codeLength = cvvLength(cardNumber);
  const isReady = isExpiryValid(exp) && isCvvValid(cvv, codeLength);

  useEffect(() => {
    // The next step loads them again, and says when that fails.
    fetchUserAddress().catch(() =>
      logErrorMessage({ fileName: 'CardDetails', functionName: 'fetchUserAddress' }),
    );
  }, []);

  // The pattern wants two characters on each side of the slash, so focus doesn't move before the
  // date is written out. An empty exp takes neither branch, so clearing it doesn't dispatch again.
  useEffect(() => {
    if (/^..\/..$/.test(exp) && isExpiryValid(exp)) cvvRow.current?.focus();
    else if (exp && !canBecomeExpiry(exp)) setExpiry('');
  }, [exp]);

  function changeExpiry(text: string) {
    // The slash could never be taken back if it came again at once.
    if (isErasing.current) setExpiry(text);
    else if (text.length <= 5) setExpiry(formatDate(text));
    // Cleared after every change, so that the next typed digit is formatted again.
    isErasing.current = false;
  }

  // Input that is too long is dropped whole, not cut: with a codeLength of 3, pasting 1234 leaves
  // the old value standing.
  function changeCvv(text: string) {
    const digits = digitsOf(text);
    if (digits.length <= codeLength) store.dispatch({ type: 'SET_CVV', cvv: digits });
  }

  function goToAddress() {
    // The keyboard's submit key calls this as well, past the disabled button.
    if (!isReady) return;
    // The route's params are spread last, so an addressDetails among them replaces the BILLING
    // default.
    navigation.navigate('SelectAddress', {
      addressDetails: { type: 'BILLING' },
      hideSteps: true,
      showAnimation: true,
      ...params,
    });
  }

  return (
    <CardEntryPage isReady={isReady} onNext={goToAddress}>
      <RowInput
        autoFocus
        title="Expiration date"
        placeholder="MM/YY"
        keyboardType="number-pad"
        returnKeyType="next"
        autoComplete="cc-exp"
        value={exp}
        onKeyPress={({ nativeEvent }) => {
          isErasing.current = nativeEvent.key === 'Backspace';
        }}
        onChangeText={changeExpiry}
        onSubmitEditing={() => cvvRow.current?.focus()}
      />
      <Divider />
      <RowInput
        ref={cvvRow}
        title="Security code"
        keyboardType="number-pad"
        autoComplete="cc-csc"
        value={cvv}
        onChangeText={changeCvv}
        onSubmitEditing={goToAddress}
      />
      <Divider />
    </CardEntryPage>
  );
}
