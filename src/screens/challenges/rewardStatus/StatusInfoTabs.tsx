/*
 * Shows what each level costs and brings, one level at a time, under a row of tabs. The chosen
 * level is the only state; programOf supplies the tables for a consumer or a business, and the
 * tier with the chosen name fills the rows. Pressing a row does not open anything here: it reports
 * the benefit's position in the benefits list, and the caller decides what to do with it.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { picturesOf } from '@/components/challenges/rewardLevels';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { type Benefit, programOf, type Tier } from './benefits';

const { black_100, black_200, black_350, black_400, black_500, green } = colors.quarla.functional;

/**
 * The asterisk at its start answers the one that ends each tier's spend text.
 */
const FOOTNOTE =
  '*Qualifying spend includes gift card purchases on Zelto and purchases with a Zelto virtual card between January 1 and December 31. Your rewards status lasts through December 31 of the following year.';

interface StatusInfoTabsProps {
  /**
   * Selects the whole program: other thresholds, other rows, and another order of the benefits.
   */
  isBusiness: boolean;
  /** Gets the benefit's place among those that the page explains. */
  onBenefitPress: (position: number) => void;
}

/** What each level asks for, and what it gives. */
export function StatusInfoTabs({ isBusiness, onBenefitPress }: StatusInfoTabsProps) {
  // The state keeps the name, not the tier object, so the same level stays chosen if isBusiness
  // changes and the tiers come from the other program. It begins at Silver whatever level the
  // member has.
  const [chosen, setChosen] = useState<Tier['name']>('Silver');
  const { tiers, benefits, boosts, bonus } = programOf(isBusiness);
  // Both programs have a tier for each of the three names, so the null return below mainly
  // satisfies the type of find.
  const tier = tiers.find(({ name }) => name === chosen);
  if (!tier) return null;
  // The outer call binds a benefit while rendering, and the inner function runs on the press.
  // indexOf compares by identity, which works because rows and benefits refer to the same objects;
  // a copied benefit would give -1. Referral royalties give 0 for a consumer and 1 for a business.
  const explain = (benefit: Benefit) => () => onBenefitPress(benefits.indexOf(benefit));
  return (
    <View style={styles.section}>
      <View style={styles.card}>
        <View role="tablist" style={styles.tabs}>
          {tiers.map(({ name }) => (
            <Touchable
              key={name}
              role="tab"
              aria-selected={name === chosen}
              onPress={() => setChosen(name)}
              style={[styles.tab, name === chosen && styles.chosen]}
            >
              <Image aria-hidden source={picturesOf(name.toLowerCase()).coin} style={styles.coin} />
              <Text style={typo.title6}>{name}</Text>
            </Touchable>
          ))}
        </View>
        <View style={styles.rows}>
          <Text style={styles.spend}>{`Spend ${tier.spend}`}</Text>
          {tier.rows.map(({ name, benefit, isIncluded }) => (
            <Touchable
              key={name}
              aria-label={`${name}, ${isIncluded ? 'included' : 'not included'}`}
              onPress={explain(benefit)}
              style={styles.row}
            >
              <Text style={typo.title5}>{name}</Text>
              <Icon
                type="Zelto"
                name={isIncluded ? 'CheckmarkCircle2' : 'XCircle'}
                size={20}
                color={isIncluded ? green : black_350}
              />
            </Touchable>
          ))}
          <Amount name="Boosts:" amount={tier.boosts} text={`${tier.boosts}`} onPress={explain(boosts)} />
          {tier.bonus !== undefined && (
            <Amount
              name="Bonus"
              amount={tier.bonus}
              text={formatCurrency(tier.bonus, 0)}
              onPress={explain(bonus)}
            />
          )}
        </View>
      </View>
      <Text style={styles.footnote}>{FOOTNOTE}</Text>
    </View>
  );
}

interface AmountProps {
  name: string;
  /**
   * Decides the colour only; what is displayed comes from text, already formatted.
   */
  amount: number;
  text: string;
  onPress: () => void;
}

/**
 * Zero is drawn in the dimmer colour, as the missing benefits' icons are. A consumer's Silver tier
 * has 0 boosts and a bonus of 0, so both lines appear dimmed; a business has no bonus at all, and
 * the line is left out.
 */
const Amount = ({ name, amount, text, onPress }: AmountProps) => (
  <Touchable onPress={onPress} style={styles.row}>
    <Text style={typo.title5}>{name}</Text>
    <Text style={[typo.title5, { color: amount === 0 ? black_350 : black_100 }]}>{text}</Text>
  </Touchable>
);

/**
 * The card hides its overflow so that the square tab bar is cut to the rounded corners. The chosen
 * tab has the card's own colour and so seems to merge with the rows below it.
 */
const styles = StyleSheet.create({
  section: { gap: size.fixed.small, padding: size.fixed.regular, paddingVertical: size.fixed.large },
  card: { borderRadius: 20, backgroundColor: black_500, overflow: 'hidden' },
  tabs: { ...layout.row.init, backgroundColor: black_400 },
  tab: { flex: 1, alignItems: 'center', gap: 4, paddingVertical: size.fixed.small },
  chosen: { backgroundColor: black_500 },
  coin: { width: 36, height: 36 },
  rows: { padding: size.fixed.regular },
  spend: { ...typo.h8, marginBottom: size.fixed.extraSmall },
  row: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    minHeight: 44,
  },
  footnote: { ...typo.cardBody4, color: black_200 },
});
