/*
 * Puts the bug report button at the left of the top bar and a round close button at the right,
 * which leads back to the page before.
 */
import { StyleSheet } from 'react-native';
import { ButtonSize, CircleButton } from '@/components/buttons/CircleButton';
import { NavBarTop } from '@/components/headers/NavBarTop';
import { Icon } from '@/components/icons/Icon';
import { useNavigation } from '@/hooks/app/navigationHooks';
import { colors } from '@/theme/colors';
import { ReportIssue } from './ReportIssue';

export function SupportHeader() {
  // Closing goes one step back rather than to a fixed page, so members return to wherever they
  // opened support from.
  const navigation = useNavigation();
  return (
    <NavBarTop
      accessoryLeft={<ReportIssue />}
      accessoryRight={
        <CircleButton
          hasBackground
          size={ButtonSize.md}
          accessibilityLabel="Close"
          onPress={() => navigation.goBack()}
          style={styles.close}
        >
          <Icon type="MaterialIcons" name="close" size={18} color={colors.quarla.functional.black_100} />
        </CircleButton>
      }
    />
  );
}

const styles = StyleSheet.create({
  close: { padding: 0 },
});
