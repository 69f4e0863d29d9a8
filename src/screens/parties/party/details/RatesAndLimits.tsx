import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { icons } from '@/components/icons/icons';
import { illustrations } from '@/components/images/illustrations';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { spendLimitText } from '@/hooks/parties/liveParty';
import { type PaymentKind, paymentKinds } from '@/hooks/parties/partyRates';
import { numberOf } from '@/hooks/parties/partyRecords';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';

interface RatesAndLimitsProps {
  party: PurchasePartyRecord;
  kind: PaymentKind;
  onSelect: (kind: PaymentKind) => void;
}

/** The choice opens over the limits. They are its neighbours, for a phone takes no touches outside an element's parent. */
export function RatesAndLimits({ party, kind, onSelect }: RatesAndLimitsProps) {
  const [isOpen, setIsOpen] = useState(false);
  const select = (chosen: PaymentKind) => {
    onSelect(chosen);
    setIsOpen(false);
  };
  const minimum = numberOf(party.denominations?.[0]);
  return (
    <View style={styles.section}>
      <Text style={typo.cardTitle1}>Rates based on payment method:</Text>
      <RoundedButton
        size="button2"
        presentation="subtle"
        buttonText={kind}
        rightElement={<icons.navigation.ChevronDown width="100%" height="100%" />}
        accessibilityState={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
      />
      <View style={styles.section}>
        <Text accessibilityRole="header" style={[typo.h7, styles.heading]}>
          Spend limits
        </Text>
        <View style={styles.cards}>
          <LimitCard
            title="Minimum spend"
            amount={minimum ? formatCurrency(minimum) : 'N/A'}
            text="Per transaction"
          />
          <LimitCard title="Max spend" amount={spendLimitText(party)} text="Per member" />
        </View>
        {isOpen && (
          <View style={styles.choices}>
            {(Object.keys(paymentKinds) as PaymentKind[]).map((name, place) => (
              <View key={name}>
                {place > 0 && <RuleDivider size="sm" />}
                <Touchable
                  accessibilityState={{ selected: name === kind }}
                  onPress={() => select(name)}
                  style={styles.choice}
                >
                  <Text style={typo.cardTitle1}>{name}</Text>
                </Touchable>
              </View>
            ))}
          </View>
        )}
      </View>
    </View>
  );
}

const LimitCard = ({ title, amount, text }: { title: string; amount?: string | null; text: string }) => (
  <View style={styles.card}>
    <Image source={illustrations.Coin} resizeMode="contain" style={styles.picture} />
    <Text style={typo.cardBody2}>{title}</Text>
    <Text style={typo.h7}>{amount}</Text>
    <Text style={typo.cardBody3}>{text}</Text>
  </View>
);

const { black_120, black_130 } = colors.quarla.functional;

const styles = StyleSheet.create({
  section: { gap: size.fixed.extraSmall },
  heading: { marginTop: size.fixed.extraSmall },
  cards: { ...layout.row.init, gap: size.fixed.extraSmall },
  card: { flex: 1, gap: 6, padding: size.fixed.small, borderRadius: 15, backgroundColor: black_120 },
  picture: { width: 32, height: 32 },
  choices: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    borderRadius: 15,
    overflow: 'hidden',
    backgroundColor: black_130,
  },
  choice: { justifyContent: 'center', minHeight: 44, paddingHorizontal: size.fixed.small },
});
