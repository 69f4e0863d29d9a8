/*
 * Shows the best cashback rate of a party as a headline, and below it a running line with the rate
 * paid at once and the one still to be unlocked. The line is built by a pure function that needs
 * just three fields of the party. When neither rate is known it yields blank text, and the
 * component then leaves the ticker out.
 */
import { StyleSheet, View } from 'react-native';
import { illustrations } from '@/components/images/illustrations';
import { atRate } from '@/components/parties/partyTexts';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { Marquee } from '@/components/widgets/Marquee';
import { topRateOf } from '@/hooks/parties/partyRates';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

type Rates = Pick<PurchasePartyRecord, 'tiers' | 'instant_rate' | 'people_still_needed_to_shop'>;

/** What a party pays at once, and what it will pay if enough people come. */
export function tickerSentence({ tiers, instant_rate, people_still_needed_to_shop: people }: Rates): string {
  // So many people unlock the first one.
  const [tier] = tiers;
  // The check is for null or undefined, so a rate of 0 is still announced. A rate of 2 gives "
  // START WITH 2% • ".
  const start = instant_rate == null ? ' ' : ` START WITH ${instant_rate}% • `;
  // Without a usable first tier the sentence ends here, possibly as a single space, which the trim
  // in WhatToExpect recognises as empty.
  if (tier?.rewardRatePercent == null) return start;
  const whoShops = people === 1 ? 'PERSON SHOPS ' : 'PEOPLE SHOP ';
  return `${start}UNLOCK ${tier.rewardRatePercent}% WHEN ${people} ${whoShops} • `;
}

export function WhatToExpect({ party }: { party: PurchasePartyRecord }) {
  // The marquee gets the sentence twice in a row, while the accessibility label holds it once, so
  // it is not read out double.
  const sentence = tickerSentence(party);
  return (
    <>
      <Text style={typo.h2}>{atRate(topRateOf(party), 'cashback')}</Text>
      {sentence.trim() !== '' && (
        <View style={styles.ticker}>
          <Image source={illustrations.Target} resizeMode="contain" style={styles.target} />
          <Marquee passMs={20_000} gap={50}>
            <Text accessibilityLabel={sentence.trim()} style={typo.label3}>
              {sentence + sentence}
            </Text>
          </Marquee>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // Small letters, whatever the party's picture shows behind them.
  ticker: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.extraSmall,
    paddingVertical: 4,
    paddingHorizontal: size.fixed.extraSmall,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: colors.quarla.functional.pure_black_half_transparent,
  },
  target: { width: 24, height: 24 },
});
