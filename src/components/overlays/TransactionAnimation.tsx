import { useState } from 'react';
import type { ThemeChoice } from '@/theme/themes';
import deposit from '../../../assets/animations/deposit.json';
import giftCard from '../../../assets/animations/gift-card.json';
import giftCardBoost from '../../../assets/animations/gift-card-boost.json';
import giftCardParty from '../../../assets/animations/gift-card-party.json';
import withdrawToBank from '../../../assets/animations/withdraw-to-bank.json';
import withdrawToHand from '../../../assets/animations/withdraw-to-hand.json';
import { AnimatedCover } from './AnimatedCover';

export const AnimationTransactionType = {
  GIFT_CARD: 'GIFT_CARD',
  GIFT_CARD_BOOST: 'GIFT_CARD_BOOST',
  GIFT_CARD_PARTY: 'GIFT_CARD_PARTY',
  DEPOSIT: 'DEPOSIT',
  WITHDRAW: 'WITHDRAW',
} as const;

export type AnimationTransactionType =
  (typeof AnimationTransactionType)[keyof typeof AnimationTransactionType];

type Source = object | readonly object[];

const documents: Record<AnimationTransactionType, Source> = {
  GIFT_CARD: giftCard,
  GIFT_CARD_BOOST: giftCardBoost,
  GIFT_CARD_PARTY: giftCardParty,
  DEPOSIT: deposit,
  WITHDRAW: [withdrawToBank, withdrawToHand],
};

interface Props {
  transactionType?: AnimationTransactionType;
  /** Plays when no type is given. */
  animationJSON?: Source;
  /** The line under the spinner. Without it there is neither. */
  rotateText?: string;
  theme?: ThemeChoice;
}

/** One of several is drawn by lot. */
function pick(source: Source | undefined): object {
  const document = Array.isArray(source) ? source[Math.floor(Math.random() * source.length)] : source;
  if (!document) throw new Error('No transaction type or animation specified');
  return document;
}

/** Covers the screen while money moves. Whoever shows it takes it away when the request has settled. */
export function TransactionAnimation({ transactionType, animationJSON, rotateText, theme }: Props) {
  const [source] = useState(() => pick(transactionType ? documents[transactionType] : animationJSON));
  return <AnimatedCover source={source} theme={theme} caption={rotateText} />;
}
