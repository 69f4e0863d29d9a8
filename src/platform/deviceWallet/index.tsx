/*
 * Plays the phone's wallet in a browser. The deviceWallet setting decides whether there is a
 * wallet and whether it takes cards, and walletPasses holds the last four digits of the cards in
 * it. The button asks for an outcome, has the card sealed where needed and then adds it to
 * walletPasses, which the wallet's own answers read.
 */
import { useState } from 'react';
import { deviceInfo } from '../deviceInfo';
import { standIns } from '../standIns';
import { askOutcome } from '../standIns/ask';
import { coverApp } from '../standIns/outside';
import type { AddToWalletButtonProps, DeviceWallet, ProvisioningResult } from './types';

const passes = () => standIns.get('walletPasses');

/** Keeps what was added to it over a reload. `standIns.set('deviceWallet', …)` takes it away or lets it refuse cards. */
export const deviceWallet: DeviceWallet = {
  isAvailable: async () => standIns.get('deviceWallet') !== 'missing',
  findPass: async () => ({ canAddCard: standIns.get('deviceWallet') === 'ready' }),
  // A card already held is refused even by a ready wallet, and only then do the details say why.
  async canAddCardToWallet({ cardLastFour }) {
    const isHeld = passes().includes(cardLastFour);
    const canAddCard = !isHeld && standIns.get('deviceWallet') === 'ready';
    return { canAddCard, details: isHeld ? { status: 'CARD_ALREADY_EXISTS' } : {} };
  },
  getActiveWalletId: async () => 'browser-wallet',
  getPasses: async () => passes(),
};

/**
 * Nothing is added until the person agrees and any sealing request has been answered. Cancelling
 * and failing are answered as error codes, while a request that rejects is left to the caller.
 */
async function provision(props: AddToWalletButtonProps): Promise<ProvisioningResult> {
  const { cardDetails, remoteURL, authToken } = props;
  const { name, description, lastFour = '', virtualCardId, opc } = cardDetails;
  const outcome = await askOutcome(
    'deviceWallet',
    deviceInfo.os === 'ios' ? 'Add to Apple Wallet' : 'Add to Google Pay',
    `${description}\n${name}\n•••• ${lastFour}`,
  );
  if (outcome !== 'succeed') return { error: { code: outcome === 'cancel' ? 'CANCELLED' : 'FAILED' } };
  // Apple's wallet has the card sealed itself. Google's is handed it.
  if (!opc) {
    const walletDetails = { clientWalletProvider: 'APPLE_PAY', clientWalletAccountIdentifier: 'browser' };
    await fetch(remoteURL, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', Authorization: authToken },
      body: JSON.stringify({ virtual_card_id: virtualCardId, deviceType: 'MOBILE', walletDetails }),
    });
  }
  // The set keeps a card that is added twice from being listed twice: "1234" added to a list with
  // "1234" leaves one.
  standIns.set('walletPasses', [...new Set([...passes(), lastFour])]);
  return { error: null };
}

export function AddToWalletButton(props: AddToWalletButtonProps) {
  const { standIn: Button, style, onCompleteAction } = props;
  const [busy, setBusy] = useState(false);

  async function press() {
    setBusy(true);
    // A rejection becomes an ordinary result, so the button stops being busy and onCompleteAction
    // hears of every ending. Without the catch a lost connection would leave it busy for good.
    const result = await coverApp(() => provision(props)).catch(
      (): ProvisioningResult => ({ error: { code: 'NOT_SEALED' } }),
    );
    setBusy(false);
    onCompleteAction(result);
  }

  return <Button busy={busy} onPress={() => void press()} style={style} />;
}
