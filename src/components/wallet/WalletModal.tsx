/*
 * Draws the bottom sheet that breaks one kind of balance down into rows. WalletModal takes the
 * title from balanceDetails even before the figures are there, and shows a placeholder for the
 * amount; once it has both a type and figures it hands over to Details. Details asks
 * balanceDetails for title, total and rows, filters the rows through visibleRows and passes them
 * to Balances, which draws a panel with one Balance per row. No amount is kept in state here: they
 * are worked out on each render from the props.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Divider } from '@/components/dividers/Divider';
import { RuleDivider } from '@/components/dividers/RuleDivider';
import { icons } from '@/components/icons/icons';
import { ListItemAdvance } from '@/components/lists/ListItemAdvance';
import { BottomModal } from '@/components/modals/BottomModal';
import { Figure } from '@/components/notKnown/NotKnown';
import { Text } from '@/components/primitives/Text';
import { GradientProgressCircle } from '@/components/progress/GradientProgressCircle';
import { WalletModalType } from '@/constants/appEnums';
import { useCampaignsWithAccessLevel } from '@/hooks/campaigns/useCampaignsWithAccessLevel';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { addAmounts, formatCurrency } from '@/utils/money';
import {
  type BalanceRow,
  balanceDetails,
  transitNote,
  visibleRows,
  type WalletFigures,
} from './balanceDetails';

export interface WalletModalProps {
  /**
   * Without a type there is no title either, and the sheet shows the placeholder under the label
   * "Balance".
   */
  type?: WalletModalType;
  visible: boolean;
  /**
   * Called by a press on the background as well as by the Done button. The sheet does not hide
   * itself: the caller has to turn visible to false.
   */
  close: () => void;
  /**
   * Left out, it counts as false, and the rewards are shown as locked.
   */
  canUseRewardsBalance?: boolean;
  /** Missing until they are known. */
  walletStats: WalletFigures | undefined;
}

const { black_100, black_150, black_500 } = colors.quarla.functional;

/** Explains a balance: what it is made of, what is still on its way, and why rewards are locked. */
export function WalletModal({ type, visible, close, ...balance }: WalletModalProps) {
  const { walletStats, canUseRewardsBalance } = balance;
  // Only the title is used here, so an empty set of figures will do: balanceDetails reads a
  // missing amount as 0.
  const title = type && balanceDetails(type, walletStats ?? {}, !!canUseRewardsBalance).title;
  return (
    <BottomModal
      aria-label={title ?? 'Balance'}
      visible={visible}
      onBackgroundPress={close}
      style={styles.sheet}
    >
      {type && walletStats ? (
        <Details type={type} walletStats={walletStats} canUseRewardsBalance={canUseRewardsBalance} />
      ) : (
        <View>
          <Text accessibilityRole="header" style={typo.h6}>
            {title}
          </Text>
          <Figure style={typo.h4} width={110} text={undefined} />
        </View>
      )}
      <RoundedButton
        isFullWidth
        theme="multi3"
        size="button2"
        presentation="subtle"
        textColor={black_150}
        buttonText="Done"
        onPress={close}
      />
    </BottomModal>
  );
}

/**
 * Type and figures are required here, though WalletModalProps lets both be missing. WalletModal
 * mounts Details only when it has the two, so nothing inside needs to check for them.
 */
interface DetailsProps extends Pick<WalletModalProps, 'canUseRewardsBalance'> {
  type: WalletModalType;
  walletStats: WalletFigures;
}

/**
 * The whole balance is told in two panels, what has arrived and then what is incoming, with the
 * transit note under the second. The other types get a single panel with their visible rows.
 */
function Details({ type, canUseRewardsBalance = false, walletStats }: DetailsProps) {
  const isEnterpriseUser = useSelector(({ user }: RootState) => user.isEnterpriseUser);
  const { hasCampaignAccessActive } = useCampaignsWithAccessLevel();
  // Both conditions must hold. An answer about the campaign other than true counts as no, and
  // visibleRows then drops the gift card rows.
  const hasGiftCardBalance = isEnterpriseUser && hasCampaignAccessActive('SCHEDULED_TASKS') === true;

  const { title, amount, rows } = balanceDetails(type, walletStats, canUseRewardsBalance);
  const visible = visibleRows(rows, hasGiftCardBalance);
  // Summed with addAmounts and not with +, because doubles drift: 0.1 + 0.2 would give
  // 0.30000000000000004.
  const incoming = addAmounts(walletStats.pendingCashBalance ?? 0, walletStats.pendingGiftCardBalance ?? 0);
  const isWhole = type === WalletModalType.ZELTO_BALANCE;
  // Only the whole balance splits off its pending rows. Elsewhere they stay in the one panel, with
  // the note that balanceDetails has put on the row itself.
  const hasIncoming = isWhole && incoming > 0;
  // Zero as soon as rewards may be used, so that the test for more than 0 is enough to decide
  // whether the "locked" text appears.
  const lockedRewards = canUseRewardsBalance ? 0 : Number(walletStats.availableRewardsBalance ?? 0);

  return (
    <>
      <View>
        <Text accessibilityRole="header" style={typo.h6}>
          {title}
        </Text>
        <Text style={typo.h4}>{formatCurrency(amount)}</Text>
      </View>
      {type === WalletModalType.AVAILABLE_ZELTO_BALANCE && (
        <BalanceInfo text="When applying your available Zelto balance to a purchase, we will use funds in the order listed below." />
      )}
      {isWhole && (hasIncoming || lockedRewards > 0) && (
        <View style={styles.line}>
          {lockedRewards > 0 && <Text style={typo.p4Bold}>{`${formatCurrency(lockedRewards)} locked`}</Text>}
          {!canUseRewardsBalance && <Divider type="dot" />}
          <Text style={typo.p4Bold}>
            {`${formatCurrency(walletStats.totalAvailableBalance ?? 0)} available`}
          </Text>
        </View>
      )}
      <Balances rows={isWhole ? visible.filter(({ isPending }) => !isPending) : visible} />
      {hasIncoming && (
        <>
          <Text style={typo.p4Bold}>{`${formatCurrency(incoming)} incoming`}</Text>
          <Balances rows={visible.filter(({ isPending }) => isPending)} footer={transitNote} />
        </>
      )}
      {type === WalletModalType.WITHDRAWABLE_BALANCE && hasGiftCardBalance && (
        <BalanceInfo text="Gift Card balance cannot be withdrawn from." />
      )}
    </>
  );
}

/**
 * The text has a flex of 1, so a long sentence wraps beside the icon instead of pushing past the
 * edge.
 */
function BalanceInfo({ text }: { text: string }) {
  return (
    <View style={styles.info}>
      <View style={styles.infoIcon}>
        <icons.Info width={16} height={16} color={black_100} />
      </View>
      <Text style={[typo.p5, styles.infoText]}>{text}</Text>
    </View>
  );
}

/**
 * Titles serve as keys, so no two rows of one list may share a title. A divider stands above each
 * row but the first, and above the footer only when there are rows before it. A footer without
 * rows still gets its panel; with neither, nothing is drawn.
 */
function Balances({ rows, footer }: { rows: BalanceRow[]; footer?: string }) {
  if (rows.length === 0 && !footer) return null;
  return (
    <View style={styles.panel}>
      {rows.map((row, index) => (
        <View key={row.title}>
          {index > 0 && <RuleDivider size="sm" color={colors.quarla.functional.black_400} />}
          <Balance row={row} />
        </View>
      ))}
      {footer && (
        <>
          {rows.length > 0 && <RuleDivider size="sm" color={colors.quarla.functional.black_400} />}
          <Text style={[styles.definition, styles.footer]}>{footer}</Text>
        </>
      )}
    </View>
  );
}

/**
 * The amount of a locked row follows a ring with a lock in it, and that of a pending row is
 * followed by a timer. The ring shows unlockedPercent: 50 is passed on as it is, while 0 or a
 * missing value is passed as 1.
 */
function Balance({ row }: { row: BalanceRow }) {
  const { title, amount, isLocked, unlockedPercent, isPending, isFaded, definition } = row;
  // One of the three marks is enough to move the amount from black_100 to black_150.
  const color = isLocked || isPending || isFaded ? black_150 : black_100;
  return (
    <View style={styles.row}>
      <ListItemAdvance
        title={title}
        titleStyle={styles.title}
        rightElement={
          <View style={styles.amount}>
            {isLocked && (
              <GradientProgressCircle
                size={17}
                borderWidth={2.6}
                theme="multi3"
                percent={unlockedPercent || 1}
              >
                <icons.libraryIcons.Lock width={10} height={10} color={black_150} />
              </GradientProgressCircle>
            )}
            <Text style={[typo.p4Bold, { color }]}>{formatCurrency(amount)}</Text>
            {isPending && <icons.expressiveIcons.Timer width={12} height={12} color={black_150} />}
          </View>
        }
      />
      {definition && <Text style={styles.definition}>{definition}</Text>}
    </View>
  );
}

/**
 * The info icon is 16 wide with a padding of 7 on each side, 30 in all, so a radius of 100 rounds
 * it to a circle. Where a typo entry is spread, it comes first, so that the colour after it wins.
 */
const styles = StyleSheet.create({
  sheet: { gap: size.fixed.small, paddingTop: size.fixed.large, paddingBottom: size.fixed.large },
  line: { flexDirection: 'row', alignItems: 'center' },
  info: { flexDirection: 'row', alignItems: 'center', gap: size.fixed.extraSmall },
  infoIcon: { padding: 7, borderRadius: 100, backgroundColor: black_500 },
  infoText: { flex: 1 },
  panel: { paddingHorizontal: size.fixed.small, borderRadius: 15, backgroundColor: black_500 },
  row: { paddingVertical: size.fixed.extraSmall },
  title: { ...typo.p4, color: black_150 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: size.fixed.extraSmall / 2 },
  definition: { ...typo.p5, color: black_150 },
  footer: { paddingVertical: size.fixed.extraSmall },
});
