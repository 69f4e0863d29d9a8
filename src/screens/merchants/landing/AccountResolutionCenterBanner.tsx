import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/primitives/Text';
import { useAccountResolutionActions } from '@/hooks/verification/useAccountResolutionActions';
import { setDismissAccountResolutionCenter } from '@/hooks/verification/useDismissResolutionCenter';
import { NavigationService } from '@/navigation/NavigationService';
import type { RootState } from '@/store/store';
import { colors } from '@/theme/colors';
import { layout } from '@/theme/layout';
import { size } from '@/theme/size';
import { typo } from '@/theme/typo';

/** Leads to what the member should see to, a bank login that has to be renewed for example. */
export function AccountResolutionCenterBanner() {
  useAccountResolutionActions({ memberIsLoaded: true });
  const isNeeded = useSelector(
    ({ accountResolutionCenter }: RootState) => !!accountResolutionCenter.resolutionActionItems?.length,
  );
  if (!isNeeded) return null;
  return (
    <AttentionCard
      title="Your account requires attention."
      cta="Resolve"
      onPress={() => {
        setDismissAccountResolutionCenter(false);
        void NavigationService.navigate('AccountResolutionCenter', { displayResolutionCenter: true });
      }}
    />
  );
}

interface AttentionCardProps {
  title: string;
  cta: string;
  onPress: () => void;
}

export const AttentionCard = ({ title, cta, onPress }: AttentionCardProps) => (
  <View role="alert" style={styles.card}>
    <Icon type="Zelto" name="AlertFilled" size={20} color={colors.quarla.functional.black_100} />
    <Text style={styles.title}>{title}</Text>
    <RoundedButton size="button2" presentation="light" buttonText={cta} onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  card: {
    ...layout.row.init,
    ...layout.row.vCenter,
    gap: size.fixed.extraSmall,
    width: '100%',
    marginBottom: size.fixed.regular,
    paddingVertical: size.fixed.extraSmall,
    paddingHorizontal: size.fixed.small,
    backgroundColor: colors.quarla.functional.yellow,
  },
  title: { ...typo.title5, flex: 1 },
});
