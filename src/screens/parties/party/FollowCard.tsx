/*
 * Shows on a card whether the member follows the party's merchant, and lets them change it. The
 * heart, the button and the sentence all derive from isFollowed, so they switch together. A press
 * remembers the state it found, sends an addition if the merchant was not followed yet, and opens
 * the sheet that goes with that remembered state.
 */
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { useModal } from '@/hooks/generic/useModal';
import { useWatchedMerchants } from '@/hooks/merchants/useWatchedMerchants';
import { useIsWatched } from '@/hooks/parties/useIsWatched';
import { WatchMerchantModal } from '@/screens/parties/cards/WatchMerchantModal';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';
import { EndedPartyCard } from './EndedPartyCard';

const { black_100, black_130, powder, white } = colors.quarla.functional;

/** Lets the member hear of the merchant's next party. */
export function FollowCard({ party, style }: { party: PurchasePartyRecord; style?: StyleProp<ViewStyle> }) {
  const { merchant_id, merchant_name, logo_url } = party;
  const { updateWatchedMerchants } = useWatchedMerchants();
  const isFollowed = useIsWatched(party);

  // The sheet's visibility is kept apart from watching, so closing it leaves the remembered state
  // as it was until the next press.
  const [isSheetOpen, openSheet, closeSheet] = useModal();
  /** Before the press: the sheet then asks whether to end it. */
  const [watching, setWatching] = useState(false);

  function handleButtonClick() {
    // Must be taken at the press. Adding the merchant can turn isFollowed true while the sheet is
    // open, and a sheet fed with that would ask about ending what has just begun.
    setWatching(isFollowed);
    // Without an id there is nothing to follow, and the sheet is not rendered either, so the press
    // ends here.
    if (!merchant_id) return;
    const merchant = { merchantId: merchant_id, name: merchant_name ?? '', logoUrl: logo_url.uri ?? null };
    // Only an addition is sent from here, and the sheet opens without waiting for it. If the
    // merchant is followed already, nothing is sent and the sheet gets watching as true.
    if (!isFollowed) void updateWatchedMerchants(merchant, 'ADD');
    openSheet();
  }

  return (
    <>
      <EndedPartyCard
        style={style}
        leftElement={
          <Icon type="Zelto" name={isFollowed ? 'HeartFill' : 'HeartOutline'} size={40} color={powder} />
        }
        rightElement={
          <RoundedButton
            size="button3"
            presentation="dynamic"
            backgroundColor={isFollowed ? white : black_130}
            textColor={isFollowed ? black_100 : white}
            buttonText={isFollowed ? 'Following' : 'Follow'}
            onPress={handleButtonClick}
          />
        }
        title={
          <Text numberOfLines={2} textColor={powder} style={typo.h6}>
            {`You are ${isFollowed ? '' : 'not '}following ${merchant_name || 'this merchant'}.`}
          </Text>
        }
      />
      {!!merchant_id && (
        <WatchMerchantModal
          visible={isSheetOpen}
          close={closeSheet}
          watching={watching}
          merchantId={merchant_id}
          merchantName={merchant_name}
          merchantLogo={logo_url.uri}
        />
      )}
    </>
  );
}
