/*
 * Sums up the network in a card: the first person's user name, how many more there are, and a few
 * overlapping avatars. The names and avatars come from the loaded part of the list, while the
 * count comes from total, so the two need not agree in length. AvatarStack is exported and can be
 * used without the card.
 */
import { StyleSheet, View } from 'react-native';
import { PersonAvatar } from '@/components/avatars/PersonAvatar';
import { ForwardCircle } from '@/components/lists/ForwardCircle';
import { Text } from '@/components/primitives/Text';
import type { DescendantUser } from '@/hooks/network/useInMyNetworkList';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

interface NetworkUsersCardProps {
  title: string;
  network: readonly DescendantUser[];
  /** Of the whole network, of which only a part is loaded. Not known yet while it is missing. */
  total: number | undefined;
}

/** Some of the people in the network. What it stands on takes the press. */
export function NetworkUsersCard({ title, network, total }: NetworkUsersCardProps) {
  const [first] = network;
  // The person named is taken off the total: 12 gives " + 11 more" and 1 gives " + 0 more". The
  // lower bound keeps a total of 0 from turning into -1, and an unknown total adds nothing.
  const others = total === undefined ? '' : ` + ${Math.max(total - 1, 0)} more`;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text style={typo.title4}>{title}</Text>
        <ForwardCircle isOnCard />
      </View>
      <Text textColor={colors.secondaryText} style={typo.cardBody3}>
        {first ? `${first.userName || 'A Zelto member'}${others}` : 'No one in your network yet'}
      </Text>
      <AvatarStack avatarStack={network} />
    </View>
  );
}

interface AvatarStackProps {
  avatarStack: readonly DescendantUser[];
  hasBorder?: boolean;
  /**
   * Called side inside the component, because size there is the theme's import.
   */
  size?: number;
  onPress?: () => void;
}

/** The first three, one over the other. */
export function AvatarStack({ avatarStack, hasBorder = true, size: side = 32, onPress }: AvatarStackProps) {
  return (
    <View style={styles.stack}>
      {avatarStack.slice(0, 3).map((person) => (
        <PersonAvatar
          key={person.userId}
          person={person}
          size={side}
          hasBorder={hasBorder}
          onPress={onPress}
          containerStyle={styles.avatar}
        />
      ))}
    </View>
  );
}

/**
 * Each avatar is pulled left by this much, and the stack's padding of the same amount makes up for
 * the first one. At a width of 32 they start at 0, 22 and 44. Both styles must use the same value,
 * or the first avatar leaves the edge of the row.
 */
const OVERLAP = 10;

const styles = StyleSheet.create({
  card: {
    gap: size.fixed.extraSmall,
    padding: size.fixed.small,
    borderRadius: 10,
    backgroundColor: colors.quarla.functional.black_500,
  },
  row: { ...layout.row.init, ...layout.row.vCenter, justifyContent: 'space-between' },
  stack: { ...layout.row.init, paddingLeft: OVERLAP },
  avatar: { marginLeft: -OVERLAP },
});
