/*
 * Fixed slides for the carousel that leads a member to link a bank: navigateToLinkACH in
 * useCardPages passes them along as carouselData, and the LinkBankCarousel page opens only when
 * the wallet has loaded and holds no bank account.
 */
import type { ImageSourcePropType } from 'react-native';

/**
 * React Native's bundler resolves `require` while building, so each image path must stay a literal
 * string. A \n in a body forces a line break there.
 */
export interface Slide {
  image: ImageSourcePropType;
  info: { title: string; body: string };
}

/** Invite a member to link the bank that one-time cards are paid from. */
export const virtualCardLinkBankCarouselData: Slide[] = [
  {
    image: require('../../../assets/images/quarla/link-bank/flying-1-time-mc.png'),
    info: { title: '1-time cards', body: 'Earn 1.5% cashback everywhere Mastercard \nis accepted.' },
  },
  {
    image: require('../../../assets/images/quarla/link-bank/digital-wallets.png'),
    info: {
      title: 'Paste it',
      body: '1-time cards are easy to use online. Reveal your \ncard and paste the details at checkout to earn cashback.',
    },
  },
  {
    image: require('../../../assets/images/quarla/link-bank/heart-lock_2_Green.png'),
    info: {
      title: 'Add it',
      body: '1-time cards work in-store too. Just add your \ncard to your phone’s wallet and tap-to-pay like \nnormal.',
    },
  },
  {
    image: require('../../../assets/images/quarla/link-bank/laptop.png'),
    info: {
      title: 'Poof! It’s gone',
      body: 'The card details on your 1-time cards are only \nvalid once. A smart, safe way to pay.',
    },
  },
];
