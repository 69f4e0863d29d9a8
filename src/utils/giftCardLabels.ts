const kinds = new Map([
  ['PHYSICAL', 'In-Store'],
  ['ONLINE', 'Online only'],
  ['ONLINEANDPHYSICAL', 'In-Store & Online'],
]);

/** Where a merchant's gift card can be used. */
export function getGCType(kind: string | null | undefined): string {
  return kinds.get(kind ?? '') ?? 'Online';
}

export function getOfferType(kind: string | null | undefined): string[] | undefined {
  return kind === 'Physical' ? ['In-Store'] : undefined;
}

const visaPrepaidOffers = ['VVUSD17', 'VISA-STANDARD-ONE-CLICK-T2-E-USD', 'U227848', 'U099930'];

/** Visa prepaid cards are sold like gift cards, but as a limited offer. */
export function checkVisaPrepaidByOfferStoreId(storeId: string | null | undefined): boolean {
  return visaPrepaidOffers.includes(storeId ?? '');
}
