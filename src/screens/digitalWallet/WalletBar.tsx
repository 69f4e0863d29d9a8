import { StyleSheet } from 'react-native';
import { CircleButton } from '@/components/buttons/CircleButton';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { icons } from '@/components/icons/icons';
import { walletOf } from '@/components/virtualCards/walletNames';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';

/** Says whose wallet a list is about. */
export function WalletBar() {
  const navigation = useNavigation();
  const { Logo } = walletOf();
  return (
    <NavBarTop
      alignment="center"
      accessoryLeft={<Logo width={53} height={24} />}
      accessoryRight={
        <CircleButton
          hasBackground
          size="md"
          backgroundColor={colors.quarla.functional.black_550}
          accessibilityLabel="Close"
          onPress={navigation.goBack}
        >
          <icons.navigation.Close width={12} height={12} />
        </CircleButton>
      }
    />
  );
}

export const walletList = StyleSheet.create({
  content: { gap: size.fixed.regular, padding: size.fixed.regular },
  row: { ...layout.row.init, ...layout.row.vCenter, gap: size.fixed.small },
});
