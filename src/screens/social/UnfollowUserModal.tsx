/*
 * Asks in a bottom sheet before a member is unfollowed. The caller owns the visibility and passes
 * it as a pair of value and setter. The red line unfollows and closes, while Cancel and the
 * sheet's own onClose only close.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { BottomSheet } from '@/components/modals/BottomSheet';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

export interface UnfollowUserModalProps {
  visibleState: readonly [boolean, (isVisible: boolean) => void];
  unfollow: () => void;
  /**
   * Without the "@". When it is null or empty, the line says just "Unfollow".
   */
  username?: string | null;
}

export function UnfollowUserModal({
  visibleState: [isVisible, setIsVisible],
  unfollow,
  username,
}: UnfollowUserModalProps) {
  const close = () => setIsVisible(false);
  return (
    <BottomSheet aria-label="Unfollow" isVisible={isVisible} onClose={close}>
      <Text center accessibilityRole="header" style={typo.h7}>
        Unfollow
      </Text>
      <Touchable
        onPress={() => {
          // It returns nothing to wait for, so the sheet closes at once, whatever comes of the
          // request.
          unfollow();
          close();
        }}
        style={styles.line}
      >
        <Text center numberOfLines={1} textColor={colors.red_100} style={typo.title4}>
          {username ? `Unfollow @${username}` : 'Unfollow'}
        </Text>
      </Touchable>
      <RuleDivider size="sm" />
      <Button theme="blue" title="Cancel" onPress={close} containerStyle={styles.cancel} />
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  line: { ...layout.center, height: 65 },
  cancel: { marginTop: size.fixed.regular },
});
