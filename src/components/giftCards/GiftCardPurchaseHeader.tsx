/*
 * Ties the two buttons of a top bar to the app's navigation and puts the shop's logo between them.
 * The left one opens the `Support` page; the right one goes one step back, so where it leads
 * depends on how the member came here. The caller supplies only the logo and the look.
 */
import { StyleSheet } from 'react-native';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { colors } from '@/theme/colors';
import { Thumbnail } from '../avatars/Thumbnail';
import { CircleButton } from '../buttons/CircleButton';
import { NavBarTop } from '../headers/NavBarTop';
import { icons } from '../icons/icons';

interface GiftCardPurchaseHeaderProps {
  logoUrl?: string | null;
  /** On the party's picture. */
  isParty?: boolean;
}

const { black_100, white } = colors.quarla.functional;

/** The bar of a page that sells gift cards: help, whose card it is, and the way out. */
export function GiftCardPurchaseHeader({ logoUrl, isParty = false }: GiftCardPurchaseHeaderProps) {
  const navigation = useNavigation();
  // One colour for both icons: white over the party's picture, black on the plain bar.
  const mark = isParty ? white : black_100;
  return (
    <NavBarTop
      alignment="center"
      accessoryLeft={
        <CircleButton hasBackground accessibilityLabel="Help" onPress={() => navigation.navigate('Support')}>
          <icons.navigation.Question width={14} height={14} color={mark} />
        </CircleButton>
      }
      accessoryCenter={<Thumbnail uri={logoUrl} size={47} />}
      accessoryRight={
        <CircleButton hasBackground accessibilityLabel="Close" onPress={() => navigation.goBack()}>
          <icons.navigation.Close width={12} height={12} color={mark} />
        </CircleButton>
      }
      containerStyle={isParty && styles.clear}
    />
  );
}

/**
 * Without a party the bar receives `false` in place of this style, which overrides nothing.
 */
const styles = StyleSheet.create({ clear: { backgroundColor: 'transparent' } });
