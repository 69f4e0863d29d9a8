// Written by `npm run schema`.
export type introspection = {
  name: never;
  query: 'Query';
  mutation: 'Mutation';
  subscription: never;
  types: {
    'Account': { kind: 'OBJECT'; name: 'Account'; fields: {
      'accountAvatarUrl': { name: 'accountAvatarUrl'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'accountId': { name: 'accountId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'accountNetworkMembershipsByAccountIdList': { name: 'accountNetworkMembershipsByAccountIdList'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeAccountNetworkMembership'; ofType: null; }; }; }; } };
      'achTransactionsCount': { name: 'achTransactionsCount'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; } };
      'createdAt': { name: 'createdAt'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; }; } };
      'favoriteMerchantsByAccountIdList': { name: 'favoriteMerchantsByAccountIdList'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeAccountFavoriteMerchant'; ofType: null; }; }; } };
      'networkCompressionExemptionEventByNetworkCompressionExemptionEventId': { name: 'networkCompressionExemptionEventByNetworkCompressionExemptionEventId'; type: { kind: 'OBJECT'; name: 'SomeNetworkCompressionExemptionEvent'; ofType: null; } };
      'networkDescendantsUsersList': { name: 'networkDescendantsUsersList'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'User'; ofType: null; }; }; }; } };
      'nextNetworkCompressionDate': { name: 'nextNetworkCompressionDate'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'referralLinksGosByAccountIdList': { name: 'referralLinksGosByAccountIdList'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeReferralLink'; ofType: null; }; }; }; } };
      'seatsBySeatOwnerIdList': { name: 'seatsBySeatOwnerIdList'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'Seat'; ofType: null; }; }; }; } };
      'usersByOwnedAccountIdList': { name: 'usersByOwnedAccountIdList'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'User'; ofType: null; }; }; }; } }; }; };
    'AccountNetworkMembershipFilter': { kind: 'INPUT_OBJECT'; name: 'AccountNetworkMembershipFilter'; isOneOf: false; inputFields: [{ name: 'membershipMonth'; type: { kind: 'INPUT_OBJECT'; name: 'MembershipMonthFilter'; ofType: null; }; defaultValue: null }]; };
   
      'AccountNetworkMembershipsOrderBy': { name: 'AccountNetworkMembershipsOrderBy'; enumValues: 'MEMBERSHIP_MONTH_DESC'; };
    'AccountWalletInput': { kind: 'INPUT_OBJECT'; name: 'AccountWalletInput'; isOneOf: false; inputFields: [{ name: 'accountId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'userId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }]; };
    'AddBTPayMethodInput': { kind: 'INPUT_OBJECT'; name: 'AddBTPayMethodInput'; isOneOf: false; inputFields: [{ name: 'userId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'methodType'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }, { name: 'paymentNonce'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }]; };
    'AddNewAchAccountInput': { kind: 'INPUT_OBJECT'; name: 'AddNewAchAccountInput'; isOneOf: false; inputFields: [{ name: 'publicToken'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }, { name: 'metadata'; type: { kind: 'SCALAR'; name: 'JSON'; ofType: null; }; defaultValue: null }]; };
   
      'AmlStatus': { name: 'AmlStatus'; enumValues: 'PASS' | 'PENDING_DOCUMENTS' | 'INVESTIGATION' | 'INTERNAL_INVESTIGATION' | 'REVIEW' | 'FAIL' | 'SPOT_CHECK'; };
    'Boolean': unknown;
    'BooleanFilter': { kind: 'INPUT_OBJECT'; name: 'BooleanFilter'; isOneOf: false; inputFields: [{ name: 'equalTo'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; defaultValue: null }]; };
    'CancelVirtualCardInput': { kind: 'INPUT_OBJECT'; name: 'CancelVirtualCardInput'; isOneOf: false; inputFields: [{ name: 'virtualCardId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }]; };
    'CardLinkedOffer': { kind: 'OBJECT'; name: 'CardLinkedOffer'; fields: {
      'capType': { name: 'capType'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'cardLinkedOfferId': { name: 'cardLinkedOfferId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'highlightedRequirements': { name: 'highlightedRequirements'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'isArchived': { name: 'isArchived'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } };
      'promoBaseReward': { name: 'promoBaseReward'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'promoMaxCap': { name: 'promoMaxCap'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'promoReward': { name: 'promoReward'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'promoStatus': { name: 'promoStatus'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'status': { name: 'status'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'userReward': { name: 'userReward'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } }; }; };
   
      'CardLinkedOffersOrderBy': { name: 'CardLinkedOffersOrderBy'; enumValues: 'CREATED_AT_DESC'; };
    'CashBalanceDeposit': { kind: 'OBJECT'; name: 'CashBalanceDeposit'; fields: {
      'achTransactionsByCashBalanceDepositIdList': { name: 'achTransactionsByCashBalanceDepositIdList'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeAchTransaction'; ofType: null; }; }; } };
      'bankAccountByBankAccountId': { name: 'bankAccountByBankAccountId'; type: { kind: 'OBJECT'; name: 'SomeBankAccount'; ofType: null; } };
      'bankCardByBankCardId': { name: 'bankCardByBankCardId'; type: { kind: 'OBJECT'; name: 'SomeBankCard'; ofType: null; } };
      'cashBalanceDepositId': { name: 'cashBalanceDepositId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'cashBalanceDepositType': { name: 'cashBalanceDepositType'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'cashBalanceSettlementsByCashBalanceDepositIdList': { name: 'cashBalanceSettlementsByCashBalanceDepositIdList'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeCashBalanceSettlement'; ofType: null; }; }; } };
      'clearedDate': { name: 'clearedDate'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'depositAmount': { name: 'depositAmount'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'depositDisplayId': { name: 'depositDisplayId'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'depositFee': { name: 'depositFee'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'expectedClearedDate': { name: 'expectedClearedDate'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'merchantCategoryCodeByMccId': { name: 'merchantCategoryCodeByMccId'; type: { kind: 'OBJECT'; name: 'SomeMerchantCategoryCode'; ofType: null; } };
      'p2PTransactionByP2PTransactionId': { name: 'p2PTransactionByP2PTransactionId'; type: { kind: 'OBJECT'; name: 'P2PTransaction'; ofType: null; } };
      'p2PTransactionId': { name: 'p2PTransactionId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'paymentMethodSubType': { name: 'paymentMethodSubType'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'paymentMethodType': { name: 'paymentMethodType'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'paypalByPaypalVaultId': { name: 'paypalByPaypalVaultId'; type: { kind: 'OBJECT'; name: 'SomePaypalAccount'; ofType: null; } };
      'reason': { name: 'reason'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'status': { name: 'status'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'transactionDate': { name: 'transactionDate'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'updatedAt': { name: 'updatedAt'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } }; }; };
    'CashbacksDefault': { kind: 'OBJECT'; name: 'CashbacksDefault'; fields: {
      'accountId': { name: 'accountId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'amount': { name: 'amount'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'applied': { name: 'applied'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; } };
      'cashbackId': { name: 'cashbackId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'createdAt': { name: 'createdAt'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'displayId': { name: 'displayId'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'offerByOfferId': { name: 'offerByOfferId'; type: { kind: 'OBJECT'; name: 'Offer'; ofType: null; } };
      'offerId': { name: 'offerId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'purchaseId': { name: 'purchaseId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'purchasingDate': { name: 'purchasingDate'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'seatBySeatId': { name: 'seatBySeatId'; type: { kind: 'OBJECT'; name: 'Seat'; ofType: null; } };
      'seatId': { name: 'seatId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'status': { name: 'status'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'storeId': { name: 'storeId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'type': { name: 'type'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'updatedAt': { name: 'updatedAt'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'userId': { name: 'userId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'userPurchaseByPurchaseId': { name: 'userPurchaseByPurchaseId'; type: { kind: 'OBJECT'; name: 'UserPurchase'; ofType: null; } }; }; };
   
      'ChallengeRewardType': { name: 'ChallengeRewardType'; enumValues: 'CASH' | 'VOUCHER' | 'GIFT_CARD_PREPAYMENT'; };
    'ChannelFilter': { kind: 'INPUT_OBJECT'; name: 'ChannelFilter'; isOneOf: false; inputFields: [{ name: 'platformChannel'; type: { kind: 'INPUT_OBJECT'; name: 'PlatformChannelFilter'; ofType: null; }; defaultValue: null }]; };
    'CreateUserAddressInput': { kind: 'INPUT_OBJECT'; name: 'CreateUserAddressInput'; isOneOf: false; inputFields: [{ name: 'addressType'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'ENUM'; name: 'UserAddressType'; ofType: null; }; }; defaultValue: null }, { name: 'street_address_line_1'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }, { name: 'street_address_line_2'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'city'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }, { name: 'state'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }, { name: 'postal_code'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }, { name: 'country'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }]; };
    'CreateUserGroupMembershipInput': { kind: 'INPUT_OBJECT'; name: 'CreateUserGroupMembershipInput'; isOneOf: false; inputFields: [{ name: 'exclusiveRateId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }]; };
    'CustomReferralCodeInput': { kind: 'INPUT_OBJECT'; name: 'CustomReferralCodeInput'; isOneOf: false; inputFields: [{ name: 'seatId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'newReferralCode'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }]; };
    'Datetime': unknown;
    'DatetimeFilter': { kind: 'INPUT_OBJECT'; name: 'DatetimeFilter'; isOneOf: false; inputFields: [{ name: 'lessThan'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; }; defaultValue: null }, { name: 'greaterThan'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; }; defaultValue: null }]; };
    'DeleteBTPayMethodInput': { kind: 'INPUT_OBJECT'; name: 'DeleteBTPayMethodInput'; isOneOf: false; inputFields: [{ name: 'userId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'methodType'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }, { name: 'vaultId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }]; };
    'DeleteBankCardInput': { kind: 'INPUT_OBJECT'; name: 'DeleteBankCardInput'; isOneOf: false; inputFields: [{ name: 'bankCardId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }, { name: 'userId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }, { name: 'accountId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }]; };
    'Deposit': { kind: 'OBJECT'; name: 'Deposit'; fields: {
      'amount': { name: 'amount'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'cashbackVouchersByRewardDepositIdList': { name: 'cashbackVouchersByRewardDepositIdList'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeCashbackVoucher'; ofType: null; }; }; } };
      'category': { name: 'category'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'createdAt': { name: 'createdAt'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'depositId': { name: 'depositId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'exclusiveRateTransactionsByDepositId': { name: 'exclusiveRateTransactionsByDepositId'; type: { kind: 'OBJECT'; name: 'SomeExclusiveRateTransactionsConnection'; ofType: null; } };
      'seatBySeatId': { name: 'seatBySeatId'; type: { kind: 'OBJECT'; name: 'Seat'; ofType: null; } };
      'seatId': { name: 'seatId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'status': { name: 'status'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'type': { name: 'type'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; }; };
    'DepositCashBalanceInput': { kind: 'INPUT_OBJECT'; name: 'DepositCashBalanceInput'; isOneOf: false; inputFields: [{ name: 'bankAccountId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }, { name: 'bankCardId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }, { name: 'paypalVaultId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }, { name: 'BTPaymentNonce'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'BTBilling'; type: { kind: 'SCALAR'; name: 'JSON'; ofType: null; }; defaultValue: null }, { name: 'BTInstrumentType'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'depositAmount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; }; defaultValue: null }, { name: 'seatId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'token'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'BTDeviceData'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'rskfdToken'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }]; };
    'ExclusiveRate': { kind: 'OBJECT'; name: 'ExclusiveRate'; fields: {
      'allowedPaymentMethods': { name: 'allowedPaymentMethods'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; } };
      'availableToPowerUsers': { name: 'availableToPowerUsers'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; } };
      'contributedAmount': { name: 'contributedAmount'; type: { kind: 'SCALAR'; name: 'Money'; ofType: null; } };
      'denominations': { name: 'denominations'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Money'; ofType: null; }; }; } };
      'endDate': { name: 'endDate'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'exclusiveRateId': { name: 'exclusiveRateId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'exclusiveRateTiersByExclusiveRateIdList': { name: 'exclusiveRateTiersByExclusiveRateIdList'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'ExclusiveRateTier'; ofType: null; }; }; }; } };
      'exclusiveRateTransactionsByExclusiveRateIdList': { name: 'exclusiveRateTransactionsByExclusiveRateIdList'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomePartyTransaction'; ofType: null; }; }; }; } };
      'exclusiveRatesMembershipsByExclusiveRateIdList': { name: 'exclusiveRatesMembershipsByExclusiveRateIdList'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeExclusiveRatesMembership'; ofType: null; }; }; }; } };
      'instantRate': { name: 'instantRate'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'isFeatured': { name: 'isFeatured'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; } };
      'isRsvped': { name: 'isRsvped'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; } };
      'name': { name: 'name'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'offerByOfferId': { name: 'offerByOfferId'; type: { kind: 'OBJECT'; name: 'Offer'; ofType: null; } };
      'offerId': { name: 'offerId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'partySettingsByExclusiveRateIdList': { name: 'partySettingsByExclusiveRateIdList'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'PartySetting'; ofType: null; }; }; }; } };
      'partyTotalParticipants': { name: 'partyTotalParticipants'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; } };
      'rsvpStatus': { name: 'rsvpStatus'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'startDate': { name: 'startDate'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'status': { name: 'status'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'totalMaxCap': { name: 'totalMaxCap'; type: { kind: 'SCALAR'; name: 'Money'; ofType: null; } };
      'type': { name: 'type'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } }; }; };
    'ExclusiveRateFilter': { kind: 'INPUT_OBJECT'; name: 'ExclusiveRateFilter'; isOneOf: false; inputFields: [{ name: 'type'; type: { kind: 'INPUT_OBJECT'; name: 'StringFilter'; ofType: null; }; defaultValue: null }, { name: 'startDate'; type: { kind: 'INPUT_OBJECT'; name: 'DatetimeFilter'; ofType: null; }; defaultValue: null }, { name: 'endDate'; type: { kind: 'INPUT_OBJECT'; name: 'DatetimeFilter'; ofType: null; }; defaultValue: null }]; };
    'ExclusiveRateTier': { kind: 'OBJECT'; name: 'ExclusiveRateTier'; fields: {
      'minAmount': { name: 'minAmount'; type: { kind: 'SCALAR'; name: 'Money'; ofType: null; } };
      'rewardRatePercent': { name: 'rewardRatePercent'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'status': { name: 'status'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'tierNumber': { name: 'tierNumber'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } }; }; };
   
      'ExclusiveRateTiersOrderBy': { name: 'ExclusiveRateTiersOrderBy'; enumValues: 'TIER_NUMBER_ASC'; };
   
      'ExclusiveRatesOrderBy': { name: 'ExclusiveRatesOrderBy'; enumValues: 'START_DATE_DESC' | 'END_DATE_DESC'; };
    'FiveDollarMilestoneCompleteInput': { kind: 'INPUT_OBJECT'; name: 'FiveDollarMilestoneCompleteInput'; isOneOf: false; inputFields: [{ name: 'seatId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'accountId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'milestoneType'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }]; };
    'Float': unknown;
    'GetAccountBalanceInput': { kind: 'INPUT_OBJECT'; name: 'GetAccountBalanceInput'; isOneOf: false; inputFields: [{ name: 'accountId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }]; };
    'GetAccountLifetimeTransactionalStatsInput': { kind: 'INPUT_OBJECT'; name: 'GetAccountLifetimeTransactionalStatsInput'; isOneOf: false; inputFields: [{ name: 'accountId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }]; };
    'GetAccountNetworkQualificationInput': { kind: 'INPUT_OBJECT'; name: 'GetAccountNetworkQualificationInput'; isOneOf: false; inputFields: [{ name: 'dateTime'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; }; defaultValue: null }]; };
    'GetAccountStatisticsInput': { kind: 'INPUT_OBJECT'; name: 'GetAccountStatisticsInput'; isOneOf: false; inputFields: [{ name: 'accountId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }]; };
    'GetAccountTransactionHistoryInput': { kind: 'INPUT_OBJECT'; name: 'GetAccountTransactionHistoryInput'; isOneOf: false; inputFields: [{ name: 'offset'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; defaultValue: null }, { name: 'limit'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; defaultValue: null }, { name: 'purchaseStatus'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'depositCategoryToFilterOut'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }]; };
    'GetAccountTransactionHistoryPayload': { kind: 'OBJECT'; name: 'GetAccountTransactionHistoryPayload'; fields: {
      'cashDeposit': { name: 'cashDeposit'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'CashBalanceDeposit'; ofType: null; }; }; } };
      'deposits': { name: 'deposits'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'Deposit'; ofType: null; }; }; } };
      'purchase': { name: 'purchase'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'UserPurchase'; ofType: null; }; }; } };
      'withdraw': { name: 'withdraw'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'Withdraw'; ofType: null; }; }; } }; }; };
    'GetAccountUserSeatsInput': { kind: 'INPUT_OBJECT'; name: 'GetAccountUserSeatsInput'; isOneOf: false; inputFields: [{ name: 'orderSeats'; type: { kind: 'ENUM'; name: 'SeatOrder'; ofType: null; }; defaultValue: null }]; };
    'GetDescendantsNetworkListInput': { kind: 'INPUT_OBJECT'; name: 'GetDescendantsNetworkListInput'; isOneOf: false; inputFields: [{ name: 'forceRefresh'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; defaultValue: null }, { name: 'filter'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'first'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; defaultValue: null }, { name: 'offset'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; defaultValue: null }, { name: 'orderBy'; type: { kind: 'LIST'; name: never; ofType: { kind: 'ENUM'; name: 'UsersOrderBy'; ofType: null; }; }; defaultValue: null }]; };
    'GetGiftCardStockInput': { kind: 'INPUT_OBJECT'; name: 'GetGiftCardStockInput'; isOneOf: false; inputFields: [{ name: 'merchantId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'vendorId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }]; };
    'GetLimitsAndStatsInput': { kind: 'INPUT_OBJECT'; name: 'GetLimitsAndStatsInput'; isOneOf: false; inputFields: [{ name: 'transactionType'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }, { name: 'merchantId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }, { name: 'partyId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }, { name: 'paymentMethodType'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }]; };
    'GetLimitsAndStatsPayload': { kind: 'OBJECT'; name: 'GetLimitsAndStatsPayload'; fields: {
      'tier1TotalSpent': { name: 'tier1TotalSpent'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'transaction': { name: 'transaction'; type: { kind: 'OBJECT'; name: 'LimitsAndStatsTransactionCategory'; ofType: null; } };
      'userSpend': { name: 'userSpend'; type: { kind: 'OBJECT'; name: 'LimitsAndStatsUserSpendCategory'; ofType: null; } }; }; };
    'GetLimitsByTransactionTypeInput': { kind: 'INPUT_OBJECT'; name: 'GetLimitsByTransactionTypeInput'; isOneOf: false; inputFields: [{ name: 'transactionType'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }]; };
    'GetMerchantTransactionActivitiesInput': { kind: 'INPUT_OBJECT'; name: 'GetMerchantTransactionActivitiesInput'; isOneOf: false; inputFields: [{ name: 'merchantId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'limit'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; defaultValue: null }]; };
    'GetMerchantTransactionStatsInput': { kind: 'INPUT_OBJECT'; name: 'GetMerchantTransactionStatsInput'; isOneOf: false; inputFields: [{ name: 'merchantId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }]; };
    'GetMonthlyTransactionsInput': { kind: 'INPUT_OBJECT'; name: 'GetMonthlyTransactionsInput'; isOneOf: false; inputFields: [{ name: 'year'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; }; defaultValue: null }, { name: 'month'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; }; defaultValue: null }, { name: 'status'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }]; };
    'GetMonthlyTransactionsPayload': { kind: 'OBJECT'; name: 'GetMonthlyTransactionsPayload'; fields: {
      'cashBalanceDeposits': { name: 'cashBalanceDeposits'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'CashBalanceDeposit'; ofType: null; }; }; } };
      'cashbacks': { name: 'cashbacks'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'CashbacksDefault'; ofType: null; }; }; } };
      'deposits': { name: 'deposits'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'Deposit'; ofType: null; }; }; } };
      'p2pTransactions': { name: 'p2pTransactions'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'P2PTransaction'; ofType: null; }; }; } };
      'userPurchases': { name: 'userPurchases'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'UserPurchase'; ofType: null; }; }; } };
      'withdraws': { name: 'withdraws'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'Withdraw'; ofType: null; }; }; } }; }; };
    'GetMyReferrerVouchersInput': { kind: 'INPUT_OBJECT'; name: 'GetMyReferrerVouchersInput'; isOneOf: false; inputFields: [{ name: 'accountId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }, { name: 'seatId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }, { name: 'rewardType'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'voucherStatus'; type: { kind: 'LIST'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }]; };
    'GetMySeatInvitesInput': { kind: 'INPUT_OBJECT'; name: 'GetMySeatInvitesInput'; isOneOf: false; inputFields: [{ name: 'seatId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'offset'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; defaultValue: null }, { name: 'limit'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; defaultValue: null }]; };
    'GetMySeatInvitesPayload': { kind: 'OBJECT'; name: 'GetMySeatInvitesPayload'; fields: {
      'invitedSeats': { name: 'invitedSeats'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'Seat'; ofType: null; }; }; }; } }; }; };
    'GetNetworkSeatsStartingFromInput': { kind: 'INPUT_OBJECT'; name: 'GetNetworkSeatsStartingFromInput'; isOneOf: false; inputFields: [{ name: 'seatId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'offset'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; defaultValue: null }, { name: 'numSeats'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; defaultValue: null }]; };
    'GetNetworkSeatsStartingFromPayload': { kind: 'OBJECT'; name: 'GetNetworkSeatsStartingFromPayload'; fields: {
      'seats': { name: 'seats'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'Seat'; ofType: null; }; }; }; } }; }; };
    'GetNetworkTransactionsInput': { kind: 'INPUT_OBJECT'; name: 'GetNetworkTransactionsInput'; isOneOf: false; inputFields: [{ name: 'offset'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; defaultValue: null }, { name: 'limit'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; defaultValue: null }]; };
    'GetTotalSpentByUserInput': { kind: 'INPUT_OBJECT'; name: 'GetTotalSpentByUserInput'; isOneOf: false; inputFields: [{ name: 'userId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'merchantId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }]; };
    'GetUserCashBalanceSettingsInput': { kind: 'INPUT_OBJECT'; name: 'GetUserCashBalanceSettingsInput'; isOneOf: false; inputFields: [{ name: 'userId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }]; };
    'GetUserVirtualCardSettingsInput': { kind: 'INPUT_OBJECT'; name: 'GetUserVirtualCardSettingsInput'; isOneOf: false; inputFields: [{ name: 'userId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }]; };
    'GetVirtualCardInput': { kind: 'INPUT_OBJECT'; name: 'GetVirtualCardInput'; isOneOf: false; inputFields: [{ name: 'virtualCardId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }]; };
    'GetVirtualCardTransactionActivityInput': { kind: 'INPUT_OBJECT'; name: 'GetVirtualCardTransactionActivityInput'; isOneOf: false; inputFields: [{ name: 'virtualCardId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }, { name: 'virtualCardStatuses'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; }; defaultValue: null }, { name: 'limit'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; defaultValue: null }]; };
    'GetVouchMerchantsInput': { kind: 'INPUT_OBJECT'; name: 'GetVouchMerchantsInput'; isOneOf: false; inputFields: [{ name: 'limit'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; defaultValue: null }, { name: 'offset'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; defaultValue: null }]; };
    'GetVouchersByAccountInput': { kind: 'INPUT_OBJECT'; name: 'GetVouchersByAccountInput'; isOneOf: false; inputFields: [{ name: 'accountId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }]; };
    'GiftCard': { kind: 'OBJECT'; name: 'GiftCard'; fields: {
      'completionStatus': { name: 'completionStatus'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'currentValue': { name: 'currentValue'; type: { kind: 'SCALAR'; name: 'Money'; ofType: null; } };
      'giftCardId': { name: 'giftCardId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'merchantByOfferingMerchantId': { name: 'merchantByOfferingMerchantId'; type: { kind: 'OBJECT'; name: 'Merchant'; ofType: null; } };
      'offerByOfferId': { name: 'offerByOfferId'; type: { kind: 'OBJECT'; name: 'Offer'; ofType: null; } };
      'purchaseValue': { name: 'purchaseValue'; type: { kind: 'SCALAR'; name: 'Money'; ofType: null; } };
      'status': { name: 'status'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'userPurchaseByPurchasedGiftCardId': { name: 'userPurchaseByPurchasedGiftCardId'; type: { kind: 'OBJECT'; name: 'UserPurchase'; ofType: null; } }; }; };
    'Int': unknown;
    'JSON': unknown;
   
      'KycStatus': { name: 'KycStatus'; enumValues: 'NOT_REQUIRED' | 'PENDING_DOCUMENTS' | 'MISSING_1099_INFO' | 'PASS' | 'PASS_INTERNATIONAL' | 'SOFT_DECLINE' | 'HARD_DECLINE' | 'FAIL'; };
    'LimitsAndStatsTransactionCategory': { kind: 'OBJECT'; name: 'LimitsAndStatsTransactionCategory'; fields: {
      'category': { name: 'category'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'order': { name: 'order'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } };
      'transaction': { name: 'transaction'; type: { kind: 'OBJECT'; name: 'LimitsAndStatsType'; ofType: null; } }; }; };
    'LimitsAndStatsType': { kind: 'OBJECT'; name: 'LimitsAndStatsType'; fields: {
      'category': { name: 'category'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'order': { name: 'order'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } };
      'type': { name: 'type'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'values': { name: 'values'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'LimitsAndStatsValue'; ofType: null; }; }; }; } }; }; };
    'LimitsAndStatsUserSpendCategory': { kind: 'OBJECT'; name: 'LimitsAndStatsUserSpendCategory'; fields: {
      'category': { name: 'category'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'order': { name: 'order'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } };
      'userSpend': { name: 'userSpend'; type: { kind: 'OBJECT'; name: 'LimitsAndStatsType'; ofType: null; } };
      'userSpendAtMerchant': { name: 'userSpendAtMerchant'; type: { kind: 'OBJECT'; name: 'LimitsAndStatsType'; ofType: null; } }; }; };
    'LimitsAndStatsValue': { kind: 'OBJECT'; name: 'LimitsAndStatsValue'; fields: {
      'category': { name: 'category'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'isCIPLimit': { name: 'isCIPLimit'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } };
      'isLimitTypeWithStats': { name: 'isLimitTypeWithStats'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } };
      'limitAmount': { name: 'limitAmount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'limitPaymentMethodType': { name: 'limitPaymentMethodType'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'limitType': { name: 'limitType'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'order': { name: 'order'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } };
      'remainingAmount': { name: 'remainingAmount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'type': { name: 'type'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'usedAmount': { name: 'usedAmount'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } }; }; };
    'LocationAndPushEnabledInput': { kind: 'INPUT_OBJECT'; name: 'LocationAndPushEnabledInput'; isOneOf: false; inputFields: [{ name: 'seatId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'accountId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }]; };
    'MembershipMonthFilter': { kind: 'INPUT_OBJECT'; name: 'MembershipMonthFilter'; isOneOf: false; inputFields: [{ name: 'greaterThanOrEqualTo'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; }; defaultValue: null }]; };
    'Merchant': { kind: 'OBJECT'; name: 'Merchant'; fields: {
      'balanceCheckPhoneNumber': { name: 'balanceCheckPhoneNumber'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'balanceCheckSteps': { name: 'balanceCheckSteps'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'balanceCheckUrl': { name: 'balanceCheckUrl'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'cardLinkedOffersByMerchantIdList': { name: 'cardLinkedOffersByMerchantIdList'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'CardLinkedOffer'; ofType: null; }; }; }; } };
      'description': { name: 'description'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'exclusiveRatesByMerchantIdList': { name: 'exclusiveRatesByMerchantIdList'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'ExclusiveRate'; ofType: null; }; }; }; } };
      'images': { name: 'images'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; } };
      'logoUrl': { name: 'logoUrl'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'merchantId': { name: 'merchantId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'merchantSettingsByMerchantIdList': { name: 'merchantSettingsByMerchantIdList'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeMerchantSetting'; ofType: null; }; }; }; } };
      'name': { name: 'name'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'offerByActiveOffer': { name: 'offerByActiveOffer'; type: { kind: 'OBJECT'; name: 'Offer'; ofType: null; } };
      'offersByOfferingMerchantIdList': { name: 'offersByOfferingMerchantIdList'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'Offer'; ofType: null; }; }; }; } };
      'preferredOfferType': { name: 'preferredOfferType'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'primaryColor': { name: 'primaryColor'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'type': { name: 'type'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'websiteUrl': { name: 'websiteUrl'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; }; };
    'MerchantCategory': { kind: 'OBJECT'; name: 'MerchantCategory'; fields: {
      'categoryId': { name: 'categoryId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'isActive': { name: 'isActive'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } };
      'merchantIds': { name: 'merchantIds'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; }; } };
      'name': { name: 'name'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'primaryImageUrl': { name: 'primaryImageUrl'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'rank': { name: 'rank'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; } };
      'showIn': { name: 'showIn'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; }; } };
      'thumbnailImageUrl': { name: 'thumbnailImageUrl'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; }; };
   
      'MilestoneActivation': { name: 'MilestoneActivation'; enumValues: 'SIMULTANEOUS' | 'SEQUENTIAL'; };
    'Money': unknown;
    'MoveSeatByReferralCodeInput': { kind: 'INPUT_OBJECT'; name: 'MoveSeatByReferralCodeInput'; isOneOf: false; inputFields: [{ name: 'seatId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'referralCode'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }, { name: 'triggerInviteChallenges'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; defaultValue: null }]; };
    'Mutation': { kind: 'OBJECT'; name: 'Mutation'; fields: {
      'addBTPayMethod': { name: 'addBTPayMethod'; type: { kind: 'OBJECT'; name: 'SomeBTPayMethods'; ofType: null; } };
      'addNewAchAccount': { name: 'addNewAchAccount'; type: { kind: 'OBJECT'; name: 'SomeBankAccount'; ofType: null; } };
      'cancelVirtualCard': { name: 'cancelVirtualCard'; type: { kind: 'OBJECT'; name: 'SomeVirtualCardPurchasePayload'; ofType: null; } };
      'createCustomReferralCode': { name: 'createCustomReferralCode'; type: { kind: 'OBJECT'; name: 'SomeCustomReferralCodePayload'; ofType: null; } };
      'createUserAddress': { name: 'createUserAddress'; type: { kind: 'OBJECT'; name: 'SomeCreateUserAddressPayload'; ofType: null; } };
      'createUserGroupMembership': { name: 'createUserGroupMembership'; type: { kind: 'OBJECT'; name: 'SomeCreateUserGroupMembershipPayload'; ofType: null; } };
      'deleteBTPayMethod': { name: 'deleteBTPayMethod'; type: { kind: 'OBJECT'; name: 'SomeBTPayMethods'; ofType: null; } };
      'deleteBankCard': { name: 'deleteBankCard'; type: { kind: 'OBJECT'; name: 'SomeDeleteBankCardPayload'; ofType: null; } };
      'depositCashBalance': { name: 'depositCashBalance'; type: { kind: 'OBJECT'; name: 'SomeDepositCashBalancePayload'; ofType: null; } };
      'fiveDollarMilestoneComplete': { name: 'fiveDollarMilestoneComplete'; type: { kind: 'OBJECT'; name: 'SomeChallengeStepPayload'; ofType: null; } };
      'locationAndPushEnabled': { name: 'locationAndPushEnabled'; type: { kind: 'OBJECT'; name: 'SomeChallengeStepPayload'; ofType: null; } };
      'moveSeatByReferralCode': { name: 'moveSeatByReferralCode'; type: { kind: 'OBJECT'; name: 'SomeMoveSeatPayload'; ofType: null; } };
      'purchaseGiftCard': { name: 'purchaseGiftCard'; type: { kind: 'OBJECT'; name: 'SomePurchaseGiftCardPayload'; ofType: null; } };
      'purchaseVirtualCard': { name: 'purchaseVirtualCard'; type: { kind: 'OBJECT'; name: 'SomeVirtualCardPurchasePayload'; ofType: null; } };
      'requestBankChargeVerification': { name: 'requestBankChargeVerification'; type: { kind: 'OBJECT'; name: 'SomeRequestBankChargeVerificationPayload'; ofType: null; } };
      'setPreferredPaymentMethodDetails': { name: 'setPreferredPaymentMethodDetails'; type: { kind: 'OBJECT'; name: 'SomePreferredPaymentMethodDetails'; ofType: null; } };
      'startChallenge': { name: 'startChallenge'; type: { kind: 'OBJECT'; name: 'SomeChallengeStepPayload'; ofType: null; } };
      'updateAchAccountStatus': { name: 'updateAchAccountStatus'; type: { kind: 'OBJECT'; name: 'SomeUpdateAchAccountStatusPayload'; ofType: null; } };
      'updateBankCard': { name: 'updateBankCard'; type: { kind: 'OBJECT'; name: 'SomeUpdateBankCardPayload'; ofType: null; } };
      'updateBankCardPreferredMcc': { name: 'updateBankCardPreferredMcc'; type: { kind: 'OBJECT'; name: 'SomeUpdateBankCardPreferredMccPayload'; ofType: null; } };
      'updateDeviceStatus': { name: 'updateDeviceStatus'; type: { kind: 'OBJECT'; name: 'SomeDeviceStatusPayload'; ofType: null; } };
      'updateDeviceToken': { name: 'updateDeviceToken'; type: { kind: 'OBJECT'; name: 'SomeDeviceStatusPayload'; ofType: null; } };
      'updateGiftCardDetails': { name: 'updateGiftCardDetails'; type: { kind: 'OBJECT'; name: 'SomeUpdateGiftCardDetailsPayload'; ofType: null; } };
      'updateNetworkGoalOnSeat': { name: 'updateNetworkGoalOnSeat'; type: { kind: 'OBJECT'; name: 'SomeNetworkGoalPayload'; ofType: null; } };
      'updateRemindedOnInvitee': { name: 'updateRemindedOnInvitee'; type: { kind: 'OBJECT'; name: 'SomeUpdateRemindedOnInviteePayload'; ofType: null; } };
      'updateUserAddress': { name: 'updateUserAddress'; type: { kind: 'OBJECT'; name: 'SomeUserAddressesPayload'; ofType: null; } };
      'updateUserCashBalanceSettings': { name: 'updateUserCashBalanceSettings'; type: { kind: 'OBJECT'; name: 'SomeUserCashBalanceSettingsPayload'; ofType: null; } };
      'updateUserDetails': { name: 'updateUserDetails'; type: { kind: 'OBJECT'; name: 'SomeUpdateUserDetailsPayload'; ofType: null; } };
      'updateUserSoftwareVersion': { name: 'updateUserSoftwareVersion'; type: { kind: 'OBJECT'; name: 'SomeSoftwareVersionPayload'; ofType: null; } };
      'updateUserVirtualCardSettings': { name: 'updateUserVirtualCardSettings'; type: { kind: 'OBJECT'; name: 'SomeUserVirtualCardSettingsPayload'; ofType: null; } };
      'updateVenmoStatus': { name: 'updateVenmoStatus'; type: { kind: 'OBJECT'; name: 'SomeUpdateVenmoStatusPayload'; ofType: null; } };
      'updateVirtualCardBalance': { name: 'updateVirtualCardBalance'; type: { kind: 'OBJECT'; name: 'SomeVirtualCardPurchasePayload'; ofType: null; } };
      'updateVirtualCardFundingSource': { name: 'updateVirtualCardFundingSource'; type: { kind: 'OBJECT'; name: 'SomeVirtualCardPurchasePayload'; ofType: null; } };
      'updateWatchedMerchant': { name: 'updateWatchedMerchant'; type: { kind: 'OBJECT'; name: 'SomeUpdateWatchedMerchantPayload'; ofType: null; } };
      'upgradeToBusinessAccount': { name: 'upgradeToBusinessAccount'; type: { kind: 'OBJECT'; name: 'SomeUpgradeToBusinessAccountPayload'; ofType: null; } };
      'verifyBankCharge': { name: 'verifyBankCharge'; type: { kind: 'OBJECT'; name: 'SomeVerifyBankChargePayload'; ofType: null; } };
      'withdrawMoney': { name: 'withdrawMoney'; type: { kind: 'OBJECT'; name: 'SomeWithdrawMutationPayload'; ofType: null; } }; }; };
    'NetworkGoalInput': { kind: 'INPUT_OBJECT'; name: 'NetworkGoalInput'; isOneOf: false; inputFields: [{ name: 'seatId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'inviteEffortGoal'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; }; defaultValue: null }, { name: 'growthPercent'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; }; defaultValue: null }]; };
    'Offer': { kind: 'OBJECT'; name: 'Offer'; fields: {
      'barcodeType': { name: 'barcodeType'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'currency': { name: 'currency'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'denominationsType': { name: 'denominationsType'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'externalOfferStoreId': { name: 'externalOfferStoreId'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'merchantByOfferingMerchantId': { name: 'merchantByOfferingMerchantId'; type: { kind: 'OBJECT'; name: 'Merchant'; ofType: null; } };
      'offerId': { name: 'offerId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'offerRatesByOfferIdList': { name: 'offerRatesByOfferIdList'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeOfferRate'; ofType: null; }; }; }; } };
      'offeringVendorId': { name: 'offeringVendorId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'prePurchasePopup': { name: 'prePurchasePopup'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'status': { name: 'status'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'termsAndConditions': { name: 'termsAndConditions'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'type': { name: 'type'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'userRewardValue': { name: 'userRewardValue'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'vendor': { name: 'vendor'; type: { kind: 'OBJECT'; name: 'SomeOfferVendor'; ofType: null; } };
      'vendorByOfferingVendorId': { name: 'vendorByOfferingVendorId'; type: { kind: 'OBJECT'; name: 'SomeVendor'; ofType: null; } }; }; };
    'OfferFilter': { kind: 'INPUT_OBJECT'; name: 'OfferFilter'; isOneOf: false; inputFields: [{ name: 'offeringVendorId'; type: { kind: 'INPUT_OBJECT'; name: 'UUIDFilter'; ofType: null; }; defaultValue: null }, { name: 'status'; type: { kind: 'INPUT_OBJECT'; name: 'StringFilter'; ofType: null; }; defaultValue: null }, { name: 'denominationsType'; type: { kind: 'INPUT_OBJECT'; name: 'StringFilter'; ofType: null; }; defaultValue: null }, { name: 'isArchived'; type: { kind: 'INPUT_OBJECT'; name: 'BooleanFilter'; ofType: null; }; defaultValue: null }]; };
   
      'OffersOrderBy': { name: 'OffersOrderBy'; enumValues: 'UPDATED_AT_DESC'; };
    'P2PTransaction': { kind: 'OBJECT'; name: 'P2PTransaction'; fields: {
      'amount': { name: 'amount'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'bankAccountByReceiverBankAccountId': { name: 'bankAccountByReceiverBankAccountId'; type: { kind: 'OBJECT'; name: 'SomeBankAccount'; ofType: null; } };
      'bankAccountBySenderBankAccountId': { name: 'bankAccountBySenderBankAccountId'; type: { kind: 'OBJECT'; name: 'SomeBankAccount'; ofType: null; } };
      'bankCardByReceiverBankCardId': { name: 'bankCardByReceiverBankCardId'; type: { kind: 'OBJECT'; name: 'SomeBankCard'; ofType: null; } };
      'bankCardBySenderBankCardId': { name: 'bankCardBySenderBankCardId'; type: { kind: 'OBJECT'; name: 'SomeBankCard'; ofType: null; } };
      'createdAt': { name: 'createdAt'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'p2PTransactionId': { name: 'p2PTransactionId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'receiverDestinationType': { name: 'receiverDestinationType'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'receiverUserId': { name: 'receiverUserId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'senderBankAccountId': { name: 'senderBankAccountId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'senderSourceType': { name: 'senderSourceType'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'senderUserId': { name: 'senderUserId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'transferStatus': { name: 'transferStatus'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'transferType': { name: 'transferType'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'userBySenderUserId': { name: 'userBySenderUserId'; type: { kind: 'OBJECT'; name: 'User'; ofType: null; } }; }; };
    'PartySetting': { kind: 'OBJECT'; name: 'PartySetting'; fields: {
      'isPaused': { name: 'isPaused'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; } };
      'partyDescription': { name: 'partyDescription'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'partyMedia': { name: 'partyMedia'; type: { kind: 'SCALAR'; name: 'JSON'; ofType: null; } };
      'partySpendLimitPerUser': { name: 'partySpendLimitPerUser'; type: { kind: 'SCALAR'; name: 'Money'; ofType: null; } };
      'rsvpMax': { name: 'rsvpMax'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; } };
      'rsvpMin': { name: 'rsvpMin'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; } };
      'rsvpStartDate': { name: 'rsvpStartDate'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } }; }; };
   
      'PendingUserActionItemType': { name: 'PendingUserActionItemType'; enumValues: 'BANK_CARD' | 'GOVERNMENT_ID' | 'EMAIL'; };
   
      'PendingUserActionStatus': { name: 'PendingUserActionStatus'; enumValues: 'PENDING' | 'REVIEW' | 'COMPLETED'; };
   
      'PendingUserActionType': { name: 'PendingUserActionType'; enumValues: 'UPLOAD' | 'RE_UPLOAD' | 'VERIFY'; };
   
      'PlatformChannel': { name: 'PlatformChannel'; enumValues: 'MOBILE_APP'; };
    'PlatformChannelFilter': { kind: 'INPUT_OBJECT'; name: 'PlatformChannelFilter'; isOneOf: false; inputFields: [{ name: 'equalTo'; type: { kind: 'ENUM'; name: 'PlatformChannel'; ofType: null; }; defaultValue: null }]; };
    'PurchaseGiftCardInput': { kind: 'INPUT_OBJECT'; name: 'PurchaseGiftCardInput'; isOneOf: false; inputFields: [{ name: 'bankAccountId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }, { name: 'bankCardId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }, { name: 'paypalVaultId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }, { name: 'BTPaymentNonce'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'BTBilling'; type: { kind: 'SCALAR'; name: 'JSON'; ofType: null; }; defaultValue: null }, { name: 'BTInstrumentType'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'value'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; }; defaultValue: null }, { name: 'seatId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'offerId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'token'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'method'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'BTDeviceData'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'rskfdToken'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'currency'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'vidazavu'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; defaultValue: null }, { name: 'vidazavuAmount'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; defaultValue: null }, { name: 'postPrivacy'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'isPartyPurchase'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; defaultValue: null }, { name: 'warehouseMerchantId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }, { name: 'warehouseRewardRate'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; defaultValue: null }, { name: 'warehouseDiscountRate'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; defaultValue: null }, { name: 'exclusiveRateId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }, { name: 'cashbackVoucher'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }]; };
    'PurchaseVirtualCardInput': { kind: 'INPUT_OBJECT'; name: 'PurchaseVirtualCardInput'; isOneOf: false; inputFields: [{ name: 'seatId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'offerId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'orderAmount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; }; defaultValue: null }, { name: 'bankAccountId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }, { name: 'bankCardId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }, { name: 'vidazavuAmount'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; defaultValue: null }, { name: 'rskfdToken'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'postPrivacy'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }]; };
    'Query': { kind: 'OBJECT'; name: 'Query'; fields: {
      'allMerchantCategoryCodesList': { name: 'allMerchantCategoryCodesList'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeMerchantCategoryCode'; ofType: null; }; }; } };
      'getAccount': { name: 'getAccount'; type: { kind: 'OBJECT'; name: 'Account'; ofType: null; } };
      'getAccountBalance': { name: 'getAccountBalance'; type: { kind: 'OBJECT'; name: 'SomeAccountBalance'; ofType: null; } };
      'getAccountNetworkQualification': { name: 'getAccountNetworkQualification'; type: { kind: 'OBJECT'; name: 'SomeAccountNetworkQualification'; ofType: null; } };
      'getAccountQualifiedReferralCountByMonth': { name: 'getAccountQualifiedReferralCountByMonth'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; } };
      'getAccountStatistics': { name: 'getAccountStatistics'; type: { kind: 'OBJECT'; name: 'SomeAccountStatistics'; ofType: null; } };
      'getAccountTransactionHistory': { name: 'getAccountTransactionHistory'; type: { kind: 'OBJECT'; name: 'GetAccountTransactionHistoryPayload'; ofType: null; } };
      'getAccountUserSeats': { name: 'getAccountUserSeats'; type: { kind: 'OBJECT'; name: 'SomeGetAccountUserSeatsPayload'; ofType: null; } };
      'getActiveZeltoCards': { name: 'getActiveZeltoCards'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'UserPurchase'; ofType: null; }; }; } };
      'getDescendantsNetworkList': { name: 'getDescendantsNetworkList'; type: { kind: 'OBJECT'; name: 'SomeDescendantsNetworkList'; ofType: null; } };
      'getFeaturedBanners': { name: 'getFeaturedBanners'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeFeaturedBanner'; ofType: null; }; }; } };
      'getGiftCardStock': { name: 'getGiftCardStock'; type: { kind: 'OBJECT'; name: 'SomeGiftCardStockPayload'; ofType: null; } };
      'getInactiveZeltoCards': { name: 'getInactiveZeltoCards'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'UserPurchase'; ofType: null; }; }; } };
      'getLifetimeTransactionalStats': { name: 'getLifetimeTransactionalStats'; type: { kind: 'OBJECT'; name: 'SomeLifetimeTransactionalStats'; ofType: null; } };
      'getLimitsAndStats': { name: 'getLimitsAndStats'; type: { kind: 'OBJECT'; name: 'GetLimitsAndStatsPayload'; ofType: null; } };
      'getLimitsByTransactionType': { name: 'getLimitsByTransactionType'; type: { kind: 'OBJECT'; name: 'SomeTransactionTypeLimits'; ofType: null; } };
      'getMaximizeUserChallenges': { name: 'getMaximizeUserChallenges'; type: { kind: 'OBJECT'; name: 'SomeMaximizeUserChallenges'; ofType: null; } };
      'getMerchantCategories': { name: 'getMerchantCategories'; type: { kind: 'OBJECT'; name: 'SomeMerchantCategoriesPayload'; ofType: null; } };
      'getMerchantCategoryCodeByCCMerchantAccountId': { name: 'getMerchantCategoryCodeByCCMerchantAccountId'; type: { kind: 'OBJECT'; name: 'SomeMerchantCategoryCode'; ofType: null; } };
      'getMerchantTransactionActivities': { name: 'getMerchantTransactionActivities'; type: { kind: 'OBJECT'; name: 'SomeMerchantTransactionActivitiesPayload'; ofType: null; } };
      'getMerchantTransactionStats': { name: 'getMerchantTransactionStats'; type: { kind: 'OBJECT'; name: 'SomeMerchantTransactionStatsPayload'; ofType: null; } };
      'getMissedEarnings': { name: 'getMissedEarnings'; type: { kind: 'SCALAR'; name: 'JSON'; ofType: null; } };
      'getMonthlyTransactions': { name: 'getMonthlyTransactions'; type: { kind: 'OBJECT'; name: 'GetMonthlyTransactionsPayload'; ofType: null; } };
      'getMyReferrerVouchersUserList': { name: 'getMyReferrerVouchersUserList'; type: { kind: 'OBJECT'; name: 'SomeMyReferrerVouchersPayload'; ofType: null; } };
      'getMySeatInvites': { name: 'getMySeatInvites'; type: { kind: 'OBJECT'; name: 'GetMySeatInvitesPayload'; ofType: null; } };
      'getNetworkSeatsStartingFrom': { name: 'getNetworkSeatsStartingFrom'; type: { kind: 'OBJECT'; name: 'GetNetworkSeatsStartingFromPayload'; ofType: null; } };
      'getNetworkTransactions': { name: 'getNetworkTransactions'; type: { kind: 'OBJECT'; name: 'SomegetNetworkTransactionsPayload'; ofType: null; } };
      'getParties': { name: 'getParties'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'ExclusiveRate'; ofType: null; }; }; } };
      'getPartyPurchaseData': { name: 'getPartyPurchaseData'; type: { kind: 'OBJECT'; name: 'SomePartyPurchaseData'; ofType: null; } };
      'getPendingUserActions': { name: 'getPendingUserActions'; type: { kind: 'OBJECT'; name: 'SomeGetPendingUserActionsPayload'; ofType: null; } };
      'getReferralLinkBySeatId': { name: 'getReferralLinkBySeatId'; type: { kind: 'OBJECT'; name: 'SomeReferralLink'; ofType: null; } };
      'getRewardStatusUserChallenge': { name: 'getRewardStatusUserChallenge'; type: { kind: 'OBJECT'; name: 'SomeUserChallenge'; ofType: null; } };
      'getScheduledEvents': { name: 'getScheduledEvents'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeScheduledEvent'; ofType: null; }; }; } };
      'getSeatsByAccount': { name: 'getSeatsByAccount'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'Seat'; ofType: null; }; }; } };
      'getTotalSpentByUser': { name: 'getTotalSpentByUser'; type: { kind: 'OBJECT'; name: 'SomeTotalSpentByUser'; ofType: null; } };
      'getUserAddresses': { name: 'getUserAddresses'; type: { kind: 'OBJECT'; name: 'SomeUserAddressesPayload'; ofType: null; } };
      'getUserAppOpens': { name: 'getUserAppOpens'; type: { kind: 'OBJECT'; name: 'SomeUserAppOpens'; ofType: null; } };
      'getUserCashBalanceSettings': { name: 'getUserCashBalanceSettings'; type: { kind: 'OBJECT'; name: 'SomeUserCashBalanceSettingsPayload'; ofType: null; } };
      'getUserPartyMetrics': { name: 'getUserPartyMetrics'; type: { kind: 'OBJECT'; name: 'SomeUserPartyMetrics'; ofType: null; } };
      'getUserVirtualCardSettings': { name: 'getUserVirtualCardSettings'; type: { kind: 'OBJECT'; name: 'SomeUserVirtualCardSettingsPayload'; ofType: null; } };
      'getUsersNearCompression': { name: 'getUsersNearCompression'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'User'; ofType: null; }; }; } };
      'getVirtualCard': { name: 'getVirtualCard'; type: { kind: 'OBJECT'; name: 'SomeGetVirtualCardPayload'; ofType: null; } };
      'getVirtualCardMerchants': { name: 'getVirtualCardMerchants'; type: { kind: 'OBJECT'; name: 'SomeVirtualCardMerchantsPayload'; ofType: null; } };
      'getVirtualCardTransactionActivity': { name: 'getVirtualCardTransactionActivity'; type: { kind: 'OBJECT'; name: 'SomeVirtualCardTransactionActivityPayload'; ofType: null; } };
      'getVouchMerchants': { name: 'getVouchMerchants'; type: { kind: 'OBJECT'; name: 'SomeVouchMerchantsPayload'; ofType: null; } };
      'getVouchersByAccount': { name: 'getVouchersByAccount'; type: { kind: 'OBJECT'; name: 'SomeVouchersByAccountPayload'; ofType: null; } };
      'getWallet': { name: 'getWallet'; type: { kind: 'OBJECT'; name: 'SomeAccountWallet'; ofType: null; } };
      'getWatchedMerchants': { name: 'getWatchedMerchants'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeWatchedMerchant'; ofType: null; }; }; } };
      'merchantByMerchantId': { name: 'merchantByMerchantId'; type: { kind: 'OBJECT'; name: 'Merchant'; ofType: null; } };
      'merchantByName': { name: 'merchantByName'; type: { kind: 'OBJECT'; name: 'Merchant'; ofType: null; } };
      'userByUserId': { name: 'userByUserId'; type: { kind: 'OBJECT'; name: 'User'; ofType: null; } };
      'userGroupByName': { name: 'userGroupByName'; type: { kind: 'OBJECT'; name: 'SomeUserGroup'; ofType: null; } }; }; };
    'RequestBankChargeVerificationInput': { kind: 'INPUT_OBJECT'; name: 'RequestBankChargeVerificationInput'; isOneOf: false; inputFields: [{ name: 'userId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'bankCardId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }]; };
    'ScheduledEventsInput': { kind: 'INPUT_OBJECT'; name: 'ScheduledEventsInput'; isOneOf: false; inputFields: [{ name: 'fundingSourceId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'type'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }]; };
    'Seat': { kind: 'OBJECT'; name: 'Seat'; fields: {
      'accountBySeatOwnerId': { name: 'accountBySeatOwnerId'; type: { kind: 'OBJECT'; name: 'Account'; ofType: null; } };
      'createdAt': { name: 'createdAt'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; }; } };
      'earnedFromInvites': { name: 'earnedFromInvites'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'earnedFromSeatByInvokerSeatId': { name: 'earnedFromSeatByInvokerSeatId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'invites': { name: 'invites'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } };
      'lastInviteDate': { name: 'lastInviteDate'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'lastPurchaseDate': { name: 'lastPurchaseDate'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'myPurchasingInvites': { name: 'myPurchasingInvites'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomePurchasingInvites'; ofType: null; }; } };
      'referralLinksGosBySeatIdList': { name: 'referralLinksGosBySeatIdList'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeReferralLink'; ofType: null; }; }; }; } };
      'referrerSeatId': { name: 'referrerSeatId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'seatByReferrerSeatId': { name: 'seatByReferrerSeatId'; type: { kind: 'OBJECT'; name: 'Seat'; ofType: null; } };
      'seatCanBeMoved': { name: 'seatCanBeMoved'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } };
      'seatId': { name: 'seatId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'seatNumber': { name: 'seatNumber'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } };
      'seatOwnerId': { name: 'seatOwnerId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'totalPurchaseCount': { name: 'totalPurchaseCount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } };
      'totalSpentAmount': { name: 'totalSpentAmount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'usersBySeatOwnerId': { name: 'usersBySeatOwnerId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeSeatOwnersConnection'; ofType: null; }; } };
      'usersBySeatOwnerIdList': { name: 'usersBySeatOwnerIdList'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'User'; ofType: null; }; }; }; } }; }; };
   
      'SeatOrder': { name: 'SeatOrder'; enumValues: 'ASC' | 'DESC'; };
   
      'SeatsOrderBy': { name: 'SeatsOrderBy'; enumValues: 'SEAT_NUMBER_ASC' | 'SEAT_NUMBER_DESC'; };
    'SomeAccountBalance': { kind: 'OBJECT'; name: 'SomeAccountBalance'; fields: {
      'availableCashBalance': { name: 'availableCashBalance'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'availableGiftCardBalance': { name: 'availableGiftCardBalance'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'availableRewardsBalance': { name: 'availableRewardsBalance'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'lifetimeCashBalance': { name: 'lifetimeCashBalance'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'lifetimeGiftCardBalance': { name: 'lifetimeGiftCardBalance'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'lifetimeRewardsBalance': { name: 'lifetimeRewardsBalance'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'pendingCashBalance': { name: 'pendingCashBalance'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'pendingGiftCardBalance': { name: 'pendingGiftCardBalance'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'totalCashBalance': { name: 'totalCashBalance'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'totalGiftCardBalance': { name: 'totalGiftCardBalance'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'totalRewardsBalance': { name: 'totalRewardsBalance'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } }; }; };
    'SomeAccountFavoriteMerchant': { kind: 'OBJECT'; name: 'SomeAccountFavoriteMerchant'; fields: {
      'merchantByMerchantId': { name: 'merchantByMerchantId'; type: { kind: 'OBJECT'; name: 'Merchant'; ofType: null; } };
      'merchantId': { name: 'merchantId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } }; }; };
    'SomeAccountNetworkMembership': { kind: 'OBJECT'; name: 'SomeAccountNetworkMembership'; fields: {
      'membershipMonth': { name: 'membershipMonth'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; }; } };
      'networkDistributionAmount': { name: 'networkDistributionAmount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'networkDistributionCount': { name: 'networkDistributionCount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } };
      'networkDistributionStash': { name: 'networkDistributionStash'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'networkDistributionStashCount': { name: 'networkDistributionStashCount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } };
      'networkMembershipLevelByNetworkMembershipLevelId': { name: 'networkMembershipLevelByNetworkMembershipLevelId'; type: { kind: 'OBJECT'; name: 'SomeNetworkMembershipLevel'; ofType: null; } }; }; };
    'SomeAccountNetworkQualification': { kind: 'OBJECT'; name: 'SomeAccountNetworkQualification'; fields: {
      'accountLifetimeQualifiedReferralCount': { name: 'accountLifetimeQualifiedReferralCount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } };
      'accountMonthlySpentAmount': { name: 'accountMonthlySpentAmount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'accountQualifiedReferralCountByMonth': { name: 'accountQualifiedReferralCountByMonth'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } };
      'accountYearlySpentAmount': { name: 'accountYearlySpentAmount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'dateTime': { name: 'dateTime'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; }; } }; }; };
    'SomeAccountStatistics': { kind: 'OBJECT'; name: 'SomeAccountStatistics'; fields: {
      'bonusEarned': { name: 'bonusEarned'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Money'; ofType: null; }; } };
      'boostsEarned': { name: 'boostsEarned'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } };
      'cashBalanceDepositsAmount': { name: 'cashBalanceDepositsAmount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Money'; ofType: null; }; } };
      'p2pCount': { name: 'p2pCount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } };
      'receivedBalance': { name: 'receivedBalance'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Money'; ofType: null; }; } };
      'sentBalance': { name: 'sentBalance'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Money'; ofType: null; }; } };
      'unsettledInstantCashBalance': { name: 'unsettledInstantCashBalance'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Money'; ofType: null; }; } };
      'unsettledInstantGiftCardBalance': { name: 'unsettledInstantGiftCardBalance'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Money'; ofType: null; }; } };
      'withdrawsAmount': { name: 'withdrawsAmount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Money'; ofType: null; }; } }; }; };
    'SomeAccountWallet': { kind: 'OBJECT'; name: 'SomeAccountWallet'; fields: {
      'achAccounts': { name: 'achAccounts'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeBankAccount'; ofType: null; }; }; } };
      'blockedPaymentTypes': { name: 'blockedPaymentTypes'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; } };
      'creditCards': { name: 'creditCards'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeBankCard'; ofType: null; }; }; } };
      'paypalAccounts': { name: 'paypalAccounts'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomePaypalAccount'; ofType: null; }; }; } };
      'plaidLinked': { name: 'plaidLinked'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; } };
      'preferredPaymentMethods': { name: 'preferredPaymentMethods'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomePreferredPaymentMethod'; ofType: null; }; }; } };
      'venmoLinked': { name: 'venmoLinked'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; } }; }; };
    'SomeAchTransaction': { kind: 'OBJECT'; name: 'SomeAchTransaction'; fields: {
      'achStatus': { name: 'achStatus'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'amount': { name: 'amount'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'backupPaymentStatus': { name: 'backupPaymentStatus'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'bankAccountByBankAccountId': { name: 'bankAccountByBankAccountId'; type: { kind: 'OBJECT'; name: 'SomeBankAccount'; ofType: null; } };
      'bankCardByBackupBankCardId': { name: 'bankCardByBackupBankCardId'; type: { kind: 'OBJECT'; name: 'SomeBankCard'; ofType: null; } };
      'status': { name: 'status'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; }; };
    'SomeAppOpensInfo': { kind: 'OBJECT'; name: 'SomeAppOpensInfo'; fields: {
      'dailyEntries': { name: 'dailyEntries'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } };
      'monthlyEntries': { name: 'monthlyEntries'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } }; }; };
    'SomeBTPayMethods': { kind: 'OBJECT'; name: 'SomeBTPayMethods'; fields: {
      'paypal': { name: 'paypal'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomePaypalAccount'; ofType: null; }; }; } }; }; };
    'SomeBankAccount': { kind: 'OBJECT'; name: 'SomeBankAccount'; fields: {
      'accountName': { name: 'accountName'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'authChargeBackupPaymentMethod': { name: 'authChargeBackupPaymentMethod'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; } };
      'bankAccountId': { name: 'bankAccountId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'bankInstitutionAuthByBankInstitutionAuthId': { name: 'bankInstitutionAuthByBankInstitutionAuthId'; type: { kind: 'OBJECT'; name: 'SomeBankInstitutionAuth'; ofType: null; } };
      'bankInstitutionAuthId': { name: 'bankInstitutionAuthId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'createdAt': { name: 'createdAt'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'lastFour': { name: 'lastFour'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'limitedTierLevel': { name: 'limitedTierLevel'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; } };
      'limitedTierSpent': { name: 'limitedTierSpent'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'nickname': { name: 'nickname'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'plaidCredentialByPlaidCredentialId': { name: 'plaidCredentialByPlaidCredentialId'; type: { kind: 'OBJECT'; name: 'SomePlaidCredential'; ofType: null; } };
      'plaidCredentialId': { name: 'plaidCredentialId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'restrictionStatus': { name: 'restrictionStatus'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'status': { name: 'status'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'type': { name: 'type'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'updatedAt': { name: 'updatedAt'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'userAddressByBillingAddressId': { name: 'userAddressByBillingAddressId'; type: { kind: 'OBJECT'; name: 'UserAddress'; ofType: null; } }; }; };
    'SomeBankCard': { kind: 'OBJECT'; name: 'SomeBankCard'; fields: {
      'authChargeVerified': { name: 'authChargeVerified'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; } };
      'bankCardId': { name: 'bankCardId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'bankChargeVerificationsByBankCardIdList': { name: 'bankChargeVerificationsByBankCardIdList'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeBankChargeVerification'; ofType: null; }; }; } };
      'cardProcesser': { name: 'cardProcesser'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'cardStatus': { name: 'cardStatus'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'cardType': { name: 'cardType'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'cardholderName': { name: 'cardholderName'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'country': { name: 'country'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'createdAt': { name: 'createdAt'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'expirationMonth': { name: 'expirationMonth'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; } };
      'expirationYear': { name: 'expirationYear'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; } };
      'lastFourDigits': { name: 'lastFourDigits'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'limitedTierLevel': { name: 'limitedTierLevel'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; } };
      'limitedTierSpent': { name: 'limitedTierSpent'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'nickname': { name: 'nickname'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'preferredMccId': { name: 'preferredMccId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'restrictionStatus': { name: 'restrictionStatus'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'updatedAt': { name: 'updatedAt'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'userAddressByBillingAddressId': { name: 'userAddressByBillingAddressId'; type: { kind: 'OBJECT'; name: 'UserAddress'; ofType: null; } };
      'userVerificationsByBankCardIdList': { name: 'userVerificationsByBankCardIdList'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeBankCardVerification'; ofType: null; }; }; } }; }; };
    'SomeBankCardVerification': { kind: 'OBJECT'; name: 'SomeBankCardVerification'; fields: {
      'status': { name: 'status'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; }; };
    'SomeBankChargeVerification': { kind: 'OBJECT'; name: 'SomeBankChargeVerification'; fields: {
      'bankChargeExpiry': { name: 'bankChargeExpiry'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'failedAttempts': { name: 'failedAttempts'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; } }; }; };
    'SomeBankInstitutionAuth': { kind: 'OBJECT'; name: 'SomeBankInstitutionAuth'; fields: {
      'authStatus': { name: 'authStatus'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'platformInstitutionLogo': { name: 'platformInstitutionLogo'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'platformInstitutionName': { name: 'platformInstitutionName'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; }; };
    'SomeBoostedPurchase': { kind: 'OBJECT'; name: 'SomeBoostedPurchase'; fields: {
      'offerByPurchaseOfferId': { name: 'offerByPurchaseOfferId'; type: { kind: 'OBJECT'; name: 'Offer'; ofType: null; } };
      'processedDate': { name: 'processedDate'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'purchaseAmount': { name: 'purchaseAmount'; type: { kind: 'SCALAR'; name: 'Money'; ofType: null; } };
      'purchaseId': { name: 'purchaseId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'seatRewardValue': { name: 'seatRewardValue'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } }; }; };
    'SomeBusiness': { kind: 'OBJECT'; name: 'SomeBusiness'; fields: {
      'businessId': { name: 'businessId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'businessName': { name: 'businessName'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } }; }; };
    'SomeBusinessAccount': { kind: 'OBJECT'; name: 'SomeBusinessAccount'; fields: {
      'accountId': { name: 'accountId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'businessAccountId': { name: 'businessAccountId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'businessByBusinessId': { name: 'businessByBusinessId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeBusiness'; ofType: null; }; } };
      'businessId': { name: 'businessId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'ownerSince': { name: 'ownerSince'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'ownershipPercentage': { name: 'ownershipPercentage'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'title': { name: 'title'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'type': { name: 'type'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; }; };
    'SomeCashBalanceSettlement': { kind: 'OBJECT'; name: 'SomeCashBalanceSettlement'; fields: {
      'amount': { name: 'amount'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'availabilityType': { name: 'availabilityType'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'cashBalanceSettlementId': { name: 'cashBalanceSettlementId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'status': { name: 'status'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; }; };
    'SomeCashbackVoucher': { kind: 'OBJECT'; name: 'SomeCashbackVoucher'; fields: {
      'cashbackVoucherId': { name: 'cashbackVoucherId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'cashbackVoucherStatus': { name: 'cashbackVoucherStatus'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'cashbackVoucherType': { name: 'cashbackVoucherType'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'challengeProgressByChallengeProgressId': { name: 'challengeProgressByChallengeProgressId'; type: { kind: 'OBJECT'; name: 'SomeChallengeProgress'; ofType: null; } };
      'createdAt': { name: 'createdAt'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'expiryDate': { name: 'expiryDate'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'invitedSeatId': { name: 'invitedSeatId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'reminded': { name: 'reminded'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; } };
      'seatByInvitedSeatId': { name: 'seatByInvitedSeatId'; type: { kind: 'OBJECT'; name: 'Seat'; ofType: null; } };
      'userChallengeByUserChallengeId': { name: 'userChallengeByUserChallengeId'; type: { kind: 'OBJECT'; name: 'SomeUserChallenge'; ofType: null; } };
      'userPurchaseByPurchaseId': { name: 'userPurchaseByPurchaseId'; type: { kind: 'OBJECT'; name: 'SomeBoostedPurchase'; ofType: null; } }; }; };
    'SomeChallenge': { kind: 'OBJECT'; name: 'SomeChallenge'; fields: {
      'audienceType': { name: 'audienceType'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; }; } };
      'challengeByPreRequisiteChallengeId': { name: 'challengeByPreRequisiteChallengeId'; type: { kind: 'OBJECT'; name: 'SomeChallenge'; ofType: null; } };
      'challengeId': { name: 'challengeId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'challengeMilestonesByChallengeId': { name: 'challengeMilestonesByChallengeId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeChallengeMilestonesConnection'; ofType: null; }; } };
      'color': { name: 'color'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'description': { name: 'description'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'displayName': { name: 'displayName'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'fineprint': { name: 'fineprint'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'imageUrl': { name: 'imageUrl'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'instructions': { name: 'instructions'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'milestoneActivation': { name: 'milestoneActivation'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'ENUM'; name: 'MilestoneActivation'; ofType: null; }; } };
      'name': { name: 'name'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'payoutOnChallengeComplete': { name: 'payoutOnChallengeComplete'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } };
      'payoutOnMilestoneComplete': { name: 'payoutOnMilestoneComplete'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } };
      'preRequisiteChallengeId': { name: 'preRequisiteChallengeId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'reward': { name: 'reward'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'rewardType': { name: 'rewardType'; type: { kind: 'ENUM'; name: 'ChallengeRewardType'; ofType: null; } };
      'termsAndConditions': { name: 'termsAndConditions'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'updatedAt': { name: 'updatedAt'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; }; } }; }; };
    'SomeChallengeCategory': { kind: 'OBJECT'; name: 'SomeChallengeCategory'; fields: {
      'lockedChallenges': { name: 'lockedChallenges'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeChallenge'; ofType: null; }; }; }; } };
      'userChallenges': { name: 'userChallenges'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeUserChallenge'; ofType: null; }; }; }; } }; }; };
    'SomeChallengeMilestone': { kind: 'OBJECT'; name: 'SomeChallengeMilestone'; fields: {
      'imageUrl': { name: 'imageUrl'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'instructions': { name: 'instructions'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'level': { name: 'level'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } };
      'longDescription': { name: 'longDescription'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'merchantByMerchantId': { name: 'merchantByMerchantId'; type: { kind: 'OBJECT'; name: 'Merchant'; ofType: null; } };
      'merchantId': { name: 'merchantId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'milestoneId': { name: 'milestoneId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'name': { name: 'name'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'reward': { name: 'reward'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'rewardType': { name: 'rewardType'; type: { kind: 'ENUM'; name: 'ChallengeRewardType'; ofType: null; } };
      'shortDescription': { name: 'shortDescription'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'title': { name: 'title'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'type': { name: 'type'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; }; };
    'SomeChallengeMilestonesConnection': { kind: 'OBJECT'; name: 'SomeChallengeMilestonesConnection'; fields: {
      'nodes': { name: 'nodes'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeChallengeMilestone'; ofType: null; }; }; }; } }; }; };
    'SomeChallengeProgress': { kind: 'OBJECT'; name: 'SomeChallengeProgress'; fields: {
      'challengeMilestoneByMilestoneId': { name: 'challengeMilestoneByMilestoneId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeChallengeMilestone'; ofType: null; }; } };
      'challengeProgressId': { name: 'challengeProgressId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'current': { name: 'current'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'milestoneId': { name: 'milestoneId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'status': { name: 'status'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'target': { name: 'target'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'updatedAt': { name: 'updatedAt'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'userChallengeByUserChallengeId': { name: 'userChallengeByUserChallengeId'; type: { kind: 'OBJECT'; name: 'SomeUserChallenge'; ofType: null; } };
      'userChallengeId': { name: 'userChallengeId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } }; }; };
    'SomeChallengeStepPayload': { kind: 'OBJECT'; name: 'SomeChallengeStepPayload'; fields: {
      'challengeId': { name: 'challengeId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } }; }; };
    'SomeCreateUserAddressPayload': { kind: 'OBJECT'; name: 'SomeCreateUserAddressPayload'; fields: {
      'userAddress': { name: 'userAddress'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'UserAddress'; ofType: null; }; } };
      'userAddresses': { name: 'userAddresses'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'UserAddress'; ofType: null; }; }; }; } }; }; };
    'SomeCreateUserGroupMembershipPayload': { kind: 'OBJECT'; name: 'SomeCreateUserGroupMembershipPayload'; fields: {
      'success': { name: 'success'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } }; }; };
    'SomeCustomReferralCodePayload': { kind: 'OBJECT'; name: 'SomeCustomReferralCodePayload'; fields: {
      'referralCode': { name: 'referralCode'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'referralLinkId': { name: 'referralLinkId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'seatId': { name: 'seatId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } }; }; };
    'SomeDeleteBankCardPayload': { kind: 'OBJECT'; name: 'SomeDeleteBankCardPayload'; fields: {
      'status': { name: 'status'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; } }; }; };
    'SomeDepositCashBalancePayload': { kind: 'OBJECT'; name: 'SomeDepositCashBalancePayload'; fields: {
      'cashBalanceDeposits': { name: 'cashBalanceDeposits'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'CashBalanceDeposit'; ofType: null; }; }; }; } }; }; };
    'SomeDescendantsNetworkList': { kind: 'OBJECT'; name: 'SomeDescendantsNetworkList'; fields: {
      'descendantUsers': { name: 'descendantUsers'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'User'; ofType: null; }; }; }; } };
      'lastUpdated': { name: 'lastUpdated'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'numDescendantUsers': { name: 'numDescendantUsers'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } }; }; };
    'SomeDescriptor': { kind: 'OBJECT'; name: 'SomeDescriptor'; fields: {
      'confirmedMerchantId': { name: 'confirmedMerchantId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'descriptor': { name: 'descriptor'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'descriptorId': { name: 'descriptorId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'merchantByConfirmedMerchantId': { name: 'merchantByConfirmedMerchantId'; type: { kind: 'OBJECT'; name: 'Merchant'; ofType: null; } };
      'merchantCity': { name: 'merchantCity'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'merchantCountry': { name: 'merchantCountry'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'merchantPhoneNumber': { name: 'merchantPhoneNumber'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'merchantPostalCode': { name: 'merchantPostalCode'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'merchantState': { name: 'merchantState'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'merchantStreetAddress': { name: 'merchantStreetAddress'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; }; };
    'SomeDeviceStatusPayload': { kind: 'OBJECT'; name: 'SomeDeviceStatusPayload'; fields: {
      'status': { name: 'status'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } }; }; };
    'SomeExclusiveRateTransaction': { kind: 'OBJECT'; name: 'SomeExclusiveRateTransaction'; fields: {
      'bonusAmount': { name: 'bonusAmount'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'exclusiveRateByExclusiveRateId': { name: 'exclusiveRateByExclusiveRateId'; type: { kind: 'OBJECT'; name: 'ExclusiveRate'; ofType: null; } };
      'exclusiveRateId': { name: 'exclusiveRateId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'status': { name: 'status'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'userPurchaseByPurchaseId': { name: 'userPurchaseByPurchaseId'; type: { kind: 'OBJECT'; name: 'UserPurchase'; ofType: null; } }; }; };
    'SomeExclusiveRateTransactionsConnection': { kind: 'OBJECT'; name: 'SomeExclusiveRateTransactionsConnection'; fields: {
      'nodes': { name: 'nodes'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeExclusiveRateTransaction'; ofType: null; }; }; }; } }; }; };
    'SomeExclusiveRatesMembership': { kind: 'OBJECT'; name: 'SomeExclusiveRatesMembership'; fields: {
      'userGroupByGroupId': { name: 'userGroupByGroupId'; type: { kind: 'OBJECT'; name: 'SomePartyGroup'; ofType: null; } }; }; };
    'SomeFeaturedBanner': { kind: 'OBJECT'; name: 'SomeFeaturedBanner'; fields: {
      'bannerUrl': { name: 'bannerUrl'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'endDate': { name: 'endDate'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'isActive': { name: 'isActive'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } };
      'merchantByMerchantId': { name: 'merchantByMerchantId'; type: { kind: 'OBJECT'; name: 'Merchant'; ofType: null; } };
      'merchantId': { name: 'merchantId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'rewardAmount': { name: 'rewardAmount'; type: { kind: 'SCALAR'; name: 'Money'; ofType: null; } };
      'showIn': { name: 'showIn'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'startDate': { name: 'startDate'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'subTitle': { name: 'subTitle'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'title': { name: 'title'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; }; };
    'SomeGetAccountUserSeatsPayload': { kind: 'OBJECT'; name: 'SomeGetAccountUserSeatsPayload'; fields: {
      'account': { name: 'account'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'Account'; ofType: null; }; } };
      'allSeats': { name: 'allSeats'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'Seat'; ofType: null; }; }; }; } };
      'user': { name: 'user'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'User'; ofType: null; }; } }; }; };
    'SomeGetPendingUserActionsPayload': { kind: 'OBJECT'; name: 'SomeGetPendingUserActionsPayload'; fields: {
      'pendingUserActions': { name: 'pendingUserActions'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomePendingUserAction'; ofType: null; }; }; }; } }; }; };
    'SomeGetVirtualCardPayload': { kind: 'OBJECT'; name: 'SomeGetVirtualCardPayload'; fields: {
      'activeVirtualCard': { name: 'activeVirtualCard'; type: { kind: 'OBJECT'; name: 'UserPurchase'; ofType: null; } };
      'virtualCardById': { name: 'virtualCardById'; type: { kind: 'OBJECT'; name: 'UserPurchase'; ofType: null; } }; }; };
    'SomeGiftCardStockPayload': { kind: 'OBJECT'; name: 'SomeGiftCardStockPayload'; fields: {
      'giftCardStock': { name: 'giftCardStock'; type: { kind: 'SCALAR'; name: 'JSON'; ofType: null; } }; }; };
    'SomeLifetimeTransactionalStats': { kind: 'OBJECT'; name: 'SomeLifetimeTransactionalStats'; fields: {
      'accountOnlyEarnings': { name: 'accountOnlyEarnings'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Money'; ofType: null; }; } };
      'earningsFromInvites': { name: 'earningsFromInvites'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Money'; ofType: null; }; } };
      'invitedSeatsTotalSpent': { name: 'invitedSeatsTotalSpent'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Money'; ofType: null; }; } };
      'lifetimeEarnings': { name: 'lifetimeEarnings'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Money'; ofType: null; }; } }; }; };
    'SomeLiveUserChallenges': { kind: 'OBJECT'; name: 'SomeLiveUserChallenges'; fields: {
      'order': { name: 'order'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; }; } };
      'userChallengesMap': { name: 'userChallengesMap'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeUserChallengesMap'; ofType: null; }; } }; }; };
    'SomeMaximizeUserChallenges': { kind: 'OBJECT'; name: 'SomeMaximizeUserChallenges'; fields: {
      'completedUserChallenges': { name: 'completedUserChallenges'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeUserChallenge'; ofType: null; }; }; }; } };
      'expiredUserChallenges': { name: 'expiredUserChallenges'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeUserChallenge'; ofType: null; }; }; }; } };
      'liveUserChallenges': { name: 'liveUserChallenges'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeLiveUserChallenges'; ofType: null; }; } }; }; };
    'SomeMerchantCategoriesPayload': { kind: 'OBJECT'; name: 'SomeMerchantCategoriesPayload'; fields: {
      'categories': { name: 'categories'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'MerchantCategory'; ofType: null; }; }; }; } }; }; };
    'SomeMerchantCategoryCode': { kind: 'OBJECT'; name: 'SomeMerchantCategoryCode'; fields: {
      'code': { name: 'code'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'displayDescription': { name: 'displayDescription'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'id': { name: 'id'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'isVisible': { name: 'isVisible'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } };
      'logoUrl': { name: 'logoUrl'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; }; };
    'SomeMerchantSetting': { kind: 'OBJECT'; name: 'SomeMerchantSetting'; fields: {
      'ccGatewayMerchantAccountId': { name: 'ccGatewayMerchantAccountId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'dailyLimitAmount': { name: 'dailyLimitAmount'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'limitStatus': { name: 'limitStatus'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'merchantCategoryCodeDisplayName': { name: 'merchantCategoryCodeDisplayName'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'merchantCategoryCodeList': { name: 'merchantCategoryCodeList'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeMerchantCategoryCode'; ofType: null; }; }; }; } };
      'merchantStatus': { name: 'merchantStatus'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } }; }; };
    'SomeMerchantTransactionActivitiesPayload': { kind: 'OBJECT'; name: 'SomeMerchantTransactionActivitiesPayload'; fields: {
      'merchantTransactionActivities': { name: 'merchantTransactionActivities'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'UserPurchase'; ofType: null; }; }; } }; }; };
    'SomeMerchantTransactionStats': { kind: 'OBJECT'; name: 'SomeMerchantTransactionStats'; fields: {
      'averageMerchantTransactionAmount': { name: 'averageMerchantTransactionAmount'; type: { kind: 'SCALAR'; name: 'Money'; ofType: null; } };
      'totalMerchantCashbackValue': { name: 'totalMerchantCashbackValue'; type: { kind: 'SCALAR'; name: 'Money'; ofType: null; } };
      'totalMerchantTransactionAmount': { name: 'totalMerchantTransactionAmount'; type: { kind: 'SCALAR'; name: 'Money'; ofType: null; } };
      'totalMerchantTransactionCount': { name: 'totalMerchantTransactionCount'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; } }; }; };
    'SomeMerchantTransactionStatsPayload': { kind: 'OBJECT'; name: 'SomeMerchantTransactionStatsPayload'; fields: {
      'merchantTransactionStats': { name: 'merchantTransactionStats'; type: { kind: 'OBJECT'; name: 'SomeMerchantTransactionStats'; ofType: null; } }; }; };
    'SomeMoveSeatPayload': { kind: 'OBJECT'; name: 'SomeMoveSeatPayload'; fields: {
      'seat': { name: 'seat'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'Seat'; ofType: null; }; } }; }; };
    'SomeMyReferrerVouchersPayload': { kind: 'OBJECT'; name: 'SomeMyReferrerVouchersPayload'; fields: {
      'myReferrerVouchers': { name: 'myReferrerVouchers'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeCashbackVoucher'; ofType: null; }; }; }; } };
      'users': { name: 'users'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'User'; ofType: null; }; }; }; } }; }; };
    'SomeNetworkCompressionExemptionEvent': { kind: 'OBJECT'; name: 'SomeNetworkCompressionExemptionEvent'; fields: {
      'createdAt': { name: 'createdAt'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; }; } };
      'eventType': { name: 'eventType'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'id': { name: 'id'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'status': { name: 'status'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'validUntil': { name: 'validUntil'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; }; } }; }; };
    'SomeNetworkGoalPayload': { kind: 'OBJECT'; name: 'SomeNetworkGoalPayload'; fields: {
      'seatId': { name: 'seatId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } }; }; };
    'SomeNetworkMembershipLevel': { kind: 'OBJECT'; name: 'SomeNetworkMembershipLevel'; fields: {
      'accountMonthlyDistributionCap': { name: 'accountMonthlyDistributionCap'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; } };
      'endAt': { name: 'endAt'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'levelLogoUrl': { name: 'levelLogoUrl'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'levelName': { name: 'levelName'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'levelRank': { name: 'levelRank'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } };
      'levelupBonus': { name: 'levelupBonus'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'lifetimeQualifiedReferrals': { name: 'lifetimeQualifiedReferrals'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; } };
      'startFrom': { name: 'startFrom'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'userMonthlyQualifiedReferrals': { name: 'userMonthlyQualifiedReferrals'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; } };
      'userMonthlyTransactionVolume': { name: 'userMonthlyTransactionVolume'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'userYearlyTransactionVolume': { name: 'userYearlyTransactionVolume'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } }; }; };
    'SomeOfferRate': { kind: 'OBJECT'; name: 'SomeOfferRate'; fields: {
      'allowedPaymentMethods': { name: 'allowedPaymentMethods'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; } };
      'boostRewardValue': { name: 'boostRewardValue'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'cashbackVoucherRewardValue': { name: 'cashbackVoucherRewardValue'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'denominations': { name: 'denominations'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; }; }; } };
      'displayBoostReward': { name: 'displayBoostReward'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } };
      'maxUserRewardValue': { name: 'maxUserRewardValue'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } }; }; };
    'SomeOfferVendor': { kind: 'OBJECT'; name: 'SomeOfferVendor'; fields: {
      'checkStock': { name: 'checkStock'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } };
      'vendorId': { name: 'vendorId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'vendorName': { name: 'vendorName'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } }; }; };
    'SomePartyGroup': { kind: 'OBJECT'; name: 'SomePartyGroup'; fields: {
      'userGroupMembersByGroupIdList': { name: 'userGroupMembersByGroupIdList'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomePartyGroupMember'; ofType: null; }; }; }; } }; }; };
    'SomePartyGroupMember': { kind: 'OBJECT'; name: 'SomePartyGroupMember'; fields: {
      'accountId': { name: 'accountId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'userByUserId': { name: 'userByUserId'; type: { kind: 'OBJECT'; name: 'User'; ofType: null; } };
      'userId': { name: 'userId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } }; }; };
    'SomePartyPurchaseData': { kind: 'OBJECT'; name: 'SomePartyPurchaseData'; fields: {
      'isRSVPed': { name: 'isRSVPed'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } };
      'party': { name: 'party'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'ExclusiveRate'; ofType: null; }; } };
      'partySpent': { name: 'partySpent'; type: { kind: 'OBJECT'; name: 'SomePartySpent'; ofType: null; } };
      'totalPartyEarned': { name: 'totalPartyEarned'; type: { kind: 'SCALAR'; name: 'Money'; ofType: null; } }; }; };
    'SomePartySpent': { kind: 'OBJECT'; name: 'SomePartySpent'; fields: {
      'partyUserEarned': { name: 'partyUserEarned'; type: { kind: 'SCALAR'; name: 'Money'; ofType: null; } };
      'partyUserSpent': { name: 'partyUserSpent'; type: { kind: 'SCALAR'; name: 'Money'; ofType: null; } }; }; };
    'SomePartyTransaction': { kind: 'OBJECT'; name: 'SomePartyTransaction'; fields: {
      'bonusAmount': { name: 'bonusAmount'; type: { kind: 'SCALAR'; name: 'Money'; ofType: null; } };
      'purchaseId': { name: 'purchaseId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } }; }; };
    'SomePaypalAccount': { kind: 'OBJECT'; name: 'SomePaypalAccount'; fields: {
      'email': { name: 'email'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'limitedTierLevel': { name: 'limitedTierLevel'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; } };
      'limitedTierSpent': { name: 'limitedTierSpent'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'paypalVaultId': { name: 'paypalVaultId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'restrictionStatus': { name: 'restrictionStatus'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'status': { name: 'status'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; }; };
    'SomePendingUserAction': { kind: 'OBJECT'; name: 'SomePendingUserAction'; fields: {
      'actionType': { name: 'actionType'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'ENUM'; name: 'PendingUserActionType'; ofType: null; }; } };
      'itemId': { name: 'itemId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'itemType': { name: 'itemType'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'ENUM'; name: 'PendingUserActionItemType'; ofType: null; }; } };
      'status': { name: 'status'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'ENUM'; name: 'PendingUserActionStatus'; ofType: null; }; } };
      'userId': { name: 'userId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } }; }; };
    'SomePlaidCredential': { kind: 'OBJECT'; name: 'SomePlaidCredential'; fields: {
      'institutionLogo': { name: 'institutionLogo'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'institutionName': { name: 'institutionName'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'loginExpired': { name: 'loginExpired'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; } }; }; };
    'SomePreferredMccChange': { kind: 'OBJECT'; name: 'SomePreferredMccChange'; fields: {
      'bankCardId': { name: 'bankCardId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'oldBankCardId': { name: 'oldBankCardId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } }; }; };
    'SomePreferredPaymentMethod': { kind: 'OBJECT'; name: 'SomePreferredPaymentMethod'; fields: {
      'payment_method_id': { name: 'payment_method_id'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'payment_method_role': { name: 'payment_method_role'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'payment_method_type': { name: 'payment_method_type'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'system_created': { name: 'system_created'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; } }; }; };
    'SomePreferredPaymentMethodDetails': { kind: 'OBJECT'; name: 'SomePreferredPaymentMethodDetails'; fields: {
      'paymentMethodId': { name: 'paymentMethodId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'paymentMethodRole': { name: 'paymentMethodRole'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'paymentMethodType': { name: 'paymentMethodType'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'paymentPreferenceId': { name: 'paymentPreferenceId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'userId': { name: 'userId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } }; }; };
    'SomePurchaseGiftCardPayload': { kind: 'OBJECT'; name: 'SomePurchaseGiftCardPayload'; fields: {
      'giftCard': { name: 'giftCard'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'GiftCard'; ofType: null; }; }; } }; }; };
    'SomePurchasingInvites': { kind: 'OBJECT'; name: 'SomePurchasingInvites'; fields: {
      'totalCount': { name: 'totalCount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } }; }; };
    'SomeReferralLink': { kind: 'OBJECT'; name: 'SomeReferralLink'; fields: {
      'growthGoalPercent': { name: 'growthGoalPercent'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; } };
      'inviteEffortGoal': { name: 'inviteEffortGoal'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; } };
      'networkSize': { name: 'networkSize'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } };
      'referralCode': { name: 'referralCode'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'referralLinkId': { name: 'referralLinkId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'referralUrl': { name: 'referralUrl'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'registrationCount': { name: 'registrationCount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } };
      'seatId': { name: 'seatId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } }; }; };
    'SomeRefund': { kind: 'OBJECT'; name: 'SomeRefund'; fields: {
      'balanceRefundAmount': { name: 'balanceRefundAmount'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'gatewayRefundAmount': { name: 'gatewayRefundAmount'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'refundDate': { name: 'refundDate'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'refundId': { name: 'refundId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'refundMethod': { name: 'refundMethod'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'restockingFee': { name: 'restockingFee'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'status': { name: 'status'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'totalRefundAmount': { name: 'totalRefundAmount'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } }; }; };
    'SomeRequestBankChargeVerificationPayload': { kind: 'OBJECT'; name: 'SomeRequestBankChargeVerificationPayload'; fields: {
      'status': { name: 'status'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; }; };
    'SomeScheduledEvent': { kind: 'OBJECT'; name: 'SomeScheduledEvent'; fields: {
      'scheduledEventId': { name: 'scheduledEventId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } }; }; };
    'SomeSeatOwnersConnection': { kind: 'OBJECT'; name: 'SomeSeatOwnersConnection'; fields: {
      'nodes': { name: 'nodes'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'User'; ofType: null; }; }; }; } }; }; };
    'SomeSoftwareVersionPayload': { kind: 'OBJECT'; name: 'SomeSoftwareVersionPayload'; fields: {
      'version': { name: 'version'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } }; }; };
    'SomeTotalSpentByUser': { kind: 'OBJECT'; name: 'SomeTotalSpentByUser'; fields: {
      'dailyMerchantSpent': { name: 'dailyMerchantSpent'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'dailySpent': { name: 'dailySpent'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'lifetimeSpent': { name: 'lifetimeSpent'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'monthlySpent': { name: 'monthlySpent'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'weeklySpent': { name: 'weeklySpent'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } }; }; };
    'SomeTransactionLimit': { kind: 'OBJECT'; name: 'SomeTransactionLimit'; fields: {
      'limitAmount': { name: 'limitAmount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; } };
      'limitType': { name: 'limitType'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'paymentMethodType': { name: 'paymentMethodType'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; }; };
    'SomeTransactionTypeLimits': { kind: 'OBJECT'; name: 'SomeTransactionTypeLimits'; fields: {
      'paymentStats': { name: 'paymentStats'; type: { kind: 'SCALAR'; name: 'JSON'; ofType: null; } };
      'transactionLimits': { name: 'transactionLimits'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeTransactionLimit'; ofType: null; }; }; }; } }; }; };
    'SomeUpdateAchAccountStatusPayload': { kind: 'OBJECT'; name: 'SomeUpdateAchAccountStatusPayload'; fields: {
      'success': { name: 'success'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } }; }; };
    'SomeUpdateBankCardPayload': { kind: 'OBJECT'; name: 'SomeUpdateBankCardPayload'; fields: {
      'success': { name: 'success'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } }; }; };
    'SomeUpdateBankCardPreferredMccPayload': { kind: 'OBJECT'; name: 'SomeUpdateBankCardPreferredMccPayload'; fields: {
      'data': { name: 'data'; type: { kind: 'OBJECT'; name: 'SomePreferredMccChange'; ofType: null; } };
      'success': { name: 'success'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } }; }; };
    'SomeUpdateGiftCardDetailsPayload': { kind: 'OBJECT'; name: 'SomeUpdateGiftCardDetailsPayload'; fields: {
      'giftCard': { name: 'giftCard'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'GiftCard'; ofType: null; }; }; } }; }; };
    'SomeUpdateRemindedOnInviteePayload': { kind: 'OBJECT'; name: 'SomeUpdateRemindedOnInviteePayload'; fields: {
      'reminded': { name: 'reminded'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; } }; }; };
    'SomeUpdateUserDetailsPayload': { kind: 'OBJECT'; name: 'SomeUpdateUserDetailsPayload'; fields: {
      'user': { name: 'user'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'User'; ofType: null; }; } }; }; };
    'SomeUpdateVenmoStatusPayload': { kind: 'OBJECT'; name: 'SomeUpdateVenmoStatusPayload'; fields: {
      'success': { name: 'success'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } }; }; };
    'SomeUpdateWatchedMerchantPayload': { kind: 'OBJECT'; name: 'SomeUpdateWatchedMerchantPayload'; fields: {
      'success': { name: 'success'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } }; }; };
    'SomeUpgradeToBusinessAccountPayload': { kind: 'OBJECT'; name: 'SomeUpgradeToBusinessAccountPayload'; fields: {
      'isLinkedBusinessAccount': { name: 'isLinkedBusinessAccount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } }; }; };
    'SomeUserAddressesPayload': { kind: 'OBJECT'; name: 'SomeUserAddressesPayload'; fields: {
      'userAddresses': { name: 'userAddresses'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'UserAddress'; ofType: null; }; }; }; } }; }; };
    'SomeUserAppOpens': { kind: 'OBJECT'; name: 'SomeUserAppOpens'; fields: {
      'appOpensInfo': { name: 'appOpensInfo'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeAppOpensInfo'; ofType: null; }; } }; }; };
    'SomeUserCashBalanceSettingsPayload': { kind: 'OBJECT'; name: 'SomeUserCashBalanceSettingsPayload'; fields: {
      'userCashBalanceSettings': { name: 'userCashBalanceSettings'; type: { kind: 'OBJECT'; name: 'UserCashBalanceSetting'; ofType: null; } }; }; };
    'SomeUserChallenge': { kind: 'OBJECT'; name: 'SomeUserChallenge'; fields: {
      'accountId': { name: 'accountId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'challengeByChallengeId': { name: 'challengeByChallengeId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeChallenge'; ofType: null; }; } };
      'challengeId': { name: 'challengeId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'challengeProgressesByUserChallengeIdList': { name: 'challengeProgressesByUserChallengeIdList'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeChallengeProgress'; ofType: null; }; }; }; } };
      'endDate': { name: 'endDate'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'seatId': { name: 'seatId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'startDate': { name: 'startDate'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; }; } };
      'status': { name: 'status'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'userChallengeId': { name: 'userChallengeId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } }; }; };
    'SomeUserChallengesMap': { kind: 'OBJECT'; name: 'SomeUserChallengesMap'; fields: {
      'INFLUENCER': { name: 'INFLUENCER'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeChallengeCategory'; ofType: null; }; } };
      'LEADER': { name: 'LEADER'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeChallengeCategory'; ofType: null; }; } };
      'REGISTRATION': { name: 'REGISTRATION'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeChallengeCategory'; ofType: null; }; } };
      'RESCUE': { name: 'RESCUE'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeChallengeCategory'; ofType: null; }; } };
      'SEASONAL': { name: 'SEASONAL'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeChallengeCategory'; ofType: null; }; } };
      'SPEND': { name: 'SPEND'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeChallengeCategory'; ofType: null; }; } }; }; };
    'SomeUserGroup': { kind: 'OBJECT'; name: 'SomeUserGroup'; fields: {
      'name': { name: 'name'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'userGroupMembersByGroupIdList': { name: 'userGroupMembersByGroupIdList'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeUserGroupMember'; ofType: null; }; }; }; } }; }; };
    'SomeUserGroupMember': { kind: 'OBJECT'; name: 'SomeUserGroupMember'; fields: {
      'accountId': { name: 'accountId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } }; }; };
    'SomeUserPartyMetrics': { kind: 'OBJECT'; name: 'SomeUserPartyMetrics'; fields: {
      'userTotalPartyCount': { name: 'userTotalPartyCount'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; } };
      'userTotalPartyPurchaseAmount': { name: 'userTotalPartyPurchaseAmount'; type: { kind: 'SCALAR'; name: 'Money'; ofType: null; } };
      'userTotalPartyReward': { name: 'userTotalPartyReward'; type: { kind: 'SCALAR'; name: 'Money'; ofType: null; } }; }; };
    'SomeUserTag': { kind: 'OBJECT'; name: 'SomeUserTag'; fields: {
      'name': { name: 'name'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } }; }; };
    'SomeUserTagsMembership': { kind: 'OBJECT'; name: 'SomeUserTagsMembership'; fields: {
      'userTagByUserTagId': { name: 'userTagByUserTagId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeUserTag'; ofType: null; }; } }; }; };
    'SomeUserTagsMembershipsConnection': { kind: 'OBJECT'; name: 'SomeUserTagsMembershipsConnection'; fields: {
      'nodes': { name: 'nodes'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeUserTagsMembership'; ofType: null; }; }; }; } }; }; };
    'SomeUserVerification': { kind: 'OBJECT'; name: 'SomeUserVerification'; fields: {
      'status': { name: 'status'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'ENUM'; name: 'UserVerificationStatus'; ofType: null; }; } };
      'verificationId': { name: 'verificationId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'verificationType': { name: 'verificationType'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } }; }; };
    'SomeUserVirtualCardSettings': { kind: 'OBJECT'; name: 'SomeUserVirtualCardSettings'; fields: {
      'defaultCardBalance': { name: 'defaultCardBalance'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } }; }; };
    'SomeUserVirtualCardSettingsPayload': { kind: 'OBJECT'; name: 'SomeUserVirtualCardSettingsPayload'; fields: {
      'userVirtualCardSettings': { name: 'userVirtualCardSettings'; type: { kind: 'OBJECT'; name: 'SomeUserVirtualCardSettings'; ofType: null; } }; }; };
    'SomeVendor': { kind: 'OBJECT'; name: 'SomeVendor'; fields: {
      'name': { name: 'name'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'vendorId': { name: 'vendorId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } }; }; };
    'SomeVerifyBankChargePayload': { kind: 'OBJECT'; name: 'SomeVerifyBankChargePayload'; fields: {
      'remainingAttempts': { name: 'remainingAttempts'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Int'; ofType: null; }; } };
      'verified': { name: 'verified'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } }; }; };
    'SomeVirtualCard': { kind: 'OBJECT'; name: 'SomeVirtualCard'; fields: {
      'appleWalletEnabled': { name: 'appleWalletEnabled'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; } };
      'expiresAt': { name: 'expiresAt'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'expiryMonth': { name: 'expiryMonth'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; } };
      'expiryYear': { name: 'expiryYear'; type: { kind: 'SCALAR'; name: 'Int'; ofType: null; } };
      'googleWalletEnabled': { name: 'googleWalletEnabled'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; } };
      'initialAmount': { name: 'initialAmount'; type: { kind: 'SCALAR'; name: 'Money'; ofType: null; } };
      'status': { name: 'status'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'usedAmount': { name: 'usedAmount'; type: { kind: 'SCALAR'; name: 'Money'; ofType: null; } };
      'virtualCardAsaSettingsByVirtualCardIdList': { name: 'virtualCardAsaSettingsByVirtualCardIdList'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeVirtualCardSetting'; ofType: null; }; }; } };
      'virtualCardId': { name: 'virtualCardId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'virtualCardLast4': { name: 'virtualCardLast4'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'virtualCardTransactionActivitiesByVirtualCardIdList': { name: 'virtualCardTransactionActivitiesByVirtualCardIdList'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeVirtualCardTransactionActivity'; ofType: null; }; }; } }; }; };
    'SomeVirtualCardMerchantsPayload': { kind: 'OBJECT'; name: 'SomeVirtualCardMerchantsPayload'; fields: {
      'virtualCardMerchants': { name: 'virtualCardMerchants'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'Merchant'; ofType: null; }; }; }; } }; }; };
    'SomeVirtualCardPaymentActivity': { kind: 'OBJECT'; name: 'SomeVirtualCardPaymentActivity'; fields: {
      'bankAccount': { name: 'bankAccount'; type: { kind: 'OBJECT'; name: 'SomeBankAccount'; ofType: null; } };
      'bankCard': { name: 'bankCard'; type: { kind: 'OBJECT'; name: 'SomeBankCard'; ofType: null; } };
      'descriptor': { name: 'descriptor'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'merchantId': { name: 'merchantId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'merchantLogo': { name: 'merchantLogo'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'merchantName': { name: 'merchantName'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'originalCurrencyAmount': { name: 'originalCurrencyAmount'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'originalCurrencyCode': { name: 'originalCurrencyCode'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'transactionDate': { name: 'transactionDate'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'transactionStatus': { name: 'transactionStatus'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; }; };
    'SomeVirtualCardPurchasePayload': { kind: 'OBJECT'; name: 'SomeVirtualCardPurchasePayload'; fields: {
      'virtualCard': { name: 'virtualCard'; type: { kind: 'OBJECT'; name: 'UserPurchase'; ofType: null; } }; }; };
    'SomeVirtualCardSetting': { kind: 'OBJECT'; name: 'SomeVirtualCardSetting'; fields: {
      'bankAccountId': { name: 'bankAccountId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'lockDate': { name: 'lockDate'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'paymentMethod': { name: 'paymentMethod'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; }; };
    'SomeVirtualCardTransactionActivity': { kind: 'OBJECT'; name: 'SomeVirtualCardTransactionActivity'; fields: {
      'descriptorByDescriptorId': { name: 'descriptorByDescriptorId'; type: { kind: 'OBJECT'; name: 'SomeDescriptor'; ofType: null; } };
      'originalCurrencyAmount': { name: 'originalCurrencyAmount'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'originalCurrencyCode': { name: 'originalCurrencyCode'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'originalCurrencyToUsdRate': { name: 'originalCurrencyToUsdRate'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'processorInternationalServiceFee': { name: 'processorInternationalServiceFee'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'transactionDate': { name: 'transactionDate'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'transactionType': { name: 'transactionType'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'virtualCardTransactionId': { name: 'virtualCardTransactionId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'zeltoInternationalServiceFee': { name: 'zeltoInternationalServiceFee'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } }; }; };
    'SomeVirtualCardTransactionActivityPayload': { kind: 'OBJECT'; name: 'SomeVirtualCardTransactionActivityPayload'; fields: {
      'virtualCardTransactionActivity': { name: 'virtualCardTransactionActivity'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeVirtualCardPaymentActivity'; ofType: null; }; }; }; } }; }; };
    'SomeVouchMerchantsPayload': { kind: 'OBJECT'; name: 'SomeVouchMerchantsPayload'; fields: {
      'merchants': { name: 'merchants'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'Merchant'; ofType: null; }; }; }; } }; }; };
    'SomeVouchersByAccountPayload': { kind: 'OBJECT'; name: 'SomeVouchersByAccountPayload'; fields: {
      'vouchers': { name: 'vouchers'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeCashbackVoucher'; ofType: null; }; }; }; } }; }; };
    'SomeWatchedMerchant': { kind: 'OBJECT'; name: 'SomeWatchedMerchant'; fields: {
      'merchantByMerchantId': { name: 'merchantByMerchantId'; type: { kind: 'OBJECT'; name: 'Merchant'; ofType: null; } };
      'merchantId': { name: 'merchantId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } }; }; };
    'SomeWithdrawMutationPayload': { kind: 'OBJECT'; name: 'SomeWithdrawMutationPayload'; fields: {
      'account': { name: 'account'; type: { kind: 'OBJECT'; name: 'Account'; ofType: null; } };
      'user': { name: 'user'; type: { kind: 'OBJECT'; name: 'User'; ofType: null; } };
      'withdraw': { name: 'withdraw'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'Withdraw'; ofType: null; }; }; }; } }; }; };
    'SomegetNetworkTransactionsPayload': { kind: 'OBJECT'; name: 'SomegetNetworkTransactionsPayload'; fields: {
      'transactions': { name: 'transactions'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'CashbacksDefault'; ofType: null; }; }; } }; }; };
    'StartChallengeInput': { kind: 'INPUT_OBJECT'; name: 'StartChallengeInput'; isOneOf: false; inputFields: [{ name: 'seatId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'accountId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'challengeId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }]; };
    'String': unknown;
    'StringFilter': { kind: 'INPUT_OBJECT'; name: 'StringFilter'; isOneOf: false; inputFields: [{ name: 'equalTo'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }]; };
   
      'TrustStatus': { name: 'TrustStatus'; enumValues: 'PASS' | 'REVIEW' | 'FAIL' | 'PENDING_DOCUMENTS' | 'LOCKED'; };
    'UUID': unknown;
    'UUIDFilter': { kind: 'INPUT_OBJECT'; name: 'UUIDFilter'; isOneOf: false; inputFields: [{ name: 'equalTo'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }]; };
    'UpdateAchAccountStatusInput': { kind: 'INPUT_OBJECT'; name: 'UpdateAchAccountStatusInput'; isOneOf: false; inputFields: [{ name: 'bankAccountId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'status'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'addressId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }, { name: 'nickname'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }]; };
    'UpdateAddressInput': { kind: 'INPUT_OBJECT'; name: 'UpdateAddressInput'; isOneOf: false; inputFields: [{ name: 'addressId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'addressType'; type: { kind: 'ENUM'; name: 'UserAddressType'; ofType: null; }; defaultValue: null }, { name: 'street_address_line_1'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'street_address_line_2'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'city'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'state'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'postal_code'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'country'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }]; };
    'UpdateBankCardInput': { kind: 'INPUT_OBJECT'; name: 'UpdateBankCardInput'; isOneOf: false; inputFields: [{ name: 'bankCardId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'nickname'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'addressId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }]; };
    'UpdateBankCardPreferredMccInput': { kind: 'INPUT_OBJECT'; name: 'UpdateBankCardPreferredMccInput'; isOneOf: false; inputFields: [{ name: 'bankCardId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'preferredMccId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }]; };
    'UpdateDeviceStatusInput': { kind: 'INPUT_OBJECT'; name: 'UpdateDeviceStatusInput'; isOneOf: false; inputFields: [{ name: 'userId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'deviceId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }]; };
    'UpdateDeviceTokenInput': { kind: 'INPUT_OBJECT'; name: 'UpdateDeviceTokenInput'; isOneOf: false; inputFields: [{ name: 'deviceToken'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }, { name: 'deviceId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }, { name: 'userId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }]; };
    'UpdateGiftCardDetailsInput': { kind: 'INPUT_OBJECT'; name: 'UpdateGiftCardDetailsInput'; isOneOf: false; inputFields: [{ name: 'method'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }, { name: 'value'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; defaultValue: null }, { name: 'giftcardId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'deviceLocation'; type: { kind: 'SCALAR'; name: 'JSON'; ofType: null; }; defaultValue: null }, { name: 'accountId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }, { name: 'userId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }]; };
    'UpdateRemindedOnInviteeInput': { kind: 'INPUT_OBJECT'; name: 'UpdateRemindedOnInviteeInput'; isOneOf: false; inputFields: [{ name: 'inviterAccountId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'inviteeSeatId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }]; };
    'UpdateUserCashBalanceSettingsInput': { kind: 'INPUT_OBJECT'; name: 'UpdateUserCashBalanceSettingsInput'; isOneOf: false; inputFields: [{ name: 'userId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'userCashBalanceSettings'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'INPUT_OBJECT'; name: 'UserCashBalanceSettingsChanges'; ofType: null; }; }; defaultValue: null }]; };
    'UpdateUserDetailsInput': { kind: 'INPUT_OBJECT'; name: 'UpdateUserDetailsInput'; isOneOf: false; inputFields: [{ name: 'userId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }, { name: 'seatId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }, { name: 'firstName'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'lastName'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'dateOfBirth'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; }; defaultValue: null }, { name: 'emailAddress'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'preferredMccId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }, { name: 'allowCreditReporting'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; defaultValue: null }, { name: 'referredLinkParams'; type: { kind: 'SCALAR'; name: 'JSON'; ofType: null; }; defaultValue: null }]; };
    'UpdateUserSoftwareVersionInput': { kind: 'INPUT_OBJECT'; name: 'UpdateUserSoftwareVersionInput'; isOneOf: false; inputFields: [{ name: 'userId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'deviceId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }, { name: 'softwareVersion'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }]; };
    'UpdateUserVirtualCardSettingsInput': { kind: 'INPUT_OBJECT'; name: 'UpdateUserVirtualCardSettingsInput'; isOneOf: false; inputFields: [{ name: 'userId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'userVirtualCardSettings'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'INPUT_OBJECT'; name: 'UserVirtualCardSettingsInput'; ofType: null; }; }; defaultValue: null }]; };
    'UpdateVenmoStatusInput': { kind: 'INPUT_OBJECT'; name: 'UpdateVenmoStatusInput'; isOneOf: false; inputFields: [{ name: 'userId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'method'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }]; };
    'UpdateVirtualCardBalanceInput': { kind: 'INPUT_OBJECT'; name: 'UpdateVirtualCardBalanceInput'; isOneOf: false; inputFields: [{ name: 'virtualCardId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'purchaseId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'newBalance'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; }; defaultValue: null }]; };
    'UpdateVirtualCardFundingSourceInput': { kind: 'INPUT_OBJECT'; name: 'UpdateVirtualCardFundingSourceInput'; isOneOf: false; inputFields: [{ name: 'virtualCardId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'purchaseId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'offerId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }, { name: 'orderAmount'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; defaultValue: null }, { name: 'paymentMethodFields'; type: { kind: 'INPUT_OBJECT'; name: 'VirtualCardPaymentMethodInput'; ofType: null; }; defaultValue: null }, { name: 'isBalanceApplied'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; defaultValue: null }]; };
    'UpgradeToBusinessAccountInput': { kind: 'INPUT_OBJECT'; name: 'UpgradeToBusinessAccountInput'; isOneOf: false; inputFields: [{ name: 'merchantName'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }]; };
    'User': { kind: 'OBJECT'; name: 'User'; fields: {
      'accountByOwnedAccountId': { name: 'accountByOwnedAccountId'; type: { kind: 'OBJECT'; name: 'Account'; ofType: null; } };
      'allowCreditReporting': { name: 'allowCreditReporting'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } };
      'amlStatus': { name: 'amlStatus'; type: { kind: 'ENUM'; name: 'AmlStatus'; ofType: null; } };
      'businessAccountsByUserIdList': { name: 'businessAccountsByUserIdList'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeBusinessAccount'; ofType: null; }; }; }; } };
      'createdAt': { name: 'createdAt'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; }; } };
      'dateOfBirth': { name: 'dateOfBirth'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'emailAddress': { name: 'emailAddress'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'emailAddressVerified': { name: 'emailAddressVerified'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } };
      'firstName': { name: 'firstName'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'hasPinCode': { name: 'hasPinCode'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } };
      'isVerified': { name: 'isVerified'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } };
      'kycStatus': { name: 'kycStatus'; type: { kind: 'ENUM'; name: 'KycStatus'; ofType: null; } };
      'lastName': { name: 'lastName'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'lifetimeSpent': { name: 'lifetimeSpent'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'merchantCategoryCodeByPreferredMccId': { name: 'merchantCategoryCodeByPreferredMccId'; type: { kind: 'OBJECT'; name: 'SomeMerchantCategoryCode'; ofType: null; } };
      'ownedAccountId': { name: 'ownedAccountId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'phoneNumber': { name: 'phoneNumber'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'preferredMccId': { name: 'preferredMccId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'privateMode': { name: 'privateMode'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'referredLinkParams': { name: 'referredLinkParams'; type: { kind: 'SCALAR'; name: 'JSON'; ofType: null; } };
      'requireCipVerification': { name: 'requireCipVerification'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; } };
      'totalTier1LimitSpent': { name: 'totalTier1LimitSpent'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'trustStatus': { name: 'trustStatus'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'ENUM'; name: 'TrustStatus'; ofType: null; }; } };
      'userId': { name: 'userId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'userName': { name: 'userName'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'userTagsMembershipsByUserId': { name: 'userTagsMembershipsByUserId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeUserTagsMembershipsConnection'; ofType: null; }; } };
      'userVerificationsByUserIdList': { name: 'userVerificationsByUserIdList'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeUserVerification'; ofType: null; }; }; }; } };
      'verificationType': { name: 'verificationType'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; }; };
    'UserAddress': { kind: 'OBJECT'; name: 'UserAddress'; fields: {
      'addressId': { name: 'addressId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'city': { name: 'city'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'country': { name: 'country'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'postalCode': { name: 'postalCode'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'state': { name: 'state'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'streetAddressLine1': { name: 'streetAddressLine1'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'streetAddressLine2': { name: 'streetAddressLine2'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'type': { name: 'type'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'ENUM'; name: 'UserAddressType'; ofType: null; }; } }; }; };
   
      'UserAddressType': { name: 'UserAddressType'; enumValues: 'LEGAL' | 'BILLING' | 'BANK_ACCOUNT'; };
    'UserCashBalanceSetting': { kind: 'OBJECT'; name: 'UserCashBalanceSetting'; fields: {
      'acceptedTermsAndConditions': { name: 'acceptedTermsAndConditions'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; } };
      'allowWithdraw': { name: 'allowWithdraw'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; } };
      'userCashBalanceSettingsId': { name: 'userCashBalanceSettingsId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } }; }; };
    'UserCashBalanceSettingsChanges': { kind: 'INPUT_OBJECT'; name: 'UserCashBalanceSettingsChanges'; isOneOf: false; inputFields: [{ name: 'accepted_terms_and_conditions'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; defaultValue: null }]; };
    'UserGroupMemberCondition': { kind: 'INPUT_OBJECT'; name: 'UserGroupMemberCondition'; isOneOf: false; inputFields: [{ name: 'accountId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }]; };
    'UserPurchase': { kind: 'OBJECT'; name: 'UserPurchase'; fields: {
      'achTransactionsByPurchaseIdList': { name: 'achTransactionsByPurchaseIdList'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeAchTransaction'; ofType: null; }; }; } };
      'authorizationAmount': { name: 'authorizationAmount'; type: { kind: 'SCALAR'; name: 'Money'; ofType: null; } };
      'bankAccountByBankAccountId': { name: 'bankAccountByBankAccountId'; type: { kind: 'OBJECT'; name: 'SomeBankAccount'; ofType: null; } };
      'bankCardByPurchaseBankCardId': { name: 'bankCardByPurchaseBankCardId'; type: { kind: 'OBJECT'; name: 'SomeBankCard'; ofType: null; } };
      'cashbackVouchersByPurchaseIdList': { name: 'cashbackVouchersByPurchaseIdList'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'SomeCashbackVoucher'; ofType: null; }; }; } };
      'clearingAmount': { name: 'clearingAmount'; type: { kind: 'SCALAR'; name: 'Money'; ofType: null; } };
      'exclusiveRateTransactionsByPurchaseId': { name: 'exclusiveRateTransactionsByPurchaseId'; type: { kind: 'OBJECT'; name: 'SomeExclusiveRateTransactionsConnection'; ofType: null; } };
      'giftCardByPurchasedGiftCardId': { name: 'giftCardByPurchasedGiftCardId'; type: { kind: 'OBJECT'; name: 'GiftCard'; ofType: null; } };
      'offerByPurchaseOfferId': { name: 'offerByPurchaseOfferId'; type: { kind: 'OBJECT'; name: 'Offer'; ofType: null; } };
      'paymentMethod': { name: 'paymentMethod'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'paypalByPaypalVaultId': { name: 'paypalByPaypalVaultId'; type: { kind: 'OBJECT'; name: 'SomePaypalAccount'; ofType: null; } };
      'paypalVaultId': { name: 'paypalVaultId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'processedDate': { name: 'processedDate'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'purchaseAmount': { name: 'purchaseAmount'; type: { kind: 'SCALAR'; name: 'Money'; ofType: null; } };
      'purchaseDisplayId': { name: 'purchaseDisplayId'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'purchaseId': { name: 'purchaseId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; } };
      'purchasedGiftCardId': { name: 'purchasedGiftCardId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'purchaserSeatId': { name: 'purchaserSeatId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'purchaserUserId': { name: 'purchaserUserId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'refundByPurchaseId': { name: 'refundByPurchaseId'; type: { kind: 'OBJECT'; name: 'SomeRefund'; ofType: null; } };
      'seatByPurchaserSeatId': { name: 'seatByPurchaserSeatId'; type: { kind: 'OBJECT'; name: 'Seat'; ofType: null; } };
      'seatRewardValue': { name: 'seatRewardValue'; type: { kind: 'SCALAR'; name: 'Money'; ofType: null; } };
      'status': { name: 'status'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'transactionDate': { name: 'transactionDate'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'type': { name: 'type'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; } };
      'userByPurchaserUserId': { name: 'userByPurchaserUserId'; type: { kind: 'OBJECT'; name: 'User'; ofType: null; } };
      'vidazavuAmount': { name: 'vidazavuAmount'; type: { kind: 'SCALAR'; name: 'Money'; ofType: null; } };
      'virtualCardByVirtualCardId': { name: 'virtualCardByVirtualCardId'; type: { kind: 'OBJECT'; name: 'SomeVirtualCard'; ofType: null; } };
      'virtualCardId': { name: 'virtualCardId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'withdrawsByPurchaseIdList': { name: 'withdrawsByPurchaseIdList'; type: { kind: 'LIST'; name: never; ofType: { kind: 'NON_NULL'; name: never; ofType: { kind: 'OBJECT'; name: 'Withdraw'; ofType: null; }; }; } }; }; };
   
      'UserVerificationStatus': { name: 'UserVerificationStatus'; enumValues: 'PENDING' | 'FAILED' | 'VERIFIED'; };
    'UserVirtualCardSettingsInput': { kind: 'INPUT_OBJECT'; name: 'UserVirtualCardSettingsInput'; isOneOf: false; inputFields: [{ name: 'default_card_balance'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; defaultValue: null }]; };
   
      'UsersOrderBy': { name: 'UsersOrderBy'; enumValues: 'FIRST_NAME_ASC' | 'FIRST_NAME_DESC' | 'LAST_NAME_ASC' | 'LAST_NAME_DESC' | 'LIFETIME_SPENT_DESC'; };
    'VerifyBankChargeInput': { kind: 'INPUT_OBJECT'; name: 'VerifyBankChargeInput'; isOneOf: false; inputFields: [{ name: 'bankCardId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'verificationAmount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; }; defaultValue: null }]; };
    'VirtualCardPaymentMethodInput': { kind: 'INPUT_OBJECT'; name: 'VirtualCardPaymentMethodInput'; isOneOf: false; inputFields: [{ name: 'bank_account_id'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }]; };
    'Withdraw': { kind: 'OBJECT'; name: 'Withdraw'; fields: {
      'amount': { name: 'amount'; type: { kind: 'SCALAR'; name: 'Float'; ofType: null; } };
      'bankAccountByBankAccountId': { name: 'bankAccountByBankAccountId'; type: { kind: 'OBJECT'; name: 'SomeBankAccount'; ofType: null; } };
      'createdAt': { name: 'createdAt'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'displayStatus': { name: 'displayStatus'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'emailAddress': { name: 'emailAddress'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'externalTransactionId': { name: 'externalTransactionId'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'payoutId': { name: 'payoutId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'purchaseId': { name: 'purchaseId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'seatBySeatId': { name: 'seatBySeatId'; type: { kind: 'OBJECT'; name: 'Seat'; ofType: null; } };
      'seatId': { name: 'seatId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'status': { name: 'status'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'triggerDate': { name: 'triggerDate'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'updatedAt': { name: 'updatedAt'; type: { kind: 'SCALAR'; name: 'Datetime'; ofType: null; } };
      'userPurchaseByPurchaseId': { name: 'userPurchaseByPurchaseId'; type: { kind: 'OBJECT'; name: 'UserPurchase'; ofType: null; } };
      'withdrawId': { name: 'withdrawId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; } };
      'withdrawMethod': { name: 'withdrawMethod'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } };
      'withdrawSource': { name: 'withdrawSource'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; } }; }; };
    'WithdrawMutationInput': { kind: 'INPUT_OBJECT'; name: 'WithdrawMutationInput'; isOneOf: false; inputFields: [{ name: 'method'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }, { name: 'bankAccountId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }, { name: 'paypalVaultId'; type: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; defaultValue: null }, { name: 'venmoAccountId'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'amount'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'Float'; ofType: null; }; }; defaultValue: null }, { name: 'token'; type: { kind: 'SCALAR'; name: 'String'; ofType: null; }; defaultValue: null }, { name: 'isPendingWithdraw'; type: { kind: 'SCALAR'; name: 'Boolean'; ofType: null; }; defaultValue: null }]; };
    'setPreferredPaymentMethodInput': { kind: 'INPUT_OBJECT'; name: 'setPreferredPaymentMethodInput'; isOneOf: false; inputFields: [{ name: 'seatId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'paymentMethodId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }, { name: 'paymentMethodType'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }, { name: 'paymentMethodRole'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }]; };
    'updateWatchedMerchantInput': { kind: 'INPUT_OBJECT'; name: 'updateWatchedMerchantInput'; isOneOf: false; inputFields: [{ name: 'merchantId'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'UUID'; ofType: null; }; }; defaultValue: null }, { name: 'action'; type: { kind: 'NON_NULL'; name: never; ofType: { kind: 'SCALAR'; name: 'String'; ofType: null; }; }; defaultValue: null }]; };
};
};
