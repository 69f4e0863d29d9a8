/*
 * Bottom sheet about following one merchant, in two states: a confirmation once the member has
 * followed, and a question before an unfollow. A single flag picks the state:
 * watchedMerchantMapper turns it into the texts and the button colour, and the component draws the
 * unfollow button only when it asks. That button sends the removal through useWatchedMerchants and
 * then closes the sheet. The parent owns the visibility, so each way out ends in closeModal.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useWatchedMerchants } from '@/hooks/merchants/useWatchedMerchants';
import type { WatchedMerchant } from '@/store/records/merchants';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { RoundedButton } from '../buttons/RoundedButton';
import { BottomSheet } from '../modals/BottomSheet';
import { Text } from '../primitives/Text';
import { Touchable } from '../primitives/Touchable';

const { black_500, red } = colors.quarla.functional;

/**
 * For a merchant called Acme, true gives the title "Now following Acme" and false gives "Unfollow
 * Acme" with a red button. Both branches return the same four keys, so the caller can destructure
 * the result without asking which state it is in.
 */
export function watchedMerchantMapper(isJustFollowed: boolean, merchantName: string) {
  return isJustFollowed
    ? {
        title: `Now following ${merchantName}`,
        subText:
          'We’ll keep you informed about parties, promos, and other important events about this merchant.',
        buttonText: 'Unfollow',
        buttonColor: black_500,
      }
    : {
        title: `Unfollow ${merchantName}`,
        subText: 'Are you sure you want to unfollow this merchant?',
        buttonText: 'Unfollow',
        buttonColor: red,
      };
}

export interface FollowMerchantModalProps {
  visible: boolean;
  closeModal: () => void;
  /** The member has just followed the merchant; else the sheet asks before it unfollows. */
  showMerchantList: boolean;
  merchantName: string;
  MerchantAvatar: ReactNode;
  /**
   * Handed unchanged to the DELETE request, so it has to describe the same merchant as
   * merchantName and the avatar.
   */
  dataToWatch: WatchedMerchant;
}

export function FollowMerchantModal({
  visible,
  closeModal,
  showMerchantList,
  merchantName,
  MerchantAvatar,
  dataToWatch,
}: FollowMerchantModalProps) {
  const { updateWatchedMerchants } = useWatchedMerchants();
  const { title, subText, buttonText, buttonColor } = watchedMerchantMapper(showMerchantList, merchantName);
  // The request is started but not awaited, so the sheet closes at once and does not show how the
  // removal ended.
  const unfollow = () => {
    void updateWatchedMerchants(dataToWatch, 'DELETE');
    closeModal();
  };
  return (
    <BottomSheet
      coverScreen
      isVisible={visible}
      onClose={closeModal}
      fixedHeader={MerchantAvatar}
      safeAreaViewStyle={styles.sheet}
      containerStyle={styles.room}
      aria-label={title}
    >
      <View style={styles.texts}>
        <Text center accessibilityRole="header" style={typo.h7}>
          {title}
        </Text>
        <Text center style={styles.subText}>
          {subText}
        </Text>
      </View>
      {!showMerchantList && (
        <RoundedButton
          isFullWidth
          size="button1"
          presentation="dynamic"
          backgroundColor={buttonColor}
          buttonText={buttonText}
          onPress={unfollow}
        />
      )}
      <Touchable onPress={closeModal} style={styles.dismiss}>
        <Text center style={styles.dismissText}>
          Dismiss
        </Text>
      </Touchable>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 25, borderTopRightRadius: 25, overflow: 'hidden' },
  room: { minHeight: 326 },
  texts: { alignItems: 'center', gap: size.fixed.extraSmall, marginVertical: size.fixed.regular },
  subText: { ...typo.cardBody1, color: colors.secondaryText },
  dismiss: { justifyContent: 'center', minHeight: 44, marginTop: 5 },
  dismissText: { ...typo.button3, color: colors.secondaryText },
});
