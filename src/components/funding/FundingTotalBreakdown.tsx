/*
 * Lists the balance, the funding source and the total of one payment, each as a row with a name
 * and a figure. The balance comes from the store and the amount from the caller; what the balance
 * leaves over is worked out from the two on every render. Until the balance is known, its own
 * figure and the source's stay open, while the total is shown at once.
 */
import { StyleSheet, View } from 'react-native';
import { type PictureSource, Thumbnail } from '@/components/avatars/Thumbnail';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { Figure } from '@/components/notKnown/NotKnown';
import { Text } from '@/components/primitives/Text';
import { PaymentMethodType } from '@/constants/appEnums';
import {
  getPaymentMethodIconFromPaymentMethod,
  getPaymentMethodShortTitle,
} from '@/hooks/funding/methodTitles';
import { amountLeft } from '@/hooks/funding/tierRules';
import { useKnownBalance } from '@/store/known';
import type { Decimal } from '@/store/records/amounts';
import type { PaymentMethod } from '@/store/records/funding';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';

export interface FundingTotalBreakdownProps {
  /**
   * Their ids serve as React keys, so they have to differ from one another.
   */
  allPaymentMethodsUsed: readonly PaymentMethod[];
  transactionAmount: Decimal;
  /** On a dark ground. */
  darkMode?: boolean;
}

/** The phone's own wallet is linked under no name. */
const nameOf = (source: PaymentMethod) =>
  [source.title, source.text].filter(Boolean).join(' ') || (getPaymentMethodShortTitle(source) ?? '');

/** How the balance and the funding source share a payment that the balance does not cover. */
export function FundingTotalBreakdown({
  allPaymentMethodsUsed,
  transactionAmount,
  darkMode = false,
}: FundingTotalBreakdownProps) {
  // Undefined means not known yet, which is not the same as 0: with 0 the source would be shown
  // paying the whole amount.
  const balance = useKnownBalance('totalAvailableBalance');
  const color = darkMode ? white : black_100;
  return (
    <View style={[styles.box, darkMode && { borderColor: black_150 }]}>
      <Part
        color={color}
        icon={getPaymentMethodIconFromPaymentMethod(PaymentMethodType.VIDAZAVU)}
        name="Zelto balance"
        amount={balance}
      />
      {allPaymentMethodsUsed.map((source) => (
        <Part
          key={source.id}
          color={color}
          icon={source.image ?? getPaymentMethodIconFromPaymentMethod(source)}
          name={nameOf(source)}
          amount={balance === undefined ? undefined : amountLeft(transactionAmount, balance)}
        />
      ))}
      <RuleDivider size="sm" color={darkMode ? black_150 : undefined} />
      <Part isTotal color={color} name="Transaction Total" amount={Number(transactionAmount)} />
    </View>
  );
}

/**
 * These stand below the component that uses them. That works because they are read when it
 * renders, after the whole module has run; reading them in code that runs at load above this line
 * would throw.
 */
const { black_100, black_150, black_400, white } = colors.quarla.functional;

interface PartProps {
  icon?: PictureSource;
  name: string;
  /**
   * Undefined leaves the figure without a text; 0 is a real amount and is formatted as money.
   */
  amount: number | undefined;
  color: string;
  isTotal?: boolean;
}

/**
 * The name takes all the free width and is cut to one line, which keeps the figures at the right
 * edge however long a source's name is. The total has no icon, so its name starts further left.
 */
function Part({ icon, name, amount, color, isTotal = false }: PartProps) {
  const style = [isTotal ? typo.p4Bold : typo.p4, { color }];
  return (
    <View style={styles.part}>
      {!!icon && <Thumbnail uri={icon} size={27} />}
      <Text numberOfLines={1} style={[style, styles.name]}>
        {name}
      </Text>
      <Figure
        style={{ ...(isTotal ? typo.p4Bold : typo.p4), color }}
        text={amount === undefined ? undefined : formatCurrency(amount)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: size.fixed.extraSmall,
    padding: size.fixed.small,
    borderWidth: 1,
    borderColor: black_400,
    borderRadius: 15,
  },
  part: { flexDirection: 'row', alignItems: 'center', gap: size.fixed.extraSmall },
  name: { flex: 1 },
});
