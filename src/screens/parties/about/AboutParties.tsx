import { useLayoutEffect } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { HelpCenterArticle, intercom } from '@/api/helpCentre';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { illustrations } from '@/components/images/illustrations';
import { PlainPage } from '@/components/page/PlainPage';
import { Image } from '@/components/primitives/Image';
import { Text } from '@/components/primitives/Text';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import { fetchPartiesCampaignStories } from '@/hooks/campaigns/useEnrollmentCampaign';
import { colors } from '@/theme/colors';
import { Ground } from '@/theme/ground';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { PartyInfoCard } from './PartyInfoCard';
import { WatchButton } from './WatchButton';

/** What a party is, and what people ask about it. */
export function AboutParties() {
  useLayoutEffect(() => void fetchPartiesCampaignStories(), []);
  return (
    <PlainPage isDark containerStyle={styles.bar} accessoryRight={<WatchButton />}>
      <SmartScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <Definition />
        <Steps />
        <Questions />
      </SmartScroll>
    </PlainPage>
  );
}

const Definition = () => (
  <View style={styles.definition}>
    <View style={styles.row}>
      <Text accessibilityRole="header" style={[typo.h5, styles.fill]}>
        {'What is a\nZelto Party?'}
      </Text>
      <Picture source={illustrations.PartiesCropped} width={100} height={105} />
    </View>
    <Text textColor={black_300} style={typo.cardBody1}>
      A party is a time to spend and earn together: the more you and the other guests spend, the more all of
      you earn.
    </Text>
  </View>
);

const steps = [
  { color: colors.quarla.functional.powder, text: 'RSVP to reserve your spot.' },
  {
    color: colors.quarla.functional.yellow,
    text: 'Buy a gift card during the party—you can use it now or later.',
  },
  {
    color: colors.quarla.functional.green,
    text: 'Your party earnings will hit your Zelto rewards balance instantly.',
  },
  {
    color: colors.quarla.functional.red,
    text: "If the party goal is met, you'll receive a bonus when the party ends.",
  },
];

const Steps = () => (
  <View style={styles.steps}>
    <View style={styles.row}>
      <Picture source={illustrations.DiscoBall} width={40} height={40} />
      <Text accessibilityRole="header" style={typo.h6}>
        How it works?
      </Text>
    </View>
    {steps.map(({ color, text }, index) => (
      <View key={text} style={styles.row}>
        <View style={[styles.tile, { backgroundColor: color }]}>
          <Ground name="light">
            <Text style={typo.h8}>{index + 1}</Text>
          </Ground>
        </View>
        <Text style={[typo.cardBody1, styles.fill]}>{text}</Text>
      </View>
    ))}
  </View>
);

const Questions = () => (
  <View>
    <PartyInfoCard
      image={<Picture source={illustrations.GiftCard} />}
      title="How much can I spend?"
      body="Each party has a limit for what one member may spend. To buy more, look for the merchant in the store list and buy at the regular cashback rate."
    />
    <PartyInfoCard
      containerStyle={styles.flat}
      image={<Picture source={illustrations.Coin} />}
      title="Why is my cashback less than the instant rate?"
      body="As with regular gift cards, your cashback rate depends on what you pay with. Pay from your ACH/bank account to get the full rate."
    />
    <PartyInfoCard
      image={<Picture source={illustrations.Rosette} />}
      title="When do I get the bonus?"
      body="You’ll see the “INSTANT” cashback in your Zelto wallet right after you buy the gift card. The full “AFTER PARTY BONUS” comes when the party ends, if its goal is reached."
    />
    <PartyInfoCard
      containerStyle={styles.flat}
      image={<Picture source={illustrations.BalloonDog} />}
      title="Have more questions? Review the party guide"
      body="Our help center article answers what people ask most."
      footer={
        <View style={styles.footer}>
          <RoundedButton
            size="button2"
            theme="multi12"
            presentation="gradient-horizontal"
            buttonText="Learn more"
            onPress={() => void intercom.showArticle(HelpCenterArticle.ZELTO_PARTY)}
          />
        </View>
      }
    />
  </View>
);

const Picture = ({
  source,
  width = 70,
  height = 70,
}: {
  source: ImageSourcePropType;
  width?: number;
  height?: number;
}) => <Image aria-hidden source={source} resizeMode="contain" style={{ width, height }} />;

const { black_100, black_120, black_300 } = colors.quarla.functional;

const styles = StyleSheet.create({
  bar: { backgroundColor: 'transparent' },
  page: { gap: size.fixed.large, padding: size.fixed.small, paddingBottom: size.fixed.large },
  definition: { gap: size.fixed.small },
  row: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.small },
  fill: { flex: 1 },
  steps: {
    gap: size.fixed.regular,
    padding: size.fixed.medium,
    borderRadius: 15,
    backgroundColor: black_120,
  },
  tile: { ...layout.center, width: 40, height: 40, borderRadius: 8 },
  flat: { borderRadius: 0, backgroundColor: black_100 },
  footer: { marginTop: size.fixed.regular },
});
