/*
 * Offers to switch on biometrics after a purchase. The sheet closes once enabling has succeeded or
 * the member declines. The purchase count from the store decides whether this is the last offer,
 * which changes the decline text and is recorded as soon as the sheet is drawn.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { backgroundImages } from '@/components/images';
import { bottomSheetRef } from '@/hooks/appSheet/bottomSheetRef';
import { BioAuthTypeMapping } from '@/hooks/security/sensors';
import { useEnableBiometrics } from '@/hooks/security/useEnableBiometrics';
import { setBioAuthPermissionCheckCompleted } from '@/store/memberActions';
import { memberPermissions } from '@/store/slices/permissions';
import { type RootState, store } from '@/store/store';
import { GenericPermissionPrompt } from './GenericPermissionPrompt';

const LAST_OFFER = 10;
const EXPAND_AGAIN_MS = 2000;

const close = () => bottomSheetRef.current?.close();

export function MoveFasterWithBiometrics() {
  const { biometryType, isSwitching, enable } = useEnableBiometrics();
  const purchases = useSelector(
    ({ permissions, user }: RootState) => memberPermissions(permissions, user.user.userId).numberOfPurchases,
  );
  const isLastOffer = purchases === LAST_OFFER;
  // With no sensor type known, or with 'NONE', the texts use the general name.
  const name = BioAuthTypeMapping[biometryType && biometryType !== 'NONE' ? biometryType : 'BIOMETRICS'];

  // The last offer counts as made even if the sheet is dragged away, since no button is needed for
  // it. If the sheet was dismissed before the timer ends, forceOpen finds nothing pending and does
  // nothing.
  useEffect(() => {
    if (purchases === LAST_OFFER) store.dispatch(setBioAuthPermissionCheckCompleted(true));
    // The page that follows a purchase opens at the same time, and may have kept the sheet down.
    const timer = setTimeout(() => bottomSheetRef.current?.forceOpen(), EXPAND_AGAIN_MS);
    return () => clearTimeout(timer);
  }, [purchases]);

  return (
    <GenericPermissionPrompt
      theme="multi1"
      customGradient={{ locations: [0.25, 0.5, 0.75, 1] }}
      imageSource={backgroundImages.Sunglasses}
      title={`Move faster with ${name}`}
      description={`Get faster access to your gift card by enabling ${name} for future transactions`}
      primaryButtonText={`Pay faster with ${name}`}
      loading={isSwitching}
      onEnablePress={async () => {
        // After a failed attempt the sheet stays, so the member can try again or decline.
        if (await enable()) close();
      }}
      declineButtonText={isLastOffer ? "Don't ask me again" : 'Not now'}
      onClose={close}
    />
  );
}
