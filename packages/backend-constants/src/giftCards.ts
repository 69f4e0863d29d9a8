/** Gift cards, their stock and their suppliers. */

import { names } from './names';

/**
 * `GiftCardStatus` is written out because one value holds a space: `NOT_ACTIVE` stands for 'NOT
 * ACTIVE', which `names` cannot produce under a key with an underscore. Code that compares with
 * the key text instead of the value misses exactly that status. The other two tables have values
 * equal to their keys, and 'DIGITALANDPHYSICAL' is one word without separators.
 */
export const giftCards = {
  GiftCardStatus: {
    ACTIVE: 'ACTIVE',
    NOT_ACTIVE: 'NOT ACTIVE',
    ARCHIVED: 'ARCHIVED',
    RESTRICTED: 'RESTRICTED',
  },
  GiftCardType: names('DIGITAL', 'PHYSICAL', 'DIGITALANDPHYSICAL'),
  GiftCardCompletionStatus: names('COMPLETED', 'PENDING', 'FAILED'),
} as const;

/**
 * All of these go through `names`, so renaming a member also changes the text that is compared
 * with the backend's. To rename only the key, write the pair out as `GiftCardStatus` does.
 */
export const giftCardWarehouse = {
  GCWarehouseStatus: names(
    'LOADED',
    'SOLD',
    'RESERVED',
    'RELOADED',
    'REMOVED',
    'EXPIRED',
    'PENDING_REFUND',
    'REFUNDED',
  ),
} as const;

/**
 * The keys keep the vendors' mixed spelling, so case and separators matter: 'NGC_One' and
 * 'eGifter-B2B' are matched as they stand, and the latter needs bracket access because of its
 * hyphen. `Lithic` is the one key whose value differs, 'LITHIC'. Look a vendor up by value, since
 * a lookup by key with the received text would fail for that one.
 */
export const giftCardVendors = {
  VendorNames: {
    WeGift: 'WeGift',
    WeGift_ND_CRDT: 'WeGift_ND_CRDT',
    Runa: 'Runa',
    Neocurrency: 'Neocurrency',
    NGC: 'NGC',
    NGC_One: 'NGC_One',
    eGifter: 'eGifter',
    'eGifter-B2B': 'eGifter-B2B',
    CitadelTools: 'CitadelTools',
    CitadelTools_Zelto_Warehouse: 'CitadelTools_Zelto_Warehouse',
    BlackHawk: 'BlackHawk',
    BlackHawk_B2C: 'BlackHawk_B2C',
    BlackHawk_Exclusive: 'BlackHawk_Exclusive',
    BlackHawk_Core_B2B: 'BlackHawk_Core_B2B',
    BlackHawk_Core_B2C: 'BlackHawk_Core_B2C',
    iPayYou: 'iPayYou',
    TangoCard: 'TangoCard',
    EZPIN: 'EZPIN',
    Empyr: 'Empyr',
    Rewards_Cloud: 'Rewards_Cloud',
    SVS: 'SVS',
    InComm_B2B: 'InComm_B2B',
    InComm_B2C: 'InComm_B2C',
    CxLoyalty: 'CxLoyalty',
    CitadelTools_V2: 'CitadelTools_V2',
    I2C: 'I2C',
    Tillo: 'Tillo',
    PaymentUSA: 'PaymentUSA',
    Lithic: 'LITHIC',
    HIGHNOTE: 'HIGHNOTE',
    HIGHNOTE_TRANSPECOS: 'HIGHNOTE_TRANSPECOS',
    HIGHNOTE_SUTTON: 'HIGHNOTE_SUTTON',
    HIGHNOTE_CFSB: 'HIGHNOTE_CFSB',
    HIGHNOTE_GBANK: 'HIGHNOTE_GBANK',
    HIGHNOTE_ACB: 'HIGHNOTE_ACB',
    HIGHNOTE_FINWISE: 'HIGHNOTE_FINWISE',
    STRIPE_CELTIC: 'STRIPE_CELTIC',
    MARQETA: 'MARQETA',
    MARQETA_PATHWARD_MASTERCARD: 'MARQETA_PATHWARD_MASTERCARD',
    CitadelTools_Resale_Warehouse: 'CitadelTools_Resale_Warehouse',
    Ncentiva: 'Ncentiva',
    Zelto_Internal_GC_Warehouse: 'Zelto_Internal_GC_Warehouse',
  },
} as const;
