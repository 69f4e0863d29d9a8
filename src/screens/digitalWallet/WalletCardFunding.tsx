import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Thumbnail } from '@/components/avatars/Thumbnail';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { LoadedWallet } from '@/components/funding/LoadedWallet';
import { Chevron } from '@/components/icons/Chevron';
import { Icon } from '@/components/icons/Icon';
import { icons } from '@/components/icons/icons';
import { NotLoaded } from '@/components/lists/NotLoaded';
import { Loader } from '@/components/panels/Loader';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useNavigation } from '@/hooks/app/navigationHooks';
import type { SelectedWalletCard } from '@/hooks/digitalWallet/useWalletOffers';
import type { WalletCard } from '@/hooks/digitalWallet/walletCards';
import { bankPicture } from '@/hooks/funding/paymentPictures';
import type { PaymentMethod } from '@/store/records/funding';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { joinNames } from '@/utils/names';
import { AddFundsModal } from './AddFundsModal';
import { BalanceRow } from './BalanceRow';
import { useWalletCardFunding } from './useWalletCardFunding';

interface Props {
  card: WalletCard;
  /** The card with its offer, as the page was given it. */
  selected: SelectedWalletCard;
}

/** What a card in the phone's wallet charges, and the way to change it. */
export function WalletCardFunding({ card, selected }: Props) {
  const navigation = useNavigation();
  const isKycVerified = useSelector(({ user }: RootState) => user.user.isKycVerified);
  const { record, isMissing, load, account, bankAccountId, isBalanceApplied, applyBalance, isBusy } =
    useWalletCardFunding(card);
  const [isNoteShown, setIsNoteShown] = useState(true);
  const [isAdding, setIsAdding] = useState(false);
  const choose = () =>
    navigation.navigate('SelectACH', {
      selectedBankAccountId: bankAccountId,
      selectedVirtualCardData: selected,
      isZeltoBalance: isBalanceApplied,
      virtualCardData: record,
    });

  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={typo.h7}>
        Funding source
      </Text>
      {isNoteShown && (
        <View style={styles.note}>
          <Text style={styles.noteText}>
            Zelto will charge your preferred funding source each time you complete a transaction with your
            virtual card.
          </Text>
          <Icon
            type="Zelto"
            name="Close"
            size={12}
            aria-label="Hide this note"
            onPress={() => setIsNoteShown(false)}
          />
        </View>
      )}
      {isMissing ? (
        <NotLoaded onRetry={() => void load()} />
      ) : (
        <View style={styles.rows}>
          <LoadedWallet>
            <Source account={account} onPress={choose} />
          </LoadedWallet>
          <BalanceRow isApplied={isBalanceApplied} onChange={(isApplied) => void applyBalance(isApplied)} />
          {isBusy && <Loader style={styles.cover} />}
        </View>
      )}
      <RoundedButton
        isFullWidth
        size="button1"
        presentation="gradient-horizontal"
        theme="multi2"
        buttonText="Add Zelto balance"
        onPress={() => setIsAdding(true)}
      />
      <AddFundsModal
        visible={isAdding}
        closeModal={() => setIsAdding(false)}
        isKycVerified={isKycVerified === true}
        onDeposit={() => navigation.navigate('CashDepositAmountEntry')}
      />
    </View>
  );
}

function Source({ account, onPress }: { account: PaymentMethod | undefined; onPress: () => void }) {
  return (
    <Touchable onPress={onPress} style={styles.row}>
      {account ? (
        <Thumbnail size={30} uri={bankPicture(account.bank?.logo)} />
      ) : (
        <View style={styles.disc}>
          <icons.status.Cancel width={14} height={14} color={black_100} />
        </View>
      )}
      <Text style={styles.name}>
        {account ? joinNames(account.title, account.text) : 'No secondary funding source'}
      </Text>
      <Chevron />
    </Touchable>
  );
}

const { black_100, black_400, black_500, white } = colors.quarla.functional;

const styles = StyleSheet.create({
  section: { gap: size.fixed.regular, padding: size.fixed.regular },
  note: {
    ...layout.row.init,
    gap: size.fixed.small,
    padding: size.fixed.small,
    borderRadius: 15,
    backgroundColor: black_500,
  },
  noteText: { ...typo.cardBody2, flex: 1 },
  rows: { gap: size.fixed.regular },
  row: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.small },
  disc: { ...layout.center, width: 30, height: 30, borderRadius: 15, backgroundColor: black_400 },
  name: { ...typo.title5, flex: 1 },
  cover: { ...layout.absolute, ...layout.center, backgroundColor: `${white}cc` },
});
