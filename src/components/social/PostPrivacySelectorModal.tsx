import { StyleSheet } from 'react-native';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { PrivacySettingSelect, type PrivacySettingSelectProps } from './PrivacySettingSelect';
import { PURCHASE_PRIVACY_SETTING, type UserPrivacySetting } from './privacySettings';

export interface PostPrivacySelectorModalProps {
  isVisible: boolean;
  setIsVisible: (isVisible: boolean) => void;
  postPrivacySelectedState: PrivacySettingSelectProps['privacySettingState'];
}

/**
 * Asks before a payment who will see the post that it makes. A tap on what is marked is a choice too: the mark only tells what is
 * usual, and another phone may be changing that.
 */
export function PostPrivacySelectorModal({
  isVisible,
  setIsVisible,
  postPrivacySelectedState: [current, choose],
}: PostPrivacySelectorModalProps) {
  const close = () => setIsVisible(false);
  function chooseAndClose(setting: UserPrivacySetting) {
    choose(setting);
    close();
  }
  return (
    <BottomSheet aria-label="Who can see this?" isVisible={isVisible} onClose={close}>
      <Text center accessibilityRole="header" style={typo.h7}>
        Who can see this?
      </Text>
      <Text center style={styles.text}>
        This payment will generate a post on your profile, displaying the merchant and earnings. Select your
        post privacy.
      </Text>
      <PrivacySettingSelect
        privacySettings={PURCHASE_PRIVACY_SETTING}
        privacySettingState={[current, chooseAndClose]}
      />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  text: {
    ...typo.subtitle3,
    alignSelf: 'center',
    maxWidth: 335,
    marginVertical: size.fixed.extraSmall,
    color: colors.secondaryText,
  },
});
