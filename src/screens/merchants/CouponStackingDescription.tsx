/*
 * Hands fixed texts to StackingPage, which draws the picture, the title, the paragraphs and the
 * way out. The cards below arrive there as children, after a header of their own, so they scroll
 * with the rest of the page. Nothing here holds state or reads the store.
 */
import { Image, StyleSheet, View } from 'react-native';
import { icons } from '@/components/icons/icons';
import { discoverImages } from '@/components/images/discover';
import { Text } from '@/components/primitives/Text';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { StackingPage } from './StackingPage';

/**
 * Titles and checklist texts serve as React keys, so no two cards may share a title and no card
 * may repeat a line. The same words in different places do no harm: 'Rewards credit cards' is both
 * a title and a line, but the two are not siblings.
 */
const cards = [
  {
    title: 'Coupons',
    checklist: [
      'Coupon sites (ex. RetailMeNot)',
      'In-store merchandise discounts',
      'Print coupons',
      'Browser extensions (ex. Honey)',
    ],
  },
  {
    title: 'Cashback programs',
    checklist: [
      'Affiliate sites (e.g. Rakuten, Drop)',
      'Browser extensions (e.g. Honey)',
      'Apps (e.g. Drop, Rakuten)',
      'Price watch programs',
    ],
  },
  { title: 'Rewards credit cards', checklist: ['Rewards credit cards', 'Loyalty credit cards'] },
  {
    title: 'Loyalty Programs',
    checklist: ['Merchant loyalty programs (e.g. Starbucks, Chipotle, Bloomingdale’s Rewards programs)'],
  },
];

/** Cashback on top of coupons and other programmes. */
export const CouponStackingDescription = () => (
  <StackingPage
    theme="multi6"
    picture={discoverImages.WalletWithCoupons}
    title="Stack rewards, max your money"
    descriptor={[
      'You save the most when you stack several rewards programs, coupons and discounts with Zelto.',
      'Use your loyalty programs and coupons as you always do, then complete your purchase with Zelto.',
    ]}
  >
    <Text accessibilityRole="header" style={typo.h8}>
      Stack Zelto with:
    </Text>
    {cards.map(({ title, checklist }) => (
      <View key={title} style={styles.card}>
        <Text style={typo.h8}>{title}</Text>
        <View style={styles.line} />
        {checklist.map((text) => (
          <View key={text} style={styles.item}>
            <Image source={icons.fullColor.CoinAngle} style={styles.coin} />
            <Text style={[typo.p4, styles.text]}>{text}</Text>
          </View>
        ))}
      </View>
    ))}
  </StackingPage>
);

/**
 * Has to stand above the styles, which read both colours as soon as the module loads. The
 * component may stand above them, since it reads the styles only when it is drawn.
 */
const { black_400, black_500 } = colors.quarla.functional;

const styles = StyleSheet.create({
  card: {
    gap: size.fixed.extraSmall,
    padding: size.fixed.regular,
    borderRadius: 15,
    backgroundColor: black_500,
  },
  line: { height: 1, backgroundColor: black_400 },
  item: { ...layout.row.init, gap: size.fixed.extraSmall },
  coin: { width: 14, height: 14, marginTop: 5 },
  text: { flexShrink: 1 },
});
