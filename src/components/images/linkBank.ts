/*
 * Offers the pictures for linking a bank under one object, most of them loaded here and one
 * borrowed from the virtual card pictures.
 */
import type { ImageSourcePropType } from 'react-native';
import { virtualCardImages } from './virtualCards';

type Picture = ImageSourcePropType;

/**
 * `Vault` is the very entry of `virtualCardImages`, so replacing the file there changes it here
 * too.
 */
export const linkBankImages = {
  DigitalWallets: require('../../../assets/images/quarla/link-bank/digital-wallets.png') as Picture,
  Flying1TimeCardMC: require('../../../assets/images/quarla/link-bank/flying-1-time-mc.png') as Picture,
  HeartLockGreen: require('../../../assets/images/quarla/link-bank/heart-lock_2_Green.png') as Picture,
  Laptop: require('../../../assets/images/quarla/link-bank/laptop.png') as Picture,
  VisaFillThumbnail: require('../../../assets/images/quarla/link-bank/visa-fill-thumbnail.png') as Picture,
  Vault: virtualCardImages.Vault,
};
