/*
 * Maps keys to pictures of virtual cards and to two card network logos. Nothing here looks at the
 * platform: the iOS and Android pictures are both offered, and the caller picks.
 */
import type { ImageSourcePropType } from 'react-native';

type Picture = ImageSourcePropType;

/**
 * `linkBankImages` takes its `Vault` from here, so renaming that key breaks it. The two logos at
 * the end come from assets/virtual_card, outside the folder of the other entries.
 */
export const virtualCardImages = {
  Vault: require('../../../assets/images/quarla/virtual-cards/vault.png') as Picture,
  MasterCard: require('../../../assets/images/quarla/virtual-cards/master-card.png') as Picture,
  CardIOS: require('../../../assets/images/quarla/virtual-cards/virtual-card-ios.png') as Picture,
  CardAndroid: require('../../../assets/images/quarla/virtual-cards/virtual-card-android.png') as Picture,
  CardIOSCropped: require('../../../assets/images/quarla/virtual-cards/virtual-card-ios-crop.png') as Picture,
  CardAndroidCropped:
    require('../../../assets/images/quarla/virtual-cards/virtual-card-android-crop.png') as Picture,
  Starburst: require('../../../assets/images/quarla/virtual-cards/starburst.png') as Picture,
  DigitalWallet: require('../../../assets/images/quarla/virtual-cards/digital-wallet.png') as Picture,
  AddToGPay: require('../../../assets/images/quarla/virtual-cards/add-to-g-pay.png') as Picture,
  MastercardLogo: require('../../../assets/virtual_card/mastercard-logo-tm.png') as Picture,
  VisaLogo: require('../../../assets/virtual_card/visa-card-logo.png') as Picture,
};
