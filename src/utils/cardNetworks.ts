const networks = {
  VISA: 'Visa',
  AMERICAN_EXPRESS: 'American Express',
  CARTE_BLANCHE: 'Carte Blanche',
  CHINA_UNIONPAY: 'China UnionPay',
  DISCOVER: 'Discover',
  MASTERCARD: 'MasterCard',
  ELO: 'Elo',
  JCB: 'JCB',
  MAESTRO: 'Maestro',
  LASER: 'Laser',
  SWITCH: 'Switch',
  SOLO: 'Solo',
  EBT: 'EBT',
  DINERS: 'Diners',
};

export const bankCardProcessorEnumToName: Readonly<Record<string, string | undefined>> = {
  ...networks,
  VIDAZAVU: 'Zelto Balance',
  APPLE_PAY: 'Apple Pay',
  CREDIT_CARD: 'Credit Card',
};

export const bankCardProcessorNameToEnum: Readonly<Record<string, string | undefined>> = {
  ...Object.fromEntries(Object.entries(networks).map(([network, name]) => [name, network])),
  Amex: 'AMERICAN_EXPRESS',
};
