import { Fragment } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { HelpCenterArticle, intercom } from '@/api/helpCentre';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { PartyStage } from '@/constants/appEnums';
import { rsvpsMissing, tierSteps } from '@/hooks/parties/tierProgress';
import { usePartyStage } from '@/hooks/parties/usePartyStage';
import type { PurchasePartyRecord } from '@/store/records/parties';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { formatCurrency } from '@/utils/money';
import { ProgressLine, ReachedIcon } from './ProgressLine';

type Steps = ReturnType<typeof tierSteps>;

/** How far a party has come on its way to its rates. */
export function PartyProgress({ party }: { party: PurchasePartyRecord }) {
  const { instant_rate, contributed_amount } = party;
  const steps = tierSteps(party);
  const missing = rsvpsMissing(party);
  const hasStarted = usePartyStage(party) !== PartyStage.UPCOMING;
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={typo.h7}>
        Party Progress
      </Text>
      {hasStarted && (
        <View style={styles.box}>
          <Text style={typo.cardTitle1}>Current Party Spend</Text>
          <Text style={typo.h6}>{formatCurrency(contributed_amount || 0)}</Text>
          {steps.length > 0 && <Track steps={steps} />}
          <ProgressLine
            isReached={missing === 0}
            {...(missing === 0
              ? { text: 'Instant rate unlocked' }
              : { text: `${missing} more RSVPs`, purpose: 'to unlock Instant Rate' })}
          />
          {steps.map(({ tierNumber, isReached, left }) => (
            <ProgressLine
              key={tierNumber}
              isReached={isReached}
              {...(isReached
                ? { text: 'After party bonus unlocked!' }
                : { text: `$${left} left`, purpose: 'to unlock the after party bonus' })}
            />
          ))}
        </View>
      )}
      <Reward
        isReached={hasStarted && missing === 0}
        title="Instant Rate"
        rate={instant_rate}
        note="Party automatically starts with a boosted rate"
      />
      {steps.map(({ tierNumber, isReached, rate, minimum }) => (
        <Reward
          key={tierNumber}
          isReached={isReached}
          title="After party bonus"
          rate={rate}
          note={`Party must spend $${minimum} to unlock`}
        />
      ))}
      <Touchable
        role="link"
        onPress={() => void intercom.showArticle(HelpCenterArticle.ZELTO_PARTY)}
        style={styles.link}
      >
        <Text style={typo.cardTitle1}>Learn more about Party Rewards</Text>
        <Icon type="Feather" name="chevron-right" size={20} color={colors.black_200} />
      </Touchable>
    </View>
  );
}

/** What the dots, the ends of the track and their labels take of the page's width, by the number of tiers. */
const TAKEN = [0, 132, 132, 148, 164];
const NARROW = 30;

function Track({ steps }: { steps: Steps }) {
  const { width } = useWindowDimensions();
  const taken = TAKEN[steps.length];
  const segment = taken ? (width - taken) / steps.length : NARROW;
  return (
    <View style={styles.track}>
      <Dot isReached label="$0" />
      {steps.map(({ tierNumber, isReached, minimum, progress }) => (
        <Fragment key={tierNumber}>
          <View
            role="progressbar"
            aria-valuenow={Math.round(100 * progress)}
            style={[styles.segment, { width: segment }]}
          >
            <View style={[styles.fill, { width: segment * progress }]} />
          </View>
          <Dot isReached={isReached} label={`$${minimum}`} />
        </Fragment>
      ))}
    </View>
  );
}

const Dot = ({ isReached, label }: { isReached: boolean; label: string }) => (
  <View style={styles.stop}>
    <View style={[styles.dot, isReached && styles.gold]} />
    <View style={styles.label}>
      <Text center style={typo.cardBody4}>
        {label}
      </Text>
    </View>
  </View>
);

function Reward({
  isReached,
  title,
  rate,
  note,
}: {
  isReached: boolean;
  title: string;
  rate?: number | null;
  note: string;
}) {
  return (
    <View style={styles.reward}>
      <View style={styles.circle}>
        <ReachedIcon isReached={isReached} />
      </View>
      <View style={styles.words}>
        <Text style={typo.cardTitle1}>{title}</Text>
        <Text style={typo.cardBody2}>{rate == null ? 'Earn cashback' : `Earn up to ${rate}% back`}</Text>
        <Text style={[typo.cardBody3, styles.quiet]}>{note}</Text>
      </View>
    </View>
  );
}

const DOT = 11;
const LABEL = 60;

const styles = StyleSheet.create({
  section: { gap: size.fixed.small, padding: size.fixed.regular },
  box: {
    gap: size.fixed.extraSmall,
    padding: size.fixed.small,
    borderRadius: 15,
    backgroundColor: colors.black_500,
  },
  track: { ...layout.row.init, alignItems: 'flex-start', justifyContent: 'center', paddingBottom: 22 },
  segment: { height: 3, marginTop: (DOT - 3) / 2, backgroundColor: colors.black_400 },
  fill: { height: 3, backgroundColor: colors.partyGold },
  stop: { width: DOT, height: DOT },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: colors.black_300 },
  gold: { backgroundColor: colors.partyGold },
  label: { position: 'absolute', top: DOT + 2, left: (DOT - LABEL) / 2, width: LABEL, height: 18 },
  quiet: { color: colors.secondaryText },
  reward: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.small },
  circle: {
    ...layout.center,
    width: 40,
    height: 40,
    borderRadius: 20,
    backgroundColor: colors.black_500,
  },
  words: { flex: 1, gap: 2 },
  link: {
    ...layout.row.init,
    ...layout.row.vCenter,
    justifyContent: 'space-between',
    paddingVertical: size.fixed.extraSmall,
  },
});
