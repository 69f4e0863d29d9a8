import { graphql, type ResultOf } from '@/api/graphql/graphql';

const cardFundingFields = `
  bankAccountId
  bankInstitutionAuthId
  status
  type
  accountName
  lastFour
  nickname
  bank: plaidCredentialByPlaidCredentialId {
    name: institutionName
    logo: institutionLogo
    loginExpired
  }
  bankInstitution: bankInstitutionAuthByBankInstitutionAuthId {
    name: platformInstitutionName
    logo: platformInstitutionLogo
  }
`;

/** The card itself: its number's end, its limit, and what it charges. */
export const VIRTUAL_CARD_DETAILS_FRAGMENT = `
  virtualCardId
  status
  virtualCardLast4
  expiryMonth
  expiryYear
  initialAmount
  usedAmount
  expiresAt
  appleWalletEnabled
  googleWalletEnabled
  virtualCardAsaSettingsByVirtualCardIdList(first: 1) {
    bankAccountId
    paymentMethod
    lockDate
  }
`;

/** A one-time card with all that it came with: its order, what funds it, and its offer. */
export const VIRTUAL_CARD_PURCHASE_DETAILS_FRAGMENT = graphql(`
  fragment VirtualCardPurchaseDetails on UserPurchase {
    purchaseId
    purchaseDisplayId
    type
    status
    purchaseAmount
    clearingAmount
    vidazavuAmount
    paymentMethod
    transactionDate
    processedDate
    purchaserSeatId
    purchaserUserId
    paypalVaultId
    seat_reward_value: seatRewardValue
    virtualCardByVirtualCardId {
      ${VIRTUAL_CARD_DETAILS_FRAGMENT}
    }
    bankAccountByBankAccountId {
      ${cardFundingFields}
    }
    bankCardByPurchaseBankCardId {
      bankCardId
      cardType
      cardProcesser
      lastFourDigits
    }
    achTransactionsByPurchaseIdList(first: 1) {
      achStatus
      backupPaymentStatus
      bankAccountByBankAccountId {
        ${cardFundingFields}
      }
      bankCardByBackupBankCardId {
        bankCardId
        cardType
        cardProcesser
        lastFourDigits
      }
    }
    offerByPurchaseOfferId {
      offerId
      offerRatesByOfferIdList(first: 1, filter: { platformChannel: { equalTo: MOBILE_APP } }) {
        displayBoostReward
        boostRewardValue
        maxUserRewardValue
      }
      merchantByOfferingMerchantId {
        merchantId
        name
        logoUrl
      }
      vendorByOfferingVendorId {
        vendorId
        name
      }
    }
    refundByPurchaseId {
      refundId
      status
    }
  }
`);

/** What a shop took from a card, or tried to take. */
export const VIRTUAL_CARD_TRANSACTION_ACTIVITY_FRAGMENT = `
  transactionDate
  transactionStatus
  merchantName
  descriptor
  merchantLogo
  merchantId
  originalCurrencyCode
  originalCurrencyAmount
  bankAccount {
    bankAccountId
    accountName
    lastFour
  }
  bankCard {
    bankCardId
    cardProcesser
    lastFourDigits
  }
`;

export const USER_VIRTUAL_CARD_SETTINGS_FRAGMENT = `
  defaultCardBalance
`;

export type VirtualCardPurchase = ResultOf<typeof VIRTUAL_CARD_PURCHASE_DETAILS_FRAGMENT>;
