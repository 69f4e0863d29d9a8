import type { RouteProp } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logError } from '@/api/logger';
import { currentSession } from '@/api/sessionState';
import {
  type AnimationTransactionType,
  TransactionAnimation,
} from '@/components/overlays/TransactionAnimation';
import { CheckPin } from '@/components/pin/CheckPin';
import type { PinNavigation } from '@/components/pin/forgotPin';
import { TransactionType } from '@/constants/appEnums';
import { isGoingBack, removePages } from '@/hooks/app/closePages';
import { useUnfinished } from '@/hooks/app/useUnfinished';
import { biometricOfferState } from '@/hooks/security/biometricOffer';
import { useBioAuth } from '@/hooks/security/useBioAuth';
import { NavigationService } from '@/navigation/NavigationService';
import type { SocialUser } from '@/store/records/social';

/** Who sees the post that a transaction makes. */
export type PostPrivacy = SocialUser['postPrivacySetting'];

export interface TransferConfirmationParams {
  transferConfirmationData: {
    /** What is about to happen, in rows. The page carries them and shows none. */
    transferInformation?: { title: string; subTitle: string }[];
    /**
     * Moves the money: sends the request, reports its own failures, and opens the result page. Its promise ends when all of
     * that is over, because the page waits for it.
     */
    successRoute: (token: string | undefined, privacy: PostPrivacy | undefined) => Promise<unknown>;
    loadingText?: string;
    /** Only as it was picked for this transaction: else the member's usual one holds. */
    selectedTransactionPrivacy?: PostPrivacy | null;
    transactionType?: TransactionType;
  };
  /** Covers the page while the money moves. */
  transferConfirmationAnimationData?: {
    animationTransactionType?: AnimationTransactionType;
    confirmationText?: string;
  };
  /** Called once when the member has left without the money moving, whichever way they went. */
  onBack?: () => void;
}

interface Props {
  navigation: PinNavigation;
  route: RouteProp<{ TransferConfirmation: TransferConfirmationParams }>;
}

const OFFER_OUTSIDE_DRAWER = 'BiometricPromptOutsideDrawer';

/** The PIN before money moves. The caller's operation then runs under this page, and leads on from it. */
export function TransferConfirmation({ navigation, route }: Props) {
  useUnfinished();
  const { transferConfirmationData, transferConfirmationAnimationData, onBack } = route.params;
  const { successRoute, loadingText, selectedTransactionPrivacy, transactionType } = transferConfirmationData;
  const { animationTransactionType, confirmationText } = transferConfirmationAnimationData ?? {};
  const { biometryType, navigateToBiometricPrompt } = useBioAuth();
  const [loading, setLoading] = useState(false);
  const progress = useRef<'asking' | 'running' | 'over'>('asking');

  useEffect(() => {
    const stopWatching = [
      navigation.addListener('focus', () => {
        if (progress.current === 'over') progress.current = 'asking';
      }),
      navigation.addListener('beforeRemove', (event) => {
        // The money is on its way: going back would only hide what becomes of it.
        if (progress.current === 'running' && isGoingBack(event)) event.preventDefault();
        if (progress.current !== 'asking') return;
        progress.current = 'over';
        onBack?.();
      }),
    ];
    return () => {
      for (const stop of stopWatching) stop();
    };
  }, [navigation, onBack]);

  async function run(token: string | undefined) {
    setLoading(true);
    try {
      await successRoute(token, selectedTransactionPrivacy ?? undefined);
    } catch (error) {
      logError(error, { fileName: 'TransferConfirmation', functionName: 'successRoute' });
    }
    setLoading(false);
    // An operation that went well has opened its result.
    progress.current = navigation.isFocused() ? 'asking' : 'over';
  }

  /** Whoever pays for the first time may switch to face or finger before the money moves. */
  function offerBiometrics(onFinish: () => void): boolean {
    if (transactionType === TransactionType.DEPOSIT || !biometryType) return false;
    if (biometricOfferState().numberOfPurchases > 0) return false;
    const isOutsideDrawer = navigation.getState()?.routeNames.includes(OFFER_OUTSIDE_DRAWER);
    return navigateToBiometricPrompt(onFinish, isOutsideDrawer);
  }

  function confirm(token: string | undefined) {
    if (progress.current !== 'asking') return;
    progress.current = 'running';
    let stopWatching: (() => void) | undefined;
    // It may close beneath the offer, when the member hears that the same was paid already.
    const isOpen = () => NavigationService.openPages().includes(route.key);
    const isOffered = offerBiometrics(() => {
      if (!stopWatching) return;
      stopWatching();
      NavigationService.goBack();
      if (isOpen()) void run(token);
    });
    if (!isOffered) {
      void run(token);
      return;
    }
    // Whoever leaves the offer for another page has confirmed all the same. Who closes this page is asked before.
    const session = currentSession();
    const offer = NavigationService.keyInFront();
    stopWatching = NavigationService.onceLeft(() => {
      stopWatching = undefined;
      if (!isOpen() || session !== currentSession()) return;
      removePages(NavigationService, ({ key }) => key === offer);
      void run(token);
    });
  }

  return (
    <View style={styles.page}>
      <CheckPin
        navigation={navigation}
        onSuccess={confirm}
        onCancel={() => navigation.goBack()}
        loading={loading}
        loadingText={loadingText ?? 'Processing Transfer'}
        showOnSuccessLoadingIndicator={false}
        transactionType={transactionType}
      />
      {loading && animationTransactionType && (
        <TransactionAnimation transactionType={animationTransactionType} rotateText={confirmationText} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
