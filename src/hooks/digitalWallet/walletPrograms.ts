import type { VirtualCardExternalOfferStoreId } from '@/constants/appEnums';

/** The network that a program's cards belong to. */
export const VirtualCardProvider = { MASTERCARD: 'MASTERCARD', VISA: 'VISA' } as const;
export type VirtualCardProvider = keyof typeof VirtualCardProvider;

interface Program {
  network?: VirtualCardProvider;
  /** As members read it: the bank, then the network. */
  name?: string;
  /** The first digits of its cards. */
  bin?: string;
}

const { MASTERCARD, VISA } = VirtualCardProvider;

/** Under which offers issue cards for the phone's wallet. The backend's constants hold another list of this kind. */
const programs = {
  LITHIC_COMMERCIAL_PREPAID: { network: MASTERCARD, name: 'Mastercard Prepaid Card', bin: '522833' },
  LITHIC_COMMERCIAL_DEBIT: { network: MASTERCARD, name: 'Mastercard Debit Card', bin: '539406' },
  I2C_COMMERCIAL_PREPAID: { network: VISA, name: 'Visa', bin: '430222' },
  HIGHNOTE_PREPAID_MASTERCARD: { network: MASTERCARD, name: 'Mastercard Prepaid Card', bin: '537875' },
  HIGHNOTE_PREPAID_VISA: { network: VISA, name: 'Visa Prepaid Card', bin: '462036' },
  MARQETA_MANAGED_BY: { network: VISA, bin: '475436' },
  HIGHNOTE_CFSB_VISA: { network: VISA, name: 'Visa Prepaid Card', bin: '462036' },
  HIGHNOTE_CFSB_MASTERCARD: { network: MASTERCARD, name: 'Mastercard Prepaid Card', bin: '537875' },
  HIGHNOTE_SUTTON_VISA: { network: VISA, name: 'Visa Prepaid Card', bin: '450897' },
  HIGHNOTE_SUTTON_MASTERCARD: { network: MASTERCARD, name: 'Mastercard Prepaid Card', bin: '536209' },
  TOKENIZED_HIGHNOTE_CFSB_VISA: {
    network: VISA,
    name: 'Community Federal Savings Bank - Visa',
    bin: '462036',
  },
  TOKENIZED_HIGHNOTE_CFSB_MASTERCARD: {
    network: MASTERCARD,
    name: 'Community Federal Savings Bank - Mastercard',
    bin: '537875',
  },
  TOKENIZED_HIGHNOTE_SUTTON_VISA: { network: VISA, name: 'Sutton Bank - Visa', bin: '450897' },
  TOKENIZED_HIGHNOTE_MASTERCARD_DEBIT: { name: 'Mastercard Prepaid Card' },
  TOKENIZED_HIGHNOTE_SUTTON_MASTERCARD: {
    network: MASTERCARD,
    name: 'Sutton Bank - Mastercard',
    bin: '536209',
  },
  TOKENIZED_HIGHNOTE_VISA_PREPAID: { name: 'Visa Prepaid Card' },
  TOKENIZED_HIGHNOTE_SUTTON_VISA_PREPAID: { name: 'Sutton Bank - Visa Prepaid' },
  TOKENIZED_HIGHNOTE_SUTTON_MASTERCARD_DEBIT: { name: 'Sutton Bank - Mastercard Debit' },
} satisfies Record<VirtualCardExternalOfferStoreId, Program>;

/** What the table tells of a program. Nothing is known of one that is newer than the app. */
const lookUp =
  <Field extends keyof Program>(field: Field) =>
  (id: string | null | undefined): Program[Field] =>
    id && Object.hasOwn(programs, id)
      ? (programs[id as VirtualCardExternalOfferStoreId] as Program)[field]
      : undefined;

export const virtualCardProgramProviderMapper = lookUp('network');
export const formattedVirtualCardProgramProviderMapper = lookUp('name');
export const virtualCardProgramBINMap = lookUp('bin');

type TwoWay<Name extends string> = Record<Name, number> & { [code: number]: Name | undefined };

/** A name gives its number, and the number its name. */
function twoWay<Name extends string>(codes: Record<Name, number>): TwoWay<Name> {
  const names = Object.entries(codes).map(([name, code]) => [code, name]);
  return { ...codes, ...Object.fromEntries(names) };
}

/** By which Google Pay knows the networks. */
export const CARD_NETWORK = twoWay({
  AMEX: 1,
  DISCOVER: 2,
  MASTERCARD: 3,
  VISA: 4,
  INTERAC: 5,
  PRIVATE_LABEL: 6,
  EFTPOS: 7,
  MAESTRO: 8,
  ID: 9,
  QUICPAY: 10,
  JCB: 11,
  ELO: 12,
  MIR: 13,
});

/** And those who seal the cards. */
export const TOKEN_PROVIDER = twoWay({
  TOKEN_PROVIDER_AMEX: 2,
  TOKEN_PROVIDER_MASTERCARD: 3,
  TOKEN_PROVIDER_VISA: 4,
  TOKEN_PROVIDER_DISCOVER: 5,
  TOKEN_PROVIDER_EFTPOS: 6,
  TOKEN_PROVIDER_INTERAC: 7,
  TOKEN_PROVIDER_OBERTHUR: 8,
  TOKEN_PROVIDER_PAYPAL: 9,
  TOKEN_PROVIDER_JCB: 13,
  TOKEN_PROVIDER_ELO: 14,
  TOKEN_PROVIDER_GEMALTO: 15,
  TOKEN_PROVIDER_MIR: 16,
});
