/*
 * Offers a deposit inside a sheet, as a plain row for a verified member and as a banner for one
 * who still has to verify. Both looks share one press handler. It closes the sheet, asks anew
 * whether the member is unproven, and then goes either to the identity check or to the caller's
 * `onDeposit`. The prop therefore picks the look, while the awaited answer picks the way.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { ButtonSize, CircleButton } from '@/components/buttons/CircleButton';
import { icons } from '@/components/icons/icons';
import { Text } from '@/components/primitives/Text';
import { Touchable } from '@/components/primitives/Touchable';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { stillHolds } from '@/hooks/session/loadMember';
import { isProven } from '@/store/records/member';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';
import { MoneyEntry } from './MoneyEntry';

/**
 * `closeModal` runs on a press before anything is awaited. `onDeposit` runs later, and not at all
 * when the member turns out to be unproven or has left the screen.
 */
export interface DepositEntryProps {
  closeModal: () => void;
  onDeposit: () => void;
  isKycVerified: boolean;
}

/** In a sheet: the way to a deposit, or first to the identity check. For members to whom `useDepositAccess` opens them. */
export function DepositEntry({ closeModal, onDeposit, isKycVerified }: DepositEntryProps) {
  const navigation = useNavigation();

  async function start(): Promise<void> {
    closeModal();
    // `isKycVerified` may be out of date by the time of the press, so it does not decide here. A
    // member who sees the banner but is proven by now goes straight on to `onDeposit`.
    const isUnproven = await stillHolds((member) => !isProven(member));
    // The member can move to another screen while the check is awaited. Without this line, a late
    // answer would pull them away from there.
    if (!navigation.isFocused()) return;
    if (isUnproven) navigation.navigate('VerifyCIPEntry');
    else onDeposit();
  }
  if (isKycVerified) {
    return (
      <MoneyEntry
        picture={require('../../../assets/wallet/jar_hearts.png') as ImageSourcePropType}
        title="Deposit to Zelto"
        subtitle="Add funds from a connected account to your Zelto account"
        onPress={start}
      />
    );
  }
  return (
    <Touchable accessibilityLabel="Verify to deposit cash" onPress={start} style={styles.banner}>
      <Image
        source={require('../../../assets/images/quarla/wallet/space.png') as ImageSourcePropType}
        style={layout.cover}
      />
      <View style={styles.texts}>
        <Text style={[typo.label5, styles.white]}>DEPOSIT CASH INSTANTLY</Text>
        <Text style={[typo.h8, styles.white]}>Verify to deposit cash</Text>
      </View>
      <CircleButton size={ButtonSize.sm} backgroundColor={colors.quarla.functional.black_100}>
        <icons.navigation.ArrowRight width={12} height={12} color={colors.quarla.functional.white} />
      </CircleButton>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: {
    height: 80,
    borderRadius: 15,
    overflow: 'hidden',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: size.fixed.extraSmall,
    paddingHorizontal: size.fixed.small,
  },
  texts: { flexShrink: 1, gap: 6 },
  white: { color: colors.quarla.functional.white },
});
