/*
 * Draws one person of the network as a pressable list item with avatar, full name and a second
 * line, and reports a press with that person's user id.
 */
import { StyleSheet } from 'react-native';
import { PersonAvatar } from '@/components/avatars/PersonAvatar';
import { AvatarListItem } from '@/components/lists/AvatarListItem';
import { ListItemSideElement } from '@/components/lists/ListItemSideElement';
import type { DescendantUser } from '@/hooks/network/useInMyNetworkList';
import { size } from '@/theme/size';
import { joinNames } from '@/utils/names';

interface NetworkUserRowProps {
  user: DescendantUser;
  /** In place of the user name. */
  subtitle?: string;
  onPress: (userId: string) => void;
}

/** Somebody in the network. */
export function NetworkUserRow({ user, subtitle, onPress }: NetworkUserRowProps) {
  const { userId, firstName, lastName, userName } = user;
  return (
    <AvatarListItem
      socialAvatar={<PersonAvatar size={40} person={user} />}
      leftElement={
        <ListItemSideElement
          title={joinNames(firstName, lastName)}
          subtitle={subtitle ?? (userName ? `@${userName}` : undefined)}
        />
      }
      styleOverride={{ container: styles.row }}
      onPress={() => onPress(userId)}
    />
  );
}

const styles = StyleSheet.create({ row: { paddingVertical: size.fixed.extraSmall } });
