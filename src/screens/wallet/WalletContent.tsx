/*
 * Draws the part of the wallet page above the history: a picture header with navigation and the
 * balance, then the lifetime earnings and a divider. It has no data of its own. The parent passes
 * the balance as finished text and decides what a press on it does.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { GradientBackground } from '@/components/gradients/GradientBackground';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { icons } from '@/components/icons/icons';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { useHeadingRef } from '@/components/primitives/headings';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { WalletLifetimeEarnings, type WalletLifetimeEarningsProps } from './WalletLifetimeEarnings';

/**
 * Extends the earnings' props because whatever is not `balance` or `onBalance` is passed on to
 * `WalletLifetimeEarnings` unchanged.
 */
interface WalletContentProps extends WalletLifetimeEarningsProps {
  /**
   * Already formatted, or '--' when the amount is unknown. It is shown as it is and also becomes
   * part of the accessibility label.
   */
  balance: string;
  onBalance: () => void;
}

/** The wallet's page above the history. */
export function WalletContent({ balance, onBalance, ...earnings }: WalletContentProps) {
  // The page has no title, and this says what it is about.
  const heading = useHeadingRef(true, undefined);
  // The picture comes first in the header because later siblings are drawn over it, and the
  // navigation bar has a transparent background so that it stays visible behind.
  return (
    <>
      <GradientBackground theme="multi2" style={styles.header}>
        <Image
          source={require('../../../assets/wallet/wallet_header.png') as ImageSourcePropType}
          style={styles.picture}
        />
        <PageSafeArea style={undefined}>
          <NavBarTop containerStyle={styles.nav} />
        </PageSafeArea>
        <Touchable
          ref={heading}
          accessibilityLabel={`Zelto Balance ${balance}`}
          onPress={onBalance}
          style={styles.balance}
        >
          <Text style={typo.p2Bold}>Zelto Balance</Text>
          <View style={styles.amount}>
            <Text style={typo.h2}>{balance}</Text>
            <icons.navigation.CircleChevronRight
              width={24}
              height={24}
              color={colors.quarla.functional.black_100}
            />
          </View>
        </Touchable>
      </GradientBackground>
      <WalletLifetimeEarnings {...earnings} />
      <RuleDivider size="lg" color={colors.quarla.functional.black_450} />
    </>
  );
}

/**
 * The picture is as tall as the header and pinned to its right edge. On a screen 430 wide the
 * leftmost 40 show the gradient alone, and on one 360 wide the picture's left 30 fall outside.
 */
const styles = StyleSheet.create({
  header: { height: 250 },
  picture: { position: 'absolute', right: 0, bottom: 0, width: 390, height: 250 },
  nav: { backgroundColor: 'transparent' },
  balance: { alignItems: 'flex-start', gap: 5, padding: size.fixed.regular },
  amount: { flexDirection: 'row', alignItems: 'center', gap: size.fixed.extraSmall },
});
