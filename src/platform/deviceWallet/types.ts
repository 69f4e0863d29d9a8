import type { ComponentType } from 'react';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';

/** The phone's wallet: Apple Wallet or Google Pay. Every question may fail. */
export interface DeviceWallet {
  /** The phone has a wallet that takes cards. */
  isAvailable(): Promise<boolean>;
  findPass(options: {
    primaryAccountIdentifier?: string;
    hasPairedAppleWatch: boolean;
  }): Promise<{ canAddCard: boolean }>;
  /** Android. The status is "CARD_ALREADY_EXISTS" for a card that the wallet holds. */
  canAddCardToWallet(options: {
    cardLastFour: string;
    supportsTapToPay: false;
  }): Promise<{ canAddCard: boolean; details?: { status?: string } }>;
  /** Android: by which the network knows the wallet. */
  getActiveWalletId(): Promise<string>;
  /** iOS: the last four digits of each of this app's cards that the wallet holds. */
  getPasses(): Promise<string[] | undefined>;
}

/** All that the wallet and the card's network have to know. On iOS they ask for the rest by themselves. */
export interface PushProvisioningCardDetails {
  name: string;
  description: string;
  lastFour?: string;
  virtualCardId?: string;
  address?: string;
  locality?: string;
  administrativeArea?: string;
  countryCode?: string;
  postalCode?: string;
  phoneNumber?: string | null;
  /** The card, sealed for its network. */
  opc?: string;
  cardNetwork?: number;
  tokenServiceProvider?: number;
}

type Failure = { code?: string } | null;

export interface ProvisioningResult {
  error?: Failure;
  nativeEvent?: { error?: Failure };
}

export interface AddToWalletButtonProps {
  cardDetails: PushProvisioningCardDetails;
  /** Where the wallet has the card sealed, and by which right. */
  remoteURL: string;
  authToken: string;
  /** Google's own picture of the button. */
  androidAssetSource: ImageSourcePropType;
  /** Stands in where the phone draws no button of its own. */
  standIn: ComponentType<{ busy: boolean; onPress: () => void; style?: StyleProp<ViewStyle> }>;
  style?: StyleProp<ViewStyle>;
  /** Once a press. The card is not in the wallet exactly when an error has a code. */
  onCompleteAction(result: ProvisioningResult): void;
}
