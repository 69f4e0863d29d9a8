import { DarkPage } from '@/components/page/DarkPage';
import { useRoute } from '@/hooks/app/navigationHooks';
import { PartyInvite } from './PartyInvite';

export interface InviteLinkParams {
  /** Of the party. */
  id: string;
  type: string;
}

/** Where a friend's link leads. So far friends only invite to parties. */
export function InviteLinkPage() {
  const { id, type } = useRoute<'InviteLinkPage'>().params;
  return type === 'PARTY' ? <PartyInvite partyId={id} /> : <DarkPage />;
}
