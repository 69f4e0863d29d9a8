/** The copy that a new member agrees to. Counsel's final wording replaces it paragraph by paragraph. */

export const signatureNotice =
  'Zelto, Inc., 100 Example Street, Example City, CA 90000 (zelto.example). Under the federal Electronic Signatures in Global and National Commerce Act (E-SIGN), we need your consent to make this agreement with you electronically. By choosing “I have read and accept” you agree that your electronic acceptance binds you like a signature on paper, that we may send you this agreement and all notices about it electronically, and that your device can open and keep them. You may ask for a paper copy at any time, and you may withdraw this consent by closing your account.';

export const registrationNotice =
  'THE REWARDS PROGRAM IS NOT OPEN TO PERSONS UNDER THE AGE OF 18, OR TO MEMBERS WHO WERE ONCE SUSPENDED OR REMOVED FROM IT.';

/** Each with its run-in heading. */
export const programTerms = [
  [
    'Permission to use the program and eligibility.',
    'We grant you a personal, limited and revocable permission to take part in the rewards program. You must live in the United States, give correct information about yourself, keep it up to date, and hold one personal account only.',
  ],
  [
    'Enrolled cards and transaction information.',
    'When you enroll a payment card, you allow the card’s network to monitor its transactions at participating merchants and to share with us what is needed to find the purchases that earn rewards: the merchant, the date and the amount. You can opt out at any time by removing the card in the app; its transactions are not monitored from then on.',
  ],
  [
    'Visa cardholders.',
    'Not all Visa cards are eligible. Purchases that you confirm with your PIN, or that are not processed through Visa’s payment system, may not earn rewards.',
  ],
  [
    'MasterCard cardholders.',
    'Only transactions that are processed through the MasterCard network can be matched with an offer.',
  ],
  [
    'American Express cardholders.',
    'A card can be enrolled in an offer once. Credits usually show on your statement within 90 days after the offer ends.',
  ],
  [
    'Credits.',
    'Rewards are credited to your balance once the merchant has confirmed the purchase. A refund or a disputed payment takes its reward back. Credits are no deposits and bear no interest.',
  ],
  [
    'Use of mobile devices.',
    'Your carrier’s charges for messages and data apply. Keep your device locked and your PIN to yourself, and tell us at once when a device with your account is lost.',
  ],
  [
    'Accounts and cancellation.',
    'You may cancel your membership at any time by sending notice to customer service by e-mail. We may end the program, or your part in it, with notice; confirmed credits stay yours.',
  ],
] as const;
