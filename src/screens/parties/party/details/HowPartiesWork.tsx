import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { illustrations } from '@/components/images/illustrations';
import { atRate, earnAt } from '@/components/parties/partyTexts';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { instantRateFor, type PaymentKind } from '@/hooks/parties/partyRates';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { useGround } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

const ways: [PaymentKind, string][] = [
  ['Bank account', 'when you use your bank account'],
  ['Debit card', 'when you use your debit card'],
  ['Credit card & everything else', 'when you use other payment methods'],
];

/** A guide in four steps, with this party's rates. */
export function HowPartiesWork({ party }: { party: PurchasePartyRecord }) {
  const { tiers, instant_rate, people_still_needed_to_shop: people } = party;
  const [tier] = tiers;
  const ground = useGround();
  return (
    <View style={styles.guide}>
      <View style={styles.title}>
        <Image source={illustrations.DiscoBall} resizeMode="contain" style={styles.ball} />
        <View style={styles.texts}>
          <Text accessibilityRole="header" style={typo.cardTitle1}>
            How Zelto parties work
          </Text>
          <Text textColor={ground.secondaryText} style={typo.cardBody3}>
            Here’s what to expect.
          </Text>
        </View>
      </View>
      <Step number={1} text="RSVP to secure your spot." />
      <Step
        number={2}
        text="Show up for the party and buy a gift card that you can use now or save for later."
      />
      <Step number={3} text="You'll see your party earnings hit your Zelto rewards balance instantly.">
        {instant_rate != null &&
          ways.map(([kind, when]) => (
            <Rate key={kind} earn={earnAt(instantRateFor(instant_rate, kind))} when={when} />
          ))}
      </Step>
      {!!tier && (
        <Step number={4} text="Meet the party goal and receive an after party bonus when the party wraps.">
          <Rate
            earn={`Earn ${atRate(tier.rewardRatePercent, 'more cashback')}`}
            // Once the goal is met nobody is missing.
            when={people === 0 ? '' : `if ${people} people shop`}
          />
        </Step>
      )}
    </View>
  );
}

function Step({ number, text, children }: { number: number; text: string; children?: ReactNode }) {
  return (
    <View style={styles.step}>
      <View style={styles.number}>
        <Text style={typo.label3}>{number}</Text>
      </View>
      <View style={styles.texts}>
        <Text style={typo.cardBody1}>{text}</Text>
        {!!children && <View style={styles.box}>{children}</View>}
      </View>
    </View>
  );
}

function Rate({ earn, when }: { earn: string; when: string }) {
  const { secondaryText } = useGround();
  return (
    <Text textColor={secondaryText} style={typo.cardBody2}>
      <Text style={typo.cardTitle3}>{earn}</Text>
      {` ${when}`}
    </Text>
  );
}

const { black_120, black_130 } = colors.quarla.functional;

const styles = StyleSheet.create({
  guide: { gap: size.fixed.regular },
  title: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.extraSmall },
  ball: { width: 42, height: 42 },
  texts: { flex: 1, gap: 6 },
  step: { ...layout.row.init, gap: size.fixed.extraSmall },
  number: { ...layout.center, width: 30, height: 30, borderRadius: 15, backgroundColor: black_130 },
  box: { gap: 4, padding: size.fixed.small, borderRadius: 15, backgroundColor: black_120 },
});
