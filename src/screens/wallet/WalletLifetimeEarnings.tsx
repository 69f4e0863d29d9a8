/*
 * Draws a strip that scrolls sideways: a summary of the earnings, then a card for deposits and one
 * for withdrawals. The figures come in as props, and the only one worked out here is the sum of
 * the royalties. While they are loading, placeholders replace the summary and both cards give
 * `Figure` an undefined text, so that no amount is shown as if it were known. Verification changes
 * the deposits card alone, which shows either a picture or a button that leads to
 * `VerifyCIPEntry`.
 */
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { PlaceholderGraidnet } from '@/components/gradients/PlaceholderGraidnet';
import { icons } from '@/components/icons/icons';
import { walletImages } from '@/components/images/wallet';
import { Figure } from '@/components/notKnown/NotKnown';
import { Text } from '@/components/primitives/Text';
import { useNavigation } from '@/hooks/app/navigationHooks';
import type { useWalletScreenData } from '@/hooks/wallet/useWalletScreenData';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { addAmounts, formatCurrency } from '@/utils/money';
import { pluralize } from '@/utils/text';

/**
 * Derived from the hook's own return type, so a change to its data shows up here as a type error
 * and not as a wrong figure on the screen.
 */
type Figures = ReturnType<typeof useWalletScreenData>['data'];

export interface WalletLifetimeEarningsProps extends Figures {
  /** The figures are not known yet. */
  isLoading: boolean;
  /**
   * Independent of `isLoading`: the deposits card already picks its lower half by this while the
   * amounts are still unknown.
   */
  isKycVerified: boolean;
}

/** What the account has earned, deposited and withdrawn since it exists. */
export function WalletLifetimeEarnings({
  walletStats: { inviteEarningStats: earned },
  accountStatistics: { bonusEarned, boostsEarned, cashBalanceDepositsAmount, withdrawsAmount },
  isLoading,
  isKycVerified,
}: WalletLifetimeEarningsProps) {
  const { navigate } = useNavigation();
  // Worked out before `isLoading` is looked at, and the parameters are taken apart earlier still.
  // Both `walletStats` with its `inviteEarningStats` and `accountStatistics` must therefore be
  // objects even while loading. A sum of 0 leaves the royalties line out, whereas cashback,
  // bonuses and boosts keep their lines at zero.
  const royalties = addAmounts(earned.earningFromInvites, earned.earningFromNetwork);
  // The signs on the cards are written in front of the formatted amounts, so both amounts are
  // expected without a sign of their own: withdrawals of 20 are passed as 20, not as -20. A zero
  // carries its sign too.
  return (
    <ScrollView
      horizontal
      // A browser scrolls it by keyboard.
      tabIndex={0}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      <View style={styles.earnings}>
        {isLoading ? (
          <View accessible role="progressbar" aria-busy aria-label="Loading" style={styles.rows}>
            <PlaceholderGraidnet style={styles.headline} />
            <PlaceholderGraidnet style={styles.block} />
          </View>
        ) : (
          <>
            <Text style={typo.title4}>{`${formatCurrency(earned.earningTotal)} lifetime earnings`}</Text>
            <View style={styles.rows}>
              <Source
                picture={walletImages.Coin}
                text={`${formatCurrency(earned.earningFromPurchases)} cashback`}
              />
              <Source picture={walletImages.Challenge} text={`${formatCurrency(bonusEarned)} in bonuses`} />
              {royalties !== 0 && (
                <Source picture={walletImages.Crown} text={`${formatCurrency(royalties)} in royalties`} />
              )}
              <Source
                picture={walletImages.Rocket}
                text={`${boostsEarned} ${pluralize('boost', boostsEarned)} earned`}
              />
            </View>
          </>
        )}
      </View>
      <View style={styles.card}>
        <Text style={styles.label}>Deposits</Text>
        <Figure
          style={typo.title3}
          text={isLoading ? undefined : `+${formatCurrency(cashBalanceDepositsAmount)}`}
        />
        {isKycVerified ? (
          <Image source={walletImages.PigCoin} style={styles.picture} />
        ) : (
          <View style={styles.verify}>
            <View style={styles.reason}>
              <icons.libraryIcons.Lock width={14} height={14} color={black_200} />
              <Text style={styles.note}>
                Hold cash balance with Zelto and deposit funds to use instantly anywhere.
              </Text>
            </View>
            <RoundedButton
              isFullWidth
              theme="dual4"
              size="button3"
              presentation="gradient-horizontal"
              buttonText="Get verified"
              onPress={() => navigate('VerifyCIPEntry')}
            />
          </View>
        )}
      </View>
      <View style={styles.card}>
        <Text style={styles.label}>Withdrawals</Text>
        <Figure style={typo.title3} text={isLoading ? undefined : `-${formatCurrency(withdrawsAmount)}`} />
        <Image source={walletImages.CashWiggle} style={styles.picture} />
      </View>
    </ScrollView>
  );
}

/**
 * Declared below the component that uses it. That works because the constant is read at rendering,
 * when the module has finished loading.
 */
const Source = ({ picture, text }: { picture: ImageSourcePropType; text: string }) => (
  <View style={styles.source}>
    <Image source={picture} style={styles.icon} />
    <Text style={typo.cardBody2}>{text}</Text>
  </View>
);

/**
 * Must stand above `styles`, which reads two of these colours as soon as the module loads. The
 * component further up reads `black_200` only when it renders.
 */
const { black_200, black_400, black_500 } = colors.quarla.functional;

/**
 * The summary may grow with its texts from 255 points on, while the cards keep a width of 170. In
 * a card, `marginTop: 'auto'` pushes the picture to the bottom; `verify` instead fills the height
 * that is left and spreads its content, which brings the button down to the same edge.
 */
const styles = StyleSheet.create({
  strip: { gap: size.fixed.extraSmall, padding: size.fixed.regular },
  earnings: {
    minWidth: 255,
    gap: size.fixed.small,
    padding: size.fixed.small,
    borderRadius: 15,
    backgroundColor: black_500,
  },
  rows: { gap: size.fixed.extraSmall },
  source: { flexDirection: 'row', alignItems: 'center', gap: size.fixed.extraSmall },
  icon: { width: 16, height: 16 },
  headline: { height: 21, borderRadius: 10 },
  block: { height: 106, borderRadius: 10 },
  card: {
    width: 170,
    gap: 3,
    padding: size.fixed.small,
    borderRadius: 15,
    borderWidth: 1,
    borderColor: black_400,
  },
  label: { ...typo.cardBody2, color: colors.secondaryText },
  picture: { width: 90, height: 90, marginTop: 'auto', alignSelf: 'flex-end' },
  verify: { flex: 1, justifyContent: 'space-between', gap: size.fixed.extraSmall },
  reason: { flexDirection: 'row', gap: 5 },
  note: { ...typo.cardBody4, flex: 1, color: colors.secondaryText },
});
