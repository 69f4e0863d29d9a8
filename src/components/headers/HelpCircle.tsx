/*
 * Draws a ready-made white support button that needs no props, which RegistrationHeader hands to
 * its bar as the right accessory; a press opens the messenger through the intercom object.
 */
import { StyleSheet } from 'react-native';
import { intercom } from '@/api/helpCentre';
import { colors } from '@/theme/colors';
import { ButtonSize, CircleButton } from '../buttons/CircleButton';
import { icons } from '../icons/icons';

/** Opens the talk with support from a bar. */
export const HelpCircle = () => (
  <CircleButton
    size={ButtonSize.md}
    accessibilityLabel="Help"
    backgroundColor={colors.white}
    onPress={intercom.showMessenger}
    style={styles.circle}
  >
    <icons.navigation.Question width="100%" height="100%" />
  </CircleButton>
);

const styles = StyleSheet.create({ circle: { padding: 7 } });
