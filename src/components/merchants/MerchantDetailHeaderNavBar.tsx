import { StyleSheet } from 'react-native';
import { size } from '@/theme/size';
import { HelpCircle } from '../headers/HelpCircle';
import { NavBarTop } from '../headers/NavBarTop';
import { useInsets } from '../modals/insets';

interface Props {
  /** The title. */
  merchant?: string | null;
  backgroundColor?: string;
}

/** The way back and the way to help, on a merchant's colour or on white. */
export function MerchantDetailHeaderNavBar({ merchant, backgroundColor = 'transparent' }: Props) {
  const { top } = useInsets();
  return (
    <NavBarTop
      alignment="center"
      title={merchant ?? ''}
      accessoryRight={<HelpCircle />}
      containerStyle={[styles.bar, { backgroundColor, paddingTop: top + 10 }]}
    />
  );
}

const styles = StyleSheet.create({ bar: { paddingBottom: size.fixed.extraSmall } });
