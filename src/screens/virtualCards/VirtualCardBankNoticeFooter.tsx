/*
 * Shows a small centred line naming the bank behind one-time cards, with the vendor read from the
 * Redux store. The wording hangs on the length that a page passes: short and medium name the bank,
 * long adds the network and its licence. With no length the sentence is fixed, whatever the vendor
 * is.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { useSelector } from 'react-redux';
import { Text } from '@/components/primitives/Text';
import { VirtualCardVendor } from '@/constants/appEnums';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { typo } from '@/theme/typo';

/** The bank that issues a vendor's cards, and whose licence it has. */
function issuerOf(vendor: string | null) {
  // LITHIC is the one vendor that leads to Mastercard. I2C, null and values not known here all go
  // on to the Visa return below.
  if (vendor === VirtualCardVendor.LITHIC) {
    return { bank: 'Patriot Bank, Member FDIC', network: 'Mastercard International Incorporated' };
  }
  const bank = vendor === VirtualCardVendor.I2C ? 'Metropolitan Commercial Bank, Member FDIC,' : '';
  return { bank, network: 'Visa U.S.A. Inc.' };
}

export function issuerNotice(vendor: string | null, length = ''): string {
  const { bank, network } = issuerOf(vendor);
  const issued = 'The Zelto 1-time card is issued by ';
  if (length === 'short') return `Banking Partner ${bank}`;
  if (length === 'medium') return issued + bank;
  if (length === 'long') return `${issued}${bank} pursuant to a license from ${network}`;
  // Reached by the default length and by a string that matches none of the three above.
  return `${issued}Patriot Bank, N.A. pursuant to a license from Mastercard International Incorporated`;
}

interface Props {
  messageLength?: string;
  customStyles?: StyleProp<TextStyle>;
}

/** The legal notice on who issues one-time cards. */
export function VirtualCardBankNoticeFooter({ messageLength = '', customStyles }: Props) {
  const vendor = useSelector(({ virtualCards }: RootState) => virtualCards.vendorName);
  return (
    <Text center style={[small, customStyles]}>
      {issuerNotice(vendor, messageLength)}
    </Text>
  );
}

const small = { ...typo.caption2, marginHorizontal: 35, color: colors.quarla.functional.black_300 };
