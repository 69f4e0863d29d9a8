import { SocialAvatar, type SocialAvatarProps } from './SocialAvatar';

interface PersonAvatarProps
  extends Omit<SocialAvatarProps, 'primaryUrl' | 'primaryName' | 'primaryUserId' | 'subUrl'> {
  person: {
    userId?: string | null;
    firstName?: string | null;
    accountByOwnedAccountId?: { accountAvatarUrl?: string | null } | null;
  };
}

/** The avatar of somebody in a party or in the network. The social feed has records of another shape. */
export const PersonAvatar = ({ person, ...avatar }: PersonAvatarProps) => (
  <SocialAvatar
    {...avatar}
    primaryUserId={person.userId}
    primaryName={person.firstName}
    primaryUrl={person.accountByOwnedAccountId?.accountAvatarUrl}
  />
);
