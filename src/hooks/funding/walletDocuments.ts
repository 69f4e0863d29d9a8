import { graphql } from '@/api/graphql/graphql';

export const GET_WALLET = graphql(`
  query getWallet($input: AccountWalletInput!) {
    getWallet(input: $input) {
      creditCards {
        cardType
        cardProcesser
        cardholderName
        lastFourDigits
        expirationMonth
        expirationYear
        createdAt
        country
        updatedAt
        cardStatus
        bankCardId
        authChargeVerified
        limitedTierSpent
        limitedTierLevel
        restrictionStatus
        userVerificationsByBankCardIdList(first: 20) {
          status
        }
        bankChargeVerificationsByBankCardIdList(first: 20) {
          bankChargeExpiry
          failedAttempts
        }
        userAddressByBillingAddressId {
          addressId
          streetAddressLine1
          streetAddressLine2
          city
          country
          state
          postalCode
        }
        preferredMccId
        nickname
      }
      achAccounts {
        type
        bankAccountId
        plaidCredentialId
        bankInstitutionAuthId
        authChargeBackupPaymentMethod
        address: userAddressByBillingAddressId {
          addressId
          streetAddressLine1
          streetAddressLine2
          city
          country
          state
          postalCode
        }
        bank: plaidCredentialByPlaidCredentialId {
          logo: institutionLogo
          name: institutionName
          loginExpired
        }
        bankInstitution: bankInstitutionAuthByBankInstitutionAuthId {
          logo: platformInstitutionLogo
          name: platformInstitutionName
          status: authStatus
        }
        lastFour
        status
        accountName
        limitedTierSpent
        limitedTierLevel
        restrictionStatus
        nickname
        createdAt
        updatedAt
      }
      paypalAccounts {
        status
        email
        paypalVaultId
        limitedTierSpent
        limitedTierLevel
        restrictionStatus
      }
      plaidLinked
      venmoLinked
      blockedPaymentTypes
      preferredPaymentMethods {
        payment_method_id
        payment_method_type
        payment_method_role
        system_created
      }
    }
  }
`);

export const ADD_ACH_ACCOUNT = graphql(`
  mutation addNewAchAccount($input: AddNewAchAccountInput!) {
    addNewAchAccount(input: $input) {
      bankAccountId
      authChargeBackupPaymentMethod
      plaidCredentialId
      bank: plaidCredentialByPlaidCredentialId {
        logo: institutionLogo
        loginExpired
      }
      lastFour
      status
      accountName
      address: userAddressByBillingAddressId {
        addressId
      }
      limitedTierSpent
      limitedTierLevel
      restrictionStatus
    }
  }
`);
