/*
 * Gathers the pictures of the bank card pages under short names.
 */
import type { ImageSourcePropType } from 'react-native';

type Picture = ImageSourcePropType;

/**
 * Each path is a literal because Metro resolves require while bundling; a path put together at run
 * time would not be found.
 */
export const cardPictures = {
  addCard: require('../../../assets/images/bank-cards/add-card.png') as Picture,
  chat: require('../../../assets/images/bank-cards/chat-boxes.png') as Picture,
  discount: require('../../../assets/images/bank-cards/discount-in-circle.png') as Picture,
  failed: require('../../../assets/images/bank-cards/failed-apples.png') as Picture,
  limited: require('../../../assets/images/bank-cards/limited.jpg') as Picture,
  statement: require('../../../assets/images/bank-cards/bankhold-preview.png') as Picture,
  verified: require('../../../assets/images/bank-cards/verify-graphic.png') as Picture,
};
