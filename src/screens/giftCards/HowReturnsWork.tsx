/*
 * Draws a static page of text on returns, one part for each of two kinds of card. It takes no
 * props, holds no state and asks nothing of a server, so its words change only with the code. One
 * bar element is used twice: at the top of the scrolling content, and as the header that
 * SmartScroll is given together with a threshold of 50. The paragraphs share one column, and the
 * two section titles carry the header role so that a screen reader can jump between them.
 */
import { StyleSheet, View } from 'react-native';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { Page } from '@/components/page/Page';
import { PageSafeArea } from '@/components/page/PageSafeArea';
import { Text } from '@/components/primitives/Text';
import { SmartScroll } from '@/components/scrolling/SmartScroll';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/**
 * Built once as the module loads, since nothing in it depends on props or state. A React element
 * is only a description, so the same one may stand in two places, and each place mounts its own
 * bar. A change made here reaches both.
 */
const bar = (
  <NavBarTop title="Refunds" alignment="center" containerStyle={{ paddingVertical: size.fixed.extraSmall }} />
);

/** How returns work for what was bought with a card of ours. */
export const HowReturnsWork = () => (
  <Page>
    <PageSafeArea>
      <SmartScroll header={bar} showHeaderAfter={50} showsVerticalScrollIndicator={false}>
        {bar}
        <View style={styles.texts}>
          <Text style={styles.text}>
            Returns will vary based on each store's own return policy. Please note that information in the
            Zelto app is not a substitute for a store receipt, so keep your original store receipt handy.
          </Text>
          <Text accessibilityRole="header" style={typo.title4}>
            Returning items bought with a Zelto 1-time card
          </Text>
          <Text style={styles.text}>
            When returning items, the store staff will ask for the card you performed the purchase with.
            Present the Zelto 1-time card in 'My Cards' and tap on the payment terminal when requested.
            Depending on where you are in the payment cycle and whether the refund is full or partial, the
            funds may be returned to you in different ways. To ensure smooth returns, do not remove the card
            from your wallet after making the purchase.
          </Text>
          <Text accessibilityRole="header" style={typo.title4}>
            Returning items bought with a gift card
          </Text>
          <Text style={styles.text}>
            Zelto does not keep track of returns for items bought with digital gift cards. Depending on the
            store policy, the store will refund the full or partial amount to the original gift card, a new
            gift card or another payment method.
          </Text>
          <Text style={styles.text}>
            {'To learn more, read '}
            {/* The policy has no page yet. */}
            <Text accessibilityRole="link" onPress={() => {}} style={styles.link}>
              Zelto's Return Policy
            </Text>
          </Text>
        </View>
      </SmartScroll>
    </PageSafeArea>
  </Page>
);

/**
 * The column's gap sets the space between paragraphs and titles alike, so a new paragraph needs no
 * margin of its own. In the text style the colour comes after the spread, so it wins over a colour
 * that typo.p3 might carry.
 */
const styles = StyleSheet.create({
  texts: { gap: size.fixed.small, padding: size.fixed.regular },
  text: { ...typo.p3, color: colors.quarla.functional.black_150 },
  link: { color: colors.linkText },
});
