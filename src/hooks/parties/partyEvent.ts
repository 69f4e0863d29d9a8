import type { PurchasePartyRecord } from '@/store/records/parties';
import { utcStamp } from '@/utils/dates';
import { partyLink } from './partyInvitation';
import { topRateOf } from './partyRates';
import type { PartyEvent } from './useAddToCalendar';

/** What a party is in the phone's calendar, with the highest rate that it may reach. */
export function partyEvent(party: PurchasePartyRecord): PartyEvent {
  const { exclusive_rate_id: id, merchant_name, name, start_date, end_date } = party;
  const highestRate = topRateOf(party);
  return {
    id,
    title: `${merchant_name ? `${merchant_name}’s ` : ''}${name}${highestRate == null ? '' : ` - ${highestRate}% cashback`}`,
    startDate: start_date ? utcStamp(start_date) : '',
    endDate: end_date ? utcStamp(end_date) : '',
    notes: party.party_description,
    url: partyLink(id),
  };
}
