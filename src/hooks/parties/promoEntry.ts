import type { PartyPromo } from '@/store/records/parties';

/** Opens the featured parties. The carousel knows it by its name. */
export const promoEntry: PartyPromo = {
  name: 'Zelto Parties',
  subtitle: 'Earn more together',
  end_date: 'jan 0 0000',
  is_featured: true,
  party_media: {
    featured_image: [{ url: require('../../../assets/images/quarla/backgrounds/cake-background.png') }],
  },
};
