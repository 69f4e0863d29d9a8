/**
 * The agreement that members accept before their first deposit. A stand-in in our own words, with the parts of the real one
 * in their order: the issuing bank supplies the text that counts. **bold**, _italic_, **_both_**, [link].
 */
interface Section {
  /**
   * Plain words, without the marks that the paragraphs use. Titles carry no numbers, so a section
   * can be put in or moved without renumbering the others. No two are alike at present, which lets
   * a title tell its section apart; keep it so when adding one.
   */
  title: string;
  /**
   * One entry for each paragraph, from one to seven in the sections below. Marks open and close
   * within the same entry, so a paragraph can be read without its neighbours; keep a bold or
   * italic stretch from running over into the next string. Letters such as "a." and "b." are typed
   * into the text itself and have to be changed by hand when paragraphs move.
   */
  text: string[];
  /** The table of limits stands after the text. */
  hasLimits?: boolean;
}

/**
 * Two statements in capitals that have neither title nor marks, and so are kept apart from the
 * sections. Both lean on the text below. The first announces the arbitration clause and has to
 * agree with the section of that name. The second is the one place that names the issuing bank:
 * the defined terms merely say that "Bank" is whoever issues the account, so a change of bank is
 * made here.
 */
export const notices = [
  'THIS AGREEMENT CONTAINS AN ARBITRATION PROVISION. PLEASE READ IT: IT CHANGES HOW DISPUTES BETWEEN US ARE SETTLED.',
  'THE WALLET ACCOUNT IS ISSUED BY METROPOLITAN COMMERCIAL BANK, MEMBER FDIC. ZELTO APP INC. MANAGES THE PROGRAM.',
];

/**
 * The order of the array is the order of the agreement. Sections rely on each other's words:
 * "Business days" settles how to count the three days for stopping a payment, the ten for looking
 * into an error and the two for reporting an unauthorized transfer. Two business days from a
 * Friday without holidays end on Tuesday, whereas the periods of 60 and 21 days are plain days.
 * The figures are typed into the prose, so changing a term means searching the other paragraphs
 * for it too. The Section type makes the compiler refuse a misspelt key such as that of the limits
 * flag.
 */
export const sections: Section[] = [
  {
    title: 'Terms of the Wallet Account program',
    text: [
      'This agreement says what you and we may expect of each other when you keep money in a **Wallet Account**. By accepting it, or by using the account, you agree to it.',
    ],
  },
  {
    title: 'Defined terms',
    text: [
      '**“Bank”** is the bank that issues the account. **“We”** is the Bank or whoever acts for it. **“You”** is the member who opened the account. **“App”** is the Zelto app.',
      'To help the government fight the funding of terrorism and money laundering, federal law requires every financial institution to verify who opens an account. We will ask for your name, address, date of birth and other details.',
      'If this agreement is translated, the English version controls.',
    ],
  },
  {
    title: 'Overview of the Wallet App',
    text: ['The App shows your balance, takes your orders and tells you of each transaction.'],
  },
  {
    title: 'The Wallet App and your Funding Account',
    text: [
      '**_a. Funding Account._** You add money from a bank account, a card or another source of your own that you have linked.',
      '**_b. Purchases._** You may pay with the balance wherever the App offers it.',
      '**_c. Balance and transactions._** The App shows both at any time, free of charge.',
    ],
  },
  {
    title: 'Fees',
    text: [
      'FEES ARE TAKEN AS THE SCHEDULE OF FEES AND CHARGES SAYS. THE APP SHOWS EACH FEE BEFORE YOU CONFIRM A TRANSACTION.',
    ],
  },
  {
    title: 'Liability for the Wallet',
    text: ['Keep your phone, PIN and password to yourself. What somebody does with your consent is yours.'],
  },
  { title: 'Use and purpose', text: ['The account is for lawful, personal use within the United States.'] },
  {
    title: 'Limits on frequency and amounts',
    text: [
      'For your safety and ours, there are limits on what can be moved. The App shows what is left of them. They may be lower until your identity is verified.',
    ],
    hasLimits: true,
  },
  {
    title: 'Adding funds',
    text: [
      'Money from a card is available at once. Money from a bank is available in part at once, and in full when your bank has paid.',
      'If your bank does not pay, we may charge the backup card that you chose.',
    ],
  },
  {
    title: 'Negative balances',
    text: ['If your balance falls below zero, you owe us the difference and agree to add it without delay.'],
  },
  { title: 'Business days', text: ['Monday to Friday, except federal holidays.'] },
  {
    title: 'Authorization holds',
    text: [
      'A merchant may ask us to hold an amount before the final one is known. You cannot spend it meanwhile.',
    ],
  },
  {
    title: 'Recurring transactions',
    text: ['To stop a payment that repeats, tell us at least three business days before it is due.'],
  },
  {
    title: 'Returns and refunds',
    text: ['A refund goes back to your balance. What you bought is a matter between you and the merchant.'],
  },
  {
    title: 'Cancellation, suspension and limits',
    text: [
      'You may close the account at any time. We may suspend or close it, and will then pay out what is yours.',
    ],
  },
  { title: 'Receipts and history', text: ['The App keeps a receipt of each transaction in your history.'] },
  {
    title: 'Balance information and periodic statements',
    text: [
      'You may see at least twelve months of transactions in the App, and ask us for a written history.',
    ],
  },
  {
    title: 'Confidentiality',
    text: [
      'We tell others about your account only to complete transactions, as the law asks, or with your consent.',
    ],
  },
  {
    title: 'Liability for failed transactions',
    text: [
      'If we do not complete a transaction on time or in the right amount, we are liable for your losses, but not where the balance was too low or something beyond our control got in the way.',
    ],
  },
  {
    title: 'Lost or stolen phone and unauthorized transfers',
    text: ['**Tell us at once** if you believe that your phone, PIN or password is in other hands.'],
  },
  {
    title: 'Errors and questions',
    text: [
      'Tell us of an error within 60 days of the day on which you could see it. We will look into it within 10 business days, or credit you while we need more time.',
      '**_If you have not verified your account, we may not have to credit you before we have finished._**',
    ],
  },
  {
    title: 'Liability for unauthorized transfers',
    text: [
      'If you tell us within two business days, you can lose no more than $50. If you do not, you can lose as much as $500.',
      '_These limits may not protect an account that is not registered._',
    ],
  },
  {
    title: 'Other terms and applicable law',
    text: [
      'You may not pass on this agreement. If a part of it does not hold, the rest does. New York law applies.',
    ],
  },
  {
    title: 'Amendment and cancellation',
    text: [
      'We may change this agreement and will tell you at least 21 days before, unless safety needs it sooner.',
    ],
  },
  {
    title: 'Telephone monitoring and calls to mobile phones',
    text: ['We may record calls with you, and call or write to the mobile number that you gave us.'],
  },
  {
    title: 'Arbitration',
    text: [
      '**A dispute that we cannot settle with each other is settled by arbitration, not in court, and not as part of a class action.** You may refuse this in writing within 60 days of accepting this agreement.',
    ],
  },
  {
    title: 'Electronic communications',
    text: [
      '**_Scope._** You agree to get statements, notices and changes electronically.',
      '**_Method._** They reach you in the App, by e-mail or on our web site.',
      '**_Withdrawing consent._** You may take this back by writing to support. We may then close the account.',
      '**_Updating records._** Keep your e-mail address and phone number current in the App.',
      '**_Hardware and software._** You need a phone that runs the App, and an e-mail address.',
      '**_Paper copies._** You may ask us for a copy on paper.',
      '**_Termination and changes._** We may end or change this way of writing to you, and will say so before.',
    ],
  },
];

/**
 * Paragraphs without titles, in the same marks as the sections. These are the only strings here
 * that use the link mark, and the brackets hold just the word to show, not where it leads. Both
 * links read "here", so only their paragraphs and their order tell them apart: personal
 * information first, the schedule of fees second. Keep that in mind before moving either. The
 * Nevada entry is a single string whose line breaks and bullets are typed in, so its list needs
 * the breaks preserved when it is shown.
 */
export const closing = [
  'How the Bank handles your personal information is described [here].',
  '**California and Vermont:** we share what we know of you only as the laws of your state allow.',
  '**Nevada:** you may ask us\n• not to call you with offers;\n• for the number of the Attorney General’s office.',
  'The schedule of all fees and charges stands [here].',
  '**In short.** Register your account to be eligible for FDIC insurance. There is no overdraft or credit feature. You reach Zelto App Inc. through Support in the App. For general information on prepaid accounts, or to make a complaint about one, visit the Consumer Financial Protection Bureau.',
];
