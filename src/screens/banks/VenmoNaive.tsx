/*
 * Shows the member's phone number and a button that adds the Venmo account belonging to it.
 * Nothing is typed here: the number is read from the store, and the press gives the hook no more
 * than the route to return to. Once the wallet holds such an account, a check mark stands beside
 * the number.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Thumbnail } from '@/components/avatars/Thumbnail';
import { Button } from '@/components/buttons/Button';
import { Divider } from '@/components/dividers/Divider';
import { PageHeader } from '@/components/headers/PageHeader';
import { Flag } from '@/components/icons/Flag';
import { Icon } from '@/components/icons/Icon';
import { Page } from '@/components/page/Page';
import { PageFooter } from '@/components/page/PageFooter';
import { Text } from '@/components/primitives/Text';
import { replayPrivate } from '@/components/replayPrivacy';
import { useRoute } from '@/hooks/app/navigationHooks';
import { getSmallCardIcon } from '@/hooks/funding/paymentPictures';
import { useNaiveVenmo } from '@/hooks/transfers/useNaiveVenmo';
import { useKnownSources } from '@/store/known';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** Adds the Venmo account that goes by the member's phone number, to withdraw to. */
export function VenmoNaive() {
  // For display only. The number is not passed to `addNaiveVenmo`, so a change here changes what
  // the member reads and not what is added.
  const phoneNumber = useSelector(({ user }: RootState) => user.user.phoneNumber);
  // Decides about the check mark alone. The button stays as it is when an account is linked
  // already.
  const isLinked = useKnownSources(({ naiveVenmo }) => naiveVenmo);
  const { addNaiveVenmo, loading } = useNaiveVenmo();
  // The page is registered under the name "Venmo", not under that of the component. It may be
  // opened without params; the empty object keeps the destructuring from throwing then, and
  // `returnRoute` is undefined.
  const { returnRoute } = useRoute<'Venmo'>().params ?? {};
  // `replayPrivate` is spread on a view that holds nothing but the number, so text moved out of
  // that view loses those props. The check mark is a picture without words; its label is what a
  // screen reader says. The button sits in the footer, outside the scroll view, and so does not
  // scroll away with the content.
  return (
    <Page>
      <PageHeader isGoBack hasDrawer={false} hasFiveDollar={false} />
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        <Thumbnail hasBorder={false} size={60} uri={getSmallCardIcon('VENMO')} />
        <Text accessibilityRole="header" style={typo.h5}>
          Add Venmo account
        </Text>
        <Text style={styles.text}>
          {'Confirm you have a Venmo account that matches the mobile number on your Zelto account. '}
        </Text>
        <View>
          <Divider reset />
          <View style={styles.row}>
            <Text style={typo.cardTitle1}>Phone Number</Text>
            <View style={styles.number}>
              <View {...replayPrivate}>
                <Text style={typo.cardBody1}>{phoneNumber}</Text>
              </View>
              {isLinked && (
                <View accessible role="img" aria-label="Linked">
                  <Icon type="Ionicons" name="checkmark-circle" size={18} color={colors.green_100} />
                </View>
              )}
            </View>
          </View>
          <Divider reset />
        </View>
        <View style={styles.notice}>
          <Flag country="US" width={42} />
          <Text style={styles.noticeText}>
            {
              'Venmo transfers will only work with US numbers. For security purposes your Zelto and Venmo phone numbers must match. '
            }
          </Text>
        </View>
      </ScrollView>
      <PageFooter>
        <Button
          theme="primary3"
          title="Add Venmo account"
          isLoading={loading}
          onPress={() => void addNaiveVenmo(returnRoute)}
        />
      </PageFooter>
    </Page>
  );
}

/**
 * `flex: 1` on the notice's text makes it wrap in the space beside the flag instead of running
 * past the edge of the box.
 */
const styles = StyleSheet.create({
  content: { gap: size.fixed.regular, padding: size.fixed.regular },
  text: { ...typo.p2, color: colors.secondaryText },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: size.fixed.small,
  },
  number: { flexDirection: 'row', alignItems: 'center', gap: size.fixed.extraSmall / 2 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size.fixed.small,
    padding: size.fixed.small,
    borderRadius: 12,
    backgroundColor: colors.yellow_500,
  },
  noticeText: { ...typo.cardBody2, flex: 1 },
});
