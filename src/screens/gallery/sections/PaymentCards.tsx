/*
 * Shows the payment card in its states on the grounds that OnBothGrounds supplies, together with
 * the wallet buttons. The first card is interactive: revealing waits 600 ms and then hands over
 * the details, hiding takes them away, and copying changes the caption. The other cards have fixed
 * props and callbacks that do nothing.
 */
import { useState } from 'react';
import { AddToWallet } from '@/components/buttons/AddToWallet';
import { PaymentCard } from '@/components/cards/PaymentCard';
import { Text } from '@/components/primitives/Text';
import { typo } from '@/theme/typo';
import { OnBothGrounds } from '../Specimens';

/**
 * Its shape also serves as the type of the details state, so a field added here is added there
 * too.
 */
const secret = { number: '5412753490124821', expiry: '08/29', code: '123', name: 'Ada Moreno' };

/** The vault takes a moment. */
function Revealing() {
  // Undefined means hidden. Hiding resets only this value, so the caption about a copied text
  // stays.
  const [details, setDetails] = useState<typeof secret>();
  const [isRevealing, setIsRevealing] = useState(false);
  const [copied, setCopied] = useState('');
  // The card is told that it is revealing before the timer starts, and gets no details until it
  // fires.
  const reveal = () => {
    setIsRevealing(true);
    setTimeout(() => {
      // The busy flag is cleared in the same callback that sets the details, so neither waits for
      // another event.
      setIsRevealing(false);
      setDetails(secret);
    }, 600);
  };
  return (
    <>
      <PaymentCard
        title="Harbor Coffee"
        lastDigits="4821"
        amount="$50.00"
        details={details}
        isRevealing={isRevealing}
        onReveal={reveal}
        onHide={() => setDetails(undefined)}
        onCopy={setCopied}
      />
      <Text center style={typo.caption2}>
        {copied ? `Copied ${copied}` : 'The eye shows the number, a tap on the number copies it'}
      </Text>
    </>
  );
}

export const PaymentCards = () => (
  <OnBothGrounds>
    <Revealing />
    <PaymentCard title="Harbor Coffee" details={secret} amount="$50.00" onHide={() => {}} />
    <PaymentCard state="waiting" title="Harbor Coffee" />
    <PaymentCard state="used" title="Harbor Coffee" lastDigits="4821" amount="$42.10" amountLabel="Paid" />
    <PaymentCard state="declined" lastDigits="4821" amount="$50.00" network="VISA" onReveal={() => {}} />
    <PaymentCard
      state="ended"
      stateText="Expired"
      title="A shop whose name is longer than its card"
      lastDigits="4821"
    />
    <AddToWallet wallet="Apple Wallet" onPress={() => {}} />
    <AddToWallet wallet="Google Pay" onPress={() => {}} />
    <AddToWallet busy />
  </OnBothGrounds>
);
