import { Refusal } from '../refusal.ts';
import { accountOf, avatarUrl, linksOfAccount, type ReferralLink } from './accounts.ts';
import { seedId } from './ids.ts';
import { memberBehind, normalPhone, requireLogin } from './members.ts';
import { merchants } from './merchants.ts';
import { signPhoneChange } from './sessions.ts';
import type { World } from './world.ts';

/** The links that reach the app from outside. */
export interface LinkRequest {
  kind: 'invite' | 'party' | 'party-invite' | 'merchant' | 'gift-card' | 'screen' | 'phone-change';
  /** Whose invitation, or whose number changes. */
  login?: string;
  screen?: string;
  /** The account that a screen or a party is about. */
  accountId?: string;
  phoneNumber?: string;
}

/** Who invites with a link, and for which business if it is one's. */
export function inviterOf(world: World, link: ReferralLink) {
  const accountId = world.seats.get(link.seatId)?.seatOwnerId;
  const member = memberBehind(world, accountId);
  if (!member) throw new Error(`Nobody invites with ${link.referralCode}`);
  return { member, business: member.businesses.find((business) => business.accountId === accountId) };
}

/** `partyId` invites to a party as well. */
export function invitation(
  world: World,
  link: ReferralLink,
  host: string,
  partyId?: string,
): Record<string, unknown> {
  const { member, business } = inviterOf(world, link);
  const picture = avatarUrl(host, accountOf(world, business?.accountId ?? member.accountId));
  return {
    '~stage': 'Inviting new user',
    '~feature': 'referrals',
    referral_link_id: link.referralLinkId,
    referral_code: link.referralCode,
    user_full_name: `${member.firstName}_${member.lastName}`,
    firstName: member.firstName,
    lastName: member.lastName,
    seat_id: link.seatId,
    ...(business && { business_name: business.businessName }),
    ...(picture && { account_avatar_url: picture }),
    ...(partyId && { ERId: partyId }),
  };
}

/** A link's parameters as the attribution service hands them to the app. */
export async function linkParams(
  world: World,
  host: string,
  request: LinkRequest,
): Promise<Record<string, unknown>> {
  const member = requireLogin(world, request.login ?? 'ada@zelto.test');

  const about = request.accountId ? { accountId: request.accountId } : {};

  switch (request.kind) {
    case 'invite':
    case 'party-invite': {
      const [link] = linksOfAccount(world, member.accountId);
      if (!link) throw new Refusal(404, `${request.login} has no invitation.`);
      return invitation(world, link, host, request.kind === 'party-invite' ? seedId('party') : undefined);
    }
    case 'party':
      return { ERId: seedId('party'), ...about };
    case 'merchant':
      return { GCMId: merchants[0]?.merchantId };
    case 'gift-card':
      return { GCId: seedId('gift card') };
    case 'screen':
      return { screen: request.screen || 'Wallet', ...about };
    case 'phone-change': {
      const phoneNumber = normalPhone(request.phoneNumber ?? '+1 213 555 0199');
      if (!phoneNumber) throw new Refusal(400, 'Not a phone number.');
      return {
        '~stage': 'Update user phone number.',
        source: 'branch',
        phoneNumber,
        jwtToken: await signPhoneChange(member, phoneNumber),
      };
    }
    default:
      throw new Refusal(400, `No link of the kind ${request.kind}.`);
  }
}

/** Starts the app in a browser with a link's parameters. */
export const addressWith = (appUrl: string, params: Record<string, unknown>) =>
  `${appUrl}/?link=${encodeURIComponent(JSON.stringify(params))}`;
