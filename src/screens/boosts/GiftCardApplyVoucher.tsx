/*
 * Lets the member decide whether a boost goes with a payment and shows the notes handed over by
 * the page before. The switch reads its position from the store and changes it through
 * toggleApplyVoucher, so the page holds no draft of its own. Confirm therefore has nothing to save
 * and only goes back; leaving by another way keeps the choice just the same.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/buttons/Button';
import { Divider } from '@/components/dividers/Divider';
import { Icon } from '@/components/icons/Icon';
import { LabelledSwitch } from '@/components/inputs/LabelledSwitch';
import { ListItemAdvance } from '@/components/lists/ListItemAdvance';
import { PageFooter } from '@/components/page/PageFooter';
import { PlainPage } from '@/components/page/PlainPage';
import { Text } from '@/components/primitives/Text';
import { useNavigation, useRoute } from '@/hooks/app/navigationHooks';
import { useBoosts } from '@/hooks/boosts/useBoosts';
import { toggleApplyVoucher } from '@/hooks/boosts/useVoucher';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

export interface GiftCardApplyVoucherParams {
  /** What a boost does with the offer that is being bought. */
  notes?: string;
}

/** Whether a boost goes with the payment that is being prepared. The switch counts at once. */
export function GiftCardApplyVoucher() {
  const navigation = useNavigation();
  // The page can be opened without params, and the empty object keeps the destructuring from
  // throwing. The text under "Please note" is then simply blank.
  const { notes } = useRoute<'GiftCardApplyVoucher'>().params ?? {};
  // The switch on the Vouchers page reads this same flag, so a change made on either page shows on
  // both.
  const isApplied = useSelector(({ earn }: RootState) => earn.cbvEnabled);
  // Stays undefined until the boosts are known, which hides the subtitle instead of claiming that
  // none are left. Both undefined and 0 disable the switch, but 0 does print "0 boost(s) left".
  const count = useBoosts()?.usable.length;
  return (
    <PlainPage alignment="center">
      <ScrollView contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={typo.h6}>
          Boosts
        </Text>
        <ListItemAdvance
          leftElement={
            <View style={styles.mark}>
              <Icon type="Custom" name="voucher-fill" size={10} color={colors.white} />
            </View>
          }
          title="Apply boost to payment"
          subTitle={count === undefined ? undefined : `${count} boost(s) left`}
          rightElement={
            <LabelledSwitch
              label="Apply boost to payment"
              value={isApplied}
              disabled={!count}
              onChange={toggleApplyVoucher}
            />
          }
          containerStyle={styles.row}
        />
        <Divider reset />
        <Text accessibilityRole="header" style={typo.h8}>
          Please note
        </Text>
        <Text style={typo.cardBody1}>{notes}</Text>
      </ScrollView>
      <PageFooter>
        <Button title="Confirm" theme="primary2" onPress={() => navigation.goBack()} />
      </PageFooter>
    </PlainPage>
  );
}

const styles = StyleSheet.create({
  content: { gap: size.fixed.regular, padding: size.fixed.regular },
  mark: { ...layout.center, width: 24, height: 24, borderRadius: 6, backgroundColor: colors.black_100 },
  row: { gap: size.fixed.small },
});
