import { StyleSheet } from 'react-native';
import { intercom } from '@/api/helpCentre';
import { colors } from '@/theme/colors';
import { size } from '@/theme/size';
import { ButtonSize, CircleButton } from '../buttons/CircleButton';
import { NavBarTop } from '../headers/NavBarTop';
import { icons } from '../icons/icons';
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
      accessoryRight={
        <CircleButton
          size={ButtonSize.md}
          accessibilityLabel="Help"
          backgroundColor={colors.white}
          onPress={intercom.showMessenger}
          style={styles.help}
        >
          <icons.navigation.Question width="100%" height="100%" />
        </CircleButton>
      }
      containerStyle={[styles.bar, { backgroundColor, paddingTop: top + 10 }]}
    />
  );
}

const styles = StyleSheet.create({ bar: { paddingBottom: size.fixed.extraSmall }, help: { padding: 7 } });
