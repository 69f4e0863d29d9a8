/*
 * Draws one account as a box with its avatar, name and type, announced as a radio button. The
 * caller holds all state: the right side has a spinner while loading, a ForwardCircle when the
 * account is not selected, and otherwise nothing. A selected row also gets a gradient frame, laid
 * over the box so that the size of the row stays the same.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { BorderGradient } from '@/components/gradients/BorderGradient';
import { ForwardCircle } from '@/components/lists/ForwardCircle';
import { Row } from '@/components/lists/Row';
import { Spinner } from '@/components/panels/Spinner';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface AccountSelectorRowProps {
  displayName?: string | null;
  /**
   * Also shown: "Business" gives the line "Business Account".
   */
  type: 'Personal' | 'Business';
  /** Picks the colour behind the initials. */
  userId?: string | null;
  avatarUrl?: string | null;
  /**
   * May be true together with isLoading, as a choice is marked when it starts; the spinner shows
   * in that case.
   */
  isSelected: boolean;
  isLoading: boolean;
  onPress: () => void;
}

export function AccountSelectorRow({
  displayName,
  type,
  userId,
  avatarUrl,
  isSelected,
  isLoading,
  onPress,
}: AccountSelectorRowProps) {
  return (
    <View>
      <Row
        accessibilityRole="radio"
        accessibilityState={{ checked: isSelected }}
        busy={isLoading}
        onPress={onPress}
        containerStyle={styles.box}
        left={
          <Avatar
            size={40}
            firstName={displayName}
            userId={userId}
            uri={avatarUrl}
            containerStyle={styles.avatar}
          />
        }
        right={
          isLoading ? <Spinner type="Circle" size={20} color={grey} /> : !isSelected && <ForwardCircle />
        }
      >
        <Text numberOfLines={1} style={styles.name}>
          {displayName}
        </Text>
        <Text style={styles.type}>{`${type} Account`}</Text>
      </Row>
      {isSelected && (
        <View style={styles.frame}>
          <BorderGradient theme="multi2" direction="secondaryGradient" style={styles.line} />
        </View>
      )}
    </View>
  );
}

const { black_100, black_300: grey, white } = colors.quarla.functional;
/**
 * Shared by the box and the frame over it, so that their corners meet.
 */
const RADIUS = 15;

/**
 * The frame covers the whole row and must let touches through, or a selected row could not be
 * pressed.
 */
const styles = StyleSheet.create({
  box: {
    height: 83,
    paddingHorizontal: size.fixed.regular,
    borderRadius: RADIUS,
    backgroundColor: black_100,
  },
  avatar: { marginRight: size.fixed.small },
  frame: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  line: { flex: 1, borderWidth: 2, borderRadius: RADIUS },
  name: { ...typo.title4, color: white },
  type: { ...typo.s4, color: grey },
});
