import { Refusal } from '../refusal.ts';
import { linksOfAccount } from './accounts.ts';
import { seedId } from './ids.ts';
import { findByLogin, normalPhone } from './members.ts';
import { merchants } from './merchants.ts';
import { signPhoneChange } from './sessions.ts';
import type { World } from './world.ts';

/** The links that reach the app from outside. */
export interface LinkRequest {
  kind: 'invite' | 'party' | 'merchant' | 'gift-card' | 'screen' | 'phone-change';
  /** Whose invitation, or whose number changes. */
  login?: string;
  screen?: string;
  phoneNumber?: string;
}

/** A link's parameters as the attribution service hands them to the app. */
export async function linkParams(world: World, request: LinkRequest): Promise<Record<string, unknown>> {
  const member = findByLogin(world, request.login ?? 'ada@zelto.test');
  if (!member) throw new Refusal(404, `No member ${request.login}.`);

  switch (request.kind) {
    case 'invite': {
      const [link] = linksOfAccount(world, member.accountId);
      return {
        '~stage': 'Inviting new user',
        '~feature': 'referrals',
        referral_link_id: link?.referralLinkId,
        referral_code: link?.referralCode,
        user_full_name: `${member.firstName}_${member.lastName}`,
        firstName: member.firstName,
        lastName: member.lastName,
        seat_id: link?.seatId,
      };
    }
    case 'party':
      return { ERId: seedId('party') };
    case 'merchant':
      return { GCMId: merchants[0]?.merchantId };
    case 'gift-card':
      return { GCId: seedId('gift card') };
    case 'screen':
      return { screen: request.screen || 'Wallet' };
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
